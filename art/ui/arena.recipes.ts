// The arena: cards of rivals, icons, results and ranks.

import {
  at,
  circle,
  clipped,
  drawn,
  ellipse,
  face,
  glow,
  icon,
  ink,
  inked,
  mirrored,
  outline,
  path,
  rect,
  thin,
  tones,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { range } from '../scenery/index.ts';
import { coinPicture, entrance, rays } from './marks.ts';
import { sized, words } from './parts.ts';
import { arrow, placeMedal, rankRow, trophy } from './prizes.ts';

/**
 * The size of the card itself. The picture is larger, 248 × 488, since the card adds 12 and 18 for
 * its shadow, lower edge and outline.
 */
const CARD = { width: 236, height: 470 };

/** A rival's card: rank and power at the top, a lit stage for the figure, the name below. */
const card = () => {
  const { width, height } = CARD;
  // Leaves 14 at both sides and ends at y 398, just above the name plate that starts at 404. The
  // floor, pedestal and plate have fixed heights, so they don't follow if this is moved.
  const stage = { x: 14, y: 92, width: width - 28, height: 306 };
  // Serves only as a clip shape, hence no fill. The rays and the floor, which runs down to 412,
  // are larger than the stage and are cut here. The ink outline drawn later has the same corner
  // radius of 16 and covers the cut.
  const opening = rect(stage.x, stage.y, stage.width, stage.height, 16);
  const middle = width / 2;
  // The call at the end is needed because sized returns a function, while this method has to
  // return the drawing itself. The soft shadow is five faint rectangles, each 1 px further in, so
  // their overlap darkens towards the middle. With the offset of (6, 5) the outermost one spans 2
  // to 246 and ends at y 487, just inside the picture.
  return sized(
    width + 12,
    height + 18,
    at(
      6,
      5,
      range(5, (i) => rect(-4 + i, 4 + i, width + 8 - 2 * i, height + 8 - 2 * i, 28, { fill: ink, opacity: 0.07 })),
      rect(0, 5, width, height, 24, { fill: tones.gold.edge, ...inked }),
      rect(0, 0, width, height, 24, { fill: face('gold'), ...inked }),
      rect(3, 3, width - 6, height - 6, 21, outline('url(#sheen)', 2.5)),
      rect(9, 9, width - 18, height - 18, 17, { fill: face('cream'), ...thin }),
      path(`M${middle} 26V76`, outline(tones.sand.deep, 2, { strokeOpacity: 0.5 })),
      clipped(
        opening,
        rect(stage.x, stage.y, stage.width, stage.height, 0, { fill: face('teal') }),
        at(middle, 236, rays(520, 18, 'wind')),
        circle(middle, 226, 118, { fill: glow('light'), opacity: 0.75 }),
        rect(stage.x, 352, stage.width, 60, 0, { fill: tones.teal.deep }),
      ),
      ellipse(middle, 372, 78, 19, { fill: tones.sand.edge, ...inked }),
      ellipse(middle, 364, 78, 19, { fill: face('sand'), ...inked }),
      ellipse(middle, 363, 62, 13, outline(tones.gold.base, 3)),
      rect(stage.x, stage.y, stage.width, stage.height, 16, outline(ink, 2.5)),
      rect(
        stage.x + 3,
        stage.y + 3,
        stage.width - 6,
        stage.height - 6,
        13,
        outline('#fff', 2, { strokeOpacity: 0.35 }),
      ),
      // The name plate overlaps the frame.
      rect(8, 404, width - 16, 48, 14, { fill: tones.teal.edge, ...inked }),
      rect(11, 407, width - 22, 42, 11, outline(tones.gold.base, 2.5)),
    ),
  )();
};

/**
 * The transforms apply from right to left: the leaf is tilted by 58° around its stem, moved out to
 * radius 70, then swung around the centre. The wreath uses angles from 72 down to -60 in steps of
 * 22, so its leaves climb from the bottom to the top, with stems just outside the disc of radius
 * 68.
 */
const leaf = (angle: number) =>
  path('M0 0C8 -15 30 -16 46 0C30 13 10 12 0 0Z', {
    fill: face('gold'),
    ...thin,
    transform: `rotate(${angle}) translate(70 0) rotate(58)`,
  });

/** A wreath around the player's own rank. */
const wreath = sized(
  300,
  176,
  at(
    150,
    92,
    [1, -1].map((side) =>
      mirrored(
        0,
        0,
        side,
        range(7, (i) => leaf(72 - i * 22)),
      ),
    ),
    circle(0, 4, 68, { fill: tones.gold.edge, ...inked }),
    circle(0, 0, 68, { fill: face('gold'), ...inked }),
    circle(0, 0, 56, { fill: face('teal'), ...thin }),
    circle(-8, -12, 40, { fill: glow('teal'), opacity: 0.55 }),
  ),
);

/**
 * The flag of this arrow is true for the frame that points down, whereas the arrow in
 * breedingPlates.ts takes true for up.
 */
export default [
  atlas('res/atlas/arena.atlas', {
    'card.png': card,
    'wreath.png': wreath,
    'btn_rank.png': entrance('排行', 100, 92, (px) => drawn('ranks', px)),
    'btn_log.png': entrance('战报', 96, 92, (px) => drawn('scroll', px)),
    'btn_reward.png': entrance('奖励', 96, 92, (px) => drawn('gift', px)),
    'btn_shop.png': entrance('商店', 96, 92, (px) => icon('shop', px, 'coral')),
    'img_jjb.png': coinPicture(40, 'coral', 'crossed-swords'),
    'img_jjcf1.png': trophy(1),
    'img_jjcf2.png': trophy(2),
    'img_jjcf3.png': trophy(3),
    'img_no1.png': placeMedal(1),
    'img_no2.png': placeMedal(2),
    'img_no3.png': placeMedal(3),
    'imh_up.png': arrow('jade', false),
    'img_down.png': arrow('coral', true),
    'img_bg_jjcjl1.png': rankRow(640, 85),
    'img_fyhd.png': words('繁衍后代', { px: 29 }),
    'img_txt_jjcsl.png': words('防守成功', { px: 32, tone: 'jade' }),
    'img_txt_jjcsb.png': words('防守失败', { px: 32, tone: 'coral' }),
  }),
];
