/** Scrolling background layers of a fight, from far to near. */
export enum MapType {
  FAR_MAP = 1,
  BACKGROUND_MAP = 2,
  /** Drawn in front of the fighters. */
  NEAR_MAP = 3,
}
