import type { Sprite } from '../sprite';
import type { Grid } from './grid';

/** A cell and the entry that it shows, if any. */
export interface Seat<C extends Sprite> {
  readonly cell: C;
  index: number | undefined;
}

/** The cells of a list. Entry i always takes the seat i modulo their count, so a cell keeps its entry while both are in view. */
export class Seats<C extends Sprite> {
  readonly all: Seat<C>[] = [];

  add(cell: C): Seat<C> {
    const seat: Seat<C> = { cell, index: undefined };
    cell.visible = false;
    this.all.push(seat);
    return seat;
  }

  find(index: number): Seat<C> | undefined {
    return this.all.find((seat) => seat.index === index);
  }

  /** Those in view by their entries, then the empty ones. */
  get inOrder(): Seat<C>[] {
    const place = ({ index }: Seat<C>) => index ?? Number.MAX_SAFE_INTEGER;
    return [...this.all].sort((a, b) => place(a) - place(b));
  }

  /** Puts the entries in view on their seats; answers the seats that took another one. */
  assign(grid: Grid, { from, to }: { from: number; to: number }): Set<Seat<C>> {
    const changed = new Set<Seat<C>>();
    const count = this.all.length;
    for (const [i, seat] of this.all.entries()) {
      const index = from + ((((i - from) % count) + count) % count);
      const entry = index < to ? index : undefined;
      Object.assign(seat.cell, grid.place(index));
      if (entry === seat.index) continue;
      seat.index = entry;
      seat.cell.visible = entry !== undefined;
      changed.add(seat);
    }
    return changed;
  }
}
