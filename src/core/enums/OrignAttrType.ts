/** Elements, with the same numbers in messages, tables and icons. */
export enum OrignAttrType {
  FIRE = 1,
  SOIL = 2,
  WIND = 3,
  WATER = 4,
  DARK = 5,
  LIGHT = 6,
}

const { FIRE, WIND, SOIL, WATER, DARK, LIGHT } = OrignAttrType;
const restrained = new Map<OrignAttrType, OrignAttrType>([
  [SOIL, WATER],
  [WATER, FIRE],
  [FIRE, WIND],
  [WIND, SOIL],
]);

/** Whether element `a` counters element `b`. With `isReverse`, `a` is the defender. */
export function isOriginAttrRestraint(a: OrignAttrType, b: OrignAttrType, isReverse = false): boolean {
  if (a === b) return false;
  if (restrained.has(a)) return restrained.get(a) === b;
  if (isReverse) return a === LIGHT;
  return a === LIGHT ? b === DARK : a === DARK && b !== LIGHT;
}
