// The egg draw: a cage hangs in the misty forest, and something in it opens its eyes.

import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  document,
  ellipse,
  face,
  glow,
  group,
  ink,
  inked,
  mix,
  outline,
  path,
  qualityTone,
  rect,
  relic,
  scene,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { rays } from '../ui/marks.ts';
import { call } from '../ui/parts.ts';

/** The forest at night, at dusk and at dawn. */
const skies = {
  night: ['#241a4e', '#4a3590', 'dark'],
  dusk: ['#5b2c5e', '#c46a6a', 'coral'],
  dawn: ['#1d5c6e', '#7fc4b8', 'wind'],
} as const;

const trunk = (x: number, width: number, tone: string) => {
  const lean = width * 0.2;
  return path(
    `M${x - width} 1350C${x - width * 0.7} 900 ${x - width * 0.5 + lean} 400 ${x - width * 0.6} -20H${x + width * 0.6}C${x + width * 0.5 + lean} 400 ${x + width * 0.7} 900 ${x + width} 1350Z`,
    { fill: tone },
  );
};

const forest = (time: keyof typeof skies) => () => {
  const [deep, far, light] = skies[time];
  const shade = (share: number) => mix(far, deep, share);
  return scene(
    750,
    1334,
    300,
    tag(
      'linearGradient',
      { id: 'depth', x1: 0, y1: 0, x2: 0, y2: 1 },
      tag('stop', { offset: 0, stopColor: deep }),
      tag('stop', { offset: 0.55, stopColor: far }),
      tag('stop', { offset: 1, stopColor: deep }),
    ),
    rect(0, 0, 750, 1334, 0, { fill: 'url(#depth)' }),
    circle(375, 560, 460, { fill: glow(light), opacity: 0.75 }),
    at(375, 420, land.beams(14, 900, 40, ['#fff6cf'], 0.08)),
    [60, 200, 330, 470, 600, 710].map((x, i) => trunk(x, 26 + (i % 3) * 7, shade(0.3))),
    [10, 140, 640, 740].map((x) => trunk(x, 52, shade(0.6))),
    land.range(9, (i) =>
      path(land.lobes(i * 96, 40 + (i % 2) * 30, 90, 74, 11, land.chance(i + 1)), { fill: shade(0.75) }),
    ),
    land.range(12, (i) =>
      path(land.lobes(i * 70, 1290 + (i % 2) * 24, 74, 60, 10, land.chance(i + 9)), { fill: shade(0.82) }),
    ),
    land.range(34, (i) =>
      at(
        (i * 197) % 750,
        120 + ((i * 331) % 1000),
        zoom(
          0.5 + (i % 4) * 0.2,
          circle(0, 0, 12, { fill: glow('lamp'), opacity: 0.8 }),
          circle(0, 0, 3, { fill: '#fffbe0' }),
        ),
      ),
    ),
  );
};

/** The old tree that carries the cage: a trunk at the left and a branch over the whole stage. */
const tree = () =>
  scene(
    750,
    700,
    300,
    land.solid(
      'M-40 720C40 560 10 380 40 240C50 190 30 90 -40 40V-20H130C150 40 230 66 330 60C470 52 620 40 790 70V124C640 96 480 112 350 116C250 120 190 150 170 230C150 340 170 560 250 720Z',
      face('wood'),
    ),
    path('M150 220C130 360 140 560 200 720H250C170 560 150 340 170 230Z', { fill: tones.wood.edge, opacity: 0.35 }),
    path(
      'M40 300C60 400 40 540 60 640M90 200C100 330 90 460 110 600M260 84C400 76 560 74 700 92',
      outline(tones.wood.edge, 4, { opacity: 0.5 }),
    ),
    [
      [40, 10, 90, 3],
      [180, 0, 80, 5],
      [330, 10, 84, 7],
      [480, 2, 78, 9],
      [630, 12, 88, 11],
      [740, 20, 70, 13],
    ].map(([x = 0, y = 0, r = 0, seed = 0]) => land.leaves(x, y, r, 'moss', seed, 0.25)),
    land.range(5, (i) =>
      path(
        `M${220 + i * 110} 100q${i % 2 ? 10 : -8} 30 ${i % 2 ? -4 : 6} ${50 + (i % 3) * 20}`,
        outline(tones.leaf.edge, 5),
      ),
    ),
  );

/** Bars in front of, or the ground and back of a cage. */
const cage = (width: number, part: 'front' | 'back') => () => {
  const height = width * 1.16;
  const [r, foot, top] = [width * 0.44, height * 0.88, height * 0.14];
  const bars = part === 'front' ? [-0.86, -0.52, -0.17, 0.17, 0.52, 0.86] : [-0.7, -0.35, 0, 0.35, 0.7];
  const bar = (share: number) =>
    path(
      `M${share * r * 0.3} ${top}Q${share * r * 1.12} ${height * 0.24} ${share * r} ${foot + (part === 'front' ? 1 : -1) * r * 0.2 * Math.sqrt(1 - share * share)}`,
      outline(part === 'front' ? tones.gold.base : tones.gold.deep, width * 0.026),
    );
  const dark = (share: number) =>
    path(
      `M${share * r * 0.3} ${top}Q${share * r * 1.12} ${height * 0.24} ${share * r} ${foot + (part === 'front' ? 1 : -1) * r * 0.2 * Math.sqrt(1 - share * share)}`,
      outline(ink, width * 0.045),
    );
  const hoop = (y: number, size: number) => [
    path(
      `M${-r * size} ${y}A${r * size} ${r * size * 0.2} 0 0 ${part === 'front' ? 0 : 1} ${r * size} ${y}`,
      outline(ink, width * 0.06),
    ),
    path(
      `M${-r * size} ${y}A${r * size} ${r * size * 0.2} 0 0 ${part === 'front' ? 0 : 1} ${r * size} ${y}`,
      outline(part === 'front' ? tones.gold.base : tones.gold.deep, width * 0.036),
    ),
  ];
  return document(
    width,
    Math.round(height),
    at(
      width / 2,
      0,
      part === 'back' && [
        ellipse(0, foot, r, r * 0.2, { fill: tones.wood.deep, ...inked }),
        ellipse(0, foot - 3, r * 0.9, r * 0.16, { fill: face('wood') }),
      ],
      bars.map(dark),
      bars.map(bar),
      hoop(height * 0.5, 0.99),
      hoop(foot, 1),
      part === 'front' && [
        ellipse(0, top, r * 0.36, r * 0.1, { fill: face('gold'), ...inked }),
        circle(0, top - width * 0.06, width * 0.05, outline(ink, width * 0.045)),
        circle(0, top - width * 0.06, width * 0.05, outline(tones.gold.base, width * 0.022)),
      ],
    ),
  );
};

const chain = () =>
  document(
    40,
    420,
    land.range(13, (i) =>
      at(
        20,
        18 + i * 32,
        i % 2
          ? [path('M0 -16V16', outline(ink, 13)), path('M0 -15V15', outline(tones.slate.light, 6))]
          : [ellipse(0, 0, 10, 17, outline(ink, 11)), ellipse(0, 0, 10, 17, outline(tones.slate.base, 5.5))],
      ),
    ),
  );

/** Only the outline of a dragon can be seen in the dark. */
const silhouette = () =>
  scene(
    300,
    290,
    200,
    tag(
      'filter',
      { id: 'black', 'color-interpolation-filters': 'sRGB' },
      tag('feColorMatrix', { values: '0 0 0 0 0.12 0 0 0 0 0.07 0 0 0 0 0.2 0 0 0 1 0' }),
    ),
    group({ filter: 'url(#black)' }, at(150, 280, zoom(0.66, figure('duskmaw', 'wait', 0)))),
  );

/** A strip of mist that joins itself at both ends. */
const fog = () =>
  scene(
    1500,
    420,
    600,
    land.range(9, (i) =>
      [-1500, 0, 1500].map((dx) => {
        const x = i * 167 + dx;
        return (
          x > -420 &&
          x < 1920 &&
          ellipse(x, 230 + (i % 3) * 40, 260, 90 + (i % 2) * 40, { fill: glow('cream'), opacity: 0.5 })
        );
      }),
    ),
  );

/** What a piece of goods of each quality shows of itself in the cage. */
const hints = land.range(7, (quality): [string, () => string] => [
  `img_propq${quality}.png`,
  () =>
    document(
      180,
      180,
      circle(90, 90, 88, { fill: glow(qualityTone(quality)) }),
      at(90, 90, rays(170, 10, qualityTone(quality))),
      centred(90, 88, 92, relic('present', 92, qualityTone(quality))),
    ),
]);

export default [
  ...Object.keys(skies).map((time, i) => picture(`unpack/gacha/bg${i}.jpg`, forest(time as keyof typeof skies))),
  picture('unpack/gacha/img_tree.png', tree),
  ...([420, 300, 210] as const).flatMap((width, i) => [
    picture(`unpack/gacha/img_cage${i}.png`, cage(width, 'front')),
    picture(`unpack/gacha/img_cagebg${i}.png`, cage(width, 'back')),
  ]),
  picture('unpack/gacha/img_link2.png', chain),
  picture('unpack/gacha/img_dragon.png', silhouette),
  picture('unpack/gacha/img_fog.png', fog),
  atlas('res/atlas/gacha.atlas', { 'img_txt_gxhd.png': call('恭喜获得', 84), ...Object.fromEntries(hints) }),
];
