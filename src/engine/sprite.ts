import { Container } from 'pixi.js';
import { cutouts } from './cutouts';
import type { HitArea } from './hit';
import type { Point } from './placed';
import { pointer } from './pointer';
import { sight } from './sight';
import { frames, timers } from './time';
import { stopTweens, stopTweensOf } from './tweens';
import { Visual } from './visual';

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
export class Sprite extends Visual {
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

  #lockedUntil = 0;

  constructor(container = new Container()) {
    super(container);
  }

  /** Whether the kind of control takes taps by itself, as buttons do. */
  get catches(): boolean {
    return false;
  }

  /** The node, or one above it, was put on the stage. */
  protected onEnter(): void {}
  /** The node, or one above it, was taken off the stage. */
  protected onLeave(): void {}
  /** The place to end what the control itself started: players, waiting pictures, page elements. */
  protected onDestroy(): void {}

  // Children

  get childCount(): number {
    return this.children.length;
  }

  addChild<T extends Sprite>(node: T): T {
    if (this.isStaged && node.parent === this && node !== this.children.at(-1)) sight.appears(node);
    return this.addChildAt(node, this.children.length);
  }

  /** The index is clamped; a node that is here already moves. */
  addChildAt<T extends Sprite>(node: T, index: number): T {
    if (this.destroyed || node.destroyed) return node;
    const before = node.parent;
    if (before) before.#forget(node);
    const list = this.children as Sprite[];
    const above = list[Math.max(0, index)];
    if (above) this.#putBeneath(node, above);
    else this.container.addChild(node.container);
    list.splice(above ? list.indexOf(above) : list.length, 0, node);
    node.#belongTo(this);
    if (before !== this && this.isStaged) sight.appears(node);
    if (before !== this) before?.childrenChanged();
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
    if (this.isStaged) sight.disappears(node);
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
    this.applyTies();
    if (this.blendMode) cutouts.watch(this);
    if (staged) this.onEnter();
    else this.onLeave();
    for (const child of this.children) child.#setStaged(staged);
  }

  protected override beforeShown(isShown: boolean): void {
    if (isShown) sight.returns(this);
    else sight.disappears(this);
  }

  // Coordinates

  toStage(x: number, y: number): Point {
    const point = { x, y };
    for (let node: Sprite | undefined = this; node; node = node.parent) node.toParent.apply(point, point);
    return point;
  }

  /** Through a scale of 0 no point of the stage can be told from another: all are the origin. */
  fromStage(x: number, y: number): Point {
    const point = this.parent ? this.parent.fromStage(x, y) : { x, y };
    this.toParent.applyInverse(point, point);
    return Number.isFinite(point.x) && Number.isFinite(point.y) ? point : { x: 0, y: 0 };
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
    return !this.disabled && frames.time >= this.#lockedUntil;
  }
}
