import { ShopType } from '../../core';
import type { ShopGoodsInfo } from '../../net';
import { pages } from '../../state';
import type { ShopConfig } from '../../tables';
import { ShopVo } from './ShopVo';

/** Titles and usage pages of the shops. */
export const shops: Readonly<Record<number, { title: string; page: number }>> = {
  [ShopType.SHOP_ARENA]: { title: '竞技商店', page: 0 },
  [ShopType.SHOP_SMELT]: { title: '图纸商店', page: pages.MEDIATOR_SMELT_SHOP },
  [ShopType.SHOP_CLAN]: { title: '部落商店', page: pages.MEDIATOR_CLAN_SHOP },
  [ShopType.SHOP_BLACK]: { title: '黑市', page: pages.MEDIATOR_BLACK_MARKET },
  [ShopType.SHOP_FAR_AWAY]: { title: '远征商店', page: pages.MEDIATOR_EXPEDITION_SHOP },
  [ShopType.SHOP_SHADOM]: { title: '神秘商人', page: pages.MEDIATOR_MYSTERIOUS_SHOP },
  [ShopType.SHOP_DRAGON]: { title: '龙之商店', page: pages.MEDIATOR_DRAGON_SHOP },
};

/** The server's goods, then the locked goods of the table in shops that show them. */
export function linesOf(row: ShopConfig, goodsList: readonly ShopGoodsInfo[]): (ShopGoodsInfo | ShopVo)[] {
  const locked = row.isNeed === 1 ? row.parseGoodsList().slice(goodsList.length) : [];
  return [...goodsList, ...locked.map((goods) => new ShopVo(goods))];
}
