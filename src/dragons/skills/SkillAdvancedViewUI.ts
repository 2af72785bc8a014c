/*
 * Lays out the comparison of two ranks, with the cost, the chance and the start button below.
 * `side` builds one half and is used twice with different member names, so the mediator can fill
 * the current and the next rank separately.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, card, framedWindow, image, inks, label, picture, STAGE, words } from '../../ui/parts';

/**
 * Width of one half. Starting at 68 and 416, the halves end at 334 and 682, which leaves a gap of
 * 82 around the arrow at 375.
 */
const COLUMN = 266;

/**
 * The `const` type parameters keep the names as literal types, so each half adds its own typed
 * members to the view.
 */
const side = <const I extends string, const N extends string, const R extends string, const C extends string>(
  title: string,
  icon: I,
  name: N,
  rankName: R,
  cd: C,
  x: number,
) => {
  const line = { x, width: COLUMN, align: 'center' } as const;
  // The icon is centred by half of the spare width: for x = 68 it starts at 68 + 166 / 2 = 151.
  return [
    card(x, 356, COLUMN, 320),
    words(title, { ...line, y: 370, font: 'title', fontSize: 26, color: inks.quiet }),
    image(icon, { x: x + (COLUMN - 100) / 2, y: 416, width: 100, height: 100 }),
    label(name, { ...line, y: 532, font: 'title', fontSize: 27, color: inks.head }),
    label(rankName, { ...line, y: 576, fontSize: 23, color: inks.value, bold: true }),
    label(cd, { ...line, y: 622, fontSize: 21 }),
  ] as const;
};

/** A skill before and after the next rank, and the cost. */
export class SkillAdvancedViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('技能进阶', 694, 760),
    ...side('进阶前', 'img_curSkillIcon', 'curSkillName', 'curRankName', 'lab_cd', 68),
    picture('common/btn_zyhd.png', { x: 375, y: 516, anchorX: 0.5, anchorY: 0.5 }),
    ...side('进阶后', 'img_NextSkillIcon', 'lblSkillName', 'lblRankName', 'lab_nextCd', 416),
    label('lblDesc', { x: 78, y: 694, width: 594, height: 64, wordWrap: true, fontSize: 21, align: 'center' }),
    words('材料需求:', { x: 130, y: 812, fontSize: 25 }),
    { type: 'View', runtime: GoodsIcon, var: 'goodsIcon', props: { x: 250, y: 770 } },
    label('lblSuccessRate', { x: 392, y: 812, width: 270, fontSize: 25, color: inks.value }),
    button('btnStartAnvanced', '进阶', 'gold', { x: 265, y: 906, width: 220, height: 84 }),
  ],
}) {}
