// Small icons: elements, genders, attributes, ticks and dots.
import {
  at,
  caption,
  centred,
  circle,
  column,
  currency,
  document,
  face,
  glow,
  glyphTile,
  group,
  icon,
  ink,
  inked,
  outline,
  path,
  rect,
  redDot,
  stack,
  strip,
  type ToneName,
  tones,
} from '../kit/index.ts';
import { type Draw, medal } from './parts.ts';

/** By element number, starting from 1. */
export const elements: readonly (readonly [tone: ToneName, glyph: string])[] = [
  ['fire', 'flame'],
  ['earth', 'mountains'],
  ['wind', 'whirlwind'],
  ['water', 'big-wave'],
  ['dark', 'moon'],
  ['light', 'sun'],
];

/** A round badge of an element, positioned by its centre. */
export const elementBadge = (number: number, px: number): string => {
  // Numbers count from 1 while the array counts from 0, so 3 reads index 2, the wind. A number
  // outside 1 to 6 finds no entry and gets the fire badge instead of an error.
  const [tone, shape] = elements[number - 1] ?? ['fire', 'flame'];
  return stack(
    circle(0, px * 0.04, px * 0.46, { fill: tones[tone].edge, ...inked, strokeWidth: px * 0.07 }),
    circle(0, 0, px * 0.46, { fill: face(tone), stroke: tones.gold.light, strokeWidth: px * 0.04 }),
    centred(0, 0, px * 0.66, icon(shape, px * 0.66, tone === 'light' ? 'gold' : 'cream')),
  );
};

/**
 * The badge is drawn at 94% of the picture to leave room for its outline. Sideways it reaches 0.46
 * plus half of 0.07, or 0.495 of its own size, which is about 0.465 of the picture. Downwards the
 * shifted dark disc uses up that margin.
 */
export const elementPicture =
  (number: number, px: number): Draw =>
  () =>
    document(px, px, at(px / 2, px / 2, elementBadge(number, px * 0.94)));

/** All six in a row. */
export const elementStrip =
  (px: number): Draw =>
  () =>
    strip(px, px, ...elements.map((_, i) => at(px / 2, px / 2, elementBadge(i + 1, px * 0.94))));

/**
 * The keys double as the type of every gender parameter here, and `as const` keeps the values as
 * exact tone names, so they can index `tones`.
 */
const genders = { female: 'coral', male: 'water' } as const;

/**
 * The sign is drawn in fixed coordinates for a badge of 42 and scaled by px / 42, so its line
 * width of 4 grows along: at 84 it is 8. Each ring needs two half arcs, because an SVG arc that
 * ends where it starts draws nothing. The male arrow starts on the ring's edge at 45 degrees; the
 * female ring sits 5 higher to balance the stem below it.
 */
const genderBadge = (gender: keyof typeof genders, px: number): string =>
  stack(
    circle(0, px * 0.04, px * 0.44, { fill: tones[genders[gender]].edge, ...inked, strokeWidth: px * 0.07 }),
    circle(0, 0, px * 0.44, { fill: face(genders[gender]) }),
    path(
      gender === 'male'
        ? 'M-4 4m-8 0a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M2 -2L11 -11M3 -11H11V-3'
        : 'M0 -5m-8 0a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M0 3V14M-6 9H6',
      { ...outline('#fff', 4), transform: `scale(${px / 42})` },
    ),
  );

/**
 * Needs no reduction to 94%, since the discs have a radius of 0.44 instead of 0.46. The centring
 * matches `genderColumn`, so a single picture and a frame of the same size coincide.
 */
export const genderPicture =
  (gender: keyof typeof genders, px: number): Draw =>
  () =>
    document(px, px, at(px / 2, px / 2, genderBadge(gender, px)));

/** Frame 0 is female, frame 1 male. */
export const genderColumn =
  (px: number): Draw =>
  () =>
    column(px, px, at(px / 2, px / 2, genderBadge('female', px)), at(px / 2, px / 2, genderBadge('male', px)));

/**
 * Already has the shape of a `Draw`, so it is passed on without calling it first. The dot sits
 * half a unit above the middle.
 */
export const dot = (): string => document(30, 30, at(15, 14.5, redDot()));

/** A tick in a green seal. */
export const tick = (px: number): string =>
  stack(
    circle(0, px * 0.05, px * 0.45, { fill: tones.jade.edge, ...inked }),
    circle(0, 0, px * 0.45, { fill: face('jade'), stroke: tones.cream.light, strokeWidth: px * 0.05 }),
    path(`M${-px * 0.22} 0L${-px * 0.05} ${px * 0.17}L${px * 0.23} ${-px * 0.16}`, outline('#fff', px * 0.13)),
  );

/** A padlock, shut or open. */
export const padlock = (px: number, open = false): string =>
  group(
    { transform: `scale(${px / 64})` },
    path(open ? 'M20 30V20C20 6 42 4 45 16' : 'M19 32V22C19 4 45 4 45 22V32', outline(tones.slate.edge, 13)),
    path(open ? 'M20 30V20C20 6 42 4 45 16' : 'M19 32V22C19 4 45 4 45 22V32', outline(tones.slate.light, 7)),
    path('M11 29H53V53C53 58 50 60 46 60H18C14 60 11 58 11 53Z', { fill: face(open ? 'stone' : 'gold'), ...inked }),
    circle(32, 42, 5, { fill: tones.gold.edge }),
    path('M32 42V51', outline(tones.gold.edge, 5)),
  );

/** An entrance beside the village: a medal with its name. */
export const entrance =
  (name: string, width: number, height: number, draw: (px: number) => string): Draw =>
  () =>
    document(
      width,
      height,
      at(width / 2, 33, medal(60, 'teal', draw)),
      caption(name, { x: width / 2, y: height - 14, px: 22, tone: 'cream' }),
    );

/** Light rays around a bright centre, positioned by their centre. */
export const rays = (px: number, count: number, tone: ToneName): string => {
  // One ray is a triangle with its point in the centre. Ray 0 points right and the next ones
  // follow clockwise, because y grows downwards.
  const ray = (i: number) => {
    // `half` is a quarter of the distance between two rays, so rays and gaps are equally wide.
    // With 12 rays the step is 30 degrees, `half` is 7.5, and each ray covers 15.
    const [a, half] = [(i * 2 * Math.PI) / count, (Math.PI / count) * 0.5];
    // A point on the circle of radius px / 2, rounded to one decimal to keep the path short.
    const end = (angle: number) =>
      `${(Math.cos(angle) * px * 0.5).toFixed(1)} ${(Math.sin(angle) * px * 0.5).toFixed(1)}`;
    // For px 220 and 12 rays, ray 0 becomes M0 0L109.1 -14.4L109.1 14.4Z. The leading M lets the
    // rays be joined without a separator.
    return `M0 0L${end(a - half)}L${end(a + half)}Z`;
  };
  // All rays form one path and so share a single fill and opacity. The circle drawn after them
  // hides the points where they meet. A count of 0 leaves only that circle.
  const beams = Array.from({ length: count }, (_, i) => ray(i)).join('');
  return stack(path(beams, { fill: glow(tone), opacity: 0.8 }), circle(0, 0, px * 0.36, { fill: glow(tone) }));
};

/** Attributes, each with the tile shown before its value. */
export const attributes = {
  life: ['hearts', 'coral'],
  attack: ['crossed-swords', 'gold'],
  defence: ['edged-shield', 'water'],
  speed: ['wingfoot', 'wind'],
  power: ['winged-sword', 'dark'],
} as const satisfies Record<string, readonly [string, ToneName]>;

/**
 * The picture is larger than the tile: 2 units are free on the left, above and on the right, and 4
 * below. A tile of 48 gives a picture of 52 by 54.
 */
export const attributeTile =
  (name: keyof typeof attributes, px = 48): Draw =>
  () =>
    document(px + 4, px + 6, at(2, 2, glyphTile(attributes[name][0], px, attributes[name][1])));

/** A feature's coin: its own icon on metal of its tone. */
export const coin = (px: number, tone: ToneName, glyph: string): string =>
  stack(
    circle(px / 2, px * 0.53, px * 0.45, { fill: tones[tone].edge, ...inked }),
    circle(px / 2, px * 0.48, px * 0.45, { fill: face(tone), ...inked }),
    circle(px / 2, px * 0.48, px * 0.35, { fill: 'none', stroke: tones[tone].edge, strokeWidth: 1.6, opacity: 0.7 }),
    centred(px / 2, px * 0.48, px * 0.54, icon(glyph, px * 0.54, 'cream')),
  );

/**
 * `coin` measures from its top left corner, not from its centre like the badges, so it goes into
 * the picture without `at`.
 */
export const coinPicture =
  (px: number, tone: ToneName, glyph: string): Draw =>
  () =>
    document(px, px, coin(px, tone, glyph));

/**
 * The type of `kind` is taken from `currency` itself, so a kind added there is accepted here
 * without a second list.
 */
export const currencyPicture =
  (kind: Parameters<typeof currency>[0], px: number): Draw =>
  () =>
    document(px, px, currency(kind, px));

/** As large as items in the frames beside it. */
export const inFrame =
  (draw: (px: number) => string): Draw =>
  () =>
    document(90, 90, centred(45, 44, 68, draw(68)));

/** A bright frame around the selected picture. */
export const chosenFrame =
  (px: number): Draw =>
  () =>
    document(
      px,
      px,
      rect(8, 8, px - 16, px - 16, 24, outline(tones.lamp.light, 12, { filter: 'url(#blur-s)' })),
      rect(8, 8, px - 16, px - 16, 24, outline(ink, 11)),
      rect(8, 8, px - 16, px - 16, 24, outline(tones.cream.light, 6)),
    );

/** A five-pointed star with round corners, positioned by its centre. */
export const star = (r: number, tone: ToneName = 'gold'): string => {
  // Corner i of ten: even ones are the outer points, odd ones the notches between them at half the
  // radius.
  const tip = (i: number) => {
    // Corners are 36 degrees apart, and the quarter turn subtracted makes corner 0 point up. With
    // r = 10, corner 0 is at 0 -10 and corner 1 at 2.9 -4.0.
    const [a, d] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.5 : r];
    return `${(Math.cos(a) * d).toFixed(1)} ${(Math.sin(a) * d).toFixed(1)}`;
  };
  // The path itself has sharp corners; the wide strokes with round joins soften them. Half of each
  // stroke lies outside, so the ink reaches about 1.25 r and the coloured star 1.08 r. A picture
  // has to leave room for that.
  const shape = `M${Array.from({ length: 10 }, (_, i) => tip(i)).join('L')}Z`;
  return stack(
    path(shape, { fill: ink, stroke: ink, strokeWidth: r * 0.5, strokeLinejoin: 'round' }),
    path(shape, { fill: face(tone), stroke: face(tone), strokeWidth: r * 0.16, strokeLinejoin: 'round' }),
  );
};

/** A four-pointed spark, positioned by its centre. */
export const spark = (r: number): string =>
  path(
    `M0 ${-r}Q${r * 0.14} ${-r * 0.14} ${r} 0Q${r * 0.14} ${r * 0.14} 0 ${r}Q${-r * 0.14} ${r * 0.14} ${-r} 0Q${-r * 0.14} ${-r * 0.14} 0 ${-r}Z`,
    { fill: tones.light.light, stroke: tones.lamp.base, strokeWidth: 1 },
  );
