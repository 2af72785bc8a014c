/** Background music, as indexes of the list in `SoundsManager`. */
export enum MusicBGType {
  PLAYER_VILLAGE = 0,
  WORLD_MAP = 1,
  /** Full screens. */
  UI_BG = 2,
  LOGIN_BG = 3,
  PVE_BATTLE = 4,
  PVP_BATTLE = 5,
  /** The opening story. */
  CG_BG = 6,
}
