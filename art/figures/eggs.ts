// Eggs: the shell shows the element, the decoration around it the quality.
import { type Brush, brush } from './brush.ts';
import { type Color, mix } from './color.ts';
import type { Palette } from './features/feature.ts';
import { type Line, place } from './outline.ts';
import { ELEMENTS } from './species.ts';

export type EggElement = keyof typeof ELEMENTS;

/**
 * The index is the quality.
 */
const TINTS = ['#C3BFBD', '#6DBE26', '#2E9EF0', '#CD1DFF', '#F6AA26', '#FF661F', '#F6100A'] as const;
/**
 * The origin is the foot of the egg and y grows downwards, so the top is at −124.
 */
const SHELL = '0 -124, 30 -108, 50 -66, 50 -30, 30 -6, 0 0, -30 -6, -50 -30, -50 -66, -30 -108';
/**
 * Unit size with bend 0 at each point. At size 7 a ray reaches 10.5 from the centre.
 */
const STAR = '0 -1.5 0, 0.4 -0.4 0, 1.5 0 0, 0.4 0.4 0, 0 1.5 0, -0.4 0.4 0, -1.5 0 0, -0.4 -0.4 0';
const GOLD = '#f2c14e';

/** The same shape at places [x, y, size]. */
const strewn = (b: Brush, shape: Line, color: Color, places: [number, number, number][], opacity = 1) =>
  places.map(([x, y, r]) => b.fill(place(x, y, r)(shape), color, opacity)).join('');

/** What is painted on the shell. */
const PICTURES: Record<EggElement, (b: Brush, colors: Palette) => string> = {
  fire: (b, { accent }) =>
    b.fill(
      '-60 10, -58 -44, -44 -72 0.1, -32 -44, -18 -64, -14 -92 0.1, 8 -66, 12 -42, 26 -54, 34 -78 0.1, 60 -40, 60 10',
      accent,
    ) +
    b.fill(
      '-60 10, -44 -30, -34 -46 0.1, -24 -26, -8 -44, -6 -62 0.1, 8 -40, 14 -22, 32 -50 0.1, 44 -20, 60 10',
      '#ffe27a',
    ),
  land: (b, { accent, mark }) =>
    b.fill('-60 -130, 60 -130, 54 -84, 36 -78, 28 -60, 12 -74, -4 -66, -16 -48, -30 -70, -56 -66', accent) +
    strewn(
      b,
      '-1 0, 0 -0.8, 1 0, 0 0.9',
      mark,
      [
        [-22, -26, 9],
        [6, -40, 7],
        [26, -24, 10],
        [2, -12, 6],
        [-38, -44, 5],
      ],
      0.8,
    ),
  wind: (b) =>
    [
      '-56 -34, -20 -54, 14 -46, 18 -26, 4 -22, 0 -34',
      '-50 -78, -14 -92, 20 -88, 28 -68, 14 -62, 8 -72',
      '56 -28, 36 -20, 10 -8',
    ]
      .map((line) => b.ink(line, 8, '#fffbe8'))
      .join(''),
  water: (b, { accent }) =>
    b.fill('-60 -44, -40 -56, -22 -44, -4 -56, 14 -44, 32 -56, 60 -42, 60 10, -60 10', accent) +
    b.fill('-60 -22, -42 -32, -24 -20, -6 -32, 12 -20, 30 -32, 60 -18, 60 10, -60 10', '#e6f7f2') +
    strewn(b, '0 -1.5 0.2, 0.9 0.1, 0 1, -0.9 0.1', '#e6f7f2', [
      [-16, -84, 9],
      [18, -76, 7],
      [4, -102, 5],
    ]),
  dark: (b, { accent }) =>
    b.fill('8 -92, -16 -84, -26 -60, -14 -38, 12 -32, 30 -44 0.2, 8 -48, -4 -64, 8 -92 0.2', '#ffe58a') +
    strewn(b, STAR, accent, [
      [26, -78, 7],
      [30, -20, 5],
      [-32, -26, 5],
      [-28, -92, 4],
    ]),
  // Ten rays, 36° apart, turn around (0, −56); the first one points up from −82 to −106. The two
  // diamonds share that centre.
  light: (b, { accent }) =>
    Array.from({ length: 10 }, (_, i) => b.fill(place(0, -56, 1, i * 36)('-7 -26, 0 -50 0.1, 7 -26'), accent)).join(
      '',
    ) +
    b.fill('-20 -56, 0 -76, 20 -56, 0 -36', accent) +
    b.fill('-12 -56, 0 -68, 12 -56, 0 -44', '#fff6d8'),
};

const both = (draw: (side: number) => string) => draw(-1) + draw(1);

/**
 * The glow comes first, under 14 rays that start 60 from the centre and end at 112, just beyond
 * the glow.
 */
const halo = (b: Brush, tint: Color) =>
  b.glow(0, -62, 104, 104, tint, 0.8) +
  Array.from({ length: 14 }, (_, i) =>
    b.fill(place(0, -62, 1, (i * 360) / 14)('-7 -60, 0 -112 0, 7 -60'), '#fff3c4', 0.75),
  ).join('');

/**
 * The shape is drawn for the left, hence the negated side: −1 leaves it as it is, 1 mirrors it.
 * The tips reach x = −100 and 100.
 */
const wing = (b: Brush, color: Color) => (side: number) =>
  b.solid(
    place(44 * side, -50, 1, 0, -side)('8 14, 2 -14, -16 -36, -52 -50 0, -46 -32, -56 -18 0, -40 -10, -40 6 0, -16 8'),
    color,
    { depth: 5, width: 4 },
  );

/**
 * Drawn for the right, so here the side itself is the mirror factor.
 */
const prong = (b: Brush) => (side: number) =>
  b.solid(place(0, 0, 1, 0, side)('24 8, 46 2, 62 -22, 58 -52 0.1, 48 -28, 34 -12, 18 -6'), GOLD, {
    depth: 4,
    width: 4,
  });

/**
 * The nest spans the foot of the egg and hides it. The straws are inked over the finished shape.
 */
const nest = (b: Brush, color: Color) =>
  b.solid('-56 -14 0.3, -40 -18, -20 -12, 0 -16, 22 -11, 42 -18, 58 -13 0.3, 50 6, 24 13, -24 13, -50 6', color, {
    depth: 6,
    width: 4,
  }) + ['-38 -8, -24 4', '-12 -6, -4 7', '14 -5, 6 7', '40 -8, 28 4'].map((straw) => b.ink(straw, 2.6)).join('');

/**
 * The lower edge lies below the top of the shell, at −112 to −106, so that the crown sits on the
 * egg instead of floating above it.
 */
const crown = (b: Brush, tint: Color) =>
  b.solid('-24 -112 0.2, -30 -142 0, -14 -128 0, 0 -152 0, 14 -128 0, 30 -142 0, 24 -112 0.2, 0 -106', GOLD, {
    depth: 4,
    width: 4,
  }) + b.solid(place(0, -121)('-5 0, 0 -6, 5 0, 0 6'), tint, { depth: 1, width: 2.6 });

/**
 * An egg of quality 0 to 6. Each quality adds one decoration to the previous one. Its base is at (0, 13); the egg is
 * 124 high, with decorations 208 × 190.
 */
export function drawEgg(element: EggElement, quality: number): string {
  // Element and quality are part of the ids, so different eggs can share a page.
  const b = brush(`egg-${element}-${quality}`);
  const colors = ELEMENTS[element];
  // A quality outside 0 to 6, or a fraction, falls back to the first tint.
  const tint = TINTS[quality] ?? TINTS[0];
  const soft = mix(tint, '#fff3d6', 0.25);
  // The list is in painting order, not in order of quality: halo and wings lie behind the shell,
  // the nest covers the feet of the prongs, and the crown comes last. Quality 1 adds only the tint
  // of the nest. Steps that don't apply yield false and are filtered out; quality 4 has wings,
  // prongs and badge, but neither halo nor crown.
  return [
    quality >= 6 && halo(b, tint),
    quality >= 4 && both(wing(b, soft)),
    b.solid(SHELL, colors.skin, { depth: 13, inside: PICTURES[element](b, colors) }),
    b.fill('-32 -74, -24 -96, -14 -104, -18 -88, -26 -70', '#ffffff', 0.55),
    quality >= 3 && both(prong(b)),
    nest(b, quality ? soft : '#d9b777'),
    quality >= 2 && b.solid('-12 -4 0, 0 -16 0, 12 -4 0, 0 12 0', mix(tint, '#ffffff', 0.35), { depth: 4, width: 3.6 }),
    quality >= 5 && crown(b, tint),
  ]
    .filter(Boolean)
    .join('');
}
