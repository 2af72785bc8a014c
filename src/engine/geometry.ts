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

export type HitShape =
  | { kind: 'rect'; area: Area }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'polygon'; points: readonly Point[] };

/** The area in which a node takes taps. Taps in `unhit` go to the nodes below. */
export interface HitArea {
  hit?: HitShape | undefined;
  unhit?: HitShape | undefined;
}

/** Whether a point is in an area. The right and bottom edges are outside. */
export const isInArea = (area: Area, { x, y }: Point): boolean =>
  x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;

export function isInShape(shape: HitShape, point: Point): boolean {
  if (shape.kind === 'rect') return isInArea(shape.area, point);
  if (shape.kind === 'circle') return Math.hypot(point.x - shape.x, point.y - shape.y) <= shape.radius;
  return inPolygon(shape.points, point);
}

/** From inside, a ray to the right crosses the outline an odd number of times. */
function inPolygon(points: readonly Point[], { x, y }: Point): boolean {
  let inside = false;
  let from = points.at(-1);
  for (const to of points) {
    if (from && from.y > y !== to.y > y && x < from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x))
      inside = !inside;
    from = to;
  }
  return inside;
}

/** The corners of a shape. Circles are approximated by 32 points. */
export function outline(shape: HitShape): readonly Point[] {
  if (shape.kind === 'polygon') return shape.points;
  if (shape.kind === 'rect') {
    const { x, y, width, height } = shape.area;
    return [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ];
  }
  return Array.from({ length: 32 }, (_, i) => {
    const angle = (i / 16) * Math.PI;
    return { x: shape.x + shape.radius * Math.cos(angle), y: shape.y + shape.radius * Math.sin(angle) };
  });
}
