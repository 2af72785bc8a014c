/*
 * One misty region is drawn as layers of pale shapes with fog laid between them. The far strip
 * alternates solid forms and mist, and the ground detail paints small pools from a random outline.
 * Bones, trees and mushrooms stand on the horizon, with reeds and grass in front.
 */
import { outline } from '../../kit/fills.ts';
import { path } from '../../kit/svg.ts';
import { lampPost } from '../../scenery/things.ts';
import { skeleton } from '../landmarks/rocks.ts';
import { bareTree, ribs } from '../strips/distance.ts';
import { band, haze, mist, patch, sun, woods } from '../strips/ground.ts';
import { cattail, mushroom } from '../strips/growth.ts';
import { stand, strew, waves } from '../strips/joining.ts';
import { mangrove } from '../strips/props.ts';
import { grass, type Land } from './land.ts';

/** 埋骨之地: violet mist between ribs that are larger than houses. */
export const boneyard: Land = {
  // The mist at 400 veils the ribs and bare trees, the woods then stand clear before it, and the
  // mist at 470 covers their feet. Reordering these calls would flatten the depth.
  far: () => [
    band(0, 560, '#6f6a9c', '#aa9cc0', '#ecdcd8', '#ecdcd8'),
    sun(420, 190, 46),
    stand(
      490,
      { x: 240, draw: ribs('#b8aac8'), reach: 260 },
      { x: 980, draw: ribs('#c4b6ce'), size: 1.2, reach: 260 },
      { x: 640, draw: bareTree('#a89cc0') },
      { x: 1330, draw: bareTree('#a89cc0'), size: 1.2 },
    ),
    mist(400, '#e6d8e4', [150, 0, 260, 24], [700, 20, 320, 30], [1250, -6, 280, 26]),
    woods(waves(452, [8, 3, 2]), 34, 110, 6, '#9a8eb4', '#c6b8cc'),
    mist(470, '#efe2e6', [420, 0, 320, 18], [1000, 6, 300, 20]),
  ],
  ground: {
    colors: ['#c0b2cc', '#8e80a8', '#564a78'],
    lane: ['#f4eaea', '#e0d0dc', '#b4a2c0'],
    tufts: 'dark',
    seed: 43,
    details: 18,
    detail: (random) => {
      // One outline serves both rim and water; calling patch twice would give two shapes that
      // don't match. The rim's stroke is 7 wide and centred on the outline, and the opaque fill
      // then hides its inner half, so about 3.5 units remain around the pool.
      const pool = patch(random, 80, 14);
      return [
        path(pool, outline('#a492b4', 7, { opacity: 0.6 })),
        path(pool, { fill: '#b4d2d4' }),
        path('M-34 -2q16 -4 34 0M4 5q12 -3 24 0', outline('#f6fdfa', 3, { opacity: 0.8 })),
      ];
    },
  },
  back: (y) =>
    haze(
      y,
      '#eadcea',
      stand(
        y,
        { x: 300, dy: 46, size: 1.5, draw: skeleton(), reach: 190 },
        { x: 660, dy: 20, size: 0.9, draw: mangrove(5, 'dark') },
        { x: 1120, dy: 34, size: 1.2, draw: mangrove(8, 'dark') },
        { x: 840, dy: 50, size: 1.2, draw: lampPost() },
        { x: 920, dy: 54, size: 0.9, draw: mushroom('dark') },
        { x: 956, dy: 58, size: 0.6, draw: mushroom('dark') },
        { x: 1400, dy: 50, size: 1.1, draw: mushroom('slate') },
      ),
    ),
  // Reeds are 80 to 140 tall, and the later grass, 51.2 to 76.8, covers their lower stems.
  near: () => [
    strew(26, 5, [296, 306], (random) => cattail(80 + 60 * random(), 'slate'), { clumps: 5, far: 0.9 }),
    strew(50, 6, [298, 306], grass('dark', 64), { far: 0.8 }),
  ],
};
