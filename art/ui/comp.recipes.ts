// Parts that are needed before the login: buttons, currencies, entrances, item frames.
import {
  at,
  centred,
  currency,
  drawn,
  glyph,
  glyphTile,
  group,
  plate,
  qualityStrip,
  rect,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { grades } from './grades.ts';
import { currencyPicture, entrance, inFrame } from './marks.ts';
import { buttonSkin, fill, plateSkin, round, signs, sized, title } from './parts.ts';

/** An empty skill slot. */
const skillSlot = (name: string, tone: 'stone' | 'coral') =>
  sized(
    90,
    90,
    at(3, 2, plate(84, 80, { tone, r: 16 })),
    group({ opacity: 0.3 }, centred(45, 42, 50, zoom(50 / 512, glyph(name)))),
  );

/**
 * Later shapes cover earlier ones, so the order is base, darker band, then the gold lines. The
 * band covers y 2 to 14 and gives the upper part another shade. The lines take y 0 to 2 and 30 to
 * 32, which leaves 28 between them for content. Shapes have square corners and span the full 750,
 * so the strip ends flush with its picture.
 */
const notice = sized(
  750,
  32,
  rect(0, 0, 750, 32, 0, { fill: tones.wood.edge }),
  rect(0, 2, 750, 12, 0, { fill: tones.wood.deep, opacity: 0.7 }),
  rect(0, 0, 750, 2, 0, { fill: tones.gold.base }),
  rect(0, 30, 750, 2, 0, { fill: tones.gold.base }),
);

/**
 * The five `btn_` skins of 124 × 68 differ only in tone, so a button can change its state without
 * changing its layout; keep their sizes equal. Both sign strips take one frame per entry of
 * `grades`, so the same index means the same grade in '+' and '-', and a new grade lengthens both.
 * Captions of entrances are part of the picture, while the size of the icon comes from `entrance`
 * through `px`. `qualityStrip` is called with its size and therefore sits in an arrow, whereas
 * `notice` is already a function.
 */
export default [
  atlas('res/atlas/comp.atlas', {
    'blank.png': sized(4, 4),
    'img_blackBlock.png': sized(8, 8, rect(0, 0, 8, 8, 0, { fill: '#0b1f2b', opacity: 0.8 })),
    'vscroll.png': plateSkin('gold', 14, 60, { r: 6, lip: 2 }),

    'btn_off.png': buttonSkin('stone', 124, 68),
    'btn_2y.png': buttonSkin('gold', 124, 68),
    'btn_2g.png': buttonSkin('jade', 124, 68),
    'btn_2o.png': buttonSkin('coral', 124, 68),
    'btn_blue.png': buttonSkin('teal', 124, 68),
    'btn_back.png': round('back', 'teal', 72),

    'btn_activity.png': entrance('活动', 72, 78, (px) => drawn('gift', px)),
    'btn_friend.png': entrance('好友', 72, 78, (px) => drawn('friends', px)),
    'btn_quest.png': entrance('任务', 72, 78, (px) => drawn('sign', px)),
    'btn_recharge.png': entrance('充值', 72, 78, (px) => drawn('emerald', px)),
    'btn_seting.png': entrance('设置', 72, 78, (px) => drawn('gear', px)),
    'goStrength.png': entrance('变强', 100, 78, (px) => drawn('power', px)),
    'icon_paimin.png': entrance('排行', 70, 78, (px) => drawn('ranks', px)),
    'tj.png': entrance('图鉴', 86, 78, (px) => drawn('atlas', px)),

    'icon_beike.png': currencyPicture('gold', 40),
    'icon_zhenszhu.png': currencyPicture('gems', 40),
    'icon_dabeike.png': inFrame((px) => currency('gold', px)),
    'icon_dazhenzhu.png': inFrame((px) => currency('gems', px)),

    'img_txt_sdwc.png': title('扫荡完成'),
    'clip_abc1.png': signs(
      grades.map(() => '+'),
      24,
      34,
      'jade',
    ),
    'clip_abc2.png': signs(
      grades.map(() => '-'),
      24,
      34,
      'coral',
    ),

    'img_bg_sd.png': sized(90, 90, at(2, 1, glyphTile('padlock', 84, 'stone'))),
    'img_cwskill.png': skillSlot('dragon-head', 'stone'),
    'img_dcwkill.png': skillSlot('broken-heart', 'coral'),
    'img_greenblood.png': fill('jade', 100, 12),
    'img_redblood.png': fill('coral', 100, 12),

    'unpack/comp/clip_wpk.png': () => qualityStrip(110),
    'unpack/comp/img_notice.png': notice,
  }),
];
