/** A cell of the lineup. */
export class LineupGridVo {
  /** Types of change: add a dragon, remove one, swap two cells, or replace the whole lineup. */
  static readonly ADD = 1;
  static readonly REMOVE = 2;
  static readonly CHANGE = 3;
  static readonly AUTOUP = 4;

  gridId = 0;
  /** 0 for none. */
  heroId = 0n;
}
