import { Container } from 'pixi.js';
import { cutouts } from './cutouts';
import type { HitArea, Point } from './geometry';
import type { Owner } from './listeners';
import { pointer } from './pointer';
import { sceneChanges } from './sceneChanges';
import { frames, timers } from './time';
import { stopTweens, stopTweensOf } from './tweens';
import { Visual } from './visual';

export const pointerTypes = ['press', 'move', 'release', 'click', 'leave'] as const;
export type PointerType = (typeof pointerTypes)[number];

/** The last argument of every pointer listener. */
export interface StagePointerEvent {
  readonly type: PointerType;
  /** The hit node; undefined for a click on a disabled node, which only the stage gets. */
  readonly target: Sprite | undefined;
  /** The node that the listener is bound to. */
  readonly current: Sprite;
  readonly stageX: number;
  readonly stageY: number;
}

/**
 * Display node, the base of all controls. It owns a container of the renderer and can hold children.
 *
 * To implement a control, add renderer objects with `underlay(view)` or pass a container to `super`. Return its size
 * from `naturalSize()` and call `sizeChanged()` when that changes. `onResize`, `onEnter`, `onLeave`, `onDestroy` and
 * `childrenChanged` can be overridden. Setters must do nothing once the node is `destroyed`.
 */
export class Sprite extends Visual {
  readonly parent: Sprite | undefined;
  /** In drawing order, lowest first. */
  readonly children: readonly Sprite[] = [];

  name: string | number | undefined;
  /** Custom data for any purpose. */
  data: unknown;
  /** Destroying an ancestor only detaches this node, so that it can be used again. */
  keepAlive = false;

  mouseEnabled: boolean | undefined;
  /** The node itself lets taps through, but its children still take them. */
  mouseThrough = false;
  /** Skips all descendants for taps outside the node's rectangle. */
  hitTestPrior = false;
  hitArea: HitArea | undefined;

  #lockedUntil = 0;

  constructor(container = new Container()) {
    super(container);
  }

  override on(type: PointerType, owner: Owner, fn: (event: StagePointerEvent) => unknown): void;
  override on<A extends unknown[]>(
    type: PointerType,
    owner: Owner,
    fn: (...args: [...A, StagePointerEvent]) => unknown,
    args?: A,
  ): void;
  override on<A extends unknown[]>(
    type: string,
    owner: Owner,
    fn: (...args: [...A, ...any[]]) => unknown,
    args?: A,
  ): void;
  override on(type: string, owner: Owner, fn: (...args: any[]) => unknown, args?: unknown[]): void {
    super.on(type, owner, fn, args);
  }

  get hasPointerListener(): boolean {
    return pointerTypes.some((type) => this.hasListener(type));
  }

  /** Whether this type of control always takes taps, as buttons do. */
  get catches(): boolean {
    return false;
  }

  /** Called when the node or one of its ancestors is added to the stage. */
  protected onEnter(): void {}
  /** Called when the node or one of its ancestors is removed from the stage. */
  protected onLeave(): void {}
  /** Stop everything here that the control has started: players, pending textures, page elements. */
  protected onDestroy(): void {}

  get childCount(): number {
    return this.children.length;
  }

  addChild<T extends Sprite>(node: T): T {
    if (this.isStaged && node.parent === this && node !== this.children.at(-1)) sceneChanges.changed(node);
    return this.addChildAt(node, this.children.length);
  }

  /** Clamps the index. A node that is already a child is moved. */
  addChildAt<T extends Sprite>(node: T, index: number): T {
    if (this.destroyed || node.destroyed) return node;
    const before = node.parent;
    if (before) before.#removeFromList(node);
    const list = this.children as Sprite[];
    const above = list[Math.max(0, index)];
    if (above) this.#insertContainerBelow(node, above);
    else this.container.addChild(node.container);
    list.splice(above ? list.indexOf(above) : list.length, 0, node);
    node.#setParent(this);
    if (before !== this && this.isStaged) sceneChanges.changed(node);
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

  /** The first direct child with that name, in drawing order. */
  childNamed<T extends Sprite = Sprite>(name: string | number): T | undefined {
    const text = String(name);
    return this.children.find((child) => child.name !== undefined && String(child.name) === text) as T | undefined;
  }

  removeChild(node: Sprite): void {
    if (node.parent !== this) return;
    if (this.isStaged) sceneChanges.removed(node);
    this.#removeFromList(node);
    this.container.removeChild(node.container);
    node.#setParent(undefined);
    this.childrenChanged();
  }

  removeChildren(): void {
    for (const child of [...this.children].reverse()) this.removeChild(child);
  }

  removeSelf(): void {
    this.parent?.removeChild(this);
  }

  /**
   * Detaches and destroys the node and its descendants, with their tweens, timers, listeners and players. Textures stay
   * loaded.
   */
  destroy(): void {
    if (this.destroyed) return;
    this.removeSelf();
    for (const child of [...this.children].reverse()) {
      if (child.keepAlive) child.removeSelf();
      else child.destroy();
    }
    this.onDestroy();
    timers.stopOwner(this);
    stopTweens(this);
    stopTweensOf(this);
    this.release();
  }

  #removeFromList(node: Sprite): void {
    const list = this.children as Sprite[];
    list.splice(list.lastIndexOf(node), 1);
  }

  #insertContainerBelow(node: Sprite, above: Sprite): void {
    const shown = this.container.children;
    const index = shown.indexOf(above.container);
    const present = node.container.parent === this.container ? shown.indexOf(node.container) : index;
    this.container.addChildAt(node.container, present < index ? index - 1 : index);
  }

  #setParent(parent: Sprite | undefined): void {
    (this as { parent: Sprite | undefined }).parent = parent;
    const staged = !!parent?.isStaged;
    if (staged !== this.isStaged) this.#setStaged(staged);
    this.applyConstraints();
  }

  #setStaged(staged: boolean): void {
    this.isStaged = staged;
    this.applyConstraints();
    if (this.blendMode) cutouts.update(this);
    if (staged) this.onEnter();
    else this.onLeave();
    for (const child of this.children) child.#setStaged(staged);
  }

  protected override onVisibleChange(isShown: boolean): void {
    if (isShown) sceneChanges.shown(this);
    else sceneChanges.removed(this);
  }

  toStage(x: number, y: number): Point {
    const point = { x, y };
    for (let node: Sprite | undefined = this; node; node = node.parent) node.toParent.apply(point, point);
    return point;
  }

  /** If an ancestor has scale 0, all points map to the origin. */
  fromStage(x: number, y: number): Point {
    const point = this.parent ? this.parent.fromStage(x, y) : { x, y };
    this.toParent.applyInverse(point, point);
    return Number.isFinite(point.x) && Number.isFinite(point.y) ? point : { x: 0, y: 0 };
  }

  /** The current pointer position in the node's coordinates. */
  pointer(): Point {
    return this.fromStage(pointer.x, pointer.y);
  }

  /** Disables clicks for that time. Press, move and release still reach the ancestors. */
  lockTaps(ms: number): void {
    this.#lockedUntil = frames.time + ms;
  }

  get takesTaps(): boolean {
    return !this.disabled && frames.time >= this.#lockedUntil;
  }
}
