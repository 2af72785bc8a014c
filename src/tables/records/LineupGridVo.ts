/** A cell of the player's lineup. */
export class LineupGridVo {
  /** How a lineup is changed: one dragon in, one out, two cells swapped, or all cells filled in one go. */
  static readonly ADD = 1;
  static readonly REMOVE = 2;
  static readonly CHANGE = 3;
  static readonly AUTOUP = 4;

  gridId = 0;
  /** 0 for none. */
  heroId = 0n;
}
