/*
 * Holds the horn drawings, each anchored around (0, 0) with negative y pointing up, so that the
 * caller's placing alone decides position, size and turn. The helpers return functions, and
 * colours are looked up by tone only when a horn is drawn. `coals` repeats the outline of `ram` as
 * its own text, so a change to the ram's curl has to be made in both to keep them alike.
 */
import { type Feature, layers, lined, none, shape } from './feature.ts';

/** The near horn; the far one is the same, smaller, turned and darker. */
export const HORNS = {
  none,
  nubs: shape('horn', '-15 6, -14 -12, -4 -26, 10 -16, 14 6, 0 12'),
  swept: shape('horn', '-15 8, -22 -18, -46 -42 0.3, -8 -40, 12 -18, 17 4, 2 13', { depth: 6 }),
  tall: shape('horn', '-15 8, -22 -30, -52 -62, -58 -76 0.3, -26 -66, 4 -36, 15 0, 2 13', {
    depth: 6,
    lines: ['-19 -14, -4 -20, 8 -20', '-26 -34, -12 -40, -2 -42'],
  }),
  bull: shape('horn', '-8 12, -34 8, -56 -12, -58 -40 0.3, -42 -22, -20 -16, 2 -16, 12 0', { depth: 6 }),
  ram: shape('horn', '6 -18, -18 -30, -46 -20, -56 8, -40 30, -18 26, -14 12 0.4, -28 12, -32 -2, -18 -8, 0 6, 14 4', {
    depth: 6,
    lines: ['-14 -28, -14 -9', '-42 -21, -29 -7', '-54 8, -32 6'],
  }),
  /** The ram's horn, full of embers. */
  coals: layers(
    lined(
      'horn',
      '6 -18, -18 -30, -46 -20, -56 8, -40 30, -18 26, -14 12 0.4, -28 12, -32 -2, -18 -8, 0 6, 14 4',
      '#ff8a2a',
      '-4 -14, -20 -20, -40 -12, -46 8, -36 22, -20 19, -24 14, -36 12, -38 -4, -20 -14, -4 -2',
    ),
    shape('belly', '-30 -15, -24 -18, -18 -14, -24 -12', { depth: 1 }),
    shape('belly', '-44 2, -40 -4, -36 2, -40 8', { depth: 1 }),
  ),
  antler: shape(
    'horn',
    `-8 8, -12 -22, -30 -32, -40 -48 0.3, -22 -42, -16 -40, -20 -62, -14 -80 0.3, -4 -60, 0 -42,
     14 -54, 20 -66 0.3, 20 -44, 8 -24, 8 6`,
  ),
  crystal: shape('horn', '-15 8 0.3, -28 -28 0, -18 -60 0, 6 -34 0, 15 6 0.3', {
    depth: 6,
    lines: ['-18 -56, -8 -28, -4 4'],
    width: 2.4,
  }),
  icicles: layers(
    shape('horn', '-18 6 0.2, -34 -22 0, -44 -50 0, -14 -24 0, -4 6 0.2', { lines: ['-38 -40, -22 -14'] }),
    shape('horn', '-10 8 0.2, -14 -30 0, -6 -70 0, 10 -30 0, 14 6 0.2', { lines: ['-5 -58, 0 -20'] }),
  ),
  /** A pair of sabres that meet above the brow. */
  sabres: shape('horn', '-14 8, -26 -26, -22 -62, 4 -92 0.2, 2 -54, 8 -24, 16 4, 2 13', {
    depth: 6,
    lines: ['-21 -18, -6 -22, 8 -18', '-24 -40, -10 -44, 2 -40'],
  }),
  /** Long and pointing forwards, over the eyes. */
  lances: shape('horn', '-12 10, -12 -10, 8 -30, 44 -58 0.2, 32 -22, 18 0, 10 12', {
    depth: 6,
    lines: ['-2 -18, 8 -8, 18 -6'],
  }),
} satisfies Record<string, Feature>;

/**
 * The union comes from the table's keys, so adding an entry extends it. This depends on
 * `satisfies`: annotating the table as Record<string, Feature> would widen the keys to string, and
 * a misspelt name would then compile. `none` is a real key, so a hornless dragon needs no
 * undefined.
 */
export type HornName = keyof typeof HORNS;
