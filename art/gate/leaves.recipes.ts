// Ginkgo leaves that fall while the game loads.
import type { ParticleFile } from '../../src/engine/formats.ts';
import { at, document, face, group, type ToneName } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { file } from '../pipeline/recipe.ts';
import { small, twinkle } from '../scenery/index.ts';

/**
 * The outline reaches from -12 to 12 across and from -14 to 12 down. Enlarged by 1.1 and placed at
 * (16, 17), it spans about 2.8 to 29.2 and 1.6 to 30.2, which just fits the picture of 32.
 */
const blade = 'M0 12V2C-8 2 -12 -4 -12 -10C-6 -14 -2 -13 0 -9C2 -13 6 -14 12 -10C12 -4 8 2 0 2Z';
/**
 * A side of -1 mirrors the leaf.
 */
const leaf = (tone: ToneName, side: number) => () =>
  document(32, 32, at(16, 17, group({ transform: `scale(${side * 1.1} 1.1)` }, small(blade, face(tone)))));

/**
 * The names under `pictures` must match the files written below, next to this one.
 */
const leaves: ParticleFile = {
  pictures: ['leaf-1.png', 'leaf-2.png', 'leaf-3.png', 'spark.png'],
  rate: 9,
  most: 60,
  area: { x: -375, y: -560, width: 750, height: 40 },
  life: [7, 10],
  speed: [50, 90],
  direction: [75, 115],
  gravity: 6,
  spin: [-70, 70],
  size: [0.7, 1.3],
  alpha: [1, 0],
  sway: { width: 40, period: 3 },
};

export default [
  file('res/ani/yezhi_1.part', () => JSON.stringify(leaves)),
  picture('res/ani/leaf-1.png', leaf('ginkgo', 1)),
  picture('res/ani/leaf-2.png', leaf('ginkgo', -1)),
  picture('res/ani/leaf-3.png', leaf('coral', 1)),
  picture('res/ani/spark.png', () => document(16, 16, twinkle(8, 8, 8))),
];
