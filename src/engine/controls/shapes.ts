/*
 * Draws filled rectangles and polygons and describes the same figures as hit areas. The base class
 * owns the drawing and repeats it on each change of size or colour, while subclasses supply the
 * path. Paths are traced from the shape's own origin, but outlines include its position because
 * they are in the parent's coordinates.
 */
import { Graphics } from 'pixi.js';
import type { HitShape, Size } from '../geometry';
import { Sprite } from '../sprite';

/** A filled shape. In a layout it can also be the hit area of its parent. */
export abstract class Shape extends Sprite {
  readonly #drawing = new Graphics();
  #fill: string | undefined;

  constructor() {
    super();
    this.underlay(this.#drawing);
  }

  /** In the parent's coordinates. */
  abstract get outline(): HitShape;
  protected abstract trace(drawing: Graphics): void;

  get fillColor(): string | undefined {
    return this.#fill;
  }
  set fillColor(colour: string | undefined) {
    this.#fill = colour;
    this.onResize();
  }

  protected override onResize(): void {
    if (this.destroyed) return;
    // Graphics collects paths, so the old figure would stay visible without this.
    this.#drawing.clear();
    this.trace(this.#drawing);
    // Without a colour nothing is painted, but the outline can still be used.
    if (this.#fill) this.#drawing.fill(this.#fill);
  }
}

export class Rect extends Shape {
  override naturalSize(): Size {
    return { width: 0, height: 0 };
  }

  get outline(): HitShape {
    const { x, y, width, height } = this;
    return { kind: 'rect', area: { x, y, width, height } };
  }

  protected trace(drawing: Graphics): void {
    drawing.rect(0, 0, this.width, this.height);
  }
}

export class Poly extends Shape {
  #points = '';
  #corners: readonly number[] = [];

  /** "x,y,x,y,…" */
  get points(): string {
    return this.#points;
  }
  set points(points: string) {
    this.#points = points;
    this.#corners = points.split(',').map(Number);
    this.sizeChanged();
  }

  override naturalSize(): Size {
    // Even entries are x and odd ones y: "0,0,40,0,40,30" measures 40 by 30. Negative coordinates
    // don't add to the size.
    const far = (axis: number) => Math.max(0, ...this.#corners.filter((_, i) => i % 2 === axis));
    return { width: far(0), height: far(1) };
  }

  get outline(): HitShape {
    // Each even index starts a corner. If the last y is absent, it counts as 0.
    const corners = this.#corners.flatMap((x, i) =>
      i % 2 ? [] : [{ x: this.x + x, y: this.y + (this.#corners[i + 1] ?? 0) }],
    );
    return { kind: 'polygon', points: corners };
  }

  protected trace(drawing: Graphics): void {
    // Two corners, or four numbers, enclose no area.
    if (this.#corners.length > 4) drawing.poly([...this.#corners]);
  }
}
