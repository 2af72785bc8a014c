import { guarded } from '../errors';
import type { StagePointerEvent } from '../input';
import { finite } from '../numbers';
import { sceneChanges } from '../sceneChanges';
import type { PointerType, Size, Sprite } from '../sprite';
import { frames } from '../time';
import { fillByName } from './fill';
import { Grid } from './grid';
import { ScrollPane } from './scrollpane';
import { type Seat, Seats } from './slots';

/** A cell of a list; it holds its entry, and the fields that its template names. */
export interface Cell<T = unknown> extends Sprite {
  dataSource: T;
}

const pointerTypes: readonly PointerType[] = ['press', 'move', 'release', 'click', 'leave'];

/** Lists to be drawn before the next picture. */
const waiting = new Set<List>();

frames.add('lists', () => {
  const drawn = new Set<List>();
  // drawing a row may fill lists inside it, which join the round; a list that fills itself waits for the next picture
  for (const list of waiting) {
    if (drawn.has(list)) continue;
    drawn.add(list);
    list.settle();
  }
});

/**
 * Draws its data with as many cells as the window can show, once before the next picture, or when somebody asks for
 * cells. Cells are reused: a renderer sets every part both ways.
 */
export class List<T = any, C extends Sprite = any> extends ScrollPane {
  #template: (() => C) | undefined;
  #seats = new Seats<C & Cell<T>>();
  #data: T[] | undefined;
  /** How long the data was that the cells show. */
  #drawnLength = 0;
  /** How often the list was given data. */
  #fillings = 0;
  #grid: Grid | undefined;
  #repeatX = 0;
  #repeatY = 0;
  #spaceX = 0;
  #spaceY = 0;
  /** Whether all cells are to be drawn, or only those that take another entry. */
  #isStale = false;
  #selected = -1;
  #selects = false;
  #render: ((cell: C & Cell<T>, index: number) => unknown) | undefined;
  #hadRenderer = false;
  #mouse: ((event: StagePointerEvent, index: number) => unknown) | undefined;

  /** Called when another entry is chosen, by a tap or by code, never for −1. */
  selectHandler: ((index: number) => unknown) | undefined;

  /** Makes a cell. All cells are as large as the first. */
  get template(): (() => C) | undefined {
    return this.#template;
  }
  set template(make: (() => C) | undefined) {
    if (this.destroyed) return;
    for (const { cell } of this.#seats.all.splice(0)) cell.destroy();
    this.#template = make;
    this.#layOut();
  }

  /** Columns and rows in view; 0 where as many as fit the list count. */
  get repeatX(): number {
    return this.#repeatX;
  }
  set repeatX(value: number) {
    this.#repeatX = finite(value);
    this.#layOut();
  }

  get repeatY(): number {
    return this.#repeatY;
  }
  set repeatY(value: number) {
    this.#repeatY = finite(value);
    this.#layOut();
  }

  /** Between two cells; they overlap where it is negative. */
  get spaceX(): number {
    return this.#spaceX;
  }
  set spaceX(value: number) {
    this.#spaceX = finite(value);
    this.#layOut();
  }

  get spaceY(): number {
    return this.#spaceY;
  }
  set spaceY(value: number) {
    this.#spaceY = finite(value);
    this.#layOut();
  }

  /** Setting it draws every cell in view, also when it is the same array with other content. */
  get array(): T[] {
    return this.#data ?? [];
  }
  set array(data: T[] | undefined | null) {
    if (this.destroyed) return;
    this.#data = data ?? [];
    for (const seat of this.#seats.all) if (this.#takesAnother(seat)) sceneChanges.changed(seat.cell);
    this.#fillings++;
    this.#selected = -1;
    this.refresh();
  }

  /** Draws a cell. Without one the entry's fields fill the children of the same names. */
  get renderHandler(): ((cell: C & Cell<T>, index: number) => unknown) | undefined {
    return this.#render;
  }
  set renderHandler(render: ((cell: C & Cell<T>, index: number) => unknown) | undefined) {
    this.#render = render;
    this.#hadRenderer ||= !!render;
    this.refresh();
  }

  /** Hears every pointer event on a cell. */
  get mouseHandler(): ((event: StagePointerEvent, index: number) => unknown) | undefined {
    return this.#mouse;
  }
  set mouseHandler(handler: ((event: StagePointerEvent, index: number) => unknown) | undefined) {
    this.#mouse = handler;
    for (const seat of this.#seats.all) this.#listen(seat);
  }

  /** Whether a click on a cell chooses its entry. */
  get selectEnable(): boolean {
    return this.#selects;
  }
  set selectEnable(value: boolean) {
    this.#selects = value;
    for (const seat of this.#seats.all) this.#listen(seat);
  }

  get selectedIndex(): number {
    return this.#selected;
  }
  set selectedIndex(index: number) {
    if (this.destroyed || index === this.#selected) return;
    this.#selected = index;
    this.refresh();
    if (index >= 0 && this.selectHandler) guarded(this.selectHandler, this, index);
  }

  get selectedItem(): T | undefined {
    return this.#data?.[this.#selected];
  }

  /** The cells in view, in order; before the first data all of them, empty. */
  get cells(): readonly (C & Cell<T>)[] {
    this.#settleNow();
    const shown = this.#seats.inOrder.filter((seat) => seat.index !== undefined || !this.#data);
    return shown.map((seat) => seat.cell);
  }

  /** The cell that shows an entry, if it is in view. */
  cellAt(index: number): (C & Cell<T>) | undefined {
    this.#settleNow();
    return this.#seats.find(index)?.cell;
  }

  /** Draws all cells again. */
  refresh(): void {
    if (this.destroyed) return;
    this.#isStale = true;
    waiting.add(this);
  }

  /** Puts an entry into the first line in view, as far as the list reaches. */
  scrollTo(index: number): void {
    const { scrollBar, grid } = this;
    if (scrollBar && grid) scrollBar.scrollValue = Math.floor(index / grid.lanes) * grid.step;
  }

  override naturalSize(): Size {
    return this.grid?.size ?? { width: 0, height: 0 };
  }

  protected override reach(): number {
    return this.grid?.length(this.#data?.length ?? 0) ?? 0;
  }

  protected override onScroll(): void {
    if (this.#template) waiting.add(this);
  }

  protected override onResize(): void {
    this.#grid = undefined;
    super.onResize();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    waiting.delete(this);
    this.#seats = new Seats();
    this.#data = undefined;
  }

  #layOut(): void {
    this.#grid = undefined;
    this.sizeChanged();
    this.refresh();
  }

  /** Known as soon as there is a cell to measure. */
  get grid(): Grid | undefined {
    const first = this.#seats.all[0] ?? this.#addSeat();
    const scrolls = this.scrollBar?.axis;
    if (!first) return undefined;
    if (this.#grid?.scrolls !== scrolls) this.#grid = undefined;
    this.#grid ??= new Grid({
      cell: { width: first.cell.width, height: first.cell.height },
      space: { x: this.#spaceX, y: this.#spaceY },
      repeat: { x: this.#repeatX, y: this.#repeatY },
      room: { x: this.ownWidth, y: this.ownHeight },
      scrolls,
    });
    return this.#grid;
  }

  #addSeat(): Seat<C & Cell<T>> | undefined {
    if (!this.#template || this.destroyed) return undefined;
    const seat = this.#seats.add(this.#template() as C & Cell<T>);
    this.addChildAt(seat.cell, this.#seats.all.length - 1);
    this.#listen(seat);
    return seat;
  }

  #settleNow(): void {
    if (waiting.has(this)) this.settle();
  }

  /** Gives the cells in view their entries, and draws those that take another one, or all that are stale. */
  settle(): void {
    this.follow();
    waiting.delete(this);
    const { grid } = this;
    if (!grid) return;
    while (this.#seats.all.length < grid.cells) this.#addSeat();
    const isStale = this.#isStale;
    this.#isStale = false;
    const range = grid.inView(this.scrollRect ?? { x: 0, y: 0 }, this.#data?.length ?? 0);
    const changed = this.#seats.assign(grid, range);
    const ordered = this.#seats.inOrder;
    // later cells lie above earlier ones
    for (const [i, { cell }] of ordered.entries()) if (this.children[i] !== cell) this.setChildIndex(cell, i);
    for (const seat of ordered) {
      if (isStale || changed.has(seat)) this.#draw(seat);
    }
    this.#drawnLength = this.#data?.length ?? 0;
  }

  /** Whether new data puts another entry on the cell. Answers bring new objects for the same entries: these keep their number. */
  #takesAnother({ cell, index = -1 }: Seat<C & Cell<T>>): boolean {
    const { array } = this;
    const before = cell.dataSource;
    return this.isStaged && before !== array[index] && (array.length !== this.#drawnLength || array.includes(before));
  }

  #draw({ cell, index }: Seat<C & Cell<T>>): void {
    if (index === undefined || this.destroyed) return;
    const entry = this.#data?.[index] as T;
    cell.dataSource = entry;
    cell.visible = true;
    if (this.#render) guarded(this.#render, this, cell, index);
    else if (!this.#hadRenderer) fillByName(cell, entry);
  }

  /** A cell takes taps by itself only while somebody wants to hear of them. */
  #listen(seat: Seat<C & Cell<T>>): void {
    for (const type of pointerTypes) {
      if (this.#mouse || this.#selects) seat.cell.on(type, this, this.#hear, [seat]);
      else seat.cell.off(type, this, this.#hear);
    }
  }

  #hear({ index }: Seat<C & Cell<T>>, event: StagePointerEvent): void {
    if (index === undefined) return;
    const before = this.#fillings;
    if (this.#mouse) guarded(this.#mouse, this, event, index);
    if (event.type === 'click' && this.#selects && this.isStaged && before === this.#fillings)
      this.selectedIndex = index;
  }
}
