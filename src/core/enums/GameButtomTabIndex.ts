/** The tabs of the bottom bar by the module that each opens. */
export enum GameButtomTabIndex {
  HOME = 100001,
  WORLD_MAP = 100002,
  BATTLE = 100003,
  HERO = 100004,
  BAG = 100005,
}
