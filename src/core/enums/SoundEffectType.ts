/** Common sound effects, as indexes of the list in `SoundsManager`. */
export enum SoundEffectType {
  CLICK = 0,
  CLOSE = 1,
  ERROR = 2,
  USE_GOLD = 3,
  HARVEST = 4,
  /** A fight won. */
  SUCCESS = 5,
  /** A fight lost. */
  FAIL = 6,
}
