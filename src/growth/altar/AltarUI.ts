/*
 * Describes the altar screen as data: a picture of the tree with its level, a card with four
 * attributes and the total power, and below it the cost and the button. The names given to the
 * parts become the fields that the mediator fills. The button starts disabled and the material
 * icons start hidden, so nothing can be pressed or misread before the first answer.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import {
  attributeLine,
  button,
  card,
  framedScreen,
  heading,
  inks,
  label,
  picture,
  ruleButton,
  titleStyle,
  well,
  words,
} from '../../ui/parts';

/**
 * `const V` keeps the literal name in the type, so each icon is a separate typed field. The icons
 * stand 189 apart, with `spr_0` in the middle.
 */
const material = <const V extends string>(name: V, x: number) =>
  ({
    type: 'View',
    runtime: GoodsIcon,
    var: name,
    props: { x, y: 878, scaleX: 1.2, scaleY: 1.2, visible: false },
  }) as const;

/**
 * Shared by both numbers in the cost area. Keys written after the spread win: `lab_GetForce`
 * narrows the width to 96 and so ends at 580 + 96 = 676, inside its well, which ends at 688.
 */
const value = { width: 120, align: 'right', font: 'digits', bold: true } as const;

/** The old tree: its level, the attributes that it adds, and the cost of the next level. */
export class AltarUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedScreen('古树'),
    ruleButton(),
    picture('unpack/tree/ancientTree.png', { x: 88, y: 176, scaleX: 0.9, scaleY: 0.9 }),
    picture('common/plate_teal.png', { x: 254, y: 544, width: 242, height: 66, sizeGrid: '22,22,26,22' }),
    words('等级', { x: 290, y: 555, ...titleStyle(34) }),
    {
      type: 'FontClip',
      var: 'font_lv',
      props: { x: 376, y: 549, skin: 'altar/clip_jtleve.png', sheet: '0123456789' },
    },

    card(58, 618, 634, 212),
    heading('当前增加总属性:', 626),
    attributeLine('lab_X', 'life', '生命', 78, 664),
    attributeLine('lab_G', 'attack', '攻击', 384, 664),
    attributeLine('lab_F', 'defence', '防御', 78, 724),
    attributeLine('lab_S', 'speed', '速度', 384, 724),
    words('当前古树总战力:', { x: 240, y: 788, bold: true }),
    label('lab_power', { x: 430, y: 782, ...titleStyle(30, '#ffd94a'), font: 'digits', bold: true }),

    heading('升级需求', 838),
    material('spr_1', 114),
    material('spr_0', 303),
    material('spr_2', 492),
    well(62, 1012, 258, 54),
    picture('comp/icon_beike.png', { x: 70, y: 1019 }),
    words('消耗:', { x: 120, y: 1025, bold: true }),
    label('lab_NeedGold', { x: 186, y: 1025, ...value }),
    well(332, 1012, 356, 54),
    picture('common/att_power.png', { x: 334, y: 1012 }),
    words('升级后提升战力:', { x: 394, y: 1025, bold: true }),
    label('lab_GetForce', { x: 580, y: 1025, ...value, width: 96, color: inks.value }),
    button('btn_Up', '升级', 'gold', { x: 225, y: 1076, width: 300, height: 94, disabled: true }),
  ],
}) {}
