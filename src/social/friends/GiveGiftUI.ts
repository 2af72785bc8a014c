/*
 * Lays out the gift window: the friend's figure and values on top and three gift rows below.
 * `GiftItemUI` must be declared before `GiveGiftUI`, since `gift` uses it as a runtime while that
 * class is being defined. `btn_Give` has no y of its own, as the mediator sets it to make room for
 * the price, and `img_SaleOut` covers the same place when the limit is reached.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import {
  button,
  cover,
  frame,
  image,
  inks,
  label,
  page,
  picture,
  plaque,
  roundButton,
  STAGE,
  screenTitle,
  titleStyle,
  words,
} from '../../ui/parts';
import { amount } from './rows';

const quiet = { fontSize: 18, color: inks.quiet } as const;

/** A gift with its effect, the giver's reward and its price. */
export class GiftItemUI extends layout({
  type: 'View',
  props: { width: 620, height: 120 },
  child: [
    picture('friend/gift.png', {}),
    { type: 'View', runtime: GoodsIcon, var: 'goodIcon', props: { x: 2, y: 13 } },
    label('lab_GiftName', { x: 126, y: 11, width: 164, fontSize: 25, font: 'title' }),
    label('lab_surCount', { x: 296, y: 15, width: 150, fontSize: 19, color: inks.quiet }),
    words('双方友情点提升', { x: 136, y: 52, ...quiet }),
    label('point', { x: 272, y: 51, width: 150, fontSize: 20, font: 'digits', bold: true, color: '#b8324a' }),
    words('自己奖励:', { x: 136, y: 77, ...quiet }),
    label('goodCount', { x: 218, y: 77, width: 212, fontSize: 18, bold: true, color: inks.value }),
    {
      type: 'Box',
      var: 'spr_Consume',
      props: { x: 478, y: 8 },
      child: [
        picture('comp/icon_zhenszhu.png', { width: 34, height: 34 }),
        label('lab_GemCount', { x: 36, y: 4, width: 84, fontSize: 23, ...amount, color: inks.head }),
      ],
    },
    button('btn_Give', '赠送', 'jade', { x: 452, width: 152, height: 70 }),
    image('img_SaleOut', { x: 466, y: 18, skin: 'friend/img_txt_sold out.png' }),
  ],
}) {}

/**
 * A caption with its value. The larger label starts 2 higher than the caption: y 300 puts the
 * value at 298.
 */
const value = <const V extends string>(name: V, title: string, y: number) =>
  [
    words(title, { x: 412, y, fontSize: 21, color: '#d8d0b8' }),
    label(name, { x: 480, y: y - 2, width: 190, fontSize: 23, bold: true, color: '#ffe27a' }),
  ] as const;

/**
 * The literal type of `i` makes `gift_0` to `gift_2` typed fields. Rows start at 688, 822 and 956;
 * at a height of 120 they lie 14 apart, and the last ends at 1076, inside the page that ends at
 * 1120.
 */
const gift = <const I extends 0 | 1 | 2>(i: I) =>
  ({ type: 'View', runtime: GiftItemUI, var: `gift_${i}`, props: { x: 65, y: 688 + i * 134 } }) as const;

/** A friend and the gifts for this friend. */
export class GiveGiftUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 980),
    picture('unpack/friend/picnic.jpg', { x: 45, y: 212 }),
    frame(37, 204, 676, 456),
    ...screenTitle('赠送礼物'),
    { type: 'Box', var: 'spr_role', props: { x: 226, y: 580 } },
    plaque(390, 234, 292, 200),
    label('lab_Name', { x: 402, y: 250, width: 268, align: 'center', ...titleStyle(32) }),
    ...value('lab_Lv', '等级: ', 300),
    ...value('lab_Near', '亲密: ', 330),
    ...value('lab_Id', 'ID:', 360),
    ...value('lab_FightVal', '战力:', 390),
    gift(0),
    gift(1),
    gift(2),
    roundButton('btn_Close', 'common/btn_close.png', 668, 122, { name: 'btnClose' }),
  ],
}) {
  /**
   * The order matters, as the mediator pairs this array with the table by index. Field
   * initializers run after the base constructor, which must have created the three rows by then.
   */
  readonly gifts = [this.gift_0, this.gift_1, this.gift_2];
}
