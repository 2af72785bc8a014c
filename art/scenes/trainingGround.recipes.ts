// The training ground: a fenced yard of sand, with a ring for each of the five dragons.
import {
  at,
  caption,
  circle,
  ellipse,
  face,
  glow,
  ink,
  outline,
  path,
  rect,
  scene,
  stack,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { fence } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { byDepth, thing } from '../village/standing.ts';

/** A straw dragon to practise on. */
const dummy = () =>
  stack(
    land.footShadow(40, 10),
    land.solid('M-5 0V-70H5V0Z', face('wood')),
    land.solid('M-40 -72H40V-62H-40Z', face('wood')),
    land.solid('M-26 -28C-34 -60 -28 -88 0 -90C28 -88 34 -60 26 -28C10 -20 -10 -20 -26 -28Z', face('sand')),
    path('M-24 -44Q0 -36 24 -44M-26 -66Q0 -58 26 -66', outline(tones.coral.base, 5)),
    land.solid('M-22 -92C-22 -124 22 -124 22 -92C14 -84 -14 -84 -22 -92Z', face('sand')),
    land.solid('M-20 -108L-34 -128L-10 -116ZM20 -108L34 -128L10 -116Z', face('gold')),
    path('M-10 -102L-4 -96M-4 -102L-10 -96M4 -102L10 -96M10 -102L4 -96', outline(ink, 2.6)),
  );

/**
 * The origin is on the ground between the legs, like that of the dummy, so both can be placed by
 * their feet. The legs are stroked twice, ink at 11 and wood at 6, which leaves an outline of 2.5
 * on either side. Discs go from large to small because each covers the middle of the one before:
 * radii of 34, 25, 16 and 7 leave three bands of 9 around a gold centre. The rows mix numbers and
 * strings, hence the conversion and the cast; a misspelt tone would pass the type check.
 */
const target = () =>
  stack(
    land.footShadow(34, 9),
    path('M-20 0L0 -60L20 0', outline(ink, 11)),
    path('M-20 0L0 -60L20 0', outline(tones.wood.base, 6)),
    [
      [34, 'coral'],
      [25, 'cream'],
      [16, 'coral'],
      [7, 'gold'],
    ].map(([r, tone]) => circle(0, -74, Number(r), { fill: face(tone as ToneName), ...thin })),
  );

/** Two posts and a board with the place's name, 330 wide. */
const gate = () => [
  [-150, 150].map((x) => [
    land.solid(`M${x - 17} 8V-150H${x + 17}V8Z`, face('wood')),
    path(`M${x - 9} 0V-140`, outline(tones.wood.light, 4, { opacity: 0.6 })),
    [-40, -110].map((y) => rect(x - 20, y, 40, 14, 3, { fill: face('slate'), ...thin })),
    at(x, -166, zoom(0.8, land.flame(0, 0, 1))),
    land.solid(`M${x - 20} -150L${x - 12} -166H${x + 12}L${x + 20} -150Z`, face('slate')),
  ]),
  land.solid('M-176 -132L-160 -140H160L176 -132V-74L160 -66H-160L-176 -74Z', face('wood')),
  path('M-164 -130H164', outline(tones.wood.light, 4, { opacity: 0.7 })),
  path('M-150 -118H150M-150 -86H150', outline(tones.wood.edge, 2.5, { opacity: 0.4 })),
  at(0, -104, caption('驯龙场', { px: 50, tone: 'light' })),
];

/** Chalk rings at the five positions of the screen's layout. */
const rings = [
  [183, 446],
  [533, 446],
  [367, 734],
  [190, 965],
  [580, 965],
] as const;

/**
 * Painted from the sky forward. The darker sand lies 8 to 16 lower than the bright one and shows
 * as a rim at the front. The speckles use remainders in place of random numbers: number 5 is at x
 * = 865 % 750 = 115 and y = 380 + 1055 % 840 = 595, the same on every run. The fences end at x =
 * 200 and 550, and the gate's board reaches from 199 to 551, so moving one means moving the other.
 * Rings lie flat on the sand, below all standing things, which go together through `byDepth` with
 * their foot points.
 */
const ground = () =>
  scene(
    750,
    1334,
    400,
    land.sky(750, 360),
    land.peak(110, 176, 150),
    land.peak(430, 150, 170),
    land.peak(690, 190, 140),
    land.cloud(150, 150, 0.9, 4),
    land.cloud(620, 130, 1, 7),
    land.forest(
      [
        [-20, 250],
        [250, 236],
        [500, 244],
        [780, 232],
      ],
      24,
      ['leaf', 'moss', 'jade'],
      5,
    ),
    land.hill(
      [
        [-20, 286],
        [220, 272],
        [500, 280],
        [780, 268],
      ],
      1000,
      'meadow',
      4,
    ),
    // the yard, lit in its middle
    path('M-30 400C120 318 630 318 780 400V1230C640 1320 110 1320 -30 1230Z', { fill: tones.sand.edge, opacity: 0.55 }),
    path('M-30 392C120 310 630 310 780 392V1214C640 1304 110 1304 -30 1214Z', { fill: face('sand') }),
    ellipse(375, 700, 560, 540, { fill: glow('cream'), opacity: 0.75 }),
    land.range(46, (i) =>
      ellipse((i * 173) % 750, 380 + ((i * 211) % 840), 10 + (i % 4) * 4, 3 + (i % 3), {
        fill: i % 2 ? tones.sand.deep : '#fff8e4',
        opacity: 0.4,
      }),
    ),
    rings.map(([x, y]) => [
      ellipse(x, y, 128, 46, outline('#fffdf0', 8, { opacity: 0.75, strokeDasharray: '46 10' })),
      ellipse(x, y, 112, 38, { fill: glow('cream'), opacity: 0.6 }),
    ]),
    fence([
      [-10, 366],
      [90, 336],
      [200, 318],
    ]),
    fence([
      [550, 318],
      [660, 336],
      [760, 366],
    ]),
    at(375, 322, gate()),
    byDepth(
      thing(dummy(), 58, 742, 1.25),
      thing(target(), 690, 742, 1.3),
      thing(land.warDrum(), 104, 1150, 1.4),
      thing(land.barrel(), 652, 1150, 1.3),
      thing(land.campfire(), 384, 1180, 1.1),
      thing(land.bush('leaf', 4), 20, 1206, 1.8),
      thing(land.bush('moss', 7), 734, 1206, 1.8),
    ),
    land.motes(16, 750, 1100, 9),
  );

/**
 * The function is handed over uncalled, so loading this module doesn't yet compose the scene.
 */
export default [picture('unpack/training/img_trainingBg.png', ground)];
