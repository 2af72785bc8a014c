import type { Point, Size } from '../placed';
import type { Axis } from './drags';

/** What a list knows about its cells. */
export interface GridRules {
  readonly cell: Size;
  /** Between two cells; negative where they overlap. */
  readonly space: Point;
  /** Columns and rows in view; 0 where as many as fit count. */
  readonly repeat: Point;
  /** The list's size, as far as one is set. */
  readonly room: { readonly x: number | undefined; readonly y: number | undefined };
  readonly scrolls: Axis | undefined;
}

/** Where entries stand. They fill one line after the other: rows, or columns where the list scrolls sideways. */
export class Grid {
  /** From one line to the next. */
  readonly step: number;
  /** Entries in a line. */
  readonly lanes: number;
  /** How many cells can show at once. */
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

  /** The size of the declared columns and rows. */
  get size(): Size {
    return { width: this.#reach('x', this.#count('x')), height: this.#reach('y', this.#count('y')) };
  }

  /** How far that many entries reach. */
  length(entries: number): number {
    return this.#reach(this.#along, Math.ceil(entries / this.lanes));
  }

  place(index: number): Point {
    const along = Math.floor(index / this.lanes) * this.step;
    const across = (index % this.lanes) * this.#stepAlong(this.#across);
    return this.#along === 'y' ? { x: across, y: along } : { x: along, y: across };
  }

  /** The entries that show while the content is shifted that far. */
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
