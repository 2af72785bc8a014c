/** Whom a skill aims at; the server chooses. */
export enum SkillTarget {
  SELF = 1,
  /** One of the own side other than the caster. */
  WE_ONE = 2,
  WE_ALL = 3,
  ENEMY_ONE = 4,
  ENEMY_ALL = 5,
  /** One of the own side, the caster included. */
  WE_ONE_SELF = 6,
  WE_LEAST_PERCENT_BLOOD = 7,
  ENEMY_LEAST_PERCENT_BLOOD = 8,
}
