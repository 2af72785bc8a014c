// The farm: sky, field with its beds, and the tray of seeds.

import { figure } from '../figures/stills.ts';
import {
  at,
  circle,
  document,
  ellipse,
  face,
  inked,
  mirrored,
  outline,
  panel,
  path,
  plate,
  scene,
  stack,
  type ToneName,
  thin,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { windmill } from '../lands/landmarks/dwellings.ts';
import { cottage, fence } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';

/**
 * The tone of bed i is crops[i % 6], so beds 6 and 7 start over with coral and gold. The strip in
 * ornament uses the same order but wraps at a literal 6: a seventh tone would turn up in the beds
 * and not on the strip.
 */
const crops = ['coral', 'gold', 'dark', 'leaf', 'water', 'fire'] as const;

/** A big fruit on its leaves; `age` 0 is a sprout, 1 ripe. */
const crop = (tone: ToneName, age: number) =>
  stack(
    ellipse(4, 3, 26, 7, { fill: tones.earth.edge, opacity: 0.5 }),
    land.range(5, (i) =>
      turned(
        -64 + i * 32,
        path('M0 2C-11 -12 -9 -34 0 -44C9 -34 11 -12 0 2Z', { fill: face(i % 2 ? 'leaf' : 'moss'), ...thin }),
      ),
    ),
    age > 0.4 && [
      circle(0, -20, 12 + 12 * age, { fill: face(tone), ...inked }),
      path(`M${-9 - 6 * age} -26Q${-6 - 6 * age} -36 2 -38`, outline('#fff', 4, { opacity: 0.6 })),
      path('M0 -34Q2 -50 12 -52', outline(tones.leaf.edge, 5)),
    ],
  );

/** A bed of earth with furrows, 330 wide, with its plants in one growth stage. */
const bed = (i: number) => {
  // The six stages repeat, so beds 6 and 7 get 0.7 and 1 again. Bed 2, at 0.2, stays under the 0.4
  // limit in crop and shows leaves without fruit; bed 4, at 0.5, gets a fruit of radius 12 + 12 *
  // 0.5 = 18 against 24 for a ripe one.
  const age = [0.7, 1, 0.2, 1, 0.5, 1][i % 6] ?? 1;
  // The same outline comes first in a dark tone, 10 lower, which gives the bed its thickness.
  // Plants 0 to 3 form the back row and 4 to 7 the front row, larger and 52 lower; painted last,
  // the front row overlaps the back one.
  return stack(
    land.solid('M-146 -62H146L176 66H-176Z', tones.wood.edge, { transform: 'translate(0 10)' }),
    land.solid('M-146 -62H146L176 66H-176Z', face('wood')),
    land.small('M-134 -52H134L160 54H-160Z', face('earth')),
    path('M-140 -24H142M-150 14H152', outline(tones.earth.edge, 7, { opacity: 0.4 })),
    land.range(8, (k) =>
      at(
        -102 + (k % 4) * 68 + (k > 3 ? -4 : 0),
        k > 3 ? 40 : -12,
        zoom(k > 3 ? 1.08 : 0.9, crop(crops[i % crops.length] ?? 'coral', age)),
      ),
    ),
  );
};

/**
 * Painted from back to front, so the order of the arguments is the depth. The ground, fence and
 * road run past both sides of the picture to hide their ends. Beds stand in two rows of four: bed
 * 5 is at x = 230 + 1 * 400 = 630, y = 530. Beds reach 176 to either side, which leaves a gap of
 * 48 around x = 428 for the figure and the basket.
 */
const field = () =>
  scene(
    1648,
    671,
    300,
    land.hill(
      [
        [-20, 84],
        [300, 54],
        [700, 74],
        [1100, 48],
        [1670, 70],
      ],
      640,
      'meadow',
      6,
    ),
    at(742, 132, zoom(0.92, windmill())),
    at(1380, 112, zoom(1.5, cottage('coral'))),
    [350, 610, 880, 1010, 1240, 1570].map((x, i) => at(x, 104 + (i % 2) * 12, zoom(1.1, land.tree('leaf', i + 2)))),
    fence(
      [
        [-20, 150],
        [500, 136],
        [1100, 140],
        [1680, 150],
      ],
      40,
    ),
    land.roads([
      [-30, 372, 84],
      [500, 384, 84],
      [1000, 366, 84],
      [1680, 380, 84],
    ]),
    land.range(8, (i) => at(230 + (i % 4) * 400, i < 4 ? 250 : 530, bed(i))),
    at(428, 400, mirrored(0, 0, -1, zoom(0.5, figure('leafling')))),
    at(1030, 396, zoom(0.52, figure('burrowclaw'))),
    at(428, 548, zoom(1.2, land.basket('coral', 'gold'))),
    at(628, 630, land.flowers(40, 900, 30, 4)),
  );

/**
 * The hill is painted after the forest and its crest lies about 30 lower, so it covers the feet of
 * the trees. Both lines run from -20 to 780 to keep their ends off the page.
 */
const farmSky = () =>
  scene(
    750,
    1334,
    300,
    land.sky(750, 700),
    land.peak(120, 120, 130),
    land.peak(420, 90, 150),
    land.peak(660, 130, 140),
    land.forest(
      [
        [-20, 230],
        [250, 214],
        [500, 222],
        [780, 210],
      ],
      18,
      ['leaf', 'moss', 'jade'],
      8,
    ),
    land.hill(
      [
        [-20, 260],
        [300, 240],
        [780, 250],
      ],
      1100,
      'moss',
      3,
    ),
    at(0, 860, land.flowers(60, 750, 460, 8)),
  );

/** A seed box: its wooden rim overlaps the field. */
const tray = () =>
  document(
    703,
    354,
    at(4, 12, plate(695, 326, { tone: 'wood', r: 34, lip: 10, raised: true })),
    at(20, 26, panel(663, 298)),
  );
/**
 * Flowers are offset by 38, half of the step of 76, so each stands midway between two bushes:
 * flower 0 at 78 between the bushes at 40 and 116. They come second to stand in front.
 */
const ornament = () =>
  document(
    692,
    90,
    land.range(9, (i) => at(40 + i * 76, 62, zoom(0.8, i % 2 ? land.bush('leaf', i + 1) : land.bush('moss', i + 3)))),
    land.range(8, (i) =>
      at(
        78 + i * 76,
        70,
        path('M0 0V-16', outline(tones.leaf.deep, 3)),
        circle(0, -20, 7, { fill: face(crops[i % 6] ?? 'coral'), ...thin }),
      ),
    ),
  );

export default [
  picture('unpack/farm/bg.png', farmSky),
  picture('unpack/farm/caijimap.png', field),
  picture('unpack/farm/bgzhongzhi.png', tray),
  picture('unpack/farm/huawen.png', ornament),
];
