import { Container } from 'pixi.js';
import { cutouts } from './cutouts';
import { Draw } from './draw';
import type { HitArea } from './hit';
import { type ColorMatrix, clip, colour } from './look';
import { finite } from './numbers';
import { type Area, Placed, type Point } from './placed';
import { pointer } from './pointer';
import { frames, timers } from './time';
import { stopTweens, stopTweensOf } from './tweens';

export type { Owner, PointerType } from './listeners';
export type { ColorMatrix } from './look';
export type { Area, Point, Size } from './placed';

/**
 * Display node, the base of every control: it owns a renderer's container and may hold children.
 *
 * A control of its own shows something by `underlay(view)`, or hands `super` a container that draws. It tells its size by
 * `naturalSize()` and calls `sizeChanged()` when that changes; `onResize`, `onEnter`, `onLeave`, `onDestroy` and
 * `childrenChanged` are there to be overridden. Its setters do nothing once the node is `destroyed`.
 */
export class Sprite extends Placed {
  readonly parent: Sprite | undefined;
  /** Lowest first. */
  readonly children: readonly Sprite[] = [];

  name: string | number | undefined;
  /** Free for whoever needs to keep something with the node. */
  data: unknown;
  /** Destroying an ancestor only takes the node off: it is kept to be put elsewhere. */
  outlives = false;

  mouseEnabled: boolean | undefined;
  /** The node itself lets taps through; its children still take them. */
  mouseThrough = false;
  /** Nothing below the node is looked for outside its own rectangle. */
  hitTestPrior = false;
  hitArea: HitArea | undefined;

  #drawing: Draw | undefined;
  #isGray = false;
  #isDisabled = false;
  #matrices: readonly ColorMatrix[] | undefined;
  #lockedUntil = 0;
  #cache: 'bitmap' | 'none' | undefined;
  #blend: 'destination-out' | undefined;

  constructor(container = new Container()) {
    super(container);
  }

  /** Whether the kind of control takes taps by itself, as buttons do. */
  get catches(): boolean {
    return false;
  }

  /** Puts an object of the renderer beneath the children, above those put there before. */
  protected underlay(view: Container): void {
    const lowest = this.children[0];
    if (lowest) this.container.addChildAt(view, this.container.getChildIndex(lowest.container));
    else this.container.addChild(view);
  }

  /** The node, or one above it, was put on the stage. */
  protected onEnter(): void {}
  /** The node, or one above it, was taken off the stage. */
  protected onLeave(): void {}
  /** The place to end what the control itself started: players, waiting pictures, page elements. */
  protected onDestroy(): void {}

  // Look

  get alpha(): number {
    return this.container.alpha;
  }
  set alpha(value: number) {
    if (!this.destroyed) this.container.alpha = Math.min(1, Math.max(0, finite(value)));
  }

  get visible(): boolean {
    return this.container.visible;
  }
  set visible(value: boolean) {
    if (!this.destroyed) this.container.visible = value;
  }

  /** Grey, and takes taps as before. */
  get gray(): boolean {
    return this.#isGray;
  }
  set gray(value: boolean) {
    if (this.destroyed || value === this.#isGray) return;
    this.#isGray = value;
    this.#applyColour();
  }

  /** Grey, and no taps for the node or anything below it. */
  get disabled(): boolean {
    return this.#isDisabled;
  }
  set disabled(value: boolean) {
    if (this.destroyed || value === this.#isDisabled) return;
    this.#isDisabled = value;
    this.#applyColour();
  }

  get filters(): readonly ColorMatrix[] | undefined {
    return this.#matrices;
  }
  set filters(value: readonly ColorMatrix[] | undefined) {
    if (this.destroyed) return;
    this.#matrices = value;
    this.#applyColour();
  }

  #applyColour(): void {
    colour(this.container, this.#matrices ?? [], this.#isGray || this.#isDisabled);
  }

  /** Shows this part of the content, its corner on the node's origin. */
  get scrollRect(): Area | undefined {
    return this.window && { ...this.window };
  }
  set scrollRect(area: Area | undefined) {
    if (this.destroyed) return;
    this.window = area && {
      x: finite(area.x),
      y: finite(area.y),
      width: Math.max(0, finite(area.width)),
      height: Math.max(0, finite(area.height)),
    };
    this.movePivot(this.pivotX, this.pivotY);
    clip(this.container, this.window);
  }

  /** A hint: nothing below is ever shown out of date. */
  get cacheAs(): 'bitmap' | 'none' | undefined {
    return this.#cache;
  }
  set cacheAs(value: 'bitmap' | 'none' | undefined) {
    if (!this.destroyed) this.#cache = value;
  }

  /** Cuts the picture of the nearest ancestor that is cached as a bitmap. */
  get blendMode(): 'destination-out' | undefined {
    return this.#blend;
  }
  set blendMode(value: 'destination-out' | undefined) {
    if (this.destroyed || value === this.#blend) return;
    this.#blend = value;
    this.container.blendMode = value ? 'erase' : 'inherit';
    if (!value) this.container.renderable = true;
    this.#watchCut();
  }

  #watchCut(): void {
    if (this.#blend && this.isStaged) cutouts.add(this);
    else cutouts.remove(this);
  }

  get draw(): Draw {
    this.#drawing ??= new Draw((graphics) => this.underlay(graphics));
    return this.#drawing;
  }

  // Children

  get childCount(): number {
    return this.children.length;
  }

  addChild<T extends Sprite>(node: T): T {
    return this.addChildAt(node, this.children.length);
  }

  /** The index is clamped; a node that is here already moves. */
  addChildAt<T extends Sprite>(node: T, index: number): T {
    if (this.destroyed || node.destroyed) return node;
    if (node.parent) node.parent.#forget(node);
    const list = this.children as Sprite[];
    const above = list[Math.max(0, index)];
    if (above) this.#putBeneath(node, above);
    else this.container.addChild(node.container);
    list.splice(above ? list.indexOf(above) : list.length, 0, node);
    node.#belongTo(this);
    this.childrenChanged();
    return node;
  }

  childAt(index: number): Sprite | undefined {
    return this.children[index];
  }

  childIndex(node: Sprite): number {
    return this.children.indexOf(node);
  }

  setChildIndex(node: Sprite, index: number): void {
    if (node.parent === this) this.addChildAt(node, index);
  }

  /** The first direct child of that name, in drawing order. */
  childNamed<T extends Sprite = Sprite>(name: string | number): T | undefined {
    const text = String(name);
    return this.children.find((child) => child.name !== undefined && String(child.name) === text) as T | undefined;
  }

  removeChild(node: Sprite): void {
    if (node.parent !== this) return;
    this.#forget(node);
    this.container.removeChild(node.container);
    node.#belongTo(undefined);
    this.childrenChanged();
  }

  removeChildren(): void {
    for (const child of [...this.children].reverse()) this.removeChild(child);
  }

  removeSelf(): void {
    this.parent?.removeChild(this);
  }

  /** Detaches the node and ends everything below it: tweens, timers, listeners, players. Textures stay. */
  destroy(): void {
    if (this.destroyed) return;
    this.removeSelf();
    for (const child of [...this.children].reverse()) {
      if (child.outlives) child.removeSelf();
      else child.destroy();
    }
    this.onDestroy();
    timers.stopOwner(this);
    stopTweens(this);
    stopTweensOf(this);
    this.release();
  }

  #forget(node: Sprite): void {
    const list = this.children as Sprite[];
    list.splice(list.lastIndexOf(node), 1);
  }

  #putBeneath(node: Sprite, above: Sprite): void {
    const shown = this.container.children;
    const index = shown.indexOf(above.container);
    const present = node.container.parent === this.container ? shown.indexOf(node.container) : index;
    this.container.addChildAt(node.container, present < index ? index - 1 : index);
  }

  #belongTo(parent: Sprite | undefined): void {
    (this as { parent: Sprite | undefined }).parent = parent;
    const staged = !!parent?.isStaged;
    if (staged !== this.isStaged) this.#setStaged(staged);
    this.applyTies();
  }

  #setStaged(staged: boolean): void {
    this.isStaged = staged;
    this.#watchCut();
    this.applyTies();
    if (staged) this.onEnter();
    else this.onLeave();
    for (const child of this.children) child.#setStaged(staged);
  }

  // Coordinates

  toStage(x: number, y: number): Point {
    const point = { x, y };
    for (let node: Sprite | undefined = this; node?.parent; node = node.parent) node.toParent.apply(point, point);
    return point;
  }

  fromStage(x: number, y: number): Point {
    const point = this.parent ? this.parent.fromStage(x, y) : { x, y };
    return this.parent ? this.toParent.applyInverse(point, point) : point;
  }

  /** The pointer's present place in this node's coordinates. */
  pointer(): Point {
    return this.fromStage(pointer.x, pointer.y);
  }

  /** Takes no taps for that time; press, move and release still reach the ancestors. */
  lockTaps(ms: number): void {
    this.#lockedUntil = frames.time + ms;
  }

  get takesTaps(): boolean {
    return !this.#isDisabled && frames.time >= this.#lockedUntil;
  }
}
