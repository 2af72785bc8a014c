import { Container, type Matrix } from 'pixi.js';
import { Constraints, farEdge } from './constraints';
import type { Area, Point, Size } from './geometry';
import { Emitter } from './listeners';
import { finite, finiteOrNone } from './numbers';

type ConstraintName = 'anchorX' | 'anchorY' | 'centerX' | 'centerY' | 'top' | 'bottom' | 'right';

const origin: Readonly<Point> = { x: 0, y: 0 };
const noConstraints = new Constraints();

/**
 * Nodes on the stage whose position or pivot depends on the size of a container. Containers don't report every change
 * of their size, so these nodes are updated before each frame and each tap.
 */
const dependents = new Set<Placed>();

export function updateConstraints(): void {
  for (const node of dependents) node.applyConstraints();
}

/** Position and size of a node. */
export abstract class Placed extends Emitter {
  /** The renderer's object for this node. For internal use by the engine. */
  readonly container: Container;
  abstract readonly parent: Placed | undefined;
  abstract readonly children: readonly Placed[];

  #setWidth: number | undefined;
  #setHeight: number | undefined;
  #degrees = 0;
  #pivot: Readonly<Point> = origin;
  #constraints: Constraints | undefined;
  #isDependent = false;
  /** The visible part of the content, in the node's coordinates. Its corner is drawn at the node's origin. */
  protected clipArea: Readonly<Area> | undefined;
  /** Whether the node is on the stage. */
  isStaged = false;

  constructor(container: Container) {
    super();
    this.container = container;
  }

  /**
   * The size of the control's own image or text, 0 × 0 if it is empty. Undefined for containers, whose size is that of
   * their visible children.
   */
  naturalSize(): Size | undefined {
    return undefined;
  }

  /** Call it whenever the natural size changes. Setting `width` or `height` calls it too. */
  protected sizeChanged(): void {
    if (this.destroyed) return;
    this.onResize();
    this.applyConstraints();
    for (const child of this.children) child.applyConstraints();
    this.parent?.childrenChanged();
  }

  /** Called after every change of size, e.g. to stretch an image or wrap text. */
  protected onResize(): void {}

  /** Called when children are added, removed, moved or resized. */
  protected childrenChanged(): void {
    if (this.#isSizedByChildren) this.parent?.childrenChanged();
  }

  /** Setting undefined restores the natural width. */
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
    return this.#setHeight ?? this.naturalSize()?.height ?? this.#farEdge((child) => child.#bottomEdge);
  }
  set height(value: number | undefined) {
    const height = value === undefined ? undefined : Math.max(0, finite(value));
    if (this.destroyed || height === this.#setHeight) return;
    this.#setHeight = height;
    this.sizeChanged();
  }

  /** The explicitly set size; undefined if the natural size applies. */
  get ownWidth(): number | undefined {
    return this.#setWidth;
  }
  get ownHeight(): number | undefined {
    return this.#setHeight;
  }

  get x(): number {
    if (this.#isDependent) this.applyConstraints();
    return this.container.x;
  }
  set x(value: number) {
    if (!this.destroyed && !this.#constraints?.constrainsX) this.container.position.x = finite(value);
  }

  get y(): number {
    if (this.#isDependent) this.applyConstraints();
    return this.container.y;
  }
  set y(value: number) {
    if (!this.destroyed && !this.#constraints?.constrainsY) this.container.position.y = finite(value);
  }

  get scaleX(): number {
    return this.container.scale.x;
  }
  set scaleX(value: number) {
    if (this.destroyed) return;
    this.container.scale.x = finite(value);
    this.applyConstraints();
  }

  get scaleY(): number {
    return this.container.scale.y;
  }
  set scaleY(value: number) {
    if (this.destroyed) return;
    this.container.scale.y = finite(value);
    this.applyConstraints();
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
    if (this.#isDependent) this.applyConstraints();
    return this.#pivot.x;
  }
  set pivotX(value: number) {
    this.movePivot(finite(value), this.#pivot.y);
    this.applyConstraints();
  }

  get pivotY(): number {
    if (this.#isDependent) this.applyConstraints();
    return this.#pivot.y;
  }
  set pivotY(value: number) {
    this.movePivot(this.#pivot.x, finite(value));
    this.applyConstraints();
  }

  get anchorX(): number | undefined {
    return this.#constraints?.anchorX;
  }
  set anchorX(value: number | undefined) {
    this.#constrain('anchorX', value);
  }

  get anchorY(): number | undefined {
    return this.#constraints?.anchorY;
  }
  set anchorY(value: number | undefined) {
    this.#constrain('anchorY', value);
  }

  get centerX(): number | undefined {
    return this.#constraints?.centerX;
  }
  set centerX(value: number | undefined) {
    this.#constrain('centerX', value);
  }

  get centerY(): number | undefined {
    return this.#constraints?.centerY;
  }
  set centerY(value: number | undefined) {
    this.#constrain('centerY', value);
  }

  get top(): number | undefined {
    return this.#constraints?.top;
  }
  set top(value: number | undefined) {
    this.#constrain('top', value);
  }

  get bottom(): number | undefined {
    return this.#constraints?.bottom;
  }
  set bottom(value: number | undefined) {
    this.#constrain('bottom', value);
  }

  get right(): number | undefined {
    return this.#constraints?.right;
  }
  set right(value: number | undefined) {
    this.#constrain('right', value);
  }

  #constrain(key: ConstraintName, value: number | undefined): void {
    if (this.destroyed || (value === undefined && !this.#constraints)) return;
    this.#constraints ??= new Constraints();
    this.#constraints[key] = finiteOrNone(value);
    this.applyConstraints();
  }

  /** Calculates the pivot from the anchor, and the position from the parent's size. */
  applyConstraints(): void {
    const constraints = this.#constraints;
    if (!constraints || this.destroyed) return;
    const { parent, scaleX, scaleY } = this;
    const { anchorX, anchorY, constrainsX, constrainsY } = constraints;
    if (anchorX !== undefined) this.movePivot(anchorX * this.width, this.#pivot.y);
    if (anchorY !== undefined) this.movePivot(this.#pivot.x, anchorY * this.height);
    const { x, y } = this.#pivot;
    if (parent && constrainsX)
      this.container.x = constraints.xIn(parent.width, { length: this.width, pivot: x, scale: scaleX });
    if (parent && constrainsY)
      this.container.y = constraints.yIn(parent.height, { length: this.height, pivot: y, scale: scaleY });
    this.#isDependent =
      this.#isSizedByChildren || (!!parent && parent.#isSizedByChildren && (constrainsX || constrainsY));
    if (this.#isDependent && this.isStaged) dependents.add(this);
    else dependents.delete(this);
  }

  /** The renderer's pivot also contains the offset of the clip area. */
  protected movePivot(x: number, y: number): void {
    if (this.destroyed) return;
    this.#pivot = { x, y };
    this.container.pivot.set(x + (this.clipArea?.x ?? 0), y + (this.clipArea?.y ?? 0));
  }

  get #isSizedByChildren(): boolean {
    return (this.#setWidth === undefined || this.#setHeight === undefined) && this.naturalSize() === undefined;
  }

  /** The transform from the node's coordinates to its parent's. */
  protected get toParent(): Matrix {
    if (this.#isDependent) this.applyConstraints();
    return this.#localMatrix;
  }

  /** Destroys the renderer's objects and resets all properties to their defaults. */
  protected release(): void {
    this.container.destroy({ children: true });
    dependents.delete(this);
    Object.assign(this, { destroyed: true, container: new Container() });
    this.#setWidth = this.#setHeight = this.#constraints = this.clipArea = undefined;
    this.#pivot = origin;
    this.#degrees = 0;
    this.dropListeners();
  }

  #farEdge(edge: (child: Placed) => number): number {
    let max = 0;
    for (const child of this.children) if (child.container.visible) max = Math.max(max, edge(child));
    return max;
  }

  /** The position in it can be outdated; rotation and scale are current. */
  get #localMatrix(): Matrix {
    this.container.updateLocalTransform();
    return this.container.localTransform;
  }

  /**
   * The right edge in the parent's coordinates. If x depends on the parent's width, only the node's own width counts.
   */
  get #rightEdge(): number {
    const length = this.#setWidth ?? this.clipArea?.width ?? this.width;
    const { anchorX, right, constrainsX } = this.#constraints ?? noConstraints;
    if (constrainsX) return length * Math.abs(this.scaleX) + (right ?? 0);
    const pivot = anchorX === undefined ? this.#pivot.x : anchorX * length;
    if (!this.#degrees) return this.container.x + farEdge({ length, pivot, scale: this.scaleX });
    const { a, c } = this.#localMatrix;
    return (
      this.container.x +
      farEdge({ length, pivot, scale: a }) +
      farEdge({ length: this.height, pivot: this.#pivot.y, scale: c })
    );
  }

  get #bottomEdge(): number {
    const length = this.#setHeight ?? this.clipArea?.height ?? this.height;
    const { anchorY, top, bottom, constrainsY } = this.#constraints ?? noConstraints;
    if (constrainsY) return length * Math.abs(this.scaleY) + (top ?? bottom ?? 0);
    const pivot = anchorY === undefined ? this.#pivot.y : anchorY * length;
    if (!this.#degrees) return this.container.y + farEdge({ length, pivot, scale: this.scaleY });
    const { b, d } = this.#localMatrix;
    return (
      this.container.y +
      farEdge({ length, pivot, scale: d }) +
      farEdge({ length: this.width, pivot: this.#pivot.x, scale: b })
    );
  }
}
