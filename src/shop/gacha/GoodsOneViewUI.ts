/*
 * Lays out the page for a single result. Icon and name share box_Prize, so GoodsOneView can hide
 * or shift them together, while the description and the buttons stay in place outside it.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, inks, label, nameStyle, picture, STAGE } from '../../ui/parts';
import { centred, offer } from '../parts';

/**
 * The icon is placed so that its inner point 60, 43 lands on 375, 546 at this scale: its origin
 * goes 114 to the left and 81.7 up. Changing the scale alone keeps that point fixed.
 */
const SIZE = 1.9;

/** The result of a single draw, on a band across the forest. */
export class GoodsOneViewUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseEnabled: true },
  child: [
    picture('unpack/gacha/band.png', { x: -2, y: 320 }),
    centred('unpack/mating/img_guangxiao.png', 375, 570, { width: 560, height: 560, alpha: 0.9 }),
    centred('unpack/gacha/confetti.png', 375, 520),
    centred('gacha/img_txt_gxhd.png', 375, 338),
    {
      type: 'Box',
      var: 'box_Prize',
      props: { y: 40 },
      child: [
        centred('gacha/setting.png', 375, 548),
        {
          type: 'View',
          runtime: GoodsIcon,
          var: 'icon',
          props: { x: 375 - 60 * SIZE, y: 546 - 43 * SIZE, scaleX: SIZE, scaleY: SIZE },
        },
        label('lab_Name', { x: 125, y: 738, width: 500, align: 'center', fontSize: 42, ...nameStyle }),
      ],
    },
    label('lab_Desc', {
      ...{ x: 143, y: 826, width: 463, height: 90, align: 'center' },
      ...{ fontSize: 25, wordWrap: true, leading: 8, color: inks.light },
    }),
    button('btnSure', '确定', 'jade', { x: 56, y: 1010, width: 280, height: 112, labelSize: 42 }),
    offer({ button: 'btnAgain', coin: 'img_CoinType', amount: 'lab_Price' }, '再来一次', 'gold', { x: 374, y: 996 }),
  ],
}) {}
