/*
 * Declares the crafting result in its state before the animation: the icon transparent, the title
 * below the stage, the lines to the left of it, the shine and the button invisible. img_Band has
 * no y or height and btn_Sure no y, because CraftingSucceedMediator works them out from the number
 * of lines. The shine and the light effect come before the icon, so they draw behind it.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { banner, button, cover, image, inks, label, STAGE, titleStyle } from '../../ui/parts';

/** Start position of the lines, left of the stage. */
const HIDDEN_LINE = { x: -500, alpha: 0 } as const;
/** Final position of the lines. */
export const LEFT = 260;

/**
 * A yellow caption that heads a block of lines.
 */
const caption = <const V extends string>(name: V, text: string) =>
  label(name, { ...HIDDEN_LINE, text, ...titleStyle(25, '#ffd94a') });

/**
 * An attribute name and its amount in one box, so that both slide as one. The two labels start at
 * the same x; the mediator shifts the amount by the width of the name once that is known.
 */
const line = <const L extends string, const T extends string, const A extends string>(name: L, type: T, amount: A) =>
  ({
    type: 'Box',
    var: name,
    props: { ...HIDDEN_LINE, height: 30 },
    child: [
      label(type, { fontSize: 25, color: inks.light }),
      label(amount, { fontSize: 25, bold: true, color: '#8ff0a8' }),
    ],
  }) as const;

/** Result of crafting. */
export class CraftingSucceedUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    image('img_tx', { x: 376, y: 485, anchorX: 0.5, anchorY: 0.5, skin: 'equip/papers/shine.png', visible: false }),
    { type: 'Sprite', var: 'spr_ani', props: { x: 376, y: 485 } },
    {
      type: 'View',
      runtime: GoodsIcon,
      var: 'view_GoodIcon',
      props: { x: 268, y: 395, scaleX: 1.8, scaleY: 1.8, alpha: 0, mouseEnabled: false },
    },
    image('img_Band', { width: 750, alpha: 0, skin: 'common/bg_hei.png', sizeGrid: '4,4,4,4' }),
    { type: 'Box', var: 'img_Title', props: { y: 1500 }, child: banner('lab_Title', '打造成功', 0, 'large') },
    caption('lab_basePro', '基础属性:'),
    line('spr_baseProVal', 'lab_baseProType', 'lab_baseProValue'),
    caption('lab_AddPro', '附加属性:'),
    line('AddPro_0', 'AddProType_0', 'AddProVal_0'),
    line('AddPro_1', 'AddProType_1', 'AddProVal_1'),
    line('AddPro_2', 'AddProType_2', 'AddProVal_2'),
    line('AddPro_3', 'AddProType_3', 'AddProVal_3'),
    label('lab_SuitName', { ...HIDDEN_LINE, ...titleStyle(25, '#a8e6ff') }),
    button('btn_Sure', '确定', 'gold', { x: 265, width: 220, height: 84, name: 'btn_Sure', visible: false }),
  ],
}) {}
