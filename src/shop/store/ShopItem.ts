/*
 * Lays out and fills one line of a shop's list: the icon, name, description, price and what can be
 * done with the goods. The right side of the cell holds three overlapping states, namely the buy
 * box, the sold-out stamp and the lock with its reason. updateView chooses between the first two
 * from buyNum, and setCanNotBuyTip may then replace the stamp with the lock, so it has to run
 * after updateView. The cell handles no taps itself; ShopMediator compares the tapped object with
 * btn_BuyGoods.
 */
import { BagItemType, GameConfig, RoleAttributeType } from '../../core';
import { layout } from '../../engine';
import type { ShopGoodsInfo } from '../../net';
import { ConfigManager } from '../../tables';
import { CommonUtil, GoodsIcon } from '../../ui';
import { board, button, image, inks, label, nameStyle, picture, row, rowSkins, words } from '../../ui/parts';
import { centred, figures } from '../parts';

/**
 * Used for the gold id when the prop table has no row for it.
 */
const GOLD = { name: '金贝', quality: 1, desc: '一种用来各类物品的通用货币' };
/**
 * Stands in for ids that are neither in the table nor gold, so that the cell is drawn with blank
 * texts instead of failing.
 */
const NOTHING = { name: '', quality: 0, desc: '' };

class ShopGoodsItemUI extends layout({
  type: 'View',
  props: { width: 618, height: 130 },
  child: [
    row('img_Row', 618, 130),
    { type: 'View', runtime: GoodsIcon, var: 'goodView', props: { x: 2, y: 21 } },
    board(116, 9, 310, 36),
    label('lab_GoodsName', { x: 130, y: 14, width: 170, fontSize: 23, ...nameStyle }),
    label('lab_GoodsDes', {
      // three lines, so that all descriptions have the same size
      ...{ x: 120, y: 47, width: 310, height: 66, valign: 'middle' },
      ...{ fontSize: 18, wordWrap: true, color: inks.head },
    }),
    {
      type: 'Box',
      var: 'box_Open',
      child: [
        words('购买次数:', { x: 300, y: 17, width: 86, align: 'right', fontSize: 18, color: '#a9cdc8' }),
        label('lab_BuyCount', { x: 390, y: 13, font: 'digits', bold: true, fontSize: 23, color: '#fef488' }),
        {
          ...button('btn_BuyGoods', '购买', 'jade', {
            ...{ x: 436, y: 10, width: 166, height: 110 },
            ...{ labelSize: 36, labelStroke: 6, labelPadding: '0,12,44,12' },
          }),
          child: [
            picture('gacha/price.png', { x: 16, y: 57, width: 134, height: 36, sizeGrid: '18,20,18,20' }),
            image('img_Coin', { x: 6, y: 54, width: 40, height: 40 }),
            label('lab_MoneyCount', { x: 46, y: 62, width: 98, align: 'center', ...figures, fontSize: 23 }),
          ],
        },
      ],
    },
    image('img_NoneCount', {
      ...{ x: 516, y: 65, anchorX: 0.5, anchorY: 0.5 },
      ...{ skin: 'friend/img_txt_sold out.png', scaleX: 1.1, scaleY: 1.1 },
    }),
    {
      type: 'Box',
      var: 'box_Limit',
      child: [
        centred('common/lock.png', 516, 42, { scaleX: 0.9, scaleY: 0.9 }),
        label('lab_Limit', {
          ...{ x: 456, y: 72, width: 120, height: 50, align: 'center' },
          ...{ fontSize: 19, bold: true, wordWrap: true, color: '#c8321e' },
        }),
      ],
    },
  ],
}) {}

/** A line of goods with its price. */
export class ShopItem extends ShopGoodsItemUI {
  /**
   * Sets both outcomes of each state, so a cell that showed other goods before keeps nothing of
   * them. With buyNum 3 the buy box shows a 3 and the icon is opaque; with buyNum 0 the box is
   * hidden, the icon fades to 0.7 and the stamp appears.
   */
  updateView({ configId, num, buyNum, money, moneyType }: ShopGoodsInfo): void {
    const row = ConfigManager.ins.getPropConfig(configId);
    // A table row takes precedence, even for the gold id.
    const { name, quality, desc } = row ?? (configId === RoleAttributeType.GOLD ? GOLD : NOTHING);
    const isOpen = buyNum > 0;
    this.img_Row.skin = isOpen ? rowSkins.open : rowSkins.done;
    this.goodView.setData(BagItemType.GOODS, { id: configId, num }, false, true);
    this.goodView.alpha = isOpen ? 1 : 0.7;
    this.lab_GoodsName.text = name;
    this.lab_GoodsName.color = GameConfig.QUALITY_COLORS[quality] ?? inks.light;
    this.lab_GoodsDes.text = desc;
    this.box_Open.visible = isOpen;
    this.lab_BuyCount.text = buyNum;
    this.img_Coin.skin = CommonUtil.getCointIconByType(moneyType) ?? '';
    this.lab_MoneyCount.text = money;
    this.img_NoneCount.visible = !isOpen;
    // Takes back an earlier setCanNotBuyTip, which would otherwise leave the lock on goods that
    // are for sale.
    this.box_Limit.visible = false;
  }

  /** Shows why the goods cannot be bought yet instead of the sold-out stamp. */
  setCanNotBuyTip(tip: string): void {
    // The stamp and the lock are centred on the same x, 516, and would cover each other. The buy
    // box needs no change here, because updateView has hidden it for goods with buyNum 0.
    this.img_NoneCount.visible = false;
    this.box_Limit.visible = true;
    this.lab_Limit.text = tip;
  }
}
