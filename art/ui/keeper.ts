// Faces of the two dragon keepers, 100 × 100.
import {
  circle,
  type Drawing,
  ellipse,
  face,
  ink,
  inked,
  mirrored,
  outline,
  path,
  rect,
  stack,
  type ToneName,
  thin,
} from '../kit/index.ts';

/**
 * Draws a part twice around the vertical line x = 50, left side first. The x values inside draw
 * are distances from that line: 17 lands at 33 and at 67. The side is passed on for details that
 * must not be mirrored.
 */
const both = (draw: (side: number) => Drawing) => [-1, 1].map((side) => mirrored(50, 0, side, draw(side)));

/**
 * The keys are the permitted values of who. Lashes are measured from the middle line, as they are
 * drawn through both, and an empty string means none.
 */
const looks = {
  boy: { ground: 'wind', hood: 'jade', hair: '#a35a2c', lash: '' },
  girl: { ground: 'light', hood: 'coral', hair: '#6b3a5e', lash: 'M16 64L20.5 60.5M17.5 67.5L22 65.5' },
} as const satisfies Record<string, { ground: ToneName; hood: ToneName; hair: string; lash: string }>;

/** A keeper in a dragon hood with horns and eyes. */
export function keeper(who: keyof typeof looks): string {
  const { ground, hood, hair, lash } = looks[who];
  // Unlike the paired parts, the fringe uses plain picture coordinates, because the boy's is
  // uneven. Both end near y 65 at x 20 and 80, where the face is widest.
  const fringe =
    who === 'boy'
      ? 'M20 64C18 44 32 36 50 36C68 36 82 44 80 64C74 60 70 54 68 48C62 56 54 58 46 56C48 54 50 52 50 50C40 58 28 60 20 64Z'
      : 'M20 66C16 42 32 35 50 35C68 35 84 42 80 66C78 58 74 52 68 48C58 46 52 44 50 40C48 44 42 46 32 48C26 52 22 58 20 66Z';
  // Later shapes cover earlier ones: the hood hides the roots of the horns, the face lies over the
  // locks, the fringe over the face. Subtracting side * 1.6 cancels the mirroring, so both eyes
  // are lit from the left, at x 35.4 and 61.4 for eyes at 37 and 63.
  return stack(
    rect(0, 0, 100, 100, 0, { fill: face(ground) }),
    both(() => path('M20 22C22 8 32 2 42 0C40 10 40 20 34 28Z', { fill: face('cream'), ...inked })),
    path('M8 104C4 56 14 14 50 12C86 14 96 56 92 104Z', { fill: face(hood), ...inked }),
    both(() => [circle(17, 27, 6, { fill: face('light'), ...thin }), circle(16, 28, 2.4, { fill: ink })]),
    who === 'girl' && both(() => path('M26 70C34 78 34 92 28 104H18C22 92 20 80 26 70Z', { fill: hair, ...thin })),
    path('M20 66C18 44 32 36 50 36C68 36 82 44 80 66C78 86 64 94 50 94C36 94 22 86 20 66Z', {
      fill: '#ffdcb8',
      ...inked,
    }),
    path(fringe, { fill: hair, ...thin }),
    both((side) => [
      ellipse(13, 69, 4.6, 6, { fill: ink }),
      circle(13 - side * 1.6, 66.5, 1.9, { fill: '#fff' }),
      ellipse(20, 79, 5, 3, { fill: '#ff9d8a', opacity: 0.7 }),
      lash && path(lash, outline(ink, 1.8)),
    ]),
    path('M44 80Q50 86 56 80', outline(ink, 2.6)),
  );
}
