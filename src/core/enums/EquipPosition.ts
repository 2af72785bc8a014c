/** Equipment slots of a dragon. */
export enum EquipPosition {
  HEAD = 1,
  BACK = 2,
  LEG = 3,
  TAIL = 4,
}
