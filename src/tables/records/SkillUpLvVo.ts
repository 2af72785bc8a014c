/** A change of a talent skill. */
export class SkillUpLvVo {
  /** 0 if the skill is new. */
  skillId = 0;
  toSkillId = 0;
}
