/** The side whose turn it is in the idle fight. */
export enum BattleAttCampType {
  HERO = 1,
  ENEMY = 2,
  OTHER = 3,
}
