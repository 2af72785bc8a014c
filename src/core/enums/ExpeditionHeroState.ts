/** How a dragon's icon stands while the expedition's lineup is chosen. */
export enum ExpeditionHeroState {
  NORMAL = 1,
  CHECKED = 2,
  CANTCHOSE = 3,
  DEAD = 4,
}
