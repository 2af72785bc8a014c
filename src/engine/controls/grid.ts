import type { Point, Size } from '../geometry';
import type { Axis } from './drags';

/** The parameters of a list's grid. */
export interface GridRules {
  readonly cell: Size;
  /** Gaps between cells; negative if they overlap. */
  readonly space: Point;
  /** Visible columns and rows; 0 for as many as fit. */
  readonly repeat: Point;
  /** The set size of the list. */
  readonly room: { readonly x: number | undefined; readonly y: number | undefined };
  readonly scrolls: Axis | undefined;
}

/**
 * Positions of the entries of a list. They fill rows, or columns if the list scrolls horizontally. Both are called
 * lines here.
 */
export class Grid {
  /** The distance between two lines. */
  readonly step: number;
  /** Entries per line. */
  readonly lanes: number;
  /** The maximum number of visible cells. */
  readonly cells: number;

  readonly #rules: GridRules;
  readonly #along: Axis;
  readonly #across: Axis;
  readonly #cellLength: number;
  readonly #window: number;

  constructor(rules: GridRules) {
    this.#rules = rules;
    this.#along = rules.scrolls ?? 'y';
    this.#across = this.#along === 'y' ? 'x' : 'y';
    this.#cellLength = this.#along === 'y' ? rules.cell.height : rules.cell.width;
    this.#window = rules.room[this.#along] ?? this.#reach(this.#along, this.#count(this.#along));
    this.step = this.#stepAlong(this.#along);
    this.lanes = this.#count(this.#across);
    const lines = rules.scrolls
      ? Math.ceil((this.#window + this.#cellLength) / this.step)
      : Math.min(this.#count(this.#along), Math.ceil(this.#window / this.step));
    this.cells = this.lanes * lines;
  }

  get scrolls(): Axis | undefined {
    return this.#rules.scrolls;
  }

  /** The size of the visible columns and rows. */
  get size(): Size {
    return { width: this.#reach('x', this.#count('x')), height: this.#reach('y', this.#count('y')) };
  }

  /** The length of a list with that many entries. */
  length(entries: number): number {
    return this.#reach(this.#along, Math.ceil(entries / this.lanes));
  }

  place(index: number): Point {
    const along = Math.floor(index / this.lanes) * this.step;
    const across = (index % this.lanes) * this.#stepAlong(this.#across);
    return this.#along === 'y' ? { x: across, y: along } : { x: along, y: across };
  }

  /** The range of visible entries at a scroll offset. */
  inView(shift: Point, entries: number): { from: number; to: number } {
    const start = shift[this.#along];
    const first = Math.max(0, Math.floor((start - this.#cellLength) / this.step) + 1);
    const end = Math.ceil((start + this.#window) / this.step);
    const from = first * this.lanes;
    return { from, to: Math.min(entries, end * this.lanes, from + this.cells) };
  }

  #count(axis: Axis): number {
    const { repeat, room, space } = this.#rules;
    return repeat[axis] || Math.max(1, Math.floor(((room[axis] ?? 0) + space[axis]) / this.#stepAlong(axis)));
  }

  #reach(axis: Axis, count: number): number {
    return count && count * this.#stepAlong(axis) - this.#rules.space[axis];
  }

  #stepAlong(axis: Axis): number {
    const { cell, space } = this.#rules;
    return Math.max(1, (axis === 'x' ? cell.width : cell.height) + space[axis]);
  }
}
