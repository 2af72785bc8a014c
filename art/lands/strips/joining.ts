// Helpers for strips that tile horizontally: their left and right edges must match.
import { at, type Drawing, zoom } from '../../kit/svg.ts';
import { chance, type Point, range } from '../../scenery/shapes.ts';

export const WIDTH = 1500;

/** Height of a skyline at x. */
export type Skyline = (x: number) => number;

/** An object at x that extends by `reach` to both sides. If it crosses an edge, it is repeated at the other. */
export const around = (x: number, reach: number, ...drawing: Drawing[]): Drawing =>
  [x - WIDTH, x, x + WIDTH]
    .filter((place) => place + reach > 0 && place - reach < WIDTH)
    .map((place) => at(place, 0, ...drawing));

interface Standing {
  x: number;
  /** Offset below the base line. Higher objects are drawn first. */
  dy?: number;
  size?: number;
  draw: Drawing;
  /** How far it extends to both sides at size 1. */
  reach?: number;
}

/** Places objects on the base line y. */
export const stand = (y: number, ...things: Standing[]): Drawing =>
  [...things]
    .sort((a, b) => (a.dy ?? 0) - (b.dy ?? 0))
    .map(({ x, dy = 0, size = 1, draw, reach = 130 }) => around(x, reach * size, at(0, y + dy, zoom(size, draw))));

/** A skyline of waves [height, count, shift]. Whole counts match at the edges. */
export const waves =
  (y: number, ...list: [height: number, count: number, shift?: number][]): Skyline =>
  (x) =>
    y +
    list.reduce(
      (sum, [height, count, shift = 0]) => sum + height * Math.sin((2 * Math.PI * count * x) / WIDTH + shift),
      0,
    );

/** Points of a skyline, extending slightly past both edges. */
export const along = (line: Skyline): Point[] => range(WIDTH / 15 + 3, (i) => [(i - 1) * 15, line((i - 1) * 15)]);

interface Strewing {
  reach?: number;
  /** Sizes at the lower and at the upper edge. */
  near?: number;
  far?: number;
  /** Number of clusters. */
  clumps?: number;
}

/** Scatters objects between two heights, smaller in the distance. */
export function strew(
  count: number,
  seed: number,
  [top, bottom]: readonly [number, number],
  draw: (random: () => number) => Drawing,
  { reach = 90, near = 1, far = 0.5, clumps }: Strewing = {},
): Drawing {
  const random = chance(seed);
  const gathered = (i: number, groups: number) => {
    const group = i % groups;
    const spread = (random() + random() + random() - 1.5) * 90;
    return ((group + 0.3 * Math.sin(seed + group * 5)) * WIDTH) / groups + spread + WIDTH;
  };
  return range(count, (i) => ({ x: (clumps ? gathered(i, clumps) : random() * WIDTH) % WIDTH, depth: random() }))
    .sort((a, b) => a.depth - b.depth)
    .map(({ x, depth }) =>
      around(x, reach, at(0, top + (bottom - top) * depth, zoom(far + (near - far) * depth, draw(random)))),
    );
}
