/*
 * Lays out the window in which gems are exchanged for gold. A local helper builds the two equal
 * panels for price and gain, and the rest is placed around them. The parts with names become
 * fields, which GemToGoldMediator fills and listens to.
 */
import { layout } from '../../engine';
import { button, framedWindow, inks, label, picture, slab, titleStyle, well, words } from '../../ui/parts';

/** Price or gain: its picture above the amount. */
const side = <const V extends string>(name: V, skin: string, x: number) =>
  ({
    type: 'Box',
    props: { x, y: 546, width: 190, height: 206 },
    child: [
      slab(0, 0, 190, 206),
      picture(skin, { x: 43, y: 16, width: 104, height: 104 }),
      well(16, 130, 158, 52),
      label(name, { x: 22, y: 139, width: 146, align: 'center', ...titleStyle(30), font: 'digits', bold: true }),
    ],
  }) as const;

/**
 * The left panel ends at x 314 and the right one starts at 436, so the picture at 337 sits in the
 * gap between them. A name changed here must change in the mediator too.
 */
export class GemToGoldViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('购买金贝', 620, 580),
    words('可交易次数:', { x: 266, y: 486, fontSize: 26, bold: true }),
    label('lab_surTime', { x: 416, y: 484, width: 80, fontSize: 30, color: inks.value, font: 'digits', bold: true }),
    side('lab_GemsNum', 'comp/icon_dazhenzhu.png', 124),
    side('lab_Gold', 'comp/icon_dabeike.png', 436),
    picture('common/onward.png', { x: 337, y: 608 }),
    words('购买金币时有一定概率暴击，获得多倍金币', {
      ...{ x: 104, y: 772, width: 542, align: 'center' },
      ...{ fontSize: 22, color: inks.quiet },
    }),
    button('btn_Sure', '确定', 'gold', { x: 255, y: 820, width: 240, height: 84 }),
  ],
}) {}
