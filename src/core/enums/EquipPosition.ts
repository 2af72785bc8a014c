/** The slots in which a dragon wears equipment. */
export enum EquipPosition {
  HEAD = 1,
  BACK = 2,
  LEG = 3,
  TAIL = 4,
}
