/*
 * Builds the near wing in three ways: rows of computed feathers, a membrane stretched behind an
 * arm, or plain outlines. Each way yields a function that draws only once it is given brush,
 * placing and palette, so one table serves dragons of any colour. Feathered wings stack long
 * feathers, short ones and then the shoulder, and that order hides the roots.
 */
import { type Color, mix } from '../color.ts';
import { type Line, type Point, points } from '../outline.ts';
import { type Feature, layers, none, shape } from './feature.ts';

/** Feathers, the lowest first; two points each: where it grows and where it ends. */
const feathers =
  (width: number, rows: Line, color: (accent: Color) => Color = (accent) => accent, point = 0.35): Feature =>
  (b, at, { accent }) => {
    const ends = points(rows);
    const feather = ([x, y]: Point, [tx, ty]: Point) => {
      const [dx, dy] = [tx - x, ty - y];
      // The vector (-dy, dx) is as long as the feather, so this factor makes `side` count in units
      // of `width`. From (0, 10) to (-58, 32) with width 14, p(0.45, -1) is about (-21.1, 33), 14
      // away from the centre line. The two points of a pair must differ, or the length is zero.
      const wide = width / Math.hypot(dx, dy);
      const p = (far: number, side: number, bend = 1): Point => [
        x + dx * far - dy * wide * side,
        y + dy * far + dx * wide * side,
        bend,
      ];
      // One edge runs out to the tip and the other comes back. The edges differ slightly, and the
      // tip sits a tenth of the width off the line, so the feather is not symmetrical.
      const outline = [
        p(0, -0.5),
        p(0.45, -1),
        p(0.86, -0.72),
        p(1, 0.1, point),
        p(0.8, 0.85),
        p(0.4, 0.95),
        p(0, 0.5),
      ];
      return b.solid(at(outline), color(accent), { depth: 5 });
    };
    // Only odd positions draw, each with the point before it, so twelve points give six feathers
    // and a leftover last point gives none. The fallback to `to` just satisfies the type, as i - 1
    // is at least 0 here.
    return ends.map((to, i) => (i % 2 ? feather(ends[i - 1] ?? to, to) : '')).join('');
  };

const plumage =
  '0 10, -58 32, -4 -4, -88 18, -10 -22, -110 -6, -16 -42, -124 -36, -24 -62, -126 -72, -28 -76, -112 -108';
/**
 * These feathers are shorter than the plumage and start near the same roots, so they cover its
 * inner part and leave the long ends showing.
 */
const coverts = '4 6, -46 16, 0 -10, -64 -4, -6 -30, -78 -28, -14 -52, -82 -58, -20 -72, -74 -90';
/**
 * Drawn last, in the skin colour, it covers the spots where both rows of feathers begin.
 */
const shoulder = shape(
  'skin',
  `14 10, 13 -18, 2 -46, -12 -72, -30 -86, -40 -74 0.4, -34 -60, -42 -48 0.4, -30 -36,
   -36 -22 0.4, -22 -12, -26 4 0.4, -10 16`,
  { depth: 6 },
);

/** A membrane between fingers, held by an arm that grows out of the body. */
const membrane =
  (skin: Line, folds: Line[], arm: Line): Feature =>
  (b, at, colors) =>
    b.solid(at(skin), colors.accent, { depth: 8, inside: folds.map((fold) => b.ink(at(fold), 3.4)).join('') }) +
    b.solid(at(arm), colors.skin, { depth: 5, fade: at('4 12, 0 -4') });

/** The near wing, spread to the upper left from its root. */
export const WINGS = {
  none,
  bat: membrane(
    '8 6, -10 -30, -26 -66, -44 -92 0.3, -84 -104, -126 -96 0, -110 -70, -118 -36 0, -88 -30, -80 4 0, -48 2, -12 18',
    ['-44 -90, -84 -68, -116 -38', '-42 -86, -60 -44, -80 2'],
    '12 12, 7 -14, -10 -50, -28 -84, -30 -100, -40 -114 0.1, -50 -98, -50 -86, -34 -52, -18 -16, -8 12',
  ),
  /** Long and narrow, made for diving. */
  glider: membrane(
    '10 10, 0 -34, -14 -74, -30 -104 0.3, -84 -136, -152 -146 0, -130 -104, -112 -62, -84 -30, -60 4, -30 16',
    ['-30 -100, -76 -84, -124 -92', '-28 -92, -58 -50, -78 -26'],
    '12 12, 9 -16, -4 -56, -18 -98, -22 -116, -34 -124 0.1, -40 -108, -38 -90, -24 -52, -14 -16, -6 14',
  ),
  feather: layers(
    feathers(14, plumage),
    feathers(13, coverts, (accent) => mix(accent, '#fff8e6', 0.4)),
    shoulder,
  ),
  /** Burning feathers. */
  flame: layers(
    feathers(17, plumage, (accent) => mix(accent, '#e0402a', 0.5), 0),
    feathers(15, coverts, (accent) => mix(accent, '#fff0a0', 0.45), 0),
    shoulder,
  ),
  // The paler rear blade and its vein come first, so the front blade can overlap them. Its blended
  // colour is why `shape`, which accepts only a palette tone, is not used.
  leaf: (b, at, colors) =>
    b.solid(at('6 10, -24 24, -64 20, -98 -4 0.2, -64 -20, -24 -16'), mix(colors.accent, '#fff2a8', 0.3), {
      depth: 6,
    }) +
    b.ink(at('-10 4, -46 2, -82 -3'), 3) +
    b.solid(at('8 6, -34 0, -82 -28, -112 -92 0.1, -58 -96, -12 -56'), colors.accent, { depth: 8 }) +
    b.ink(at('0 -4, -42 -44, -98 -82'), 3.2) +
    ['-30 -32, -34 -64', '-52 -52, -62 -78', '-36 -38, -66 -30', '-58 -56, -86 -54']
      .map((vein) => b.ink(at(vein), 2.6))
      .join(''),
  fin: shape('accent', '8 8, -2 -28, -34 -68, -92 -94 0.1, -84 -64, -106 -44 0.1, -84 -24, -88 4 0.1, -48 6, -12 18', {
    depth: 7,
    lines: ['0 -2, -36 -42, -80 -84', '-2 4, -46 -20, -94 -42', '-2 10, -40 4, -76 2'],
    width: 3.2,
  }),
  /** A fish's fin that trails like silk. */
  veil: shape(
    'accent',
    '10 8, 4 -24, -22 -56, -70 -80, -122 -84 0.1, -104 -62, -128 -40 0.1, -106 -26, -122 0 0.1, -92 4, -96 32 0.1, -58 28, -14 20',
    {
      depth: 7,
      lines: ['0 -2, -40 -36, -100 -74', '-2 4, -50 -16, -112 -36', '0 10, -48 6, -104 0', '0 14, -40 18, -80 26'],
      width: 2.8,
    },
  ),
} satisfies Record<string, Feature>;

export type WingName = keyof typeof WINGS;
