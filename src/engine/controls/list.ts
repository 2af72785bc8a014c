import { guarded } from '../errors';
import type { Size } from '../geometry';
import { finite } from '../numbers';
import { sceneChanges } from '../sceneChanges';
import { pointerTypes, type Sprite, type StagePointerEvent } from '../sprite';
import { frames } from '../time';
import { Grid } from './grid';
import { ScrollPane } from './scrollpane';
import { type Slot, Slots } from './slots';

/** A cell with its current entry and the fields of its template. */
export interface Cell<T = unknown> extends Sprite {
  dataSource: T;
}

/** Lists to update before the next frame. */
const pending = new Set<List>();

frames.add('lists', () => {
  const drawn = new Set<List>();
  // Rendering a cell can add nested lists to the set, which are updated in the same loop. Each list is updated once per
  // frame.
  for (const list of pending) {
    if (drawn.has(list)) continue;
    drawn.add(list);
    list.updateCells();
  }
});

/**
 * Shows entries in a reusable set of cells, as many as fit into the window. Cells are rendered once before the next
 * frame, or when `cells` or `cellAt` is read. Since they are reused, a renderer must set all properties every time.
 */
export class List<T = any, C extends Sprite = any> extends ScrollPane {
  #template: (() => C) | undefined;
  #slots = new Slots<C & Cell<T>>();
  #data: T[] | undefined;
  /** The number of entries at the last update. */
  #drawnLength = 0;
  /** Incremented whenever the data is set. */
  #dataVersion = 0;
  #grid: Grid | undefined;
  #repeatX = 0;
  #repeatY = 0;
  #spaceX = 0;
  #spaceY = 0;
  /** Whether to render all cells or only those with a new entry. */
  #isStale = false;
  #selected = -1;
  #selects = false;
  #render: ((cell: C & Cell<T>, index: number) => unknown) | undefined;
  #mouse: ((event: StagePointerEvent, index: number) => unknown) | undefined;

  /** Called when another entry is selected, by a tap or by code, but not for −1. */
  selectHandler: ((index: number) => unknown) | undefined;

  /** Creates a cell. All cells have the size of the first one. */
  get template(): (() => C) | undefined {
    return this.#template;
  }
  set template(make: (() => C) | undefined) {
    if (this.destroyed) return;
    for (const { cell } of this.#slots.all.splice(0)) cell.destroy();
    this.#template = make;
    this.#layOut();
  }

  /** Visible columns and rows; 0 for as many as fit. */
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

  /** Gaps between cells; negative if they overlap. */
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

  /** Setting it renders all cells again, even for the same array. */
  get array(): T[] {
    return this.#data ?? [];
  }
  set array(data: T[] | undefined | null) {
    if (this.destroyed) return;
    this.#data = data ?? [];
    for (const slot of this.#slots.all) if (this.#getsOtherEntry(slot)) sceneChanges.changed(slot.cell);
    this.#dataVersion++;
    this.#selected = -1;
    this.refresh();
  }

  /** Shows entries. `tapped` receives the control of the cell that was hit, or the cell itself. */
  fill<E>(
    entries: readonly E[],
    draw: (cell: C & Cell<T>, entry: E, index: number) => unknown,
    tapped?: (entry: E, hit: Sprite | undefined, cell: C & Cell<T>) => unknown,
  ): void {
    this.renderHandler = (cell, index) => draw(cell, entries[index] as E, index);
    this.mouseHandler =
      tapped &&
      (({ type, target }, index) => {
        const cell = this.cellAt(index);
        if (type === 'click' && cell) tapped(entries[index] as E, target, cell);
      });
    this.array = [...entries] as unknown[] as T[];
  }

  /** Renders a cell. */
  get renderHandler(): ((cell: C & Cell<T>, index: number) => unknown) | undefined {
    return this.#render;
  }
  set renderHandler(render: ((cell: C & Cell<T>, index: number) => unknown) | undefined) {
    this.#render = render;
    this.refresh();
  }

  /** Called for every pointer event on a cell. */
  get mouseHandler(): ((event: StagePointerEvent, index: number) => unknown) | undefined {
    return this.#mouse;
  }
  set mouseHandler(handler: ((event: StagePointerEvent, index: number) => unknown) | undefined) {
    this.#mouse = handler;
    for (const slot of this.#slots.all) this.#listen(slot);
  }

  /** Whether a click on a cell selects its entry. */
  get selectEnable(): boolean {
    return this.#selects;
  }
  set selectEnable(value: boolean) {
    this.#selects = value;
    for (const slot of this.#slots.all) this.#listen(slot);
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

  /** The visible cells in order. Before the first data, all cells. */
  get cells(): readonly (C & Cell<T>)[] {
    this.#drawPending();
    const shown = this.#slots.inOrder.filter((slot) => slot.index !== undefined || !this.#data);
    return shown.map((slot) => slot.cell);
  }

  /** Undefined if the entry isn't visible. */
  cellAt(index: number): (C & Cell<T>) | undefined {
    this.#drawPending();
    return this.#slots.find(index)?.cell;
  }

  /** Renders all cells before the next frame. */
  refresh(): void {
    if (this.destroyed) return;
    this.#isStale = true;
    pending.add(this);
  }

  /** Scrolls an entry into the first visible line, as far as the range allows. */
  scrollTo(index: number): void {
    const { scrollBar, grid } = this;
    if (scrollBar && grid) scrollBar.scrollValue = Math.floor(index / grid.lanes) * grid.step;
  }

  override naturalSize(): Size {
    return this.grid?.size ?? { width: 0, height: 0 };
  }

  protected override contentLength(): number {
    return this.grid?.length(this.#data?.length ?? 0) ?? 0;
  }

  protected override onScroll(): void {
    if (this.#template) pending.add(this);
  }

  protected override onResize(): void {
    this.#grid = undefined;
    super.onResize();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    pending.delete(this);
    this.#slots = new Slots();
    this.#data = undefined;
  }

  #layOut(): void {
    this.#grid = undefined;
    this.sizeChanged();
    this.refresh();
  }

  /** Undefined without a template, because the cell size is unknown. */
  get grid(): Grid | undefined {
    const first = this.#slots.all[0] ?? this.#addSlot();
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

  #addSlot(): Slot<C & Cell<T>> | undefined {
    if (!this.#template || this.destroyed) return undefined;
    const slot = this.#slots.add(this.#template() as C & Cell<T>);
    this.addChildAt(slot.cell, this.#slots.all.length - 1);
    this.#listen(slot);
    return slot;
  }

  #drawPending(): void {
    if (pending.has(this)) this.updateCells();
  }

  /** Assigns the visible entries to cells and renders those with a new entry, or all if requested. */
  updateCells(): void {
    this.applyScroll();
    pending.delete(this);
    const { grid } = this;
    if (!grid) return;
    while (this.#slots.all.length < grid.cells) this.#addSlot();
    const isStale = this.#isStale;
    this.#isStale = false;
    const range = grid.inView(this.scrollRect ?? { x: 0, y: 0 }, this.#data?.length ?? 0);
    const changed = this.#slots.assign(grid, range);
    const ordered = this.#slots.inOrder;
    // Later cells are above earlier ones.
    for (const [i, { cell }] of ordered.entries()) if (this.children[i] !== cell) this.setChildIndex(cell, i);
    for (const slot of ordered) {
      if (isStale || changed.has(slot)) this.#drawCell(slot);
    }
    this.#drawnLength = this.#data?.length ?? 0;
  }

  /**
   * Whether a cell will show another entry. Server answers replace the objects, so an entry with the same index counts
   * as the same while the number of entries stays the same.
   */
  #getsOtherEntry({ cell, index = -1 }: Slot<C & Cell<T>>): boolean {
    const { array } = this;
    const before = cell.dataSource;
    return this.isStaged && before !== array[index] && (array.length !== this.#drawnLength || array.includes(before));
  }

  #drawCell({ cell, index }: Slot<C & Cell<T>>): void {
    if (index === undefined || this.destroyed) return;
    cell.dataSource = this.#data?.[index] as T;
    cell.visible = true;
    if (this.#render) guarded(this.#render, this, cell, index);
  }

  /** Cells listen only if there is a handler, because listening nodes catch taps. */
  #listen(slot: Slot<C & Cell<T>>): void {
    for (const type of pointerTypes) {
      if (this.#mouse || this.#selects) slot.cell.on(type, this, this.#onPointer, [slot]);
      else slot.cell.off(type, this, this.#onPointer);
    }
  }

  #onPointer({ index }: Slot<C & Cell<T>>, event: StagePointerEvent): void {
    if (index === undefined) return;
    const before = this.#dataVersion;
    if (this.#mouse) guarded(this.#mouse, this, event, index);
    if (event.type === 'click' && this.#selects && this.isStaged && before === this.#dataVersion)
      this.selectedIndex = index;
  }
}
