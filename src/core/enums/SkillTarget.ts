/** Targets of skills. The server chooses the fighters. */
export enum SkillTarget {
  SELF = 1,
  /** A fighter of the own side other than the caster. */
  WE_ONE = 2,
  WE_ALL = 3,
  ENEMY_ONE = 4,
  ENEMY_ALL = 5,
  /** A fighter of the own side, including the caster. */
  WE_ONE_SELF = 6,
  WE_LEAST_PERCENT_BLOOD = 7,
  ENEMY_LEAST_PERCENT_BLOOD = 8,
}
