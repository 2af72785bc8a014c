import { Container, type Matrix } from 'pixi.js';
import { Emitter } from './listeners';
import { finite, finiteOrNone } from './numbers';
import { far, Ties } from './ties';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Area extends Point {
  width: number;
  height: number;
}

type TieName = 'anchorX' | 'anchorY' | 'centerX' | 'centerY' | 'top' | 'bottom' | 'right';

const origin: Readonly<Point> = { x: 0, y: 0 };
const noTies = new Ties();

/** Nodes on the stage that are tied to the size of a container, which changes with its children and says nothing. */
const loose = new Set<Placed>();

/** Brings those nodes in line, before a picture and before a tap. */
export function settle(): void {
  for (const node of loose) node.applyTies();
}

/** Place and size of a node. */
export abstract class Placed extends Emitter {
  /** The renderer's object behind this node; only the engine touches it. */
  readonly container: Container;
  abstract readonly parent: Placed | undefined;
  abstract readonly children: readonly Placed[];

  #setWidth: number | undefined;
  #setHeight: number | undefined;
  #degrees = 0;
  #pivot: Readonly<Point> = origin;
  #ties: Ties | undefined;
  #isLoose = false;
  /** The part of the content that shows, its corner on the node's origin. */
  protected window: Readonly<Area> | undefined;
  /** Whether the node hangs below the stage. */
  isStaged = false;

  constructor(container: Container) {
    super();
    this.container = container;
  }

  /**
   * The size of what a control itself shows, a picture or a text: 0 × 0 while there is nothing to show.
   * None for a container, which ends at the far edge of its visible children.
   */
  naturalSize(): Size | undefined {
    return undefined;
  }

  /** A control calls this whenever its natural size has changed; setting `width` or `height` does it too. */
  protected sizeChanged(): void {
    if (this.destroyed) return;
    this.onResize();
    this.applyTies();
    for (const child of this.children) child.applyTies();
    this.parent?.childrenChanged();
  }

  /** Runs after every change of the size: here a control stretches its picture or wraps its text. */
  protected onResize(): void {}

  /** Runs when children came, went, changed places or sizes. */
  protected childrenChanged(): void {
    if (this.#endsAtChildren) this.parent?.childrenChanged();
  }

  /** None when set gives the natural width back. */
  get width(): number {
    if (this.destroyed) return 0;
    return this.#setWidth ?? this.naturalSize()?.width ?? this.#farEdge((child) => child.#rightEdge);
  }
  set width(value: number | undefined) {
    const width = value === undefined ? undefined : Math.max(0, finite(value));
    if (this.destroyed || width === this.#setWidth) return;
    this.#setWidth = width;
    this.sizeChanged();
  }

  get height(): number {
    if (this.destroyed) return 0;
    return this.#setHeight ?? this.naturalSize()?.height ?? this.#farEdge((child) => child.#lowerEdge);
  }
  set height(value: number | undefined) {
    const height = value === undefined ? undefined : Math.max(0, finite(value));
    if (this.destroyed || height === this.#setHeight) return;
    this.#setHeight = height;
    this.sizeChanged();
  }

  /** The width and height that were set, none where the natural one holds. */
  get ownWidth(): number | undefined {
    return this.#setWidth;
  }
  get ownHeight(): number | undefined {
    return this.#setHeight;
  }

  get x(): number {
    if (this.#isLoose) this.applyTies();
    return this.container.x;
  }
  set x(value: number) {
    if (!this.destroyed && !this.#ties?.across) this.container.position.x = finite(value);
  }

  get y(): number {
    if (this.#isLoose) this.applyTies();
    return this.container.y;
  }
  set y(value: number) {
    if (!this.destroyed && !this.#ties?.down) this.container.position.y = finite(value);
  }

  get scaleX(): number {
    return this.container.scale.x;
  }
  set scaleX(value: number) {
    if (this.destroyed) return;
    this.container.scale.x = finite(value);
    this.applyTies();
  }

  get scaleY(): number {
    return this.container.scale.y;
  }
  set scaleY(value: number) {
    if (this.destroyed) return;
    this.container.scale.y = finite(value);
    this.applyTies();
  }

  /** Degrees clockwise about the pivot. */
  get rotation(): number {
    return this.#degrees;
  }
  set rotation(value: number) {
    if (this.destroyed) return;
    this.#degrees = finite(value);
    this.container.angle = this.#degrees;
  }

  get pivotX(): number {
    if (this.#isLoose) this.applyTies();
    return this.#pivot.x;
  }
  set pivotX(value: number) {
    this.movePivot(finite(value), this.#pivot.y);
    this.applyTies();
  }

  get pivotY(): number {
    if (this.#isLoose) this.applyTies();
    return this.#pivot.y;
  }
  set pivotY(value: number) {
    this.movePivot(this.#pivot.x, finite(value));
    this.applyTies();
  }

  get anchorX(): number | undefined {
    return this.#ties?.anchorX;
  }
  set anchorX(value: number | undefined) {
    this.#tie('anchorX', value);
  }

  get anchorY(): number | undefined {
    return this.#ties?.anchorY;
  }
  set anchorY(value: number | undefined) {
    this.#tie('anchorY', value);
  }

  get centerX(): number | undefined {
    return this.#ties?.centerX;
  }
  set centerX(value: number | undefined) {
    this.#tie('centerX', value);
  }

  get centerY(): number | undefined {
    return this.#ties?.centerY;
  }
  set centerY(value: number | undefined) {
    this.#tie('centerY', value);
  }

  get top(): number | undefined {
    return this.#ties?.top;
  }
  set top(value: number | undefined) {
    this.#tie('top', value);
  }

  get bottom(): number | undefined {
    return this.#ties?.bottom;
  }
  set bottom(value: number | undefined) {
    this.#tie('bottom', value);
  }

  get right(): number | undefined {
    return this.#ties?.right;
  }
  set right(value: number | undefined) {
    this.#tie('right', value);
  }

  #tie(key: TieName, value: number | undefined): void {
    if (this.destroyed || (value === undefined && !this.#ties)) return;
    this.#ties ??= new Ties();
    this.#ties[key] = finiteOrNone(value);
    this.applyTies();
  }

  /** Works out the pivot from the anchor, and the place from the parent's size. */
  applyTies(): void {
    const ties = this.#ties;
    if (!ties || this.destroyed) return;
    const { parent, scaleX, scaleY } = this;
    const { anchorX, anchorY, across, down } = ties;
    if (anchorX !== undefined) this.movePivot(anchorX * this.width, this.#pivot.y);
    if (anchorY !== undefined) this.movePivot(this.#pivot.x, anchorY * this.height);
    const { x, y } = this.#pivot;
    if (parent && across)
      this.container.x = ties.placeAcross(parent.width, { length: this.width, pivot: x, scale: scaleX });
    if (parent && down)
      this.container.y = ties.placeDown(parent.height, { length: this.height, pivot: y, scale: scaleY });
    this.#isLoose = this.#endsAtChildren || (!!parent && parent.#endsAtChildren && (across || down));
    if (this.#isLoose && this.isStaged) loose.add(this);
    else loose.delete(this);
  }

  /** The content's corner that lies on the origin, and the pivot counted from there, are one shift for the renderer. */
  protected movePivot(x: number, y: number): void {
    if (this.destroyed) return;
    this.#pivot = { x, y };
    this.container.pivot.set(x + (this.window?.x ?? 0), y + (this.window?.y ?? 0));
  }

  get #endsAtChildren(): boolean {
    return (this.#setWidth === undefined || this.#setHeight === undefined) && this.naturalSize() === undefined;
  }

  /** From the node's coordinates to its parent's. */
  protected get toParent(): Matrix {
    if (this.#isLoose) this.applyTies();
    return this.#turned;
  }

  /** Lets go of the renderer's objects; from now on every read answers its default. */
  protected release(): void {
    this.container.destroy({ children: true });
    loose.delete(this);
    Object.assign(this, { destroyed: true, container: new Container() });
    this.#setWidth = this.#setHeight = this.#ties = this.window = undefined;
    this.#pivot = origin;
    this.#degrees = 0;
    this.dropListeners();
  }

  #farEdge(edge: (child: Placed) => number): number {
    let most = 0;
    for (const child of this.children) if (child.container.visible) most = Math.max(most, edge(child));
    return most;
  }

  /** Rotation and scale; the place in it may be late. */
  get #turned(): Matrix {
    this.container.updateLocalTransform();
    return this.container.localTransform;
  }

  /** How far the node reaches in its parent. Where its place hangs on the parent's size, only its own size counts. */
  get #rightEdge(): number {
    const length = this.#setWidth ?? this.window?.width ?? this.width;
    const { anchorX, right, across } = this.#ties ?? noTies;
    if (across) return length * Math.abs(this.scaleX) + (right ?? 0);
    const pivot = anchorX === undefined ? this.#pivot.x : anchorX * length;
    if (!this.#degrees) return this.container.x + far({ length, pivot, scale: this.scaleX });
    const { a, c } = this.#turned;
    return (
      this.container.x + far({ length, pivot, scale: a }) + far({ length: this.height, pivot: this.#pivot.y, scale: c })
    );
  }

  get #lowerEdge(): number {
    const length = this.#setHeight ?? this.window?.height ?? this.height;
    const { anchorY, top, bottom, down } = this.#ties ?? noTies;
    if (down) return length * Math.abs(this.scaleY) + (top ?? bottom ?? 0);
    const pivot = anchorY === undefined ? this.#pivot.y : anchorY * length;
    if (!this.#degrees) return this.container.y + far({ length, pivot, scale: this.scaleY });
    const { b, d } = this.#turned;
    return (
      this.container.y + far({ length, pivot, scale: d }) + far({ length: this.width, pivot: this.#pivot.x, scale: b })
    );
  }
}
