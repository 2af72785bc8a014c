/** How a buff is shown on a fighter, of `buff_effect.xml`; found by its `SkillEffect`. */
export class BuffEffectConfig {
  sid = 0;
  type = 0;
  name = '';
  icon = '';
  modelId = '';
  /** Shown as a bubble over the fighter unless 0. */
  isBubble = 0;

  // The server's own.
  modelTime = 0;
  isLoop = 0;
}
