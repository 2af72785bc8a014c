import type { Brush } from '../brush.ts';
import { along, type Line, type Place, type Point, place, spread } from '../outline.ts';
import type { Palette } from './feature.ts';

/** Distance between two scales, and a single scale with its base on the line, pointing up. */
const SCALES = {
  spikes: [17, '-10 5 0.3, -9 -14 0.1, 10 5 0.3'],
  plates: [23, '-11 6, -15 -11, -4 -25 0.5, 10 -14, 12 6'],
  leaves: [21, '-6 6, -14 -9, -17 -27 0.1, 4 -17, 9 6'],
  crystals: [23, '-9 6 0, -12 -12 0, -4 -27 0, 8 -11 0, 10 6 0'],
  mane: [15, '-11 6, -20 -8, -28 -20 0.2, 2 -18, 13 5'],
  /** Tall plates with a point, like a row of swords. */
  blades: [27, '-12 8, -22 -20, -17 -50, 2 -78 0, 16 -44, 18 -16, 13 8'],
  icicles: [16, '-8 5 0, -14 -22 0, 2 -12 0, 10 5 0'],
  flames: [19, '-9 6, -16 -12, -16 -32 0.1, -2 -20, 8 -28 0.1, 11 6'],
  bolts: [24, '-9 6 0, -20 -16 0, -8 -14 0, -14 -38 0, 8 -14 0, -1 -15 0, 11 6 0'],
} as const;

export type CrestName = keyof typeof SCALES | 'none' | 'sail';

/** A fin between rays, highest in the middle. */
function sail(b: Brush, line: Line, { accent }: Palette, size: number): string {
  const top = ({ x, y, nx, ny, at }: Place, share = 1): Point => {
    const h = share * 30 * size * Math.sin(Math.PI * (0.1 + 0.8 * at));
    return [x + nx * h, y + ny * h];
  };
  const under = along(line, 4).reverse();
  const outline = [...along(line, 7).map((p) => top(p)), ...under.map((p): Point => [p.x - p.nx * 8, p.y - p.ny * 8])];
  const rays = along(line, 5).slice(1, -1);
  return b.solid(outline, accent, { depth: 5 }) + rays.map((p) => b.ink([[p.x, p.y], top(p, 0.6)], 2.4)).join('');
}

/** A crest on a line that runs from the tail to the head; `single` draws just one scale, for short pieces. */
export function crest(b: Brush, name: CrestName, line: Line, colors: Palette, size = 1, single = false): string {
  if (name === 'none') return '';
  if (name === 'sail') return sail(b, line, colors, size);
  const [step, scale] = SCALES[name];
  return (single ? along(line, 1) : spread(line, step * size))
    .map(({ x, y, nx, ny }) => place(x, y, size, (Math.atan2(nx, -ny) * 180) / Math.PI)(scale))
    .map((outline) => b.solid(outline, colors.accent, { depth: 4 }))
    .join('');
}

/** What is painted on the skin, below the line that carries the crest. */
type Marking = (b: Brush, line: Line, colors: Palette, random: () => number) => string;

/** Many small shapes, strewn up to `reach` deep. */
const strewn =
  (step: number, reach: [number, number], size: [number, number], mark: Line, opacity: number): Marking =>
  (b, line, colors, random) =>
    spread(line, step)
      .map(({ x, y, nx, ny }) => {
        const d = reach[0] + random() * reach[1];
        const r = size[0] + random() * size[1];
        return b.fill(place(x - nx * d, y - ny * d, r, random() * 90)(mark), colors.mark, opacity);
      })
      .join('');

const stripes: Marking = (b, line, colors, random) =>
  spread(line, 25)
    .map(({ x, y, nx, ny }) => {
      const l = 21 + random() * 8;
      const point = (out: number, side: number, bend: number): Point => [
        x + nx * out - ny * side,
        y + ny * out + nx * side,
        bend,
      ];
      const stripe = [
        point(6, -7, 0.4),
        point(6, 7, 0.4),
        point(-l * 0.5, 4, 1),
        point(-l, -3, 0.2),
        point(-l * 0.5, -5, 1),
      ];
      return b.fill(stripe, colors.mark, 0.9);
    })
    .join('');

const saddle: Marking = (b, line, colors) =>
  b.fill(
    [
      ...along(line, 5).map(({ x, y, nx, ny }): Point => [x + nx * 12, y + ny * 12]),
      ...along(line, 7)
        .reverse()
        .map(({ x, y, nx, ny }, i): Point => [x - nx * (i % 2 ? 17 : 12), y - ny * (i % 2 ? 17 : 12)]),
    ],
    colors.mark,
    0.9,
  );

/** Glowing seams between dark plates. */
const cracks: Marking = (b, line, colors, random) =>
  spread(line, 22)
    .map(({ x, y, nx, ny }) => {
      const point = (out: number, side: number): Point => [x - nx * out - ny * side, y - ny * out + nx * side, 0];
      const seam = [point(-4, 0), point(9, 7 * random()), point(16, -7), point(30 + 8 * random(), 4)];
      return b.ink(seam, 5, colors.mark) + b.ink(seam, 2, '#fff0a0');
    })
    .join('');

export const MARKINGS = {
  none: () => '',
  spots: strewn(21, [7, 12], [4.5, 3.5], '-1.2 0, 0 -0.9, 1.1 -0.1, 0.1 1', 0.85),
  freckles: strewn(11, [6, 18], [2, 1.4], '-1 0, 0 -1, 1 0, 0 1', 0.95),
  stars: strewn(
    17,
    [8, 20],
    [4, 3],
    '0 -1.5 0, 0.4 -0.4 0, 1.5 0 0, 0.4 0.4 0, 0 1.5 0, -0.4 0.4 0, -1.5 0 0, -0.4 -0.4 0',
    0.95,
  ),
  /** Large and few, as on a koi. */
  patches: strewn(34, [4, 10], [13, 8], '-1.2 -0.2, -0.4 -1, 0.7 -0.8, 1.2 0.1, 0.4 0.7, -0.6 0.8', 0.92),
  stripes,
  saddle,
  cracks,
} satisfies Record<string, Marking>;

export type MarkingName = keyof typeof MARKINGS;
