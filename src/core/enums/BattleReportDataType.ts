/** Types of lines in the battle report. */
export enum BattleReportDataType {
  HURT = 1,
  SELF_HURT = 2,
  CURE = 3,
  SKILL = 4,
  BUFF = 5,
  BATTLE_DIE = 6,
  RELIFE = 7,
  REWARD = 8,
  SUCCESS = 9,
  FAIL = 10,
}
