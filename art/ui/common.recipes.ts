// Common parts of screens: panels, cards, boards, buttons, tabs, bars, icons.
import {
  at,
  board,
  card,
  centred,
  circle,
  column,
  drawn,
  ellipse,
  face,
  glyph,
  glyphTile,
  group,
  heading,
  levelBadge,
  outline,
  path,
  plate,
  rect,
  tab,
  titleBanner,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { furniture } from './furniture.ts';
import { gradeLetters, gradeSigns, grades } from './grades.ts';
import {
  attributeTile,
  chosenFrame,
  dot,
  elementStrip,
  genderColumn,
  genderPicture,
  padlock,
  rays,
  star,
  tick,
} from './marks.ts';
import { buttonSkin, fill, groove, panelSkin, plateSkin, round, signs, sized, title } from './parts.ts';
import { rowCards } from './rowCards.ts';

/** A skill card that is face down or has no picture. */
const skillCard = sized(
  90,
  90,
  at(2, 1, plate(86, 82, { tone: 'teal', r: 16 })),
  rect(11, 10, 68, 64, 10, outline(tones.gold.base, 2.5)),
  group({ opacity: 0.5, fill: tones.teal.light }, centred(45, 42, 44, zoom(44 / 512, glyph('dragon-head')))),
);

/**
 * Both cells are 100 high and the chosen tab comes first, as in flatTabs. The two calls share
 * offset and width and differ only in `chosen`, so both frames keep the same place in their cell.
 * The offset of 2 and `width - 4` belong together: for 168 the tab is 164 wide and leaves 2 free
 * on either side, so changing one means changing the other. The empty string leaves the tab
 * without words. No height is passed to `tab`, so the cell of 100 must have room for the height
 * that the kit gives it.
 */
const tabs = (width: number) =>
  column(width, 100, at(2, 2, tab('', { chosen: true, width: width - 4 })), at(2, 2, tab('', { width: width - 4 })));

/** A flat tab: selected at the top, unselected below. */
const flatTabs = (width: number, height: number) =>
  column(
    width,
    height,
    at(3, 2, plate(width - 6, height - 10, { tone: 'gold', r: 16 })),
    at(3, 2, plate(width - 6, height - 10, { tone: 'teal', r: 16 })),
  );

/**
 * Order matters in this object: a later key replaces an earlier one of the same name, so entries
 * here win over `furniture`, and `rowCards` wins over both. Values are functions that draw:
 * `sized` returns one, but `tabs` and `flatTabs` return the drawing itself and need an arrow
 * around them. Pictures that replace or cover each other share their measures: both ticks use the
 * same well, and `progress_bar.png` is 400 × 32 like its groove. Title banners are 12 narrower
 * than their picture, 408 in 420, which leaves 6 on either side. The '+' signs follow `grades`,
 * one frame per grade.
 */
export default [
  atlas('res/atlas/common.atlas', {
    ...furniture,

    // panels; margins of 80 unless noted
    'img_bg_k.png': panelSkin(),
    'img_bg_2.png': panelSkin(190, 130, { r: 20, upperCorners: false }),
    'img_bg6deep.png': sized(80, 80, at(2, 2, board(76, 76, 22))),
    'board.png': sized(60, 40, at(2, 2, board(56, 36, 14))),
    'card.png': sized(60, 66, at(2, 2, card(56, 56))),
    'well.png': sized(52, 54, at(1, 1, well(50, 50))),
    'bg_hei.png': sized(16, 16, rect(0, 0, 16, 16, 0, { fill: '#0b1f2b' })),
    'plate_gold.png': plateSkin('gold', 60, 56),
    'plate_jade.png': plateSkin('jade', 60, 56),
    'plate_teal.png': plateSkin('teal', 60, 56),
    'plate_coral.png': plateSkin('coral', 60, 56),
    'plate_wood.png': plateSkin('wood', 60, 56),
    'plate_parchment.png': plateSkin('parchment', 60, 56),

    // titles
    'btn_bg_tcbt.png': sized(420, 104, at(6, 8, titleBanner('', 408))),
    'banner_small.png': sized(320, 104, at(6, 8, titleBanner('', 308))),
    'banner_large.png': sized(540, 104, at(6, 8, titleBanner('', 528))),
    'heading.png': sized(560, 22, at(0, 11, heading('    ', 560))),

    // buttons
    'btn_close.png': round('close', 'coral', 66),
    'close.png': round('close', 'coral', 66),
    'btn_help.png': round('help', 'teal', 66),
    'img_icon_gzsm.png': round('help', 'teal', 56),
    'btn_back.png': round('back', 'teal', 66),
    'btn_plus.png': round('plus', 'jade', 44),
    'btn_minus.png': round('minus', 'coral', 44),
    'btn_left.png': round('left', 'teal', 60),
    'btn_right.png': round('right', 'teal', 60),
    'btn_zyhd.png': round('right', 'gold', 40),
    'btn_gold.png': buttonSkin('gold', 300, 92),

    // tabs, two frames one above the other: chosen, at rest
    'btn_bg_klsx.png': () => flatTabs(168, 64),
    'tab.png': () => tabs(168),

    // bars
    'bar.png': groove(120, 30),
    'bar_jade.png': fill('jade', 110, 20),
    'bar_gold.png': fill('gold', 110, 20),
    'progress.png': groove(400, 32),
    'progress_bar.png': fill('jade', 400, 32),
    'img_bg_xt2.png': groove(108, 20),
    'img_bg_klsxt1.png': fill('jade', 65, 9),

    // words

    // signs
    'clip_wjzl.png': signs('0123456789', 15, 22, 'gold'),
    'clip_sxdj.png': gradeSigns(44, 32),
    'clip_abc.png': gradeLetters(44, 46),
    'clip_abc1.png': signs(
      grades.map(() => '+'),
      24,
      34,
      'jade',
    ),
    'clip_shuxing.png': elementStrip(40),
    'clip_sex.png': genderColumn(32),
    'img_wnm.png': genderColumn(32),
    'login_image_man.png': genderPicture('male', 32),
    'login_image_woman.png': genderPicture('female', 32),

    // marks
    'img_radio1.png': dot,
    'icon_gth.png': dot,
    'img_xxtx.png': dot,
    'hook.png': title('挂机收益'),
    'img_tip_ysz.png': sized(40, 40, at(20, 19, tick(38))),
    'tick_off.png': sized(40, 40, at(2, 2, well(36, 36, 10))),
    'tick_on.png': sized(40, 40, at(2, 2, well(36, 36, 10)), path('M10 20L18 28L31 11', outline(tones.jade.deep, 7))),
    'star.png': sized(44, 44, at(22, 23, star(16))),
    'star_off.png': sized(44, 44, at(22, 23, star(16, 'stone'))),
    'lock.png': sized(64, 66, padlock(64)),
    'img_star.png': sized(42, 44, at(1, 1, levelBadge('', 40))),
    'img_shadow.png': sized(140, 40, ellipse(70, 20, 68, 18, { fill: '#1d1610' })),
    'img_xzgx.png': sized(190, 190, at(95, 95, rays(190, 14, 'lamp'))),
    'img_zls.png': sized(40, 40, drawn('power', 40)),
    'img_zhanli2.png': sized(150, 38, at(2, 2, board(146, 34, 17)), at(4, 3, drawn('power', 32))),
    'img_bg_wjzl.png': sized(124, 32, at(2, 2, board(120, 28, 14))),
    'att_life.png': attributeTile('life'),
    'att_attack.png': attributeTile('attack'),
    'att_defence.png': attributeTile('defence'),
    'att_speed.png': attributeTile('speed'),
    'att_power.png': attributeTile('power'),

    // cells
    'cell.png': sized(100, 100, at(1, 1, well(98, 98))),
    'img_cwkill.png': skillCard,
    'img_special.png': sized(70, 70, at(1, 1, glyphTile('dragon-spiral', 66, 'dark'))),
    'img_bg_clock.png': sized(90, 90, at(2, 1, glyphTile('padlock-open', 84, 'jade'))),
    'img_bg_kuangxz.png': chosenFrame(120),
    'img_bg_txdk.png': sized(
      96,
      96,
      circle(48, 48, 43, { ...outline(face('gold'), 8) }),
      circle(48, 48, 38, outline(tones.gold.edge, 2)),
    ),
    ...rowCards,
  }),
];
