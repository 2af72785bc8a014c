/** State of a dragon's icon in the expedition's lineup. */
export enum ExpeditionHeroState {
  NORMAL = 1,
  CHECKED = 2,
  CANTCHOSE = 3,
  DEAD = 4,
}
