/** How a fight's map is loaded. */
export enum MapUtil {
  /** Whole. */
  TYPE_LOAD_NOCUT = 1,
  /** In pieces. */
  TYPE_LOAD_CUT = 2,
}
