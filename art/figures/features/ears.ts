/*
 * Supplies the ear drawings as a table of functions that share one signature. Loading the module
 * only stores outlines; markup is made when a caller picks an entry and passes a brush, a placing
 * and a palette. `gills` computes its points at that moment, while the others pass fixed outlines
 * to the shared helpers.
 */
import type { Point } from '../outline.ts';
import { type Feature, layers, lined, none, shape } from './feature.ts';

/** Fronds on the cheek, each from the root to (x, y). */
const gills: Feature = (b, at, colors) =>
  (
    [
      [-46, -58],
      [-68, -22],
      [-60, 18],
    ] as const
  )
    .map(([x, y]) => {
      const l = Math.hypot(x, y);
      // `out` is a share of the frond's length, but `side` is a distance in drawing units, because
      // dividing by `l` gives a sideways unit vector. For the root-to-tip [-60, 18], `l` is about
      // 62.6 and stalk(0.55, 13) lands near (-36.7, -2.6).
      const stalk = (out: number, side: number, bend = 1): Point => [
        x * out - (y / l) * side,
        y * out + (x / l) * side,
        bend,
      ];
      // The points run up one edge, round the tip and down the other; another order would make the
      // outline cross itself. The fixed [10, 4] gives all three fronds a common corner behind the
      // root.
      const frond = [stalk(0, 8), stalk(0.55, 13), stalk(1, 0, 0.5), stalk(0.55, -13), stalk(0, -8), [10, 4] as const];
      return b.solid(at(frond), colors.accent, { depth: 5 }) + b.ink(at([stalk(0.2, 0), stalk(0.75, 0)]), 2.4);
    })
    .join('');

/** The near ear; the far one is the same, smaller, turned and darker. */
export const EARS = {
  none,
  gills,
  fin: shape('accent', '8 -14, -18 -38, -58 -46 0, -48 -22, -56 -2 0, -36 4, -32 22 0, 4 18', {
    depth: 6,
    lines: ['-2 -6, -24 -24, -48 -40', '-4 2, -28 -4, -48 -3'],
    width: 3,
  }),
  leaf: lined(
    'skin',
    '6 -14, -22 -38, -62 -46 0.2, -54 -12, -32 12, 4 18',
    'accent',
    '-4 -4, -26 -24, -54 -38 0.2, -46 -10, -28 5, -4 10',
  ),
  long: lined(
    'skin',
    '8 -12, -20 -22, -52 -8, -76 26, -74 46, -54 40, -30 20, 4 16',
    'accent',
    '-10 -4, -40 0, -66 28, -68 42, -50 30, -26 12',
  ),
  bat: lined(
    'skin',
    '14 4, 8 -36, -28 -100 0.1, -54 -66, -64 -24, -48 10, -12 20',
    'accent',
    '2 0, -4 -36, -28 -82 0.1, -44 -56, -50 -22, -36 4, -12 10',
  ),
  wolf: layers(
    lined(
      'skin',
      '14 6, 6 -30, -10 -66 0.1, -40 -36, -46 0, -24 20',
      'accent',
      '4 0, 0 -26, -10 -50 0.1, -30 -28, -32 -2, -16 8',
    ),
    shape('belly', '10 10, -4 -6 0.2, -6 -20 0.1, -16 -6, -28 -12 0.1, -24 8, -8 20', { depth: 3 }),
  ),
  /** Long barbels of a carp that begin at the cheek. */
  petals: shape('accent', '6 -14, -12 -44, -42 -56, -58 -34, -74 -26 0.3, -60 -4, -64 18 0.3, -34 20, 4 18', {
    depth: 6,
    lines: ['-4 -4, -26 -24, -46 -34', '-4 4, -30 2, -48 2'],
  }),
} satisfies Record<string, Feature>;

export type EarName = keyof typeof EARS;
