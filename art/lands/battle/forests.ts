/*
 * Two woodland regions share three helpers: shafts of light, a roof of crowns and scattered
 * leaves. In each region the far strip stacks three rows of woods under the light, and the back
 * strip puts the crowns over the hazed trees. The ground detail is a callback that receives a
 * random source and picks between a patch of light and a leaf, so the ground can vary while the
 * helpers stay free of state.
 */
import { glow } from '../../kit/fills.ts';
import { circle, path } from '../../kit/svg.ts';
import type { ToneName } from '../../kit/tones.ts';
import { bush, leaves } from '../../scenery/plants.ts';
import { range } from '../../scenery/shapes.ts';
import { sawmill } from '../landmarks/dwellings.ts';
import { band, haze, patch, woods } from '../strips/ground.ts';
import { fern, mushroom, piece } from '../strips/growth.ts';
import { around, stand, strew, waves } from '../strips/joining.ts';
import { giantTree, stump } from '../strips/props.ts';
import { grass, type Land, sized } from './land.ts';

/** Light that falls through the crowns. */
const lightfall = (...places: number[]) =>
  places.map((x, i) => around(x, 230, path('M-30 0H40L-60 560H-190Z', { fill: '#fffbd0', opacity: 0.2 + 0.05 * i })));

/** Crowns that hang into the picture from above. */
const canopy = (y: number, names: readonly [ToneName, ToneName], shade = 0.1) =>
  range(16, (i) =>
    around(i * 94 + 20, 130, leaves(0, y - 470 + 34 * Math.sin(i * 2.1), 92, names[i % 3 ? 0 : 1], i, shade)),
  );

/**
 * The names are fixed first and a random source comes later, which is the shape that a ground
 * detail needs. With three names, a random value of 0.7 gives floor(2.1) = 2, the third name. The
 * fallback to 'leaf' covers an empty list and satisfies strict index checks.
 */
const fallen =
  (...names: ToneName[]) =>
  (random: () => number) =>
    piece('M-9 0C-4 -7 6 -7 11 -1C5 4 -4 5 -9 0Z', names[Math.floor(random() * names.length)] ?? 'leaf', 0.5);

/** 龙语森林: old trees that whisper. */
export const whisperWood: Land = {
  // The woods go from back to front: their levels drop from 310 to 390 to 446 while the colours
  // darken. The light comes last so that it falls over the trees, and its opacity grows by 0.05
  // per place, here from 0.2 to 0.35.
  far: () => [
    band(0, 560, '#7cc9a8', '#c9ecb4', '#f6f7c8', '#f6f7c8'),
    around(760, 420, circle(0, 200, 420, { fill: glow('light'), opacity: 0.8 })),
    woods(waves(310, [20, 2], [10, 5]), 60, 240, 2, '#8ccfae', '#c3e8b8'),
    woods(waves(390, [14, 3, 2]), 44, 170, 4, '#67b898', '#aeddab'),
    woods(waves(446, [8, 2, 1]), 30, 110, 6, '#4da182', '#9ad3a0'),
    lightfall(420, 700, 960, 1300),
  ],
  ground: {
    colors: ['#b5dc84', '#7fbf5f', '#3f8f55'],
    lane: ['#f3e8bc', '#e3d09c', '#c2a671'],
    tufts: 'moss',
    seed: 13,
    details: 60,
    // One number makes the choice, then the same source feeds the shape. With even random values,
    // 40% are patches of light and each leaf colour gets 30%.
    detail: (random) =>
      random() < 0.4
        ? path(patch(random, 70, 12), { fill: '#fffbd6', opacity: 0.6 })
        : fallen('ginkgo', 'leaf')(random),
  },
  // The canopy stands outside haze and after it, so it is painted over the hazed trees. For y =
  // 480 its crowns centre between -24 and 44, at the top edge, and each third one, starting with
  // the first, takes the second tone.
  back: (y) => [
    haze(
      y,
      '#f2f6c4',
      stand(
        y,
        { x: 150, dy: 30, draw: giantTree() },
        { x: 470, dy: 16, size: 0.7, draw: giantTree() },
        { x: 860, dy: 34, size: 1.1, draw: giantTree() },
        { x: 1230, dy: 20, size: 0.8, draw: giantTree() },
        { x: 330, dy: 44, size: 1.1, draw: stump() },
        { x: 620, dy: 38, size: 0.9, draw: fern('jade', 70) },
        { x: 1040, dy: 46, draw: fern('jade', 80) },
        { x: 700, dy: 48, size: 0.9, draw: mushroom() },
        { x: 736, dy: 50, size: 0.6, draw: mushroom() },
        { x: 1400, dy: 40, size: 1.6, draw: bush('leaf', 4) },
      ),
    ),
    canopy(y, ['moss', 'leaf']),
  ],
  // Ferns are built anew with a size from 70 to 110, whereas the mushroom is one drawing that is
  // only rescaled.
  near: () => [
    strew(34, 5, [298, 308], (random) => fern('jade', 70 + 40 * random()), { reach: 130, clumps: 7, far: 0.7 }),
    strew(10, 7, [298, 304], sized(0.8, 1.6, mushroom()), { clumps: 4, far: 0.9 }),
  ],
};

/** 西部林地: the same woods in gold and red, and the woodcutters. */
export const autumnWood: Land = {
  far: () => [
    band(0, 560, '#f0b878', '#fbdca0', '#fff3cc', '#fff3cc'),
    around(420, 400, circle(0, 190, 400, { fill: glow('lamp'), opacity: 0.7 })),
    woods(waves(320, [18, 2, 1], [10, 4]), 58, 230, 12, '#f2c48c', '#fbe0b0'),
    woods(waves(396, [12, 3, 1]), 44, 170, 14, '#e8a468', '#f6cf98'),
    woods(waves(448, [8, 2, 2]), 30, 110, 16, '#d98a52', '#f0be80'),
    lightfall(300, 640, 1120),
  ],
  ground: {
    colors: ['#f2cf7c', '#dca455', '#a9683c'],
    lane: ['#fbeecb', '#f0d8a4', '#d6ae74'],
    tufts: 'ginkgo',
    seed: 83,
    details: 80,
    // A quarter are patches, and the other three quarters are shared by three leaf tones, so each
    // outcome is about equally likely.
    detail: (random) =>
      random() < 0.25
        ? path(patch(random, 70, 12), { fill: '#fff6d6', opacity: 0.6 })
        : fallen('ginkgo', 'coral', 'fire')(random),
  },
  back: (y) => [
    haze(
      y,
      '#fff0c8',
      stand(
        y,
        { x: 120, dy: 26, size: 0.9, draw: giantTree('earth') },
        { x: 640, dy: 32, size: 1.05, draw: giantTree('earth') },
        { x: 1010, dy: 16, size: 0.7, draw: giantTree('earth') },
        { x: 1330, dy: 28, size: 0.9, draw: giantTree('earth') },
        { x: 370, dy: 44, size: 1.3, draw: sawmill(), reach: 150 },
        { x: 830, dy: 44, size: 1.2, draw: stump() },
        { x: 1160, dy: 46, size: 1.7, draw: bush('coral', 4) },
        { x: 1480, dy: 44, size: 1.4, draw: bush('ginkgo', 6) },
      ),
    ),
    canopy(y, ['ginkgo', 'coral'], 0.06),
  ],
  // Each heap draws its size (34 to 50), its tone and a whole number from 3 to 12, in that order.
  // Rounding keeps the last argument an integer, as it is in canopy.
  near: () => [
    strew(
      16,
      4,
      [304, 314],
      (random) => leaves(0, -16, 34 + 16 * random(), random() < 0.5 ? 'ginkgo' : 'coral', 3 + Math.round(9 * random())),
      { clumps: 6 },
    ),
    strew(50, 6, [298, 306], grass('ginkgo', 62), { far: 0.85 }),
    strew(10, 7, [300, 306], sized(0.8, 1.5, mushroom('gold')), { clumps: 4, far: 0.9 }),
  ],
};
