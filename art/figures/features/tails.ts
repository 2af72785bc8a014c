/*
 * Provides the ends of tails as drawing functions that grow from (0, 0) towards negative y. Plain
 * outlines go through the shared helpers, while tips with fixed colours, several solids or
 * computed points call the brush directly. In both cases every point passes through the same `at`,
 * which keeps the parts of a tip together when it is moved or turned. Pieces are joined from the
 * lowest to the topmost, so their order matters.
 */
import { type Feature, layers, lined, none, shape } from './feature.ts';

/** The tail ends at (0, 0) and points up. */
export const TIPS = {
  none,
  spade: shape('accent', '-4 6, -22 0, -28 -14 0.2, -10 -20, 0 -44 0.1, 12 -20, 28 -13 0.2, 20 1, 5 6'),
  // It calls the brush itself because `lined` takes a palette tone for the outer shape, and this
  // outer colour is a fixed orange. The palette is left out of the parameters, so the fire looks
  // the same on every dragon.
  flame: (b, at) =>
    b.solid(at('-4 8, -24 -8, -22 -34, -30 -54 0.1, -8 -46, 2 -76 0.1, 14 -42, 28 -48 0.1, 24 -10, 6 8'), '#ff8a2a', {
      depth: 5,
      inside: b.fill(at('-2 8, -13 -8, -8 -24, 2 -48 0.1, 10 -22, 14 -6'), '#ffe27a'),
    }),
  /** The flame, twice as wild. */
  blaze: (b, at) =>
    b.solid(
      at(
        '-5 10, -32 -6, -34 -38, -48 -62 0.1, -24 -56, -20 -92 0.1, 0 -66, 12 -104 0.1, 22 -62, 44 -74 0.1, 36 -36, 30 -8, 7 10',
      ),
      '#ff6a2a',
      {
        depth: 6,
        inside:
          b.fill(at('-3 10, -20 -6, -22 -32, -14 -62 0.1, 0 -44, 10 -78 0.1, 16 -40, 26 -40 0.1, 20 -6'), '#ffc03a') +
          b.fill(at('-2 10, -9 -8, -4 -24, 4 -44 0.1, 8 -22, 10 -6'), '#fff3b0'),
      },
    ),
  leaf: shape('accent', '-3 6, -22 -12, -18 -38, 2 -60 0.1, 20 -34, 20 -10, 4 6', {
    lines: ['0 0, 1 -42'],
    width: 2.8,
  }),
  star: shape(
    'horn',
    '-9 8, -30 -2 0.4, -24 -16, -30 -36 0.4, -12 -36, 2 -54 0.4, 12 -36, 30 -34 0.4, 24 -14, 30 2 0.4, 9 8',
    { depth: 7 },
  ),
  fin: shape('accent', '-4 8, -24 -14, -42 -48 0, -14 -38, 0 -52 0, 14 -36, 42 -42 0, 24 -10, 5 8', {
    lines: ['-3 -2, -26 -34', '0 -2, 0 -38', '3 -2, 26 -30'],
  }),
  /** Two long lobes, like a goldfish's. */
  veil: shape(
    'accent',
    '-6 10, -30 -8, -58 -40, -64 -78 0.1, -38 -66, -18 -44, 0 -30, 18 -48, 42 -72, 66 -76 0.1, 56 -40, 30 -8, 6 10',
    { depth: 6, lines: ['-3 -2, -28 -34, -54 -66', '-2 -4, -14 -30', '3 -4, 16 -32', '4 -2, 30 -38, 56 -64'] },
  ),
  tuft: shape(
    'accent',
    '-7 8, -22 -8, -27 -28, -20 -50 0.2, -12 -38, -4 -66 0.2, 8 -44, 19 -54 0.2, 26 -28, 21 -8, 7 8',
    {
      depth: 6,
      lines: ['-9 -12, -11 -30', '7 -14, 8 -34'],
    },
  ),
  /** As thick as a fox's. */
  brush: lined(
    'skin',
    '-12 14, -34 -10, -40 -46, -30 -78, -8 -100 0.1, 4 -84, 18 -88 0.2, 34 -56, 34 -14, 12 14',
    'accent',
    '-34 -52, -20 -44 0.2, -12 -58, 0 -46 0.2, 10 -58, 22 -44 0.2, 40 -60, 20 -110, -40 -110',
  ),
  crystal: shape('accent', '-7 6 0, -22 -18 0, -8 -56 0, 10 -30 0, 23 -36 0, 18 -6 0, 6 6 0', {
    lines: ['-8 -48, -2 -22, 0 0'],
    width: 2.4,
  }),
  /** Four thorns to both sides, as good as a mace. */
  thorns: layers(
    shape('horn', '-2 0, -34 -10, -56 -34 0.1, -26 -26, -4 -16'),
    shape('horn', '2 0, 34 -8, 58 -28 0.1, 28 -24, 4 -16'),
    shape('horn', '-4 -12, -18 -40, -20 -70 0.1, -2 -46, 8 -12'),
    shape('horn', '2 -8, 12 -32, 28 -56 0.1, 22 -28, 10 -6'),
  ),
  /** A ball of bone. */
  club: shape(
    'horn',
    '-10 8, -28 2, -46 4 0.1, -38 -14, -48 -34 0.1, -26 -38, -16 -58 0.1, 0 -46, 20 -60 0.1, 26 -40, 46 -36 0.1, 38 -16, 46 2 0.1, 26 2, 10 8',
    { depth: 8, lines: ['-20 -24, -12 -30', '10 -30, 18 -22'] },
  ),
  bolt: shape('accent', '-8 8 0, -26 -24 0, -10 -22 0, -26 -62 0, 14 -28 0, 0 -28 0, 22 -58 0, 26 -20 0, 8 8 0'),
  /** A lamp that shows the way. */
  lantern: (b, at, colors) =>
    b.solid(at('-16 4 0.3, -6 -4, 10 -4, 20 4 0.3, 26 -26, 20 -52 0.3, -14 -52 0.3, -20 -26'), colors.accent, {
      depth: 4,
    }) +
    b.solid(at('-10 -10 0.4, 14 -10 0.4, 18 -28, 14 -44 0.4, -8 -44 0.4, -12 -28'), '#fff0a0', { depth: 3, width: 3 }) +
    b.solid(at('-12 -52 0.3, 3 -68, 18 -52 0.3'), colors.horn, { depth: 2, width: 4 }),
  icicle: shape(
    'accent',
    '-8 8 0, -34 -20 0, -22 -24 0, -34 -64 0, -8 -44 0, 2 -92 0, 12 -42 0, 36 -56 0, 26 -16 0, 8 8 0',
    {
      lines: ['2 -80, 1 -30'],
      width: 2.4,
    },
  ),
  /** A small sun on a stalk. */
  sun: (b, at, colors) => {
    // Corners are counted clockwise from the top: sine gives x and negated cosine gives y, so
    // ray(0) is (0, -72), straight above the centre at (0, -34).
    const ray = (i: number) => {
      // Fourteen steps of π/7 make one full turn, and the alternating radii give seven points with
      // seven notches. The number of corners must stay even, or two long radii would meet where
      // the outline closes. At i = 7 the radius is 22, so the lowest corner is a notch at (0,
      // -12), not a point.
      const [a, r] = [(i * Math.PI) / 7, i % 2 ? 22 : 38];
      // `as const` keeps the three numbers a tuple; without it the type would be number[], which
      // does not fit a point.
      return [r * Math.sin(a), -34 - r * Math.cos(a), 0] as const;
    };
    // The disc follows the star so that it lies on top. Its radius of 15 stays inside the notches
    // at 22, which leaves a band of accent colour around it. Its centre is written into the text,
    // so moving the sun means changing both this outline and `ray`.
    return (
      b.solid(at(Array.from({ length: 14 }, (_, i) => ray(i))), colors.accent, { depth: 4 }) +
      b.solid(at('-15 -34, 0 -49, 15 -34, 0 -19'), '#fff3b0', { depth: 3, width: 3.4 })
    );
  },
} satisfies Record<string, Feature>;

export type TipName = keyof typeof TIPS;
