/*
 * Three mountain regions share one helper for ranges of peaks and one for cracks in the ground.
 * The far strips are layered from the sky through glow, smoke or stars to the rock, and a ridge or
 * a flat band closes each at the bottom. Ground details pick at random between a crack and a patch
 * of snow or light. Only the night sky keeps a random source of its own; elsewhere the callbacks
 * use the one they are handed.
 */
import { glow, outline } from '../../kit/fills.ts';
import { at, circle, type Drawing, ellipse, path } from '../../kit/svg.ts';
import { twinkle } from '../../scenery/distance.ts';
import { chance, range } from '../../scenery/shapes.ts';
import { wingedKeep } from '../landmarks/dwellings.ts';
import { deadTree, starCrater } from '../landmarks/rocks.ts';
import { cone, summit } from '../strips/distance.ts';
import { band, clouds, haze, mist, patch, ridge } from '../strips/ground.ts';
import { around, stand, strew, WIDTH, waves } from '../strips/joining.ts';
import { boulder, cairn, snowPine } from '../strips/props.ts';
import { flyer, grass, type Land, sized } from './land.ts';

/**
 * Four colours in the order that summit takes them. The type can't catch a swap, as all four are
 * strings. In the sets used here the second is the darkest and the third the lightest.
 */
type Stone = readonly [string, string, string, string];

/** Mountains: [x, half width, height, seed]. */
const peaks = (y: number, colors: Stone, ...list: [x: number, half: number, height: number, seed: number][]): Drawing =>
  stand(
    y,
    ...list.map(([x, half, height, seed]) => ({ x, draw: summit(half, height, seed, colors), reach: half * 1.1 })),
  );

/**
 * The second stroke starts at (8, 4), a bend of the first, so it reads as a branch. This returns a
 * finished drawing, not a callback, so a ground detail has to call it inside its own function.
 */
const crack = (color: string) => path('M-50 0L-14 -5L8 4L46 -2M8 4L20 14', outline(color, 3.4, { opacity: 0.7 }));

/** 龙翼哨岗: snow on the ledges, and a keep with wings of stone. */
export const wingedOutpost: Land = {
  // The lower range is painted second and stands in the gaps of the high one, 330 between 150 and
  // 520 for example. The band from 470 covers the feet of both, whose base lines are 480 and 482.
  // A half width of 250 gets a reach of 275.
  far: () => [
    band(0, 560, '#3f97cf', '#9fd6ea', '#eff8ee', '#eff8ee'),
    clouds([260, 200, 1.3, 5], [1050, 150, 1.6, 9]),
    flyer(620, 190, 'wind'),
    peaks(
      480,
      ['#a9cfe2', '#83b0d2', '#ffffff', '#d5e9f6'],
      [150, 250, 330, 3],
      [520, 230, 260, 8],
      [900, 280, 380, 5],
      [1270, 220, 280, 12],
    ),
    peaks(
      482,
      ['#7fb9bd', '#5f9cae', '#e8f6f4', '#c2e0e6'],
      [330, 200, 130, 21],
      [700, 220, 150, 23],
      [1100, 210, 140, 25],
      [1480, 200, 120, 27],
    ),
    band(470, 560, '#a8d2bc', '#a8d2bc'),
  ],
  ground: {
    colors: ['#c5e0a8', '#93c08a', '#5c8f86'],
    lane: ['#f6f3e8', '#e4e1dc', '#bfc0cd'],
    tufts: 'moss',
    seed: 33,
    details: 40,
    // About a third of the details are snow, the rest cracks. Only the snow takes further random
    // numbers for its outline.
    detail: (random) =>
      random() < 0.35 ? path(patch(random, 90, 15), { fill: '#ffffff', opacity: 0.9 }) : crack('#b4b3c0'),
  },
  back: (y) =>
    haze(
      y,
      '#e6f4ee',
      stand(
        y,
        { x: 320, dy: 36, size: 1.4, draw: wingedKeep(), reach: 150 },
        { x: 100, dy: 26, size: 1.5, draw: snowPine() },
        { x: 540, dy: 18, size: 1.1, draw: snowPine() },
        { x: 660, dy: 48, draw: cairn(), reach: 220 },
        { x: 1000, dy: 34, size: 1.3, draw: boulder() },
        { x: 1100, dy: 18, size: 1.6, draw: snowPine() },
        { x: 1360, dy: 24, size: 1.4, draw: snowPine() },
      ),
    ),
  // Grass goes last so that its blades, 44.8 to 67.2 tall, overlap the boulders.
  near: () => [
    strew(18, 5, [304, 316], sized(1.2, 2.2, boulder()), { reach: 130, clumps: 5 }),
    strew(34, 6, [300, 306], grass('moss', 56), { far: 0.8 }),
  ],
};

/** 荒芜之地: cracked ground under a smoking cone. */
export const barrens: Land = {
  // The glow and the large cone share x = 760, and the puffs of smoke lie around it, so move them
  // together. Glow and smoke come first, which lets the cone hide their lower parts.
  far: () => [
    band(0, 560, '#a8707c', '#e2a488', '#ffd9a8', '#ffcf9c'),
    around(760, 300, circle(0, 230, 240, { fill: glow('fire'), opacity: 0.55 })),
    mist(170, '#c98c84', [700, 0, 200, 40], [840, -50, 170, 34], [620, -70, 150, 30]),
    stand(
      490,
      { x: 760, draw: cone(330, 270, ['#b87868', '#96585a', '#ffb04a']), reach: 340 },
      { x: 240, dy: 4, draw: cone(230, 150, ['#cc9078', '#ac7068', '#f0a070']), reach: 240 },
      { x: 1290, dy: 4, draw: cone(250, 170, ['#cc9078', '#ac7068', '#f0a070']), reach: 260 },
    ),
    ridge(waves(470, [8, 3], [4, 5, 1]), 100, '#d9987c', '#eab492'),
  ],
  ground: {
    colors: ['#e2b090', '#b87c64', '#7c4c48'],
    lane: ['#f8e2cc', '#ecc8a8', '#cc9c80'],
    tufts: 'earth',
    seed: 113,
    details: 60,
    // One in five details is a flat pool of glow, 92 wide and 18 high; the others are cracks.
    detail: (random) =>
      random() < 0.2 ? ellipse(0, 0, 46, 9, { fill: glow('fire'), opacity: 0.8 }) : crack('#b07c64'),
  },
  back: (y) =>
    haze(
      y,
      '#ffdcb4',
      stand(
        y,
        { x: 130, dy: 30, size: 2.2, draw: deadTree() },
        { x: 380, dy: 38, size: 1.5, draw: boulder('wood', false) },
        { x: 640, dy: 26, size: 2.6, draw: deadTree() },
        { x: 930, dy: 40, size: 1.2, draw: boulder('wood', false) },
        { x: 1180, dy: 30, size: 2, draw: deadTree() },
        { x: 1390, dy: 36, size: 1.7, draw: boulder('wood', false) },
      ),
    ),
  near: () => [
    strew(16, 5, [304, 316], sized(1, 1.8, boulder('wood', false)), { reach: 130, clumps: 5 }),
    strew(34, 6, [300, 306], grass('earth', 54), { far: 0.8 }),
  ],
};

/** 星陨坑: blue night around a fallen star. */
export const starfall: Land = {
  far: () => {
    // The source is made inside the function with a fixed seed, so each call draws the same stars.
    // If it lived outside, a second call would go on with the sequence and scatter them
    // differently.
    const random = chance(17);
    // Each star takes three numbers in turn: x across the strip, y from 20 to 350 and size from 3
    // to 8. Another call to random in between would move the stars that follow.
    const stars = range(60, () => twinkle(random() * WIDTH, 20 + random() * 330, 3 + 5 * random()));
    // The stars lie between sky and peaks: the highest peak reaches up to 184, so it can hide
    // stars that fall behind it. The moon is a single path, an arc of radius 46 out and one of
    // radius 40 back, which leaves a crescent.
    return [
      band(0, 560, '#2c2f6e', '#5058a4', '#97a0dc', '#c4c4ee'),
      stars,
      around(1140, 200, path('M-1 94A46 46 0 1 0 40 163A40 40 0 0 1 -1 94Z', { fill: '#fff8dc' })),
      path('M250 60L470 190', outline('#e6f0ff', 5, { opacity: 0.7 })),
      peaks(
        484,
        ['#7f88c8', '#5c62a8', '#c9d4f8', '#9aa4dc'],
        [160, 260, 240, 3],
        [560, 280, 300, 8],
        [980, 260, 220, 5],
        [1350, 250, 260, 12],
      ),
      ridge(waves(466, [8, 2], [4, 5, 1]), 100, '#8890cc', '#aab0e0'),
    ];
  },
  ground: {
    colors: ['#a4aae0', '#7078bc', '#454a8c'],
    lane: ['#e4e6fa', '#ccd0f2', '#a0a6da'],
    tufts: 'slate',
    seed: 123,
    details: 50,
    detail: (random) =>
      random() < 0.4 ? ellipse(0, 0, 50, 10, { fill: glow('water'), opacity: 0.8 }) : crack('#8c92cc'),
  },
  back: (y) =>
    haze(
      y,
      '#c4c8f0',
      stand(
        y,
        { x: 330, dy: 44, size: 1.3, draw: starCrater(), reach: 150 },
        { x: 80, dy: 26, size: 1.4, draw: snowPine('slate') },
        { x: 640, dy: 30, size: 1.5, draw: boulder('slate', false) },
        { x: 900, dy: 20, size: 1.7, draw: snowPine('slate') },
        { x: 980, dy: 26, size: 1.2, draw: snowPine('slate') },
        { x: 1240, dy: 36, size: 1.5, draw: boulder('slate', false) },
      ),
    ),
  // The shard callback ignores the random source, so its shape is fixed, 66 units above its foot.
  // Its body and the pale line down its middle are grouped by at and so move as one. Grass is
  // painted last, over the feet of rocks and shards.
  near: () => [
    strew(14, 5, [304, 316], sized(1, 1.9, boulder('slate', false)), { reach: 130, clumps: 5 }),
    strew(
      12,
      8,
      [300, 308],
      () =>
        at(
          0,
          0,
          path('M-12 4L-16 -40L0 -66L16 -40L12 4Z', {
            fill: '#8fe0f8',
            stroke: '#2f6aa0',
            strokeWidth: 2.4,
            strokeLinejoin: 'round',
          }),
          path('M0 -66V2', outline('#fff', 2.4, { opacity: 0.7 })),
        ),
      { clumps: 5, far: 0.7 },
    ),
    strew(34, 6, [300, 306], grass('slate', 54), { far: 0.8 }),
  ],
};
