import type { Sprite } from '../sprite';
import type { Grid } from './grid';

/** A cell and the index of its entry. Undefined if it is empty. */
export interface Slot<C extends Sprite> {
  readonly cell: C;
  index: number | undefined;
}

/**
 * The cells of a list. Entry i always uses slot i modulo their number, so a cell keeps its entry while both are
 * visible.
 */
export class Slots<C extends Sprite> {
  readonly all: Slot<C>[] = [];

  add(cell: C): Slot<C> {
    const slot: Slot<C> = { cell, index: undefined };
    cell.visible = false;
    this.all.push(slot);
    return slot;
  }

  find(index: number): Slot<C> | undefined {
    return this.all.find((slot) => slot.index === index);
  }

  /** Sorted by entry, empty slots last. */
  get inOrder(): Slot<C>[] {
    const place = ({ index }: Slot<C>) => index ?? Number.MAX_SAFE_INTEGER;
    return [...this.all].sort((a, b) => place(a) - place(b));
  }

  /** Assigns the visible entries to slots. Returns the slots whose entry changed. */
  assign(grid: Grid, { from, to }: { from: number; to: number }): Set<Slot<C>> {
    const changed = new Set<Slot<C>>();
    const count = this.all.length;
    for (const [i, slot] of this.all.entries()) {
      const index = from + ((((i - from) % count) + count) % count);
      const entry = index < to ? index : undefined;
      Object.assign(slot.cell, grid.place(index));
      if (entry === slot.index) continue;
      slot.index = entry;
      slot.cell.visible = entry !== undefined;
      changed.add(slot);
    }
    return changed;
  }
}
