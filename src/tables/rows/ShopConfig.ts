import { entriesOf } from '../lists';

/** An offer as listed in the table, with all fields as text. */
export interface ShopGoods {
  goodsId: string;
  goodsNum: string;
  /** Attribute type of the currency. */
  coinType: string;
  goodsPrice: string;
  /** Maximum number of purchases. */
  goodsBuyCount: string;
  OpenCondition: string;
}

/** A shop, from `shop.xml`. `sid` is a `ShopType`. */
export class ShopConfig {
  sid = 0;
  /** Unless 0, the player can pay to restock. */
  isRefresh = 0;
  /** Currency displayed at the top; 0 for none. */
  moneyType = 0;
  /** Unless 0, locked offers are shown too. */
  isNeed = 0;
  goodsList = '';

  // Used only by the server.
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
