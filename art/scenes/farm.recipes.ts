// The farm: sky, field with its beds, and the tray of seeds.

import { at, circle, document, face, outline, panel, path, scene, stack, thin, tones, zoom } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';

const crops = ['coral', 'gold', 'dark', 'leaf', 'water', 'fire'] as const;

/** A bed with a row of young plants, 200 wide. */
const bed = (i: number) =>
  stack(
    land.solid('M-98 -26H98L110 28H-110Z', face('earth')),
    path('M-100 -10H102M-104 8H106', outline(tones.earth.edge, 3, { opacity: 0.5 })),
    land.range(5, (k) =>
      at(
        -72 + k * 36,
        4,
        path('M0 0C-2 -10 -12 -16 -18 -16C-14 -8 -8 -4 0 0C8 -4 14 -8 18 -16C12 -16 2 -10 0 0Z', {
          fill: face('leaf'),
          ...thin,
        }),
        circle(0, -18, 7, { fill: face(crops[i % crops.length] ?? 'coral'), ...thin }),
      ),
    ),
  );

const field = () =>
  scene(
    1648,
    671,
    300,
    land.hill(
      [
        [-20, 60],
        [300, 30],
        [700, 50],
        [1100, 24],
        [1670, 46],
      ],
      640,
      'meadow',
      6,
    ),
    land.roads([
      [-30, 360, 60],
      [500, 380, 60],
      [1000, 350, 60],
      [1680, 370, 60],
    ]),
    land.range(12, (i) => at(190 + (i % 6) * 252, i < 6 ? 216 : 530, zoom(1.15, bed(i)))),
    [60, 420, 900, 1380, 1600].map((x, i) => at(x, 90, zoom(0.9, land.tree('leaf', i + 2)))),
    at(40, 560, land.flowers(60, 1560, 90, 4)),
  );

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

const tray = () => document(703, 354, at(5, 4, panel(693, 338)));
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
