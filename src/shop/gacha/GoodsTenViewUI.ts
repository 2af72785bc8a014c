/*
 * Lays out ten hidden cards, and a separate box with the title and buttons that GoodsTenView shows
 * at the end.
 */
import { layout } from '../../engine';
import { button, image, picture, STAGE } from '../../ui/parts';
import { centred, offer } from '../parts';
import { PrizeCard } from './PrizeCard';

/**
 * Column 2 is the middle of five: i = 0 gives x 85, i = 4 gives 665, and i = 7 gives 375 in the
 * second row.
 */
const card = <const V extends string>(name: V, i: number) =>
  ({
    type: 'View',
    runtime: PrizeCard,
    var: name,
    props: { x: 375 + ((i % 5) - 2) * 145, y: i < 5 ? 452 : 718, visible: false },
  }) as const;

/** The results of ten draws. */
export class GoodsTenViewUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseEnabled: true },
  child: [
    picture('unpack/gacha/ten.jpg', {}),
    centred('unpack/gacha/confetti.png', 375, 330),
    card('icon0', 0),
    card('icon1', 1),
    card('icon2', 2),
    card('icon3', 3),
    card('icon4', 4),
    card('icon5', 5),
    card('icon6', 6),
    card('icon7', 7),
    card('icon8', 8),
    card('icon9', 9),
    {
      type: 'Box',
      var: 'box_End',
      child: [
        image('img_Title', { x: 375, y: 196, anchorX: 0.5, anchorY: 0.5, skin: 'gacha/img_txt_gxhd.png' }),
        button('btnSure', '确定', 'jade', { x: 56, y: 966, width: 280, height: 112, labelSize: 42 }),
        offer({ button: 'btnAgain', coin: 'img_CoinType', amount: 'lab_Price' }, '再来十次', 'gold', {
          x: 374,
          y: 952,
        }),
      ],
    },
  ],
}) {
  /**
   * Follows the order of the children, which setChildIndex changes during the reveal. GoodsTenView
   * therefore reads this once, before the first card moves, and keeps the array.
   */
  get cards(): readonly PrizeCard[] {
    return this.children.filter((child) => child instanceof PrizeCard);
  }
}
