// What a trunk carries or wears, in the coordinates of the standard body.
import type { Brush } from '../brush.ts';
import { mix } from '../color.ts';
import type { Placing } from '../outline.ts';
import type { Palette } from './feature.ts';

/**
 * This has the same signature as a Feature, so the compiler would accept one for the other, but
 * the points mean something else: they are places on the body, not offsets from a root. The
 * stove's glow, for example, sits at (30, -66), the middle of a door that reaches from x 6 to 54
 * and from y -92 to -40.
 */
type OnTrunk = (b: Brush, at: Placing, colors: Palette) => string;

/**
 * An empty string can be joined to other markup unchanged, so a bare trunk needs no special case.
 * Both tables below use it.
 */
const none: OnTrunk = () => '';

/** A dome of horn plates over the back of a four-legged dragon. */
const dome = '-88 -74, -82 -112, -50 -146, -8 -156, 30 -144, 54 -112, 58 -82 0.4, 20 -76, -20 -74, -60 -70';
/**
 * The band is a little wider than the dome, -92 to 64 against -88 to 58, and overlaps its lower
 * edge. It therefore has to be drawn after the dome, as `island` and `castle` do by calling it
 * last.
 */
const rim: OnTrunk = (b, at, colors) =>
  b.solid(
    at('-92 -74 0.4, -84 -88, -20 -90, 30 -92, 62 -92 0.4, 64 -78 0.4, 20 -72, -30 -70, -80 -66 0.4'),
    mix(colors.accent, '#fff0c0', 0.3),
    { depth: 4 },
  );

/** Cooled lava that glows between its plates. */
const basalt: OnTrunk = (b, at, colors) =>
  b.solid(at(dome), '#ff8a2a', { depth: 4 }) +
  [
    '-84 -78 0.2, -78 -108 0.2, -54 -116 0.2, -46 -88 0.2, -56 -76 0.2',
    '-72 -118 0.2, -48 -142 0.2, -24 -146 0.2, -26 -120 0.2, -48 -110 0.2',
    '-38 -82 0.2, -40 -106 0.2, -18 -114 0.2, 2 -104 0.2, -2 -80 0.2',
    '-14 -122 0.2, -14 -152 0.2, 18 -144 0.2, 34 -128 0.2, 8 -108 0.2',
    '8 -82 0.2, 12 -102 0.2, 40 -118 0.2, 54 -100 0.2, 52 -82 0.2',
  ]
    .map((plate) => b.solid(at(plate), colors.accent, { depth: 6, width: 3.6 }))
    .join('');

/**
 * Whatever stands on a shell is drawn before the shell, so that the dome hides its foot. The palm
 * starts at y -146 and the tower at y -130, both within the dome's outline, and `volcano` calls
 * `basalt` after its cone for the same reason. Drawn later, they would stand in front of the shell
 * with their lower ends showing. The palm's stem is inked twice along one path, 11 wide and then
 * 5.5, which leaves a border of 2.75 on either side.
 */
export const SHELLS = {
  none,
  /** A small island: grass, a palm and a hut for nobody. */
  island: (b, at, colors) =>
    b.ink(at('-30 -146, -34 -172, -26 -196'), 11) +
    b.ink(at('-30 -146, -34 -172, -26 -196'), 5.5, '#c98f55') +
    [
      '-26 -196, -6 -212, 18 -200 0.1, -4 -200',
      '-26 -196, -48 -212, -72 -198 0.1, -48 -200',
      '-26 -196, -34 -222, -22 -240 0.1, -16 -216',
      '-26 -196, -44 -190, -54 -172 0.1, -34 -182',
    ]
      .map((leaf) => b.solid(at(leaf), '#6fbf5a', { depth: 3, width: 4 }))
      .join('') +
    b.solid(at(dome), colors.accent, {
      depth: 12,
      inside:
        b.fill(
          at('-100 -170, -100 -116, -70 -104, -48 -118, -24 -106, 0 -118, 26 -106, 44 -116, 70 -100, 80 -170'),
          '#8fcf62',
        ) + ['-62 -100, -52 -84', '-20 -102, -18 -82', '22 -100, 24 -82'].map((seam) => b.ink(at(seam), 2.6)).join(''),
    }) +
    rim(b, at, colors),
  /** A little fortress of stone. */
  castle: (b, at, colors) =>
    b.solid(
      at(
        '-64 -130 0, -64 -178 0, -50 -178 0, -50 -168 0, -36 -168 0, -36 -178 0, -20 -178 0, -20 -168 0, -6 -168 0, -6 -178 0, 8 -178 0, 8 -130 0',
      ),
      mix(colors.accent, '#fff0d0', 0.3),
      {
        depth: 7,
        inside: b.fill(at('-34 -136, -34 -150, -28 -156, -22 -150, -22 -136'), '#5a3a34'),
      },
    ) +
    b.solid(at(dome), colors.accent, {
      depth: 12,
      inside: [
        '-84 -104, -30 -112, 20 -112, 60 -100',
        '-64 -128, -20 -134, 30 -130',
        '-50 -104, -48 -80',
        '-10 -108, -8 -82',
        '26 -108, 26 -82',
        '-32 -130, -30 -112',
        '8 -132, 8 -112',
      ]
        .map((seam) => b.ink(at(seam), 2.6))
        .join(''),
    }) +
    rim(b, at, colors),
  basalt,
  /** The basalt has grown peaks. */
  volcano: (b, at, colors) =>
    b.solid(at('-52 -130 0.2, -34 -186 0.2, -10 -186 0.2, 12 -132 0.2'), colors.accent, {
      depth: 8,
      inside: b.fill(at('-38 -200, -6 -200, -10 -172, -16 -150 0.2, -22 -172, -30 -160 0.2'), '#ff9a3a'),
    }) + basalt(b, at, colors),
} satisfies Record<string, OnTrunk>;

/**
 * `satisfies` does two jobs here: it gives the arrow functions in the table their parameter types,
 * and it leaves the exact keys for this union.
 */
export type ShellName = keyof typeof SHELLS;

/** What is set into the belly of a sitting dragon. */
export const EMBLEMS = {
  none,
  /** The door of a stove, with the fire behind its bars. */
  stove: (b, at) =>
    b.glow(30, -66, 46, 46, '#ffd060', 0.5) +
    b.hollow(
      at('8 -40 0.4, 6 -70, 30 -92, 54 -70, 52 -40 0.4'),
      '#7a2418',
      b.fill(at('8 -36, 8 -58, 16 -74 0.1, 22 -60, 30 -84 0.1, 38 -60, 46 -72 0.1, 54 -54, 54 -36'), '#ff8a2a') +
        b.fill(at('16 -36, 18 -50, 24 -60 0.1, 30 -48, 36 -58 0.1, 44 -46, 44 -36'), '#ffe27a'),
      5,
    ) +
    ['20 -82, 20 -40', '31 -90, 31 -40', '42 -82, 42 -40'].map((bar) => b.ink(at(bar), 3.4)).join(''),
} satisfies Record<string, OnTrunk>;

export type EmblemName = keyof typeof EMBLEMS;
