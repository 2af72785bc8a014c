import type { Container } from 'pixi.js';
import type { Draw } from './draw';
import type { HitArea } from './hit';
import type { PointerNews } from './input';

/** What a listener, timer or tween belongs to: it is called as `this` and can be released by it. */
export type Owner = object;

export type PointerType = 'press' | 'move' | 'release' | 'click' | 'leave';

export interface Point {
  x: number;
  y: number;
}

export interface Area extends Point {
  width: number;
  height: number;
}

/** A 4 × 5 colour matrix, row by row. */
export type ColorMatrix = readonly number[];

/** Display node, the base of every control: it owns a renderer's container and may hold children. */
export declare class Sprite {
  constructor();
  /** The renderer's object behind this node; only the engine touches it. */
  readonly container: Container;

  x: number;
  y: number;
  get width(): number;
  set width(value: number | undefined);
  get height(): number;
  set height(value: number | undefined);
  scaleX: number;
  scaleY: number;
  /** Degrees clockwise about the pivot. */
  rotation: number;
  pivotX: number;
  pivotY: number;
  anchorX: number | undefined;
  anchorY: number | undefined;
  alpha: number;
  visible: boolean;
  name: string | number | undefined;
  data: unknown;

  gray: boolean;
  disabled: boolean;
  mouseEnabled: boolean | undefined;
  mouseThrough: boolean;
  hitTestPrior: boolean;
  hitArea: HitArea | undefined;

  centerX: number | undefined;
  centerY: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  right: number | undefined;

  filters: readonly ColorMatrix[] | undefined;
  scrollRect: Area | undefined;
  cacheAs: 'bitmap' | 'none' | undefined;
  blendMode: 'destination-out' | undefined;
  readonly draw: Draw;

  readonly parent: Sprite | undefined;
  readonly destroyed: boolean;
  readonly childCount: number;
  readonly children: readonly Sprite[];

  addChild<T extends Sprite>(node: T): T;
  addChildAt<T extends Sprite>(node: T, index: number): T;
  childAt(index: number): Sprite | undefined;
  childIndex(node: Sprite): number;
  setChildIndex(node: Sprite, index: number): void;
  /** The first direct child of that name, in drawing order. */
  childNamed<T extends Sprite = Sprite>(name: string | number): T | undefined;
  removeChild(node: Sprite): void;
  removeChildren(): void;
  removeSelf(): void;
  /** Detaches the node and ends everything below it: tweens, timers, listeners, players. Textures stay. */
  destroy(): void;

  toStage(x: number, y: number): Point;
  fromStage(x: number, y: number): Point;
  /** The pointer's present place in this node's coordinates. */
  pointer(): Point;
  /** Takes no taps for that time; press, move and release still reach the ancestors. */
  lockTaps(ms: number): void;

  /** Binds a listener; the same type, owner and function again replaces the earlier binding. Fixed arguments come first. */
  on<A extends unknown[]>(
    type: PointerType,
    owner: Owner,
    fn: (...args: [...A, PointerNews]) => unknown,
    args?: A,
  ): void;
  on<A extends unknown[]>(type: string, owner: Owner, fn: (...args: [...A, ...any[]]) => unknown, args?: A): void;
  off(type: string, owner: Owner, fn: (...args: any[]) => unknown): void;
  offOwner(owner: Owner): void;
  hasListener(type: string): boolean;
  /** Tells the listeners of one of the control's own events (`change`, `input`, `loaded`, `end` …). */
  emit(type: string, ...news: unknown[]): void;
}
