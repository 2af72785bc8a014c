/** Elements, with the same numbers in messages, tables and icons. */
export enum OrignAttrType {
  FIRE = 1,
  SOIL = 2,
  WIND = 3,
  WATER = 4,
  DARK = 5,
  LIGHT = 6,
}
