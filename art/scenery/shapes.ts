// Random numbers, lines through points, and surfaces for tiles and stones.

export { chance } from '../../scripts/tables/chance.ts';

export type Point = readonly [x: number, y: number];
export type Random = () => number;

export const range = <T>(n: number, draw: (i: number) => T): T[] => Array.from({ length: n }, (_, i) => draw(i));
export const steps = <T>(n: number, f: (t: number) => T): T[] => range(n + 1, (i) => f(i / n));
export const point = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
const poly = (points: readonly Point[]) => `M${points.map(point).join('L')}Z`;

/** A smooth open line through points. */
export function curve(points: readonly Point[]): string {
  const p = (i: number): Point => points[Math.min(points.length - 1, Math.max(0, i))] ?? [0, 0];
  const bend = (a: Point, b: Point, c: Point): Point => [b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6];
  const arcs = points
    .slice(1)
    .map((to, i) => `C${point(bend(p(i - 1), p(i), to))} ${point(bend(p(i + 2), to, p(i)))} ${point(to)}`);
  return `M${point(p(0))}${arcs.join('')}`;
}

/** A wreath of round bumps: clouds, bushes and tree crowns. */
export function lobes(cx: number, cy: number, rx: number, ry: number, bumps: number, random: Random): string {
  const points = range(bumps, (i) => (i + (random() - 0.5) * 0.5) * ((2 * Math.PI) / bumps)).map(
    (a): Point => [cx + rx * Math.cos(a), cy + ry * Math.sin(a)],
  );
  const arcs = points.map((from, i) => {
    const to = points[(i + 1) % bumps] ?? from;
    const r = (Math.hypot(from[0] - to[0], from[1] - to[1]) * 0.56).toFixed(1);
    return `A${r} ${r} 0 0 1 ${point(to)}`;
  });
  return `M${point(points[0] ?? [cx, cy])}${arcs.join('')}Z`;
}

/**
 * Maps (u, v), each from 0 to 1 to the right and down, to a point. Lets tiles, stones and boards follow flat or round
 * surfaces.
 */
export type Surface = (u: number, v: number) => Point;

export const wall =
  ([ax, ay]: Point, [bx, by]: Point, [cx, cy]: Point, [dx, dy]: Point, sag = 0): Surface =>
  (u, v) => [
    (ax * (1 - u) + bx * u) * (1 - v) + (dx * (1 - u) + cx * u) * v,
    (ay * (1 - u) + by * u) * (1 - v) +
      (dy * (1 - u) + cy * u) * v +
      sag * (Math.sin(Math.PI * v) + 0.4 * Math.sin(Math.PI * u)),
  ];

/** The front half of a solid of revolution. `profile(v)` returns [radius, y]. */
export const lathe =
  (profile: (v: number) => Point, flat: number): Surface =>
  (u, v) => {
    const [r, y] = profile(v);
    return [-r * Math.cos(Math.PI * u), y + flat * r * Math.sin(Math.PI * u)];
  };

export const drum = (r: number, height: number, flat: number) => lathe((v) => [r, -height * (1 - v)], flat);
export const dome = (r: number, height: number, flat: number) =>
  lathe((v) => [r * Math.sin((v * Math.PI) / 2), -height * Math.cos((v * Math.PI) / 2)], flat);
export const part =
  (surface: Surface, u0: number, v0: number, u1: number, v1: number): Surface =>
  (u, v) =>
    surface(u0 + (u1 - u0) * u, v0 + (v1 - v0) * v);

export const border = (surface: Surface, n = 14) =>
  poly([
    ...steps(n, (t) => surface(t, 0)),
    ...steps(n, (t) => surface(1, t)),
    ...steps(n, (t) => surface(1 - t, 1)),
    ...steps(n, (t) => surface(0, 1 - t)),
  ]);

/** An opening with a round top. */
export const archway = (surface: Surface) =>
  poly([
    surface(0, 1),
    ...steps(12, (t) => surface(0.5 - 0.5 * Math.cos(Math.PI * t), 0.45 - 0.45 * Math.sin(Math.PI * t))),
    surface(1, 1),
  ]);

/** A zigzag band with its base at v0 and its tips at v1. */
export const zigzag = (surface: Surface, v0: number, v1: number, teeth: number) =>
  poly([
    ...steps(24, (u) => surface(u, v0)),
    ...steps(2 * teeth, (t) => surface(1 - t, Math.round(t * 2 * teeth) % 2 ? v1 : v0)),
  ]);
