// Backgrounds and frames of whole screens.

import { figure } from '../figures/stills.ts';
import {
  at,
  card,
  document,
  dusk,
  ellipse,
  face,
  framed,
  inked,
  mirrored,
  outline,
  path,
  plate,
  rect,
  scene,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sized } from './parts.ts';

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

/**
 * Lays the view out from back to front, since later arguments cover earlier ones: sky, three
 * peaks, the meadow, two small trees, flowers, the great tree, and the motes in front of it all.
 * The hill's outline runs from x = -20 to 640, past both sides of the 618 wide panel, so that the
 * meadow leaves no gap at the frame.
 */
const ancientTreeScene = () => {
  // The canvas is written out as 638 × 450, which is this size plus a margin of 10 on each side,
  // and the great tree stands at x = 309, half the width. Neither follows when these two numbers
  // change.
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

/**
 * The mood, the bubble and the tree scene are handed over as functions, so they are not drawn
 * here, while the arguments of the arena card are built as soon as this module loads. That card is
 * 676 × 140 at (2, 2) in 680 × 150, which leaves 2 at the sides and 8 below.
 */
export default [
  picture('unpack/main/img_fenwei.png', mood),
  picture('unpack/comp/img_guide_txtbg.png', guideBubble),
  picture('unpack/arena/img_bg_jjczb2.png', sized(680, 150, at(2, 2, card(676, 140)))),
  picture('unpack/tree/ancientTree.png', ancientTreeScene),
];
