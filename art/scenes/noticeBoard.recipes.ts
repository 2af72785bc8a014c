// The crusade board from close up: planks under a small roof, with lamps on both posts.
import {
  at,
  circle,
  ellipse,
  face,
  glow,
  inked,
  lit,
  outline,
  path,
  rect,
  scene,
  tag,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';

/**
 * Both the height of a plank and the step to the next, so planks meet without gaps. From y = 170,
 * fourteen of them end at 1402, past the bottom edge at 1334; thirteen would stop at 1314.
 */
const PLANK = 88;

/**
 * Each plank has its own random source, seeded with i + 5. The order of draws matters: first the
 * shade, then x, dy, length and bend for each line of grain. An extra draw in between changes
 * everything after it.
 */
const plank = (i: number) => {
  const random = land.chance(i + 5);
  const y = 170 + i * PLANK;
  return [
    rect(-20, y, 790, PLANK, 6, { fill: lit('wood', 0.42 + 0.26 * random()), stroke: tones.wood.edge, strokeWidth: 3 }),
    path(`M0 ${y + 6}H750`, outline(tones.wood.light, 2.5, { opacity: 0.35 })),
    land.range(5, () => {
      // With draws from 0 to 1, dy stays between 16 and 72, so the grain keeps inside the 88 of
      // its plank.
      const [x, dy] = [random() * 700, 16 + random() * 56];
      const length = 60 + random() * 120;
      return path(
        `M${x.toFixed()} ${(y + dy).toFixed()}q${(length / 2).toFixed()} ${(random() * 14 - 7).toFixed()} ${length.toFixed()} 0`,
        outline(tones.wood.edge, 2.4, { opacity: 0.32 }),
      );
    }),
    [64, 686].map((x) => circle(x, y + PLANK / 2, 5, { fill: tones.wood.edge, opacity: 0.8 })),
  ];
};

/**
 * x is the centre of the post. At -14 and 764 only the inner 12 pixels of the wood are in the
 * picture, and 16 of the slate bands.
 */
const post = (x: number) => [
  rect(x - 26, 150, 52, 1200, 8, { fill: face('wood'), ...inked }),
  path(`M${x - 17} 170V1300`, outline(tones.wood.light, 4, { opacity: 0.5 })),
  [300, 660, 1010].map((y) => rect(x - 30, y, 60, 20, 4, { fill: face('slate'), ...thin })),
];

/**
 * side is -1 for the left half and 1 for the right; both share the ridge at x = 375. The left half
 * gets lower shade values: 0.12 against 0.42 where u and v are 0.
 */
const slope = (side: number) =>
  land.shingles(
    land.wall([375, 20], [375 + side * 440, 118], [375 + side * 452, 212], [375, 132]),
    5,
    11,
    'coral',
    (u, v) => (side < 0 ? 0.12 + 0.2 * u : 0.42 + 0.25 * u) + 0.25 * v,
  );

/**
 * Later shapes cover earlier ones. The glow must follow the planks to light them, and the shadow
 * of the eaves comes before the slopes, which hide its upper part.
 */
const board = () =>
  scene(
    750,
    1334,
    300,
    land.sky(750, 300),
    land.cloud(110, 40, 0.8, 4),
    land.forest(
      [
        [-20, 130],
        [780, 130],
      ],
      40,
      ['leaf', 'moss', 'jade'],
      3,
    ),
    land.range(14, plank),
    // light of both lamps, shade at the edges
    [-10, 760].map((x) => circle(x, 330, 330, { fill: glow('lamp'), opacity: 0.34 })),
    circle(375, 620, 520, { fill: glow('lamp'), opacity: 0.18 }),
    [-14, 764].map(post),
    tag(
      'linearGradient',
      { id: 'eaves', x1: 0, y1: 0, x2: 0, y2: 1 },
      [0.62, 0].map((stopOpacity, offset) => tag('stop', { offset, stopColor: '#2b1420', stopOpacity })),
    ),
    path('M-20 150L375 70L770 150V330L375 240L-20 330Z', { fill: 'url(#eaves)' }),
    slope(-1),
    slope(1),
    path('M-70 222L375 128L820 222', outline(tones.gold.edge, 15)),
    path('M-70 219L375 125L820 219', outline(tones.gold.base, 9)),
    ellipse(375, 1330, 560, 150, { fill: tones.wood.edge, opacity: 0.55, filter: 'url(#blur-m)' }),
    at(26, 1200, zoom(1.5, land.bush('leaf', 4))),
    at(724, 1204, zoom(1.5, land.bush('moss', 7))),
    land.motes(10, 750, 1100, 5),
  );

export default [picture('unpack/against/board.jpg', board)];
