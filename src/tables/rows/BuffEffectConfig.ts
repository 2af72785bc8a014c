/** Display of a buff on a fighter, from `buff_effect.xml`. The key is `type`, a `SkillEffect`. */
export class BuffEffectConfig {
  sid = 0;
  type = 0;
  name = '';
  icon = '';
  modelId = '';
  /** Shown as a bubble above the fighter unless 0. */
  isBubble = 0;

  // Used only by the server.
  modelTime = 0;
  isLoop = 0;
}
