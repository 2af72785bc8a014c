// Faces for the chat: a young dragon in 46 moods, 50 by 50.
import {
  at,
  circle,
  type Drawing,
  document,
  ellipse,
  face,
  fonts,
  group,
  ink,
  inked,
  inks,
  mirrored,
  outline,
  path,
  relic,
  type ToneName,
  text,
  tones,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { star } from '../ui/marks.ts';

const line = (width = 2.6) => outline(ink, width);
/**
 * Draws one half of the face twice around the axis x = 25, flipped for side -1. A point at x = 8
 * lands on 33 and on 17. The callback receives `side` because details that must not be mirrored,
 * such as highlights and the direction of a gaze, have to undo the flip themselves.
 */
const both = (draw: (side: number) => Drawing) => [-1, 1].map((side) => mirrored(25, 0, side, draw(side)));

/** Drawn for the right half; the eye's middle is (8, 26). */
const eyes = {
  // The highlight is shifted by `side` so that it sits 1.2 left of the middle in both eyes: at
  // 31.8 for the eye at 33, and at 15.8 for the eye at 17. A fixed x would put the two highlights
  // on opposite sides.
  round: () =>
    both((side) => [ellipse(8, 26, 3.2, 4.4, { fill: ink }), circle(8 - side * 1.2, 24.4, 1.4, { fill: '#fff' })]),
  // Works like `round`: subtracting `side` keeps both highlights 1 to the left of their pupils, at
  // 32.4 and 15.6.
  big: () =>
    both((side) => [
      circle(8.4, 25.5, 5.4, { fill: '#fff', ...inked, strokeWidth: 2 }),
      circle(8.4, 26, 3, { fill: ink }),
      circle(8.4 - side, 24.6, 1.2, { fill: '#fff' }),
    ]),
  happy: () => both(() => path('M4 27Q8 20.5 12 27', line())),
  shut: () => both(() => path('M4 25Q8 29 12 25', line())),
  flat: () => both(() => path('M4.5 26H12', line())),
  // The tip lies at x = 5, towards the nose, so the mirrored pair reads as > <.
  tight: () => both(() => path('M12 22.5L5 26L12 29.5', line())),
  dizzy: () => both(() => path('M5 23L11 29M11 23L5 29', line())),
  // The brow falls towards the nose, from y = 20.5 outside to 24 inside. `sad` slopes the other
  // way, and this slope is the main difference between the two.
  angry: () => both(() => [ellipse(8, 27, 2.8, 3.4, { fill: ink }), path('M3.5 24L12 20.5', line(3))]),
  sad: () => both(() => [ellipse(8, 27, 2.8, 3.8, { fill: ink }), path('M4 20.5L11.5 23.5', line(2.2))]),
  stars: () => both(() => at(8, 26, star(5))),
  hearts: () =>
    both(() => path('M8 31C1 26 3 20 8 23.5C13 20 15 26 8 31Z', { fill: face('coral'), ...inked, strokeWidth: 1.8 })),
  // Only the right half goes through `mirrored`. The open eye is placed directly in the
  // coordinates of the face, where its middle is 25 - 8 = 17.
  wink: () => [
    mirrored(25, 0, 1, path('M4 27Q8 21 12 27', line())),
    ellipse(17, 26, 3.2, 4.4, { fill: ink }),
    circle(18, 24.4, 1.4, { fill: '#fff' }),
  ],
  // Adding `side` moves both pupils 1.8 to the right, to 34.8 and 18.8, so they look the same way.
  // Without it the eyes would turn away from each other.
  aside: () =>
    both((side) => [
      ellipse(8, 26, 4, 4.6, { fill: '#fff', ...inked, strokeWidth: 1.8 }),
      circle(8 + side * 1.8, 26.4, 2, { fill: ink }),
    ]),
} as const;

/**
 * Unlike the eyes, mouths use the coordinates of the whole face, with their middle near x = 25.
 * Each entry is a function, so only the chosen mouth is drawn.
 */
const mouths = {
  smile: () => path('M20 33Q25 38 30 33', line()),
  grin: () => path('M17 32H33Q31 41 25 41Q19 41 17 32Z', { fill: '#8c2a33', ...inked, strokeWidth: 2.2 }),
  laugh: () => [
    path('M16 31H34Q33 43 25 43Q17 43 16 31Z', { fill: '#8c2a33', ...inked, strokeWidth: 2.2 }),
    path('M20 40Q25 35 30 40Q28 42.4 25 42.4Q22 42.4 20 40Z', { fill: '#ff9d8a' }),
  ],
  oh: () => ellipse(25, 36, 3.6, 4.6, { fill: '#8c2a33', ...inked, strokeWidth: 2 }),
  flat: () => path('M20 35H30', line()),
  sad: () => path('M20 37Q25 32 30 37', line()),
  wave: () => path('M18 35Q20.5 32 23 35T28 35T32 34', line(2.2)),
  tongue: () => [
    path('M19 33Q25 38 31 33', line()),
    path('M25 35.6V39Q27.6 42.6 30 39V34.4Z', { fill: '#ff8a8a', ...inked, strokeWidth: 1.8 }),
  ],
  // The gaps between the teeth are a second path over the white shape, with a line of 1.2 so that
  // they stay lighter than the contour.
  teeth: () => [
    path('M17 32H33V38Q25 42 17 38Z', { fill: '#fff', ...inked, strokeWidth: 2.2 }),
    path('M21 32V39.4M25 32V40M29 32V39.4M17 35.6H33', outline(ink, 1.2)),
  ],
  fang: () => [
    path('M18 33Q25 37 32 33', line()),
    path('M27 35L29.5 39L31 34Z', { fill: '#fff', ...inked, strokeWidth: 1.4 }),
  ],
  kiss: () => path('M24 32Q28.5 33 25 35.4Q28.5 37.4 24 39', line(2.2)),
  cry: () => path('M18 39Q18 32 25 32Q32 32 32 39Q25 36 18 39Z', { fill: '#8c2a33', ...inked, strokeWidth: 2.2 }),
} as const;

/**
 * (x, y) is the tip, and the drop hangs 2.4 times `size` below it: `drop(41, 12, 4)` reaches from
 * y = 12 to 21.6.
 */
const drop = (x: number, y: number, size: number) =>
  path(
    `M${x} ${y}C${x - size} ${y + size * 1.4} ${x - size * 0.6} ${y + size * 2.4} ${x} ${y + size * 2.4}C${x + size * 0.6} ${y + size * 2.4} ${x + size} ${y + size * 1.4} ${x} ${y}Z`,
    { fill: face('water'), ...inked, strokeWidth: 1.4 },
  );
/**
 * The light stroke is painted before the fill, so only its outer 1.5 of 3 shows and the letter
 * keeps its full weight.
 */
const sign = (words: string, tone: ToneName) =>
  text(words, {
    x: 43,
    y: 10,
    px: 17,
    font: fonts.number,
    fill: tones[tone].deep,
    stroke: inks.light,
    strokeWidth: 3,
    paintOrder: 'stroke',
    strokeLinejoin: 'round',
  });
/**
 * A relic of 20 placed at 30 fills the lower right corner up to 50, which the scaling in `dragon`
 * brings back inside the picture.
 */
const thing = (glyph: string, tone: ToneName) => at(30, 30, relic(glyph, 20, tone));

/**
 * Extras are drawn after the eyes and the mouth and may cover them. They use the coordinates of
 * the whole face, except where `both` mirrors them.
 */
const extras = {
  none: () => '',
  blush: () => both(() => ellipse(13.5, 33, 4, 2.4, { fill: '#ff7a6a', opacity: 0.75 })),
  sweat: () => drop(41, 12, 4),
  tears: () => both(() => drop(9, 30, 3.6)),
  rivers: () => both(() => path('M5.5 30H11V46H5.5Z', { fill: face('water'), opacity: 0.85 })),
  sleep: () => sign('Z', 'water'),
  what: () => sign('?', 'teal'),
  alarm: () => sign('!', 'coral'),
  anger: () =>
    path('M37 7Q41 9 40 13M47 9Q42 9 41 5M45 17Q44 12 48 11M36 14Q41 14 42 18', outline(tones.coral.base, 2.6)),
  heart: () => path('M41 19C32 13 35 5 41 9.5C47 5 50 13 41 19Z', { fill: face('coral'), ...inked, strokeWidth: 1.8 }),
  note: () => path('M39 16V6L47 4V14', { ...outline(tones.dark.base, 3) }),
  meat: () => thing('meat', 'coral'),
  gift: () => thing('present', 'coral'),
  coin: () => thing('two-coins', 'gold'),
  flower: () => thing('flower-emblem', 'coral'),
  sword: () => thing('broadsword', 'water'),
  trophy: () => thing('trophy', 'gold'),
  egg: () => thing('big-egg', 'cream'),
} as const;

/** Eyes, mouth, extras and the colour of the scales. */
const moods: readonly (readonly [keyof typeof eyes, keyof typeof mouths, keyof typeof extras, ToneName?])[] = [
  ['round', 'smile', 'none'],
  ['happy', 'grin', 'none'],
  ['happy', 'laugh', 'blush'],
  ['tight', 'laugh', 'tears'],
  ['wink', 'tongue', 'none'],
  ['round', 'tongue', 'none'],
  ['hearts', 'grin', 'none'],
  ['stars', 'grin', 'none'],
  ['happy', 'smile', 'blush'],
  ['shut', 'smile', 'none'],
  ['round', 'kiss', 'heart'],
  ['aside', 'smile', 'none'],
  ['aside', 'flat', 'none'],
  ['flat', 'flat', 'none'],
  ['flat', 'flat', 'sweat'],
  ['round', 'oh', 'what'],
  ['big', 'oh', 'alarm'],
  ['big', 'oh', 'none', 'water'],
  ['sad', 'sad', 'none'],
  ['sad', 'sad', 'tears'],
  ['shut', 'cry', 'rivers', 'water'],
  ['tight', 'cry', 'tears'],
  ['sad', 'wave', 'sweat'],
  ['dizzy', 'wave', 'none'],
  ['angry', 'sad', 'none', 'coral'],
  ['angry', 'teeth', 'anger', 'coral'],
  ['angry', 'fang', 'none', 'fire'],
  ['tight', 'teeth', 'none'],
  ['shut', 'oh', 'sleep'],
  ['shut', 'flat', 'none', 'dark'],
  ['round', 'fang', 'none', 'dark'],
  ['wink', 'fang', 'none'],
  ['happy', 'oh', 'note'],
  ['happy', 'grin', 'meat'],
  ['stars', 'laugh', 'gift'],
  ['stars', 'oh', 'coin'],
  ['happy', 'smile', 'flower'],
  ['angry', 'grin', 'sword', 'fire'],
  ['happy', 'laugh', 'trophy', 'gold'],
  ['hearts', 'smile', 'egg'],
  ['aside', 'wave', 'blush'],
  ['big', 'teeth', 'sweat'],
  ['dizzy', 'tongue', 'none', 'leaf'],
  ['flat', 'wave', 'what'],
  ['round', 'grin', 'heart'],
  ['wink', 'grin', 'none'],
];

/**
 * The group maps 0 to 50 onto 2.5 to 47.5 across and 2 to 47 down. Ears and horns come first so
 * that the head hides their lower ends. The mood comes last, since the mouth has to lie on top of
 * the pale muzzle and the eyes on top of the scales.
 */
const dragon = (tone: ToneName, ...mood: Drawing[]) =>
  document(
    50,
    50,
    // Leaves room for the ears and horns.
    group(
      { transform: 'translate(2.5 2) scale(.9)' },
      both(() => [
        path('M9 12C9 4 14 1 19 0C18 5 18 10 14 15Z', { fill: face('cream'), ...inked, strokeWidth: 2.2 }),
        path('M19 20C25 16 27 20 25 28C22 28 20 26 19 24Z', { fill: face('gold'), ...inked, strokeWidth: 2 }),
      ]),
      circle(25, 27, 20, { fill: face(tone), ...inked, strokeWidth: 2.6 }),
      ellipse(25, 37, 11.5, 7.6, { fill: tones.cream.base, opacity: 0.55 }),
      path('M11 21Q15 12 25 11', outline('#fff', 2.6, { opacity: 0.55 })),
      ...mood,
    ),
  );

/**
 * The file number is the position in `moods` plus one: the fifth row, `wink` with `tongue`,
 * becomes face5.png. New rows belong at the end, because a row inserted earlier would change the
 * picture behind each later number. A row without a tone is jade.
 */
export default moods.map(([eye, mouth, extra, tone = 'jade'], i) =>
  picture(
    `res/outside/icons/faces/face${i + 1}.png`,
    () => dragon(tone, eyes[eye](), mouths[mouth](), extras[extra]()),
    { scale: 2 },
  ),
);
