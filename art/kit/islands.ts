// Finds the separate shapes within a glyph's outline, so that each can have its own material.

type Point = readonly [x: number, y: number];

export interface Island {
  /** Outline with its holes. */
  d: string;
  area: number;
  middle: Point;
}

interface Loop {
  d: string;
  points: Point[];
  area: number;
}

/** Numbers that follow each command. */
const counts: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** The numbers of a command. The two flags of an arc may be written without a separator. */
function numbersOf(text: string, isArc: boolean): number[] {
  const numbers: number[] = [];
  const next = /\s*,?\s*([-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?)/iy;
  const flag = /\s*,?\s*([01])/y;
  for (let at = 0; ; ) {
    const reader = isArc && [3, 4].includes(numbers.length % 7) ? flag : next;
    reader.lastIndex = at;
    const match = reader.exec(text);
    if (!match) return numbers;
    numbers.push(Number(match[1]));
    at = reader.lastIndex;
  }
}

/** The end point of a command, and for curves a point on the way. */
function reach(command: string, numbers: number[], [x, y]: Point): Point[] {
  const kind = command.toLowerCase();
  const [ox, oy] = command === kind ? [x, y] : [0, 0];
  const n = (i: number) => numbers.at(i) ?? 0;
  if (kind === 'h') return [[ox + n(0), y]];
  if (kind === 'v') return [[x, oy + n(0)]];
  const end: Point = [ox + n(-2), oy + n(-1)];
  if (kind !== 'c') return [end];
  const half = (i: number, from: number, o: number, to: number) =>
    (from + 3 * (o + n(i)) + 3 * (o + n(i + 2)) + to) / 8;
  return [[half(0, x, ox, end[0]), half(1, y, oy, end[1])], end];
}

function areaOf(points: readonly Point[]): number {
  const cross = points.map(([x, y], i) => {
    const [nx, ny] = points[(i + 1) % points.length] ?? [x, y];
    return x * ny - nx * y;
  });
  return Math.abs(cross.reduce((sum, value) => sum + value, 0)) / 2;
}

function loopsOf(d: string): Loop[] {
  const loops: Loop[] = [];
  let [at, start]: [Point, Point] = [
    [0, 0],
    [0, 0],
  ];
  let loop: Loop = { d: '', points: [], area: 0 };
  for (const [, command = '', text = ''] of d.matchAll(/([a-z])([^a-df-z]*)/gi)) {
    const kind = command.toLowerCase();
    const all = numbersOf(text, kind === 'a');
    if (kind === 'm') {
      at = reach(command, all.slice(0, 2), at)[0] ?? at;
      start = at;
      loop = { d: `M${at.join(' ')}`, points: [at], area: 0 };
      loops.push(loop);
      if (all.length <= 2) continue;
    } else loop.d += command + text;
    const rest = kind === 'm' ? all.slice(2) : all;
    const [step, line] = kind === 'm' ? [2, command === 'm' ? 'l' : 'L'] : [counts[kind] ?? 0, command];
    if (kind === 'm') loop.d += line + rest.join(' ');
    for (let i = 0; step && i < rest.length; i += step) {
      const points = reach(line, rest.slice(i, i + step), at);
      loop.points.push(...points);
      at = points.at(-1) ?? at;
    }
    if (kind === 'z') at = start;
  }
  return loops.map((each) => ({ ...each, area: areaOf(each.points) }));
}

function isInside([x, y]: Point, points: readonly Point[]): boolean {
  return points.reduce((inside, [ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length] ?? [ax, ay];
    const crosses = ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax;
    return crosses ? !inside : inside;
  }, false);
}

/** The separate shapes of an outline, the largest first. */
export function islandsOf(d: string): Island[] {
  const loops = loopsOf(d).sort((a, b) => b.area - a.area);
  const around = (loop: Loop, i: number) =>
    loops.slice(0, i).filter(({ points }) => isInside(loop.points[0] ?? [0, 0], points));
  const shores = new Map<Loop, Loop[]>();
  loops.forEach((loop, i) => {
    const outer = around(loop, i);
    if (outer.length % 2 === 0) shores.set(loop, []);
    else shores.get(outer.at(-1) ?? loop)?.push(loop);
  });
  return [...shores].map(([{ d: shore, points, area }, holes]) => {
    const mean = (axis: 0 | 1) => points.reduce((sum, point) => sum + point[axis], 0) / points.length;
    return { d: shore + holes.map((hole) => hole.d).join(''), area, middle: [mean(0), mean(1)] };
  });
}
