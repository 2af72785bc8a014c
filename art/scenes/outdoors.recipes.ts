// Places that a screen shows whole: training ground, smithy's furnace, expedition.

import {
  at,
  circle,
  dusk,
  ellipse,
  face,
  glow,
  ink,
  outline,
  path,
  plate,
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
import { sized } from '../ui/parts.ts';

// ---------------------------------------------------------------- training ground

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

const trainingGround = () =>
  scene(
    750,
    1334,
    400,
    land.sky(750, 420),
    land.peak(110, 190, 150),
    land.peak(430, 170, 170),
    land.peak(690, 210, 140),
    land.forest(
      [
        [-20, 360],
        [250, 340],
        [500, 350],
        [780, 338],
      ],
      18,
      ['leaf', 'moss', 'jade'],
      5,
    ),
    land.hill(
      [
        [-20, 390],
        [220, 370],
        [500, 384],
        [780, 366],
      ],
      1000,
      'meadow',
      4,
    ),
    ellipse(375, 860, 420, 420, { fill: tones.sand.deep, opacity: 0.5 }),
    ellipse(375, 850, 404, 404, { fill: face('sand') }),
    land.range(26, (i) =>
      ellipse(60 + ((i * 137) % 640), 520 + ((i * 211) % 660), 12 + (i % 4) * 4, 4 + (i % 3), {
        fill: i % 2 ? tones.sand.deep : tones.sand.light,
        opacity: 0.4,
      }),
    ),
    fence([
      [-10, 470],
      [170, 440],
      [375, 428],
      [580, 440],
      [760, 470],
    ]),
    at(70, 560, dummy()),
    at(680, 560, target()),
    at(54, 1180, zoom(1.2, target())),
    at(700, 1190, zoom(1.2, dummy())),
    at(375, 470, zoom(0.6, land.arena())),
    at(30, 1230, land.bush('leaf', 4)),
    at(720, 1250, land.bush('moss', 7)),
    land.wash(375, 1300, 480, 90),
  );

// ---------------------------------------------------------------- smelting

const furnaceHall = () =>
  scene(
    750,
    1334,
    300,
    land.masonry(
      land.wall([-10, -10], [760, -10], [760, 1344], [-10, 1344]),
      24,
      9,
      'slate',
      (u, v) => 0.55 + 0.4 * Math.abs(u - 0.5) + 0.15 * v,
    ),
    circle(375, 520, 560, { fill: glow('fire'), opacity: 0.38 }),
    rect(0, 1130, 750, 204, 0, { fill: face('wood') }),
    path('M0 1130H750', outline(ink, 5)),
    [
      [110, 300],
      [640, 300],
    ].map(([x = 0, y = 0]) => at(x, y, zoom(1.5, land.lantern()))),
  );

/** The furnace in the middle of the six pieces; they fly to (318, 308) of the panel. */
const furnace = () => {
  const body = land.drum(196, 250, 0.12);
  const mouth = 'M-92 -60V-120C-92 -200 92 -200 92 -120V-60C60 -44 -60 -44 -92 -60Z';
  return scene(
    640,
    640,
    200,
    at(
      320,
      560,
      ellipse(0, 26, 236, 30, { fill: dusk, opacity: 0.4 }),
      land.masonry(land.wall([-46, -540], [46, -540], [56, -380], [-56, -380]), 6, 3, 'coral', (u) => 0.3 + 0.5 * u),
      land.solid('M-58 -556H58V-534H-58Z', face('stone')),
      land.masonry(body, 7, 11, 'stone', (u) => 0.15 + 0.75 * u),
      at(
        0,
        -248,
        land.shingles(land.dome(206, 170, 0.12), 7, 12, 'slate', (u, v) => 0.75 * u + 0.2 * v),
      ),
      land.solid('M-214 -250Q0 -196 214 -250V-228Q0 -172 -214 -228Z', face('gold')),
      land.solid(mouth, '#5a1420'),
      path(mouth, { fill: face('fire'), opacity: 0.85, transform: 'translate(0 -10) scale(0.86)' }),
      circle(0, -110, 130, { fill: glow('lamp'), opacity: 0.75 }),
      land.flame(0, -62, 1.6),
      land.flame(-46, -60, 1),
      land.flame(48, -60, 1.1),
      land.solid('M-118 -52H118L130 -26H-130Z', face('wood')),
    ),
  );
};

const shelf = sized(
  640,
  60,
  at(4, 3, plate(632, 44, { tone: 'wood', r: 14, lip: 8 })),
  land.range(8, (i) => circle(40 + i * 80, 25, 4, { fill: tones.gold.light, ...thin })),
);

// ---------------------------------------------------------------- expedition

/** One length of the way; three of them stand on each other without a seam. */
const trail = () => {
  const [width, height] = [750, 1334];
  const random = land.chance(12);
  const x = (y: number) => 375 + 150 * Math.sin((2 * Math.PI * y) / height) + 30 * Math.sin((4 * Math.PI * y) / height);
  const way = land.range(
    42,
    (i): land.Way => [x(i * 36 - 72), i * 36 - 72, 92 + 16 * Math.sin((2 * Math.PI * i * 36) / height)],
  );
  const things = land
    .range(46, (i) => {
      const y = random() * height;
      const side = i % 2 ? 1 : -1;
      const spot = x(y) + side * (110 + random() * 260);
      const draw = [
        () => land.tree('leaf', i),
        () => land.pine(),
        () => land.bush('moss', i),
        () => land.rock(),
        () => land.tree('ginkgo', i),
      ][i % 5];
      return { x: spot, y, drawing: draw?.() ?? '' };
    })
    .sort((a, b) => a.y - b.y);
  const copies = [-height, 0, height];
  return scene(
    width,
    height,
    400,
    rect(-400, -400, 1550, 2134, 0, { fill: tones.meadow.base }),
    copies.map((dy) =>
      land.range(24, (i) =>
        ellipse((i * 173) % 760, dy + ((i * 311) % height), 90, 26, {
          fill: i % 2 ? tones.meadow.light : tones.meadow.deep,
          opacity: 0.22,
        }),
      ),
    ),
    land.roads(way),
    copies.map((dy) =>
      things.map(
        (thing) => thing.y + dy > -200 && thing.y + dy < height + 200 && at(thing.x, thing.y + dy, thing.drawing),
      ),
    ),
  );
};

export default [
  picture('unpack/training/img_trainingBg.png', trainingGround),
  picture('unpack/smelt/smeltbg.png', furnaceHall),
  picture('unpack/smelt/boximg.png', furnace),
  picture('unpack/smelt/slidimg.png', shelf),
  picture('unpack/expedition/img_bg_hm.png', trail),
];
