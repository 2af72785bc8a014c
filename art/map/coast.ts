// Outlines of regions: turns the polygon of the touch area into a natural coast, and finds places inside it.
import { curve, path } from '../figures/outline.ts';
import { chance, type Point, range } from '../scenery/shapes.ts';

export type Polygon = readonly Point[];
/** An area without plants. */
export type Clearing = readonly [x: number, y: number, r: number];

const sides = (polygon: Polygon) => polygon.map((a, i) => [a, polygon[(i + 1) % polygon.length] ?? a] as const);

export function bounds(polygon: Polygon): { left: number; top: number; right: number; bottom: number } {
  const [xs, ys] = [polygon.map(([x]) => x), polygon.map(([, y]) => y)];
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

/** SVG path text of a coast along a polygon: long sides get bays and capes, corners are rounded. */
export function coast(polygon: Polygon): string {
  const random = chance(polygon.length * 7);
  const shore = sides(polygon).flatMap(([[ax, ay], [bx, by]]) => {
    const [dx, dy] = [bx - ax, by - ay];
    const length = Math.hypot(dx, dy);
    const parts = Math.max(1, Math.round(length / 62));
    return range(parts, (i): Point => {
      const off = i && ((random() - 0.4) * 20) / length;
      return [ax + (dx * i) / parts + dy * off, ay + (dy * i) / parts - dx * off];
    });
  });
  return path(curve(shore));
}

const inside = (polygon: Polygon, x: number, y: number) =>
  sides(polygon).filter(([[ax, ay], [bx, by]]) => ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax)
    .length %
    2 ===
  1;

/** Up to `count` random places inside a polygon, `margin` away from its sides. */
export function places(polygon: Polygon, free: readonly Clearing[], count: number, seed: number, margin = 16): Point[] {
  const random = chance(seed);
  const { left, top, right, bottom } = bounds(polygon);
  const edges = [
    [-margin, 0],
    [margin, 0],
    [0, -margin * 1.6],
    [0, margin],
  ] as const;
  const spots: Point[] = [];
  for (let tries = 0; spots.length < count && tries < count * 30; tries++) {
    const [x, y] = [Math.round(left + random() * (right - left)), Math.round(top + random() * (bottom - top))];
    const firm = edges.every(([dx, dy]) => inside(polygon, x + dx, y + dy));
    if (firm && y > 26 && free.every(([cx, cy, r]) => Math.hypot(x - cx, (y - cy) * 1.3) > r)) spots.push([x, y]);
  }
  return spots;
}
