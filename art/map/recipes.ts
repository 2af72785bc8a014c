import { at, document, scene } from '../kit/svg.ts';
import { cloudBank } from '../lands/landmarks/desert.ts';
import { pieces } from '../lands/pieces.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { PAINTED } from '../pipeline/raster.ts';
import { bounds } from './coast.ts';
import { land, TOWER, tower } from './land.ts';
import { PIECES, type Piece } from './pieces.ts';
import { HEIGHT, haze, sea, WIDTH, weather } from './sea.ts';

const painted = (name: string) => `unpack/worldmap/${name}`;

/** Left edges of the sea's pictures. */
const SEA = [0, 750, 1501, 2253, WIDTH] as const;
const strips = SEA.slice(0, -1).map((x, i) => {
  const area = { x, y: 0, w: (SEA[i + 1] ?? WIDTH) - x, h: HEIGHT };
  return [painted(`bg_${i + 1}.jpg`), area] as const;
});

/** These are shown at a fixed size, so they may have a low resolution. */
const CLOUDS = [
  [1623, 959],
  [1597, 711],
  [1599, 1027],
  [1032, 824],
] as const;

/** Large enough for the steep side of the region and for landmarks at its right edge. */
function pictureOf(piece: Piece): string {
  const { right, bottom } = bounds(piece.shore);
  return scene(right + 60, bottom + 36, 300, land(piece));
}

export default [
  pieces(() => scene(WIDTH, HEIGHT, 200, sea()), Object.fromEntries(strips), PAINTED),
  ...PIECES.map((piece) => picture(painted(`${piece.skin}.png`), () => pictureOf(piece), PAINTED)),
  ...CLOUDS.map(([width, height], i) =>
    picture(painted(`yun${i + 1}.png`), () => scene(width, height, 300, weather(width, height, 7 + i * 50)), {
      scale: 0.4,
    }),
  ),
  atlas('res/atlas/worldmap.atlas', {
    'img_tower1.png': () => document(TOWER.width, TOWER.height, tower(false)),
    'img_tower2.png': () => document(TOWER.width, TOWER.height, tower(true)),
    'wumai.png': () => scene(308, 120, 100, haze(308, 120)),
    'cloud_1.png': () => scene(216, 100, 60, at(108, 56, cloudBank(3))),
    'cloud_2.png': () => scene(216, 100, 60, at(108, 56, cloudBank(8))),
  }),
];
