import { layout } from '../../engine';
import { button, card, framedWindow, inks, label, picture, titleStyle, words } from '../../ui/parts';

const amount = <const V extends string>(name: V, skin: string, x: number) =>
  [
    picture(skin, { x, y: 604, width: 96, height: 96 }),
    label(name, { x: x - 40, y: 710, width: 176, align: 'center', ...titleStyle(30), font: 'digits', bold: true }),
  ] as const;

/** Buys gold with gems. */
export class GemToGoldViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('购买金贝', 600, 470),
    card(104, 486, 542, 288),
    words('可交易次数:', { x: 270, y: 508, fontSize: 26, bold: true }),
    label('lab_surTime', { x: 424, y: 508, width: 60, fontSize: 26, color: inks.value, bold: true }),
    words('购买金币时有一定概率暴击，获得多倍金币', {
      x: 104,
      y: 554,
      width: 542,
      align: 'center',
      fontSize: 20,
      color: inks.quiet,
    }),
    ...amount('lab_GemsNum', 'comp/icon_dazhenzhu.png', 190),
    ...amount('lab_Gold', 'comp/icon_dabeike.png', 464),
    button('btn_Sure', '确定', 'gold', { x: 275, y: 800, width: 200 }),
  ],
}) {}
