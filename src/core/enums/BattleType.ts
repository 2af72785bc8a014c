/** Types of fights, as numbered in the server's fight logs. */
export enum BattleType {
  /** The idle fight on the battle tab, which runs on the client only. */
  PVE_FALSE = 0,
  PVE_BOSS = 1,
  PVP_FRIEND = 2,
  PVP_AREAM = 3,
  /** The world's giant beast. */
  PVE_GAINT = 4,
  /** The clan's giant beast. */
  PVE_CLAN_GAINT = 5,
  PVE_CRUSADE = 6,
  /** A duel with a stranger. */
  PVP_PK = 7,
  PVP_EXPEDITION = 8,
  /** The new player's first fight. */
  PVE_EXERCISE = 9,
}
