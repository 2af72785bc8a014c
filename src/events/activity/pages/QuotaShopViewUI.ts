/*
 * Lays out the limited shop: title, rule button, two lines for times, two headed lists of offers
 * and a top-up button. Both lists are built by offers from the single cell template OFFER, so a
 * change to the cell shows in both. The names given to the parts become the fields that
 * QuotaShopMediator fills and listens to.
 */
import { layout } from '../../../engine';
import { GoodsIcon } from '../../../ui';
import {
  button,
  haze,
  heading,
  image,
  inks,
  label,
  priceLine,
  roundButton,
  rowSkins,
  STAGE,
  titleStyle,
} from '../../../ui/parts';
import { note, pageTitle } from './parts';

/**
 * One offer. QuotaShopMediator sets the texts, icons and visibility for each entry. The counter
 * buy_num has the same x and width as its plate img_red, which sits on the upper right corner of
 * the button, so these move together. The mark a_mask is centred at x 103, half the 206 of the
 * background.
 */
const OFFER = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 214, height: 310 },
  child: [
    image('img_row', { width: 206, height: 304, skin: rowSkins.open, sizeGrid: '40,40,44,40' }),
    { type: 'View', runtime: GoodsIcon, var: 'goodsIcon', props: { x: 43, y: 24 } },
    label('left_num', { x: 13, y: 136, width: 180, align: 'center', fontSize: 20, color: inks.quiet }),
    priceLine('moneyNum', 'comp/icon_zhenszhu.png', 18, 166, 170),
    image('moneyType', { x: 18, y: 166, width: 40, height: 40 }),
    button('a_buy', '购买', 'jade', { x: 23, y: 214, width: 160, height: 72 }),
    image('img_red', {
      x: 158,
      y: 204,
      width: 36,
      height: 36,
      skin: 'common/plate_coral.png',
      sizeGrid: '16,16,16,16',
    }),
    label('buy_num', { x: 158, y: 212, width: 36, align: 'center', ...titleStyle(19), font: 'digits', bold: true }),
    image('a_mask', { x: 103, y: 246, anchorX: 0.5, anchorY: 0.5, skin: 'friend/img_txt_sold out.png' }),
  ],
} as const;

/**
 * The const type parameter keeps the list's name as a literal type, without which the view would
 * have no typed field for it. Three cells of 214 fill the width of 642 exactly.
 */
const offers = <const V extends string>(name: V, y: number) =>
  ({
    type: 'List',
    var: name,
    props: { x: 56, y, width: 642, height: 314, repeatX: 3, repeatY: 1, hScrollBarSkin: '', elastic: true },
    child: [OFFER],
  }) as const;

/** Offers with a server-wide limit, and with a limit per player. */
export class QuotaShopViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    pageTitle('lab_title', '限时商店'),
    roundButton('btn_ruleExplain', 'common/btn_help.png', 20, 216),
    haze(62, 332, 430, 104),
    label('item0_endTime', { ...note, y: 350 }),
    label('refresh_time', { ...note, y: 392, color: '#ffe27a' }),
    heading('全服限量', 478),
    offers('fullService_shopList', 516),
    heading('个人限量', 838),
    offers('self_shopList', 876),
    button('btn_topUp', '充值', 'gold', { x: 265, y: 1194, width: 220, height: 80 }),
  ],
}) {}

/**
 * Taken from one list but valid for both, as they share OFFER.
 */
export type OfferCell = QuotaShopViewUI['self_shopList']['cells'][number];
