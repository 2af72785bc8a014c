/*
 * Three open landscapes are described: wheat fields, a yellow plain and a coast. Each far strip
 * sets sky, sun and clouds first and then adds land or water from far to near. The ground details
 * choose by a random number between a shallow furrow, shared by all three, and something that
 * belongs to the region. Plants in front are either built anew with random sizes or made once and
 * rescaled.
 */
import { outline } from '../../kit/fills.ts';
import { at, path } from '../../kit/svg.ts';
import { tree } from '../../scenery/plants.ts';
import { camp, lighthouse } from '../landmarks/dwellings.ts';
import { boulders } from '../landmarks/rocks.ts';
import { band, clouds, haze, ridge, sun, woods } from '../strips/ground.ts';
import { dandelion, poppy, tuft, wheat } from '../strips/growth.ts';
import { around, stand, strew, waves } from '../strips/joining.ts';
import { bale, mill, paling } from '../strips/props.ts';
import { flyer, grass, type Land, sized } from './land.ts';

/** A dent in the grass of the lane. */
const furrow = (color: string) => path('M-90 0q45 -7 90 0t90 -2', outline(color, 4, { opacity: 0.7 }));

/** 边陲之地: wheat, mills, and the last fence before the wild. */
export const borderland: Land = {
  // The layers step down from 424 to 450 to 468, and each is painted over the one before, so the
  // last ridge hides the lower part of the woods.
  far: () => [
    band(0, 560, '#4fb0d8', '#9edce0', '#fbf3cf', '#fbf3cf'),
    sun(330, 110, 40),
    clouds([120, 262, 1.7, 3], [560, 190, 1.2, 4], [880, 330, 2, 6], [1260, 230, 1.6, 8]),
    flyer(700, 260, 'coral'),
    ridge(waves(424, [16, 2], [8, 5, 1]), 130, '#9ccfd6', '#c4e6d0'),
    woods(waves(450, [6, 3, 2]), 26, 100, 4, '#86c2ae', '#b9dfae'),
    ridge(waves(468, [5, 2, 1], [3, 7]), 90, '#f0dc84', '#dbe79a'),
  ],
  ground: {
    colors: ['#d9ec96', '#a9d765', '#6fbb58'],
    lane: ['#f3f6cc', '#e4efae', '#c5dc8c'],
    tufts: 'leaf',
    seed: 3,
    details: 40,
    // Furrows make up 60% of the details. A tuft gets the same random source, so its blades vary
    // too.
    detail: (random) => (random() < 0.6 ? furrow('#b9cf80') : tuft('leaf', 22, random, 5)),
  },
  // The same y goes to haze and stand, so the tint and the objects move together when the horizon
  // does. Each dy counts down from it, and a larger one brings the object nearer to the viewer.
  back: (y) =>
    haze(
      y,
      '#fdf6cf',
      stand(
        y,
        { x: 330, dy: 34, size: 1.2, draw: mill() },
        { x: 60, dy: 22, size: 1.7, draw: tree('leaf', 1) },
        { x: 520, dy: 18, size: 1.3, draw: tree('leaf', 4) },
        { x: 700, dy: 30, draw: bale() },
        { x: 780, dy: 44, draw: bale() },
        { x: 1000, dy: 26, size: 1.8, draw: tree('leaf', 9) },
        { x: 1090, dy: 24, size: 1.3, draw: tree('leaf', 12) },
        { x: 1180, dy: 48, draw: paling(6), reach: 260 },
      ),
    ),
  // Wheat is 70 to 104 tall. Its second argument runs from -12 to 28, because 0.3 and not 0.5 is
  // subtracted, so the stalks favour one side instead of balancing out.
  near: () => [
    strew(60, 5, [290, 300], (random) => wheat(70 + 34 * random(), 40 * (random() - 0.3)), { clumps: 4, far: 0.9 }),
    strew(60, 6, [298, 306], grass('leaf', 72), { far: 0.9 }),
    strew(18, 7, [300, 306], sized(0.9, 1.4, poppy('coral')), { clumps: 5, far: 0.9 }),
  ],
};

/** 猎手平原: tall yellow grass and the smoke of a camp. */
export const hunterPlain: Land = {
  // The nearer ridge, at 462, comes after the one at 430 and covers its lower part.
  far: () => [
    band(0, 560, '#5fb2c8', '#b8dfc8', '#ffe9a8', '#ffd98c'),
    sun(1060, 190, 54, 'lamp'),
    clouds([260, 180, 1.5, 5], [760, 260, 1.9, 9], [1360, 130, 1.2, 2]),
    flyer(520, 200, 'gold'),
    ridge(waves(430, [14, 1, 2], [7, 4]), 130, '#c9d3a0', '#e6dc9c'),
    ridge(waves(462, [6, 3], [4, 5, 1]), 100, '#e8d27a', '#f0dc8c'),
  ],
  ground: {
    colors: ['#f0dc82', '#d9bc58', '#a98f42'],
    lane: ['#fdf3c8', '#f4e2a0', '#dcc078'],
    tufts: 'gold',
    seed: 61,
    details: 44,
    detail: (random) => (random() < 0.5 ? furrow('#d9bc70') : tuft('gold', 24, random, 5)),
  },
  back: (y) =>
    haze(
      y,
      '#fff0bc',
      stand(
        y,
        { x: 280, dy: 40, size: 1.3, draw: camp(), reach: 190 },
        { x: 60, dy: 20, size: 1.8, draw: tree('ginkgo', 3) },
        { x: 660, dy: 18, size: 1.4, draw: tree('ginkgo', 6) },
        { x: 860, dy: 30, draw: boulders(1.1, 'sand') },
        { x: 1130, dy: 22, size: 2, draw: tree('ginkgo', 10) },
        { x: 1330, dy: 44, draw: bale() },
      ),
    ),
  // The tall grass ranges from 83.2 to 124.8, well above the second kind at 60.8 to 91.2. The
  // shorter one is painted later, so it isn't lost behind the tall blades.
  near: () => [
    strew(90, 5, [296, 306], grass('gold', 104), { far: 0.8 }),
    strew(40, 9, [298, 306], grass('ginkgo', 76), { far: 0.9 }),
    strew(14, 7, [300, 306], (random) => dandelion(80 + 30 * random()), { clumps: 5, far: 0.9 }),
  ],
};

/** 守望之地: meadows by the sea, under a lighthouse. */
export const coast: Land = {
  // Sky and sea meet at 420, so both bands must change together or a gap or overlap appears. The
  // distant ridge is painted between them, and the sea cuts off its foot. The wave lines are 200
  // wide, lie at 446, 468 or 490 by turns, and need the reach of 120 because they extend 100 to
  // each side.
  far: () => [
    band(0, 420, '#4aa8dc', '#a6e0ec', '#f6f6dc'),
    sun(220, 150, 40),
    clouds([480, 170, 1.6, 3], [980, 250, 2, 7], [1330, 120, 1.2, 6]),
    flyer(760, 150, 'water'),
    ridge(waves(396, [10, 1, 1]), 60, '#a6cfdc', '#c4e2e0'),
    band(420, 560, '#5fc0d0', '#9fe2dc'),
    [60, 330, 700, 1010, 1290].map((x, i) =>
      around(
        x,
        120,
        path(`M-100 ${446 + (i % 3) * 22}q25 -7 50 0t50 0t50 0t50 0`, outline('#f2fffc', 4, { opacity: 0.8 })),
      ),
    ),
  ],
  ground: {
    colors: ['#c9eaa0', '#8fd07a', '#4fa878'],
    lane: ['#fbf4d8', '#f0e6ba', '#d2cf98'],
    tufts: 'leaf',
    seed: 71,
    details: 42,
    // The alternative to a furrow is a small shell: a dome that closes to a point below, with
    // three ribs, drawn as one outline.
    detail: (random) =>
      random() < 0.6
        ? furrow('#d6c88c')
        : path('M-9 0a9 8 0 1 1 18 0l-9 5ZM0 5V-8M-5 3L-4 -6M5 3L4 -6', outline('#e0a48c', 2.6)),
  },
  back: (y) =>
    haze(
      y,
      '#f4f8e0',
      stand(
        y,
        { x: 300, dy: 34, size: 1.35, draw: lighthouse(), reach: 210 },
        { x: 60, dy: 26, size: 1.3, draw: tree('jade', 2) },
        { x: 560, dy: 30, draw: boulders(0.9) },
        { x: 820, dy: 44, draw: paling(5), reach: 240 },
        { x: 1130, dy: 22, size: 1.7, draw: tree('moss', 5) },
        { x: 1240, dy: 28, size: 1.2, draw: tree('jade', 8) },
      ),
    ),
  // The stones take no random number, so any variety among them has to come from strew. Poppies
  // share one drawing, scaled by 0.9 to 1.4.
  near: () => [
    strew(70, 5, [298, 306], grass('leaf', 70), { far: 0.85 }),
    strew(20, 8, [300, 306], sized(0.9, 1.4, poppy('cream')), { clumps: 5, far: 0.9 }),
    strew(9, 9, [304, 312], () => at(0, 0, boulders(0.7)), { clumps: 4, far: 0.9 }),
  ],
};
