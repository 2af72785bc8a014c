/*
 * Two hill regions are built from overlapping rows of terraced hills, with objects on the horizon
 * and plants in front. The row helper turns short number triples into placed hills, and slab makes
 * the paving stones of the first region. In both far strips a lower row stands before a higher
 * one, and a flat band then hides where the hills end.
 */
import { outline } from '../../kit/fills.ts';
import { at, type Drawing, path } from '../../kit/svg.ts';
import { pine, tree } from '../../scenery/plants.ts';
import { gust } from '../landmarks/dwellings.ts';
import { boulders, stoneGiant } from '../landmarks/rocks.ts';
import { terraces } from '../strips/distance.ts';
import { band, clouds, haze, patch, sun } from '../strips/ground.ts';
import { dandelion } from '../strips/growth.ts';
import { around, stand, strew } from '../strips/joining.ts';
import { boulder, kite, mill, ruin } from '../strips/props.ts';
import { flyer, grass, type Land, sized } from './land.ts';

/** Rows of round hills: [x, half width, height]. */
const row = (y: number, color: string, seam: string, ...list: [x: number, half: number, height: number][]): Drawing =>
  stand(y, ...list.map(([x, half, height]) => ({ x, draw: terraces(half, height, color, seam), reach: half + 10 })));

/**
 * Returns a ground detail: a flat stone with a visible edge, its top in one of two colours with
 * even odds.
 */
const slab = (light: string, pale: string, edge: string) => (random: () => number) => {
  // The outline is kept because patch draws from the random source: a second call would give
  // another shape. The same outline moved down by 4 in the edge colour shows as the stone's
  // thickness.
  const shape = patch(random, 46, 15);
  return [at(0, 4, path(shape, { fill: edge })), path(shape, { fill: random() < 0.5 ? light : pale })];
};

/** 灰石丘陵: grey stones, and a giant who has slept there for long. */
export const greyHills: Land = {
  // The front hills sit in the gaps of the rear ones, 360 between 120 and 620 for example, and are
  // lower, so both rows stay visible. The hill at 120 has a half width of 330 and so runs past the
  // left end of the strip, which is why row gives it a reach of 340.
  far: () => [
    band(0, 560, '#7fb0c4', '#c6dcd6', '#f6f0dc', '#f6f0dc'),
    sun(1180, 190, 46),
    clouds([300, 210, 1.7, 3], [820, 150, 1.4, 8], [1340, 280, 1.5, 4]),
    flyer(560, 230, 'jade'),
    row(490, '#b4c4b8', '#cdd8c8', [120, 330, 170], [620, 360, 210], [1130, 340, 180]),
    row(496, '#b4c49a', '#ccd6ae', [360, 290, 110], [880, 300, 124], [1400, 300, 104]),
    band(490, 560, '#c6d0a6', '#c6d0a6'),
  ],
  ground: {
    colors: ['#ccd8a4', '#a2b584', '#71866a'],
    lane: ['#f4f0e2', '#e4dfcc', '#c6c2ac'],
    tufts: 'moss',
    seed: 53,
    details: 80,
    detail: slab('#fbf8ee', '#e8e4d6', '#bdb8a4'),
  },
  back: (y) =>
    haze(
      y,
      '#f4f2e0',
      stand(
        y,
        { x: 320, dy: 42, size: 1.4, draw: stoneGiant(), reach: 170 },
        { x: 70, dy: 26, size: 1.1, draw: boulders(1.2) },
        { x: 620, dy: 18, size: 1.7, draw: pine() },
        { x: 690, dy: 22, size: 1.2, draw: pine() },
        { x: 950, dy: 40, size: 1.1, draw: ruin() },
        { x: 1210, dy: 24, size: 1.2, draw: boulders(1.1) },
        { x: 1330, dy: 20, size: 1.6, draw: pine() },
      ),
    ),
  // The boulders come first and the grass, 51.2 to 76.8 tall, is painted over them.
  near: () => [
    strew(12, 5, [304, 316], sized(1, 1.8, boulder('stone', false)), { reach: 130, clumps: 5 }),
    strew(56, 6, [298, 306], grass('moss', 64), { far: 0.8 }),
  ],
};

/** 疾风小径: pale ridges, mills of cloth, kites that have got loose. */
export const windPath: Land = {
  // The four gusts hang at 200, 260, 320 and again 200, as the offset repeats after three. They
  // are painted before the hills, which may cover them.
  far: () => [
    band(0, 560, '#5fc0cc', '#bfeede', '#f8f8d8', '#f8f8d8'),
    clouds([200, 150, 1.4, 2], [600, 300, 2, 5], [1010, 190, 1.7, 9], [1340, 330, 1.5, 3]),
    flyer(420, 240, 'wind'),
    [130, 520, 880, 1240].map((x, i) => around(x, 160, at(0, 200 + (i % 3) * 60, gust()))),
    row(490, '#a6dcc4', '#c6ecd4', [60, 320, 160], [560, 360, 220], [1080, 340, 170]),
    row(496, '#b4e2a8', '#d6f2c0', [300, 290, 110], [820, 300, 130], [1370, 300, 112]),
    band(490, 560, '#c6eab0', '#c6eab0'),
  ],
  ground: {
    colors: ['#d6f2b8', '#a4dc98', '#62b48c'],
    lane: ['#fbf8e0', '#eef0c8', '#cfdca4'],
    tufts: 'wind',
    seed: 93,
    details: 44,
    // The stroke ends 0 to 4 units lower than it starts, since y grows downwards, so repeated
    // strokes are not identical.
    detail: (random) => path(`M-80 0q40 -9 80 0t80 ${4 * random()}`, outline('#c2d79a', 4, { opacity: 0.7 })),
  },
  // The kites have no foot on the ground, so they are placed by height above y instead of through
  // stand. For y = 480 they hang at 260 and 210.
  back: (y) =>
    haze(
      y,
      '#f4fadc',
      stand(
        y,
        { x: 260, dy: 34, size: 1.2, draw: mill('lake') },
        { x: 470, dy: 18, size: 0.8, draw: mill('jade') },
        { x: 60, dy: 26, size: 1.4, draw: tree('wind', 2) },
        { x: 760, dy: 26, size: 1.5, draw: tree('moss', 5) },
        { x: 1090, dy: 30, size: 1.05, draw: mill('gold') },
        { x: 1330, dy: 24, size: 1.2, draw: tree('wind', 9) },
      ),
      around(640, 60, at(0, y - 220, kite('coral'))),
      around(1240, 60, at(0, y - 270, kite('gold'))),
    ),
  near: () => [
    strew(24, 5, [296, 306], (random) => dandelion(70 + 40 * random()), { clumps: 6, far: 0.9 }),
    strew(64, 6, [298, 306], grass('wind', 72), { far: 0.8 }),
  ],
};
