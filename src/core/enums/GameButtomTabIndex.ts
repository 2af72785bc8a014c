/** Tabs of the bottom bar, by module id. */
export enum GameButtomTabIndex {
  HOME = 100001,
  WORLD_MAP = 100002,
  BATTLE = 100003,
  HERO = 100004,
  BAG = 100005,
}
