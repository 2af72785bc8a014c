// Posters on the crusade board: paper, picture frame, ribbon by difficulty, the seal of defeated targets.
import {
  at,
  caption,
  circle,
  column,
  type Drawing,
  face,
  ink,
  inked,
  outline,
  path,
  rect,
  stack,
  type ToneName,
  thin,
  tones,
  turned,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { chance, range } from '../scenery/shapes.ts';
import { star } from './marks.ts';
import { sized } from './parts.ts';

/**
 * Poster, frame and seal all use this size, so they line up when laid over each other at the same
 * position. The opening fits it evenly: 22 + 326 + 22 = 370.
 */
const [WIDTH, HEIGHT] = [370, 350];

/** The outline of a sheet with worn edges. */
const sheet = (inset: number): string => {
  // Created anew in each call, so an outline doesn't depend on how many random values earlier
  // calls have used.
  const random = chance(9);
  // The sheet spans 10 to 360 and 8 to 338 at inset 0. The larger margin below holds the shadows:
  // the lowest is moved by 9, and with 2.5 of wear it ends at 349.5 of 350. A negative inset
  // enlarges the sheet, so the cover at -2 reaches past the paper's edge.
  const [l, t, r, b] = [10 + inset, 8 + inset, WIDTH - 10 - inset, HEIGHT - 12 - inset];
  // Moves a point by up to 2.5 in each direction; a random value of 0.9 gives +2.
  const worn = (x: number, y: number) =>
    `${(x + random() * 5 - 2.5).toFixed(1)} ${(y + random() * 5 - 2.5).toFixed(1)}`;
  // Points sit in the middle of equal parts, so none falls on a corner: with 13 they run from
  // about 0.04 to 0.96 of the side. The line to the next side then cuts the corner off.
  const edge = (n: number, place: (t: number) => [number, number]) =>
    range(n, (i) => worn(...place((i + 0.5) / n))).join('L');
  // The sides run clockwise, so the lower and left ones count backwards from r and b. With any
  // side reversed the outline would cross itself.
  return `M${edge(13, (s) => [l + s * (r - l), t])}L${edge(11, (s) => [r, t + s * (b - t)])}L${edge(13, (s) => [r - s * (r - l), b])}L${edge(11, (s) => [l, b - s * (b - t)])}Z`;
};

/**
 * Listed from back to front: a shadow moved right and down, the head, then a highlight at the
 * upper left.
 */
const nail = (x: number, y: number) => [
  circle(x + 2, y + 3, 8, { fill: ink, opacity: 0.35 }),
  circle(x, y, 7.5, { fill: face('gold'), ...thin }),
  circle(x - 2, y - 2.5, 2.2, { fill: '#fff', opacity: 0.9 }),
];

/** A poster with an opening for the target's picture at (22, 22), 326 × 206. */
const poster = sized(
  WIDTH,
  HEIGHT,
  range(4, (i) => at(2, 3 + i * 2, path(sheet(0), { fill: '#1d0f14', opacity: 0.13 }))),
  path(sheet(0), { fill: face('parchment'), ...inked, strokeLinejoin: 'round' }),
  path(sheet(7), outline(tones.parchment.edge, 2, { opacity: 0.45, strokeDasharray: '14 7' })),
  rect(22, 22, 326, 206, 12, { fill: tones.wood.edge }),
);

/** Drawn over the picture. */
const frame = sized(
  WIDTH,
  HEIGHT,
  rect(22, 22, 326, 206, 12, outline(ink, 9)),
  rect(22, 22, 326, 206, 12, outline(tones.wood.base, 4)),
  nail(24, 334),
  nail(346, 334),
);

/**
 * The position here is the frame's position in `clip_color.png`, so a tone inserted in the middle
 * shifts all later frames.
 */
const difficulties: readonly ToneName[] = ['stone', 'jade', 'water', 'dark', 'coral'];

/** A ribbon across the upper edge, 347 × 56. */
const ribbon = (tone: ToneName): Drawing => [
  path('M5 11L24 30L5 49H40V11Z', { fill: tones[tone].deep, ...inked }),
  path('M342 11L323 30L342 49H307V11Z', { fill: tones[tone].deep, ...inked }),
  path('M24 5H323V45H24Z', { fill: tones[tone].edge, ...inked, transform: 'translate(0 4)' }),
  path('M24 5H323V45H24Z', { fill: face(tone), ...inked }),
  path('M30 11H317M30 39H317', outline(tones.gold.base, 2.5, { opacity: 0.9 })),
];

/** Data at the lower edge of the picture. */
const strip = sized(326, 38, path('M0 0H326V28Q326 38 316 38H10Q0 38 0 28Z', { fill: '#0b2230', opacity: 0.78 }));

/** Covers a defeated target with a seal. */
const beaten = sized(
  WIDTH,
  HEIGHT,
  path(sheet(-2), { fill: '#2b1a24', opacity: 0.62 }),
  at(
    WIDTH / 2,
    150,
    turned(
      -12,
      circle(0, 5, 84, { fill: tones.coral.edge, ...inked }),
      path(
        `M${range(24, (i) => `${(Math.cos((i * Math.PI) / 12) * (i % 2 ? 80 : 90)).toFixed(1)} ${(Math.sin((i * Math.PI) / 12) * (i % 2 ? 80 : 90)).toFixed(1)}`).join('L')}Z`,
        {
          fill: face('coral'),
          ...inked,
        },
      ),
      circle(0, 0, 68, outline(tones.gold.light, 3)),
      at(0, -44, star(10)),
      at(0, 44, star(10)),
      caption('已讨伐', { px: 42, tone: 'light' }),
    ),
  ),
);

/**
 * `ribbon` returns several shapes, and `stack` joins them so that each tone fills one cell of 347
 * × 56. `strip.png` is as wide as the poster's opening, 326.
 */
export default [
  atlas('res/atlas/against.atlas', {
    'poster.png': poster,
    'frame.png': frame,
    'clip_color.png': () => column(347, 56, ...difficulties.map((tone) => stack(ribbon(tone)))),
    'strip.png': strip,
    'beaten.png': beaten,
  }),
];
