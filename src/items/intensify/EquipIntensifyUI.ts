/*
 * Lays out the strengthening page as static data: the piece on top, its values before and after in
 * the middle, the cost and the button below. The var names are the handles by which other code
 * fills and switches the parts. box_Now, box_Next and spr_Cost have no position of their own, so
 * their children use page coordinates. The arrow is a child of box_Next and disappears with it.
 * lab_LimitTip lies across the area of spr_Cost and both start visible, so the code driving the
 * page must show one at a time. spr_AniPos comes last and so draws above the rest.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { board, button, card, heading, inks, label, picture, roundButton, sheet, well, words } from '../../ui/parts';
import { COLORS, COST, digits, forge, IN_RING } from '../smithy/forge';

/**
 * Centres text over one of the two value cards. The width of 286 has to match the cards:
 * column(38) spans 38 to 324 like the left card, and column(426) spans 426 to 712 like the right
 * one. If a card is moved or resized, the x or the width here must follow, or its text drifts off
 * centre. `as const` keeps 'center' a literal type instead of a plain string.
 */
const column = (x: number) => ({ x, width: 286, align: 'center' }) as const;
/**
 * Small body text in the ink colour. It is spread last into its label, so a size or colour written
 * before the spread would be overridden.
 */
const plain = { fontSize: 21, color: COLORS.ink } as const;

/** A slot for a material, with "owned/needed" below. The first one is in the middle. */
const material = <const I extends number>(i: I, x: number) =>
  [
    picture('common/cell.png', { x: x + 16, y: 776, width: 88, height: 88, alpha: 0.75 }),
    { type: 'View', runtime: GoodsIcon, var: `Materia_${i}`, props: { x, y: 776 } },
    label(`MateriaNum_${i}`, { x, y: 886, width: 120, align: 'center', ...digits, fontSize: 24 }),
  ] as const;

/** A piece before and after its next level, the cost, and the success rate. */
export class EquipIntensifyUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...forge('装备强化'),
    picture('equip/papers/place.png', { x: 277, y: 240 }),
    { type: 'View', runtime: GoodsIcon, var: 'view_EquipIcon', props: IN_RING },
    picture('common/plate_parchment.png', { x: 235, y: 424, width: 280, height: 86, sizeGrid: '22,22,26,22' }),
    label('lab_Name', { x: 249, y: 434, width: 252, align: 'center', fontSize: 26, bold: true, color: COLORS.ink }),
    label('lab_Intensify', { x: 249, y: 469, width: 252, align: 'center', ...plain }),
    sheet(10, 548, 730, 640),
    {
      type: 'Box',
      var: 'box_Now',
      child: [
        card(38, 576, 286, 132),
        words('强化前', { ...column(38), y: 588, font: 'title', fontSize: 25, color: inks.head }),
        label('lab_lv', { ...column(38), y: 628, fontSize: 23 }),
        label('lab_curProperty', { ...column(38), y: 662, fontSize: 25, bold: true }),
      ],
    },
    {
      type: 'Box',
      var: 'box_Next',
      child: [
        picture('common/card_gain.png', { x: 426, y: 576, width: 286, height: 132, sizeGrid: '22,22,26,22' }),
        picture('common/onward.png', { x: 337, y: 604 }),
        words('强化后', { ...column(426), y: 588, font: 'title', fontSize: 25, color: inks.value }),
        label('lab_nextLv', { ...column(426), y: 628, fontSize: 23, color: inks.value }),
        label('lab_nextProperty', { ...column(426), y: 662, fontSize: 25, bold: true, color: inks.value }),
      ],
    },
    label('lab_LimitTip', {
      ...{ x: 95, y: 840, width: 560, align: 'center', wordWrap: true, leading: 8, font: 'title', fontSize: 30 },
      ...{ color: inks.head, text: '当前装备已经强化到满级，不能继续强化' },
    }),
    {
      type: 'Box',
      var: 'spr_Cost',
      child: [
        heading('材料需求', 726, 0, 560),
        ...material(1, 45),
        ...material(0, 157),
        ...material(2, 269),
        card(400, 768, 312, 150),
        { type: 'View', runtime: GoodsIcon, var: 'view_LuckStar', props: { x: 404, y: 782 } },
        roundButton('btn_ReduceLS', 'common/btn_minus.png', 518, 808, { width: 58, height: 62 }),
        roundButton('btn_AddLS', 'common/btn_plus.png', 644, 808, { width: 58, height: 62 }),
        board(574, 818, 72, 42),
        label('LuckStarNum', {
          x: 574,
          y: 824,
          width: 72,
          align: 'center',
          ...digits,
          fontSize: 25,
          color: inks.light,
        }),
        well(190, 930, 370, 52),
        words('成功率:', { x: 212, y: 942 }),
        label('lab_curSR', { x: 304, y: 934, ...digits, fontSize: 34, color: inks.value }),
        label('lab_AddSR', { y: 938, ...digits, fontSize: 28, color: '#1f8d77' }),
        board(290, 1000, 190, 42),
        picture('comp/icon_beike.png', { x: 274, y: 996, width: 50, height: 50 }),
        label('lab_Gold', { ...COST, y: 1007 }),
      ],
    },
    button('btn_Intensify', '强化', 'gold', { x: 205, y: 1054, width: 340, height: 112, name: 'btn_Intensify' }),
    { type: 'Sprite', var: 'spr_AniPos', props: { x: 375, y: 338 } },
  ],
}) {}
