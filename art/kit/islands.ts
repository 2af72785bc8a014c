// Finds the separate shapes within a glyph's outline, so that each can have its own material.
import svgpath from 'svgpath';

type Point = readonly [x: number, y: number];

interface Island {
  /** Outline with its holes. */
  d: string;
  /**
   * Area within the outer outline; holes are not taken off.
   */
  area: number;
  middle: Point;
}

interface Loop {
  d: string;
  points: Point[];
  area: number;
}

/**
 * Shoelace formula, with the last point joined to the first. A 10 by 10 square gives cross
 * products 0, 100, 100 and 0, so an area of 100. The absolute value makes the drawing direction
 * irrelevant.
 */
function areaOf(points: readonly Point[]): number {
  const cross = points.map(([x, y], i) => {
    const [nx, ny] = points[(i + 1) % points.length] ?? [x, y];
    return x * ny - nx * y;
  });
  return Math.abs(cross.reduce((sum, value) => sum + value, 0)) / 2;
}

function loopsOf(d: string): Loop[] {
  const loops: Loop[] = [];
  svgpath(d)
    .abs()
    .iterate(([command, ...numbers], _, x, y) => {
      if (command === 'M') loops.push({ d: '', points: [], area: 0 });
      const loop = loops.at(-1);
      if (!loop) return;
      loop.d += command + numbers.join(' ');
      // x and y are the position before this command, which H, V and curves need.
      loop.points.push(...reach(command, numbers, [x, y]));
    });
  return loops.map((each) => ({ ...each, area: areaOf(each.points) }));
}

/** The end point of a command, and for curves a point on the way. */
function reach(command: string, numbers: number[], [x, y]: Point): Point[] {
  const n = (i: number) => numbers.at(i) ?? 0;
  if (command === 'Z') return [];
  if (command === 'H') return [[n(0), y]];
  if (command === 'V') return [[x, n(0)]];
  const end: Point = [n(-2), n(-1)];
  if (command !== 'C') return [end];
  // Middle of a cubic curve, at t = 0.5, with i 0 for x and 1 for y. Values 0, 8, 8, 0 give 48 / 8
  // = 6.
  const half = (i: number, from: number, to: number) => (from + 3 * n(i) + 3 * n(i + 2) + to) / 8;
  return [[half(0, x, end[0]), half(1, y, end[1])], end];
}

function isInside([x, y]: Point, points: readonly Point[]): boolean {
  return points.reduce((inside, [ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length] ?? [ax, ay];
    // Tests whether a ray to the right crosses this edge. A level edge fails the first part, so by
    // - ay is not zero in the division.
    const crosses = ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax;
    return crosses ? !inside : inside;
  }, false);
}

/** The separate shapes of an outline, the largest first. */
export function islandsOf(d: string): Island[] {
  // Largest first, so a loop that surrounds another comes before it and `around` need only search
  // the earlier ones.
  const loops = loopsOf(d).sort((a, b) => b.area - a.area);
  const around = (loop: Loop, i: number) =>
    loops.slice(0, i).filter(({ points }) => isInside(loop.points[0] ?? [0, 0], points));
  const shores = new Map<Loop, Loop[]>();
  loops.forEach((loop, i) => {
    const outer = around(loop, i);
    // Even depth is solid; odd depth is a hole in the smallest loop around it. A dot inside a
    // ring's hole has depth 2 and becomes its own island.
    if (outer.length % 2 === 0) shores.set(loop, []);
    else shores.get(outer.at(-1) ?? loop)?.push(loop);
  });
  return [...shores].map(([{ d: shore, points, area }, holes]) => {
    const mean = (axis: 0 | 1) => points.reduce((sum, point) => sum + point[axis], 0) / points.length;
    return { d: shore + holes.map((hole) => hole.d).join(''), area, middle: [mean(0), mean(1)] };
  });
}
