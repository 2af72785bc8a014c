/*
 * Declares the panel with five material slots, three value lines and the gold cost;
 * CraftingMateriaMediator supplies the amounts and colours.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { board, heading, inks, label, picture, STAGE, sheet, well, words } from '../../ui/parts';
import { COST } from './forge';

/**
 * Slots are 120 apart: icon 0 is at 75, icon 4 at 555. The cell lies 16 further right than its
 * icon.
 */
const material = <const I extends number>(i: I) =>
  [
    picture('common/cell.png', { x: 91 + i * 120, y: 644, width: 88, height: 88, alpha: 0.75 }),
    { type: 'View', runtime: GoodsIcon, var: `materia_${i}`, props: { x: 75 + i * 120, y: 644 } },
  ] as const;

/**
 * The value is right-aligned and ends 16 before the edge of the well. At a width of 328 it starts
 * at 150 and is 162 wide, so it ends at 312.
 */
const line = <const V extends string>(title: string, value: V, x: number, y: number, width: number) =>
  [
    well(x, y, width, 46),
    words(title, { x: x + 16, y: y + 11, fontSize: 21 }),
    label(value, {
      ...{ x: x + 150, y: y + 8, width: width - 166, align: 'right', fontSize: 25, font: 'digits', bold: true },
      color: inks.value,
    }),
  ] as const;

/** Cost and results of a blueprint. Taps pass through to the controls around it. */
export class CraftingMateriaUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [
    sheet(10, 560, 730, 628),
    heading('材料需求', 592),
    ...material(0),
    ...material(1),
    ...material(2),
    ...material(3),
    ...material(4),
    ...line('打造需求精炼值:', 'lab_RefiningNeed', 40, 778, 670),
    ...line('异变概率:', 'lab_AberVal', 40, 834, 328),
    ...line('获得熟练度:', 'lab_MasteryGet', 382, 834, 328),
    board(290, 972, 190, 42),
    picture('comp/icon_beike.png', { x: 274, y: 968, width: 50, height: 50 }),
    label('lab_GoldNeed', { ...COST, y: 979 }),
  ],
}) {}
