/** One change among the player's talent skills. */
export class SkillUpLvVo {
  /** 0 when the skill is new. */
  skillId = 0;
  toSkillId = 0;
}
