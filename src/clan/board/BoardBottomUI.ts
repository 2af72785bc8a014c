/*
 * Lays out the lower half of the clan board: the day's totals, a progress bar with four chests,
 * and three columns of donations. Each column is built from its kind, which becomes part of the
 * control names. The view looks controls up by those same names, so a kind must be spelled alike
 * in both places. The bar has no width of its own here; the view sets it from the day's value.
 */
import { layout } from '../../engine';
import { button, image, inks, label, picture, type Tone, tray, words } from '../../ui/parts';
import { chest } from '../chest';
import { digits, light } from '../parts';

/** Inner width of the bar, which is full at the last chest's goal. */
export const BAR = { x: 62, width: 578 } as const;

/**
 * One line of gains: an icon and, 44 further right, the label for its amount. The view fills in
 * the text.
 */
const gain = <const V extends string>(name: V, icon: string, x: number, y: number) =>
  [
    picture(`clan/${icon}.png`, { x: x + 34, y, width: 34, height: 34 }),
    label(name, { x: x + 78, y: y + 2, width: 110, fontSize: 25, color: inks.value, ...digits }),
  ] as const;

/** Labels for the donations left today, by kind. */
export const times = { Normal: 'lab_NoramlTime', Hight: 'lab_HightTime', Super: 'lab_SuperTime' } as const;

/** A kind of donation, with its price and its gains. */
const gift = <const K extends keyof typeof times>(kind: K, title: string, place: number, tone: Tone) => {
  // Columns are 219 apart and 214 wide, which leaves a gap of 5. Places 0, 1 and 2 start at 49,
  // 268 and 487, so the last ends at 701 of the 750 width.
  const x = 49 + place * 219;
  const y = 716;
  const middle = { x, width: 214, align: 'center' } as const;
  // Every height is counted from y, so the column moves as a whole. The note for nobles has fixed
  // coordinates over the third column's price line and would have to be moved with it.
  return [
    picture(`clan/gift_${place + 1}.png`, { x, y }),
    words(title, { ...middle, y: y + 26, fontSize: 31, font: 'title', ...light }),
    label(`lab_${kind}Jx`, { x: x + 34, y: y + 133, fontSize: 21, color: '#ffe9b8', text: '捐献' }),
    image(`img_${kind}Coin`, { x: x + 80, y: y + 126, width: 36, height: 36 }),
    label(`lab_${kind}Price`, { x: x + 116, y: y + 129, width: 70, align: 'center', color: inks.light, ...digits }),
    words('您将得到:', { x: x + 28, y: y + 182, fontSize: 19, color: inks.quiet }),
    ...gain(`lab_${kind}GHB`, 'img_ghb', x, y + 206),
    ...gain(`lab_${kind}GXZ`, 'img_ghgx', x, y + 246),
    label(`lab_${kind}Pro`, { ...middle, y: y + 292, fontSize: 20, bold: true, color: inks.head }),
    button(`btn_${kind}Don`, '捐献', tone, { x: x + 21, y: y + 316, width: 172, height: 76 }),
    label(times[kind], { ...middle, y: y + 396, fontSize: 20, bold: true, color: inks.head }),
  ] as const;
};

/** The lower half of the board: the day's chests and the kinds of donations. */
export class BoardBottomUI extends layout({
  type: 'View',
  props: { width: 750, height: 1190, mouseThrough: true },
  child: [
    tray(26, 456, 698, 252),
    words('今日总捐献:', { x: 58, y: 482, fontSize: 22, color: '#e7da9c' }),
    label('lab_TodayDonate', { x: 180, y: 473, width: 100, fontSize: 34, color: '#ffe27a', ...digits }),
    words('今日部落财富/经验值上限:', { x: 296, y: 483, fontSize: 20, color: '#b9c9c0' }),
    label('lab_ExpVal', { x: 540, y: 479, width: 150, align: 'right', fontSize: 25, color: inks.light, ...digits }),
    picture('common/progress.png', { x: 56, y: 616, width: 590, height: 34, sizeGrid: '14,15,14,15' }),
    image('probar_Exp', { x: BAR.x, y: 622, height: 22, skin: 'common/bar_jade.png', sizeGrid: '9,10,9,10' }),
    chest('img_box_0', 516),
    chest('img_box_1', 516),
    chest('img_box_2', 516),
    chest('img_box_3', 516),
    ...gift('Normal', '普通捐献', 0, 'jade'),
    ...gift('Hight', '高级捐献', 1, 'jade'),
    ...gift('Super', '豪华捐献', 2, 'gold'),
    label('lab_isVIP5', {
      x: 507,
      y: 846,
      width: 174,
      align: 'center',
      fontSize: 21,
      color: '#ffe9b8',
      text: '需要贵族5级',
    }),
  ],
}) {}
