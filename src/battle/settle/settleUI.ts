/*
 * Lays out the result of a fight between players as two full-size panels, one for a win and one
 * for a defeat, over a shared cover. Both panels start hidden, and the mediator shows one of them.
 * The verdict's anchor and the confirm button stand outside the panels, so they serve both
 * outcomes.
 */
import { layout } from '../../engine';
import { button, cover, image, inks, label, nameStyle, picture, titleStyle, words } from '../../ui/parts';
import { band, shortcuts } from '../screens/resultParts';

/**
 * Number style: it takes the title style's look but replaces the font, so these keys must come
 * after the spread.
 */
const digits = (fontSize: number, color?: string) => ({ ...titleStyle(fontSize, color), font: 'digits', bold: true });

/** The gate that unlocks a shortcut. */
const gate = <const V extends string>(name: V, x: number) =>
  label(name, { x, y: 708, width: 179, align: 'center', fontSize: 22, color: '#ff5a48', ...nameStyle });

/**
 * Rank, gems and the lost fight's gold sit in sprites of their own, so each group can be hidden
 * without its panel. The change label and its arrow have no x here, because their place depends on
 * the width of the rank. Gates are 20 wider than shortcuts and start 10 further left, which
 * centres them: 23 + 89.5 and 33 + 79.5 both give 112.5. The second shortcut has no gate.
 */
export class settleUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    {
      type: 'Box',
      var: 'pan_win',
      props: { width: 750, height: 1334, visible: false },
      child: [
        image('img_board', { x: -6, skin: 'unpack/arena/img_board.png' }),
        {
          type: 'Sprite',
          var: 'spr_winHide',
          child: [
            words('排名:', { x: 212, y: 440, ...titleStyle(40) }),
            label('lab_rank', { x: 308, y: 414, width: 220, ...digits(78, '#ffe27a') }),
            label('lab_change', { y: 446, width: 132, ...digits(35, '#8ff0b4') }),
            image('img_uporDown', { y: 460, width: 19, height: 21, skin: 'arena/imh_up.png' }),
            picture('comp/icon_dabeike.png', { x: 226, y: 532 }),
            words('×', { x: 322, y: 555, ...titleStyle(40) }),
            label('lab_Gold', { x: 372, y: 550, width: 170, ...digits(46) }),
          ],
        },
        {
          type: 'Sprite',
          var: 'spr_gems',
          child: [
            picture('common/plate_jade.png', { x: 96, y: 672, width: 558, height: 116, sizeGrid: '22,22,26,22' }),
            words('首次达到该排名', { x: 134, y: 708, ...titleStyle(32) }),
            picture('comp/icon_dazhenzhu.png', { x: 388, y: 680 }),
            words('×', { x: 484, y: 702, ...titleStyle(40) }),
            label('lab_Gem', { x: 530, y: 697, width: 108, ...digits(48, '#ffe27a') }),
          ],
        },
      ],
    },
    {
      type: 'Box',
      var: 'pan_lose',
      props: { width: 750, height: 1334, visible: false },
      child: [
        band(335, 496),
        {
          type: 'Sprite',
          var: 'spr_loseHide',
          child: [
            words('获得：', { x: 246, y: 390, ...titleStyle(34) }),
            picture('comp/icon_dabeike.png', { x: 346, y: 382, width: 56, height: 56 }),
            label('lab_loseGold', { x: 412, y: 384, ...digits(40) }),
          ],
        },
        words('您可以通过以下途径提升战力', { y: 486, centerX: 0, fontSize: 25, color: inks.light }),
        ...shortcuts(556),
        gate('tips_0', 23),
        gate('tips_2', 373),
        gate('tips_3', 548),
      ],
    },
    { type: 'Sprite', var: 'spr_pos', props: { x: 375, y: 267 } },
    button('btn_Sure', '确定', 'gold', { x: 245, y: 900, width: 260, height: 96 }),
  ],
}) {}
