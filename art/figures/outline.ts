/** A point with an optional third number: its bend, or the half width of a limb there. y points down. */
export type Point = readonly [x: number, y: number, third?: number];

/**
 * Points, or their text "x y, x y 0.3, …". In outlines the third number is the bend: 1 (the default) is round, 0 a
 * sharp corner.
 */
export type Line = string | readonly Point[];

export function points(line: Line): readonly Point[] {
  if (typeof line !== 'string') return line;
  return line.split(',').map((text) => {
    const [x = 0, y = 0, third] = text.trim().split(/\s+/).map(Number);
    return third === undefined ? [x, y] : [x, y, third];
  });
}

/** The element at an index. Negative indexes count from the end. */
export function item<T>(list: readonly T[], index: number): T {
  const found = list.at(index);
  if (found === undefined) throw new Error(`A list of ${list.length} has no element ${index}`);
  return found;
}

export const between = (p: Point, q: Point, t: number): Point => {
  const mixed = (a: number, b: number) => a + (b - a) * t;
  const both = [mixed(p[0], q[0]), mixed(p[1], q[1])] as const;
  return p[2] === undefined ? both : [...both, mixed(p[2], q[2] ?? p[2])];
};

type Bend = [ax: number, ay: number, bx: number, by: number, x: number, y: number];

export interface Curve {
  start: Point;
  bends: Bend[];
  closed: boolean;
}

/**
 * A smooth outline (or, when not closed, a line) through points. The direction at a point is the tangent of the circle
 * through it and its two neighbours, which avoids bumps between unevenly spaced points.
 */
export function curve(line: Line, closed = true): Curve {
  const all = points(line);
  const n = all.length;
  const at = (i: number) => item(all, closed ? (i + n) % n : Math.max(0, Math.min(n - 1, i)));
  const direction = (i: number): Point => {
    const [p, q, r] = [at(i - 1), at(i), at(i + 1)];
    const a = [q[0] - p[0], q[1] - p[1]] as const;
    const b = [r[0] - q[0], r[1] - q[1]] as const;
    const [la, lb] = [Math.hypot(...a), Math.hypot(...b)];
    const d =
      la < 0.01
        ? b
        : lb < 0.01
          ? a
          : ([(a[0] * lb) / la + (b[0] * la) / lb, (a[1] * lb) / la + (b[1] * la) / lb] as const);
    const l = Math.hypot(...d) || 1;
    return [d[0] / l, d[1] / l];
  };
  const bends = Array.from({ length: closed ? n : n - 1 }, (_, i): Bend => {
    const [p, q, dp, dq] = [at(i), at(i + 1), direction(i), direction(i + 1)];
    const reach = 0.37 * Math.hypot(q[0] - p[0], q[1] - p[1]);
    const [kp, kq] = [reach * (p[2] ?? 1), reach * (q[2] ?? 1)];
    return [p[0] + dp[0] * kp, p[1] + dp[1] * kp, q[0] - dq[0] * kq, q[1] - dq[1] * kq, q[0], q[1]];
  });
  const first = item(all, 0);
  return { start: [first[0], first[1]], bends, closed };
}

const text = (numbers: readonly number[]) => numbers.map((v) => Math.round(v * 10) / 10).join(' ');

/** SVG path text of a curve, moved by (dx, dy). */
export function path({ start, bends, closed }: Curve, dx = 0, dy = 0): string {
  const moved = (numbers: readonly number[]) => text(numbers.map((v, i) => v + (i % 2 ? dy : dx)));
  return `M${moved([start[0], start[1]])}${bends.map((bend) => `C${moved(bend)}`).join('')}${closed ? 'Z' : ''}`;
}

/** A position on a line. (nx, ny) points to the left of its direction, `at` runs from 0 to 1. */
export interface Place {
  x: number;
  y: number;
  nx: number;
  ny: number;
  at: number;
}

/** `count` evenly spaced positions on a smooth line. */
export function along(line: Line, count: number): Place[] {
  const { start, bends } = curve(line, false);
  const dense: Point[] = [start];
  let from = start;
  for (const [ax, ay, bx, by, x, y] of bends) {
    for (let k = 1; k <= 12; k++) {
      const [t, u] = [k / 12, 1 - k / 12];
      const [w0, w1, w2, w3] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
      dense.push([w0 * from[0] + w1 * ax + w2 * bx + w3 * x, w0 * from[1] + w1 * ay + w2 * by + w3 * y]);
    }
    from = [x, y];
  }
  const reach = [0];
  for (let i = 1; i < dense.length; i++) {
    const [p, q] = [item(dense, i - 1), item(dense, i)];
    reach.push(item(reach, -1) + Math.hypot(q[0] - p[0], q[1] - p[1]));
  }
  const total = item(reach, -1);
  return Array.from({ length: count }, (_, k) => {
    const want = count === 1 ? total / 2 : (total * k) / (count - 1);
    const i = Math.max(
      1,
      reach.findIndex((r) => r >= want - 1e-6),
    );
    const [p, q] = [item(dense, i - 1), item(dense, i)];
    const step = item(reach, i) - item(reach, i - 1) || 1;
    const t = (want - item(reach, i - 1)) / step;
    const [x, y] = between(p, q, t);
    return { x, y, nx: (q[1] - p[1]) / step, ny: (p[0] - q[0]) / step, at: want / total };
  });
}

/** Positions on a line, about `step` apart, at least one. */
export function spread(line: Line, step: number): Place[] {
  const rough = along(line, 12);
  const length = rough.slice(1).reduce((sum, p, i) => {
    const before = item(rough, i);
    return sum + Math.hypot(p.x - before.x, p.y - before.y);
  }, 0);
  return along(line, Math.max(1, Math.round(length / step)));
}

/** The outline of a limb around a middle line of points "x y halfWidth", and its two sides from start to end. */
export function tube(line: Line): { outline: Point[]; left: Point[]; right: Point[] } {
  const spine = points(line);
  const side = (sign: number) =>
    spine.map(([x, y, r = 0], i): Point => {
      const a = item(spine, Math.max(0, i - 1));
      const b = item(spine, Math.min(spine.length - 1, i + 1));
      const l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
      return [x + (sign * r * (b[1] - a[1])) / l, y - (sign * r * (b[0] - a[0])) / l];
    });
  const cap = (from: Point, [x, y, r = 0]: Point): Point => {
    const l = Math.hypot(x - from[0], y - from[1]) || 1;
    return [x + (0.9 * r * (x - from[0])) / l, y + (0.9 * r * (y - from[1])) / l];
  };
  const [left, right] = [side(1), side(-1)];
  const [end, start] = [cap(item(spine, -2), item(spine, -1)), cap(item(spine, 1), item(spine, 0))];
  return { left, right, outline: [...left, end, ...[...right].reverse(), start] };
}

/** Transforms points drawn around (0, 0) to their place. */
export type Placing = (line: Line) => Point[];

/** Moves points from (0, 0) to (x, y), scaled, rotated by `angle` degrees, and mirrored if flip is −1. */
export function place(x: number, y: number, scale = 1, angle = 0, flip = 1): Placing {
  const c = Math.cos((angle * Math.PI) / 180) * scale;
  const s = Math.sin((angle * Math.PI) / 180) * scale;
  return (line) =>
    points(line).map(([px, py, ...bend]) => [x + px * flip * c - py * s, y + px * flip * s + py * c, ...bend]);
}
