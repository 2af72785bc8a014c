import { entriesOf } from '../lists';

/** What a shop sells as its table tells it, all in texts. */
export interface ShopGoods {
  goodsId: string;
  goodsNum: string;
  /** The currency. */
  coinType: string;
  goodsPrice: string;
  /** How often it can be bought. */
  goodsBuyCount: string;
  OpenCondition: string;
}

/** A shop of `shop.xml`; its `sid` is a `ShopType`. */
export class ShopConfig {
  sid = 0;
  /** The player can pay for new goods unless 0. */
  isRefresh = 0;
  /** The currency shown at the top; 0 for none. */
  moneyType = 0;
  /** Goods that are still locked are shown too unless 0. */
  isNeed = 0;
  goodsList = '';

  // The server's own.
  groupNum = 0;

  goodsListPrased: ShopGoods[] = [];

  parseGoodsList(): ShopGoods[] {
    if (this.goodsListPrased.length > 0) return this.goodsListPrased;
    this.goodsListPrased = entriesOf(this.goodsList).map(
      ([goodsId = '', goodsNum = '', coinType = '', goodsPrice = '', goodsBuyCount = '', OpenCondition = '']) => ({
        goodsId,
        goodsNum,
        coinType,
        goodsPrice,
        goodsBuyCount,
        OpenCondition,
      }),
    );
    return this.goodsListPrased;
  }
}
