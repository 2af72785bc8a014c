// The main frame: bottom bar, head bar, player information, floating numbers, VIP.

import {
  at,
  barFill,
  board,
  caption,
  column,
  drawn,
  face,
  fonts,
  framed,
  group,
  icon,
  inked,
  outline,
  type PictureName,
  path,
  plate,
  rect,
  scene,
  shaded,
  type ToneName,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { adviceTiles } from './advice.ts';
import { gradePennants, gradeRings } from './grades.ts';
import { keeper } from './keeper.ts';
import { genderPicture } from './marks.ts';
import { type Draw, medal, round, signs, sized, words } from './parts.ts';
import { prizeTabs } from './prizeTabs.ts';
import { settingParts } from './settingParts.ts';
import { vipParts } from './vipParts.ts';

/** An unselected tab of the bottom bar. The selected one is covered by its figure. */
const tabIcon = (name: PictureName): Draw =>
  sized(
    112,
    104,
    at(
      56,
      52,
      medal(100, 'teal', (px) => drawn(name, px)),
    ),
  );

/** The pennant behind the player's power. */
const powerPennant = sized(
  164,
  82,
  group(
    shaded,
    path('M8 -10H156L148 56Q82 76 16 56Z', { fill: face('coral'), ...inked }),
    path('M14 -4H150L143 51Q82 69 21 51Z', outline(tones.gold.base, 2.5)),
  ),
);

/** The background of name, level, experience and VIP badge. The player's picture covers its left end. */
const playerBlock = sized(
  262,
  90,
  at(44, 4, board(212, 74, 22)),
  rect(94, 44, 32, 30, 10, { fill: tones.teal.base, stroke: tones.gold.base, strokeWidth: 2 }),
);

/** Floating numbers: plain, strong against the element, weak against it, critical, healing. */
const flying = (list: string, tone: ToneName, px = 40) => signs(list, Math.round(px * 0.72), px, tone);

/** The burst behind a floating number. */
const burst = (tone: ToneName, px: number): Draw => {
  // Gives one corner of the star as "x y", measured from its centre.
  const spike = (i: number) => {
    // Steps of 20 degrees, so 18 corners close the circle. Even corners are tips at 0.5 of the
    // size, odd ones notches at 0.34, which makes nine tips. The count must stay even, or two tips
    // would meet where the shape closes.
    const [a, r] = [(i * Math.PI) / 9, i % 2 ? 0.34 : 0.5];
    // The factors 1.3 and 0.72 stretch the star sideways to suit a row of digits. For a size of
    // 100, corner 0 is "65.0 0.0" and corner 1 is "41.5 8.4". One decimal keeps the path short.
    return `${(Math.cos(a) * px * r * 1.3).toFixed(1)} ${(Math.sin(a) * px * r * 0.72).toFixed(1)}`;
  };
  // Joining with L turns the corners into straight lines after the first move: M65.0 0.0L41.5 8.4
  // and so on, closed by Z.
  const shape = `M${Array.from({ length: 18 }, (_, i) => spike(i)).join('L')}Z`;
  // The tips reach 0.65 of the size sideways and less than 0.36 up and down, so half extents of
  // 0.68 and 0.4 leave room for the outline. Sizes are rounded up to whole pixels: 110 gives 150 ×
  // 88. The star surrounds the origin, so the paler copy shrinks towards its middle and leaves a
  // darker rim.
  return sized(
    Math.ceil(px * 1.36),
    Math.ceil(px * 0.8),
    at(
      px * 0.68,
      px * 0.4,
      path(shape, { fill: face(tone), ...inked }),
      zoom(0.72, path(shape, { fill: tones[tone].light, opacity: 0.75 })),
    ),
  );
};

/**
 * Body and tail are one path, so the outline runs around both without a line between them. The
 * body is centred at (53, 44), above the middle of the picture, because the tail takes the space
 * down to its tip at (8, 99).
 */
const bubble = sized(
  106,
  104,
  path('M53 4C83 4 102 20 102 44C102 68 84 84 53 84C47 84 42 83 37 82L8 99L18 72C9 65 4 56 4 44C4 20 23 4 53 4Z', {
    fill: face('cream'),
    ...inked,
  }),
);

/**
 * The room is a strip kept free at the right: the caption is centred in what remains. With a width
 * of 72 and a room of 26 it moves from x 36 to 23. The plate is 7 lower than the picture, which
 * leaves space for its lip, and its radius follows the height.
 */
const vipBadge = (width: number, height: number, px: number, room = 0): Draw =>
  sized(
    width,
    height,
    at(2, 1, plate(width - 4, height - 7, { tone: 'gold', r: height * 0.34, lip: 3 })),
    caption('VIP', { x: (width - room) / 2, y: height / 2 - 2, px, font: fonts.number, tone: 'cream' }),
  );

/** The background of an enemy in the list of gates. */
const clearing = () =>
  scene(
    158,
    136,
    80,
    at(
      8,
      8,
      framed(
        140,
        118,
        18,
        land.sky(140, 80),
        land.peak(30, 24, 40),
        land.peak(110, 18, 46),
        land.hill(
          [
            [-20, 66],
            [70, 58],
            [170, 68],
          ],
          70,
          'meadow',
          3,
        ),
      ),
    ),
  );

/**
 * Frames that are bare functions, such as clearing and the two grade strips, are handed over
 * uncalled; calls such as tabIcon or sized return the function to hand over. The wooden bar is
 * wider and taller than its picture, so its outline shows along the top alone. The digit strings
 * put the sign last, after the ten digits, and flying turns sizes 40, 46 and 52 into widths 29, 33
 * and 37. The keeper's 100 is enlarged by 1.04 to fill its frame of 104. In the VIP atlas a name
 * in prizeTabs overrides the same name in vipParts.
 */
export default [
  atlas('res/atlas/main.atlas', {
    'btn_cunluo.png': tabIcon('house'),
    'btn_ditu.png': tabIcon('map'),
    'btn_battle.png': tabIcon('swords'),
    'btn_hero.png': tabIcon('dragon'),
    'btn_bag.png': tabIcon('bag'),
    'img_txt_village.png': words('村落', { px: 30 }),
    'img_txt_map.png': words('地图', { px: 30 }),
    'img_txt_fight.png': words('战斗', { px: 30 }),
    'img_txt_pet.png': words('宠物', { px: 30 }),
    'img_txt_bag.png': words('背包', { px: 30 }),
    'bar.png': sized(
      750,
      62,
      rect(-4, 2, 758, 70, 0, { fill: face('wood'), ...inked }),
      rect(0, 5, 750, 4, 0, { fill: tones.gold.base }),
      path(
        'M0 26Q60 18 130 28T300 24T480 30T640 24T760 29M0 50Q90 42 180 52T380 46T560 53T760 46',
        outline(tones.wood.edge, 2, { opacity: 0.3 }),
      ),
    ),

    ...settingParts,
    'btn_farm.png': tabIcon('apple'),
    'btn_graphtag.png': tabIcon('atlas'),
    'btn_smelt.png': tabIcon('anvil'),
    'img_txt_wjzl.png': words('战力', { px: 19, tone: 'light' }),
    'pen.png': sized(44, 44, at(2, 2, icon('quill-ink', 40, 'gold'))),
    'img_quan.png': sized(44, 44, at(2, 2, icon('ticket', 40, 'gold'))),

    'font_common.png': flying('0123456789-', 'cream'),
    'font_suppress.png': flying('0123456789-', 'gold', 46),
    'font_resist.png': flying('0123456789-', 'stone'),
    'font_crit.png': flying('0123456789-', 'coral', 52),
    'font_addblood.png': flying('0123456789+', 'jade'),
    'img_suppress_font.png': burst('gold', 110),
    'img_resist_font.png': burst('slate', 100),
    'img_crit_font.png': burst('fire', 130),
    'img_bubble.png': bubble,

    'comp/go_house.png': adviceTiles.house,
    'comp/go_pet.png': adviceTiles.pet,
    'comp/go_equip.png': adviceTiles.equip,
    'comp/go_altar.png': adviceTiles.altar,

    'worldmap/img_bg_map.png': clearing,
    'worldmap/img_customs_txt_ing.png': sized(
      100,
      38,
      at(2, 1, plate(96, 30, { tone: 'jade', r: 13, lip: 4 })),
      caption('挂机中', { x: 50, y: 16, px: 22, tone: 'cream' }),
    ),
  }),
  // Long strips have their own atlas, since they would leave most of a shared page empty.
  atlas('res/atlas/btnimg.atlas', {
    'unpack/comp/clip_petQua.png': gradePennants,
    'unpack/comp/clip_lookQua.png': gradeRings,
  }),
  atlas('res/atlas/rolehead.atlas', {
    'img_bg_wjxx.png': playerBlock,
    'img_bg_wjzl.png': powerPennant,
    'img_bg_hbsl.png': sized(
      122,
      34,
      at(2, 2, board(118, 30, 15)),
      rect(10, 6, 102, 9, 5, { fill: '#fff', opacity: 0.1 }),
    ),
    'btn_hbtj.png': round('plus', 'jade', 34),
    'img_man.png': sized(120, 126, at(8, 8, framed(104, 104, 24, zoom(1.04, keeper('boy'))))),
    'img_woman.png': sized(120, 126, at(8, 8, framed(104, 104, 24, zoom(1.04, keeper('girl'))))),
    'man.png': genderPicture('male', 28),
    'woman.png': genderPicture('female', 28),
    'clip_exp.png': () =>
      column(
        320,
        34,
        barFill(320, 34, 'jade'),
        rect(1, 1, 318, 32, 16, { fill: tones.teal.edge, stroke: tones.gold.base, strokeWidth: 2 }),
      ),
  }),
  atlas('res/atlas/vip.atlas', {
    ...vipParts,
    ...prizeTabs,
    'VIP.png': vipBadge(72, 28, 17, 26),
    'V05.png': vipBadge(96, 52, 34),
    'vip_icon.png': vipBadge(72, 36, 24),
    'clip_vip.png': signs('0123456789', 12, 18),
    'clip_font.png': signs('0123456789', 34, 48, 'gold'),
  }),
];
