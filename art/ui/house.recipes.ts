// The dragon house: cards, breeding, market, release, farm.

import {
  at,
  board,
  caption,
  circle,
  column,
  document,
  ellipse,
  face,
  glow,
  icon,
  inked,
  outline,
  path,
  plate,
  qualityFrame,
  rect,
  thin,
  tones,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { range } from '../scenery/shapes.ts';
import { footShadow, solid } from '../scenery/things.ts';
import { breedingPlates } from './breedingPlates.ts';
import { marketParts } from './marketParts.ts';
import { coinPicture, rays, spark } from './marks.ts';
import { medal, round, sized, stamp, words } from './parts.ts';

/**
 * The same ellipse 12 lower in the edge colour gives the disc its thickness, reaching down to y 90
 * of 92. The inner ellipses rise by 1 and get flatter as they shrink.
 */
const pedestal = sized(
  236,
  92,
  ellipse(118, 56, 114, 34, { fill: tones.wood.edge, ...inked }),
  ellipse(118, 44, 114, 34, { fill: face('wood'), ...inked }),
  ellipse(118, 43, 90, 25, { fill: face('jade'), ...thin }),
  ellipse(118, 42, 66, 17, outline(tones.gold.base, 3.5)),
);

/**
 * The glow's radius is half the picture, so it touches the edges, while the rays get 0.96 of the
 * size: 364.8 for a picture of 380.
 */
const glowDisc = (px: number) =>
  sized(
    px,
    px,
    circle(px / 2, px / 2, px / 2, { fill: glow('lamp') }),
    at(px / 2, px / 2, rays(px * 0.96, 12, 'light')),
  );

/**
 * Steps of 2.4 radians, about 137.5 degrees, spread the sparks in a spiral without lining them up
 * in spokes. Spark 3 sits 39 from the centre with size 10; the last, 13, sits 89 away with size 6,
 * so distance plus size stays below the half width of 100.
 */
const sparks = () =>
  document(
    200,
    200,
    range(14, (i) =>
      at(100 + Math.cos(i * 2.4) * (24 + i * 5), 100 + Math.sin(i * 2.4) * (24 + i * 5), spark(4 + (i % 4) * 2)),
    ),
  );

/**
 * The origin is the foot of the stem at (40, 68), so heights are negative. The cap has to follow
 * the stem, whose top at -34 it hides, and the dots have to follow the cap. The zero defaults
 * never apply, since the three entries are complete.
 */
const mushroom = sized(
  80,
  80,
  at(
    40,
    68,
    footShadow(24, 6),
    solid('M-10 0C-14 -14 -12 -28 -10 -34H10C12 -28 14 -14 10 0Z', face('cream')),
    solid('M-34 -28C-32 -54 -14 -62 0 -62C14 -62 32 -54 34 -28C20 -20 -20 -20 -34 -28Z', face('coral')),
    [
      [-16, -40, 6],
      [4, -50, 7],
      [20, -36, 5],
    ].map(([x = 0, y = 0, r = 0]) => circle(x, y, r, { fill: tones.cream.light })),
  ),
);

/** Status icons of a dragon: on the market, applying for a partner, with an egg. */
const standing = () =>
  column(
    40,
    42,
    at(
      20,
      20,
      medal(36, 'coral', (px) => icon('hearts', px, 'cream')),
    ),
    at(
      20,
      20,
      medal(36, 'teal', (px) => icon('love-letter', px, 'cream')),
    ),
    at(
      20,
      20,
      medal(36, 'gold', (px) => icon('big-egg', px, 'cream')),
    ),
  );

/** Hangs below the head bar, which covers its ropes. */
const farmSign = sized(
  300,
  166,
  path('M70 10V76M230 10V76', outline(tones.gold.edge, 8)),
  path('M70 10V76M230 10V76', outline(tones.sand.base, 4)),
  at(18, 70, plate(264, 74, { tone: 'wood', r: 18, lip: 8, raised: true })),
  rect(28, 80, 244, 54, 11, outline(tones.gold.base, 2.5, { opacity: 0.8 })),
  caption('龙的农场', { x: 150, y: 106, px: 44, tone: 'gold' }),
);

/**
 * Names listed later win: marketParts over breedingPlates, and the entries below over both. The
 * board for numbers keeps a margin of 2 on all sides (2 + 286 + 2 = 290), and its radius of 17 is
 * half its height, which asks for fully round ends.
 */
export default [
  atlas('res/atlas/mating.atlas', {
    ...breedingPlates,
    ...marketParts,
    'img_dizuo_2.png': pedestal,
    'img_guangxiao_2.png': glowDisc(380),
    'icon_shizi.png': sized(
      44,
      46,
      at(
        22,
        22,
        medal(40, 'coral', (px) => icon('hearts', px, 'cream')),
      ),
    ),
    'standing.png': standing,
    'img_txt_yfb.png': stamp('已发布', 'jade'),
    'img_txt_ysq.png': stamp('已申请', 'jade'),
  }),
  atlas('res/atlas/free.atlas', { 'img_klfs_yqd.png': coinPicture(40, 'dark', 'dragon-head') }),
  atlas('res/atlas/farm.atlas', {
    'bgnumber.png': sized(290, 38, at(2, 2, board(286, 34, 17))),
    'chishu.png': words('播种次数', { px: 23 }),
    'jia.png': round('plus', 'jade', 34),
    'frame.png': sized(104, 102, at(2, 1, qualityFrame(1, 96))),
    'bigmogu.png': mushroom,
    'tip-zhongzi.png': farmSign,
  }),
  picture('unpack/mating/img_guangxiao.png', glowDisc(520)),
  picture('unpack/mating/img_dianguang.png', sparks),
];
