import type { ShopGoodsInfo } from '../../net';
import { BaseVo } from '../../state';
import type { ShopGoods } from '../../tables';

/** Goods of the shop table that the shop does not sell yet. */
export class ShopVo extends BaseVo implements ShopGoodsInfo {
  readonly goodsId = 0n;
  readonly configId: number;
  readonly num = 0;
  readonly moneyType: number;
  readonly money: number;
  readonly buyNum = 0;
  readonly maxBuyNum = 0;
  /** The level of the clan's shop that unlocks them. */
  readonly OpenCondition: number;

  constructor({ goodsId, coinType, goodsPrice, OpenCondition }: ShopGoods) {
    super();
    this.configId = Number(goodsId);
    this.moneyType = Number(coinType);
    this.money = Number(goodsPrice);
    this.OpenCondition = Number(OpenCondition);
  }
}
