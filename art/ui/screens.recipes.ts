// Backgrounds and frames of whole screens.

import { figure } from '../figures/stills.ts';
import {
  at,
  backdrop,
  card,
  document,
  dusk,
  ellipse,
  face,
  framed,
  inked,
  mirrored,
  outline,
  panel,
  path,
  plate,
  rect,
  scene,
  type ToneName,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { call, sized } from './parts.ts';

const dark =
  (opacity = 1) =>
  () =>
    document(750, 1334, rect(0, 0, 750, 1334, 0, { fill: '#0b1f2b', opacity }));

/** Darkens the edges of a fight, so that the controls stand out. The fighters' lane stays clear. */
const mood = () =>
  document(
    750,
    1334,
    tag(
      'linearGradient',
      { id: 'dusk', x1: 0, y1: 0, x2: 0, y2: 1 },
      (
        [
          [0, 0.55],
          [0.2, 0],
          [0.62, 0],
          [1, 0.75],
        ] as const
      ).map(([offset, stopOpacity]) => tag('stop', { offset, stopColor: '#0b1f2b', stopOpacity })),
    ),
    rect(0, 0, 750, 1334, 0, { fill: 'url(#dusk)' }),
  );

/** The guide's text is at (72, 92), 341 × 172, and the guide at the right. */
const guideBubble = () =>
  scene(
    643,
    272,
    120,
    ellipse(536, 258, 92, 12, { fill: dusk, opacity: 0.3 }),
    at(
      40,
      80,
      plate(400, 182, { tone: 'cream', r: 34, lip: 7, raised: true }),
      rect(12, 12, 376, 158, 24, outline(tones.gold.base, 3.5)),
    ),
    path('M436 150L478 166L436 186', { fill: face('cream'), ...inked }),
    path('M434 151L441 153V183L434 185Z', { fill: tones.cream.base }),
    mirrored(522, 254, -1, zoom(0.68, figure('emberling', 'wait', 0.3))),
  );

/** The page behind the lists of friends. */
const page = () => document(702, 1010, at(6, 5, panel(690, 990, { upperCorners: false })));

const resultBand = (tone: ToneName) => () =>
  document(
    750,
    420,
    rect(0, 0, 750, 420, 0, { fill: tones[tone].edge, opacity: 0.85 }),
    [0, 412].map((y) => rect(0, y, 750, 8, 0, { fill: tones.gold.base })),
  );

const ancientTreeScene = () => {
  const [width, height] = [618, 430];
  return scene(
    638,
    450,
    200,
    at(
      10,
      10,
      framed(
        width,
        height,
        24,
        land.sky(width, height),
        land.peak(90, 190, 130),
        land.peak(540, 180, 150),
        land.peak(330, 220, 130),
        land.hill(
          [
            [-20, 330],
            [200, 300],
            [420, 316],
            [640, 290],
          ],
          160,
          'meadow',
          3,
        ),
        at(60, 350, zoom(0.7, land.pine())),
        at(560, 340, zoom(0.8, land.tree('leaf', 4))),
        at(40, 380, land.flowers(16, 560, 40, 5)),
        at(309, 366, land.ancientTree()),
        land.motes(26, 600, 380, 3),
      ),
    ),
  );
};

export default [
  picture('unpack/common/bg_hei.png', dark()),
  picture('unpack/common/img_bg_tfjndbj.png', page),
  picture('unpack/main/img_fenwei.png', mood),
  picture('unpack/comp/mainbg.png', () => document(750, 1334, backdrop(750, 1334))),
  picture('unpack/comp/img_guide_txtbg.png', guideBubble),
  picture('unpack/arena/img_bg_jjczb2.png', sized(680, 150, at(2, 2, card(676, 140)))),
  picture('unpack/arena/img_ccjtzsl.png', call('挑战胜利', 92)),
  picture('unpack/arena/img_ccjtzsb.png', call('挑战失败', 92, 'stone')),
  picture('unpack/battlefail/img_bg.png', resultBand('slate')),
  picture('unpack/battlefail/img_graybg.png', resultBand('stone')),
  picture('unpack/battlefail/img_grayfillter.png', dark(0.5)),
  picture('unpack/battlefail/img_fail.png', call('挑战失败', 96, 'stone')),
  picture('unpack/tree/ancientTree.png', ancientTreeScene),
];
