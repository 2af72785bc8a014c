/*
 * Lays out the window in which a duel is accepted or refused; each `var` is a field that the
 * mediator fills. The force bar consists of `imgProgressBg`, whose width of 608 stands for the
 * total force, of `panelProgress` with the coloured picture inside, and of `imgProLight` at the
 * end. Their widths of 300 and 330 are starting values that the mediator replaces. `boxConsume`
 * holds everything about the deposit, so that a free duel can hide it in one step.
 */
import { layout } from '../../engine';
import { HeadIcon } from '../../ui';
import { button, haze, image, inks, label, picture, plaque, roundButton, titleStyle, words } from '../../ui/parts';

/**
 * Shared by both names, which add their own x. Each label sits 20 inside its 262 wide plaque: 26 +
 * 20 gives 46, and 462 + 20 gives 482.
 */
const name = { y: 233, width: 222, align: 'center', bold: true, color: inks.light } as const;
/**
 * `font` follows the spread so that the digits win over a font from `titleStyle`. The two numbers
 * start and end 10 inside the bar's frame: the left one at 74, the right one, aligned right, at
 * 476 + 200 = 676.
 */
const power = { y: 288, width: 200, ...titleStyle(36), font: 'digits', bold: true } as const;

/** The confirmation of a duel: both players and the deposit. */
export class PKApplySureViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 576 },
  child: [
    picture('unpack/comp/img_bg_vs.png', { mouseEnabled: true }),
    { type: 'View', var: 'head1', runtime: HeadIcon, props: { x: 31, y: 10, scaleX: 2.1, scaleY: 2.1 } },
    { type: 'View', var: 'head2', runtime: HeadIcon, props: { x: 467, y: 10, scaleX: 2.1, scaleY: 2.1 } },
    picture('pk/img_vs.png', { x: 250, y: 22 }),
    plaque(26, 222, 262, 54),
    plaque(462, 222, 262, 54),
    label('lblName1', { x: 46, ...name }),
    label('lblName2', { x: 482, ...name }),
    words('战力对比', { x: 275, y: 288, width: 200, align: 'center', ...titleStyle(34) }),
    label('lblPower1', { x: 74, ...power }),
    label('lblPower2', { x: 476, align: 'right', ...power }),
    picture('common/bar.png', { x: 64, y: 333, width: 622, height: 48, sizeGrid: '14,15,14,15' }),
    image('imgProgressBg', {
      ...{ x: 71, y: 340, width: 608, height: 34 },
      ...{ skin: 'pk/img_bg_zldbdf.png', sizeGrid: '12,18,12,18' },
    }),
    {
      type: 'Panel',
      var: 'panelProgress',
      props: { x: 71, y: 326, width: 300, height: 62 },
      child: [
        image('imgProgress', { y: 14, width: 330, height: 34, skin: 'pk/img_bg_zldbwf.png', sizeGrid: '12,18,12,18' }),
      ],
    },
    image('imgProLight', { y: 326, skin: 'pk/img_zldbgb.png' }),
    {
      type: 'Box',
      var: 'boxConsume',
      child: [
        haze(64, 398, 622, 48),
        words('接受将扣除', { x: 86, y: 411, fontSize: 23, color: inks.light }),
        image('imgMoney', { x: 216, y: 401, width: 42, height: 42 }),
        label('lblConsume', { x: 262, y: 407, width: 84, fontSize: 28, color: '#ffe27a', font: 'digits', bold: true }),
        words('与对方等量押金作为胜利奖金', { x: 350, y: 411, fontSize: 23, color: inks.light }),
      ],
    },
    button('btnRefuse', '拒绝', 'coral', { x: 76, y: 458, width: 220, height: 88 }),
    button('btnAccess', '接受', 'jade', { x: 420, y: 452, width: 262, height: 98 }),
    roundButton('btnHelp', 'pk/icon_xq.png', 686, 30, { scaleX: 0.85, scaleY: 0.85 }),
  ],
}) {}
