// Grades of dragons and their attributes: D, C, B, A, S, SS, SSS, EX, each in its own colour.
import {
  at,
  caption,
  column,
  face,
  fonts,
  inked,
  mirrored,
  outline,
  path,
  strip,
  type ToneName,
  tones,
} from '../kit/index.ts';
import type { Draw } from './parts.ts';

export const grades: readonly (readonly [letters: string, tone: ToneName])[] = [
  ['D', 'q0'],
  ['C', 'q1'],
  ['B', 'q2'],
  ['A', 'q3'],
  ['S', 'q4'],
  ['SS', 'q5'],
  ['SSS', 'q6'],
  ['EX', 'light'],
];

/** The letters of a grade, all of the same height. Longer grades are narrowed to fit the width. */
const letters = (text: string, tone: ToneName, x: number, y: number, px: number, width: number) => {
  const narrowed = Math.min(1, width / (text.length * 0.6 * px));
  const style = { px, tone, font: fonts.number, letterSpacing: text.length > 1 ? -px * 0.05 : 0 };
  return mirrored(x, y, narrowed, caption(text, { x: 0, y: 0, ...style }));
};

/** One picture for each grade. */
export const gradeSigns =
  (width: number, px: number): Draw =>
  () =>
    strip(width, px * 1.2, ...grades.map(([text, tone]) => letters(text, tone, width / 2, px * 0.64, px, width - 6)));

/** One character for each grade, since longer grades are composed by the game. The last grade has two. */
export const gradeLetters =
  (width: number, px: number): Draw =>
  () =>
    strip(
      width,
      px * 1.2,
      ...grades.flatMap(([text, tone]) =>
        [...new Set(text)].map((letter) => letters(letter, tone, width / 2, px * 0.64, px, width - 8)),
      ),
    );

const signs = ['-', '', '+'];

/** A pennant for each grade in three versions (minus, plain and plus): 24 frames from top to bottom. */
export const gradePennants = (): string => {
  const pennant = (text: string, tone: ToneName, sign: string) => [
    path('M6 4H114V66L60 88L6 66Z', { fill: tones[tone].edge, ...inked }),
    path('M12 9H108V61L60 81L12 61Z', { fill: face(tone), stroke: tones.gold.base, strokeWidth: 3 }),
    at(0, 0, letters(text, 'cream', sign ? 52 : 60, 38, 46, 74)),
    sign && caption(sign, { x: 94, y: 32, px: 34, font: fonts.number, tone: 'cream' }),
  ];
  return column(120, 92, ...grades.flatMap(([text, tone]) => signs.map((sign) => pennant(text, tone, sign))));
};

/** The front half of a ring around a dragon, with its grade: 24 frames from top to bottom. */
export const gradeRings = (): string => {
  const half = 'M10 30A70 21 0 0 0 150 30';
  const ring = (text: string, tone: ToneName, sign: string) => [
    path(half, outline(tones[tone].edge, 10)),
    path(half, outline(tones[tone].base, 6)),
    path('M24 42A70 21 0 0 0 80 50', outline(tones[tone].light, 2.5, { opacity: 0.9 })),
    letters(text + sign, tone, 26, 50, 32, 50),
  ];
  return column(160, 72, ...grades.flatMap(([text, tone]) => signs.map((sign) => ring(text, tone, sign))));
};
