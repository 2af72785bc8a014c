/*
 * Answers a player's requests to see, restock and buy from a shop, and keeps the end time of the
 * mystery merchant's visit. The requests start from the player's own stock, read through stockOf.
 * Seeing, restocking and asking for an outdated offer are answered with the whole list, a purchase
 * with the bought goods alone. Payment comes before the goods are given or the offers replaced, so
 * a refused payment changes neither.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { ShopType } from '../../src/core/enums/ShopType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { notifyOfTasks } from '../rules/clanTasks.ts';
import { pay, priceOf } from '../rules/currencies.ts';
import { count, Goal } from '../rules/goals.ts';
import { give } from '../rules/rewards.ts';
import { merchantEnd, restock, type Stock, shopOf, stockOf } from '../rules/shops.ts';

/** The seven shops. Every player has their own offers, renewed daily. Some shops can also be restocked for gems. */
export const requests: Requests = {
  [Protocol.REQ_SHOP_INFO](player, { id }) {
    show(player, id, stockOf(player, id));
  },

  [Protocol.REQ_SHOP_REFRESH](player, { id }) {
    const row = shopOf(player, id);
    const { refreshes } = stockOf(player, id);
    // A VIP level without a row allows no restocks, because 0 >= 0 is already refused below.
    const most = player.world.tables.getVipConfig(player.attribute(Attribute.VIP))?.shopRefreshTimes ?? 0;
    if (!row.isRefresh) refuse(Reason.BAD_REQUEST);
    if (refreshes >= most) refuse(Reason.BOUGHT_ALL);
    // The price depends on the restocks made before this one: the first is looked up with 0, the
    // second with 1.
    pay(player, Attribute.GEMS, priceOf(ClientComData.shopTimesPrice, refreshes));
    show(player, id, restock(player, row, refreshes + 1));
  },

  [Protocol.REQ_SHOP_BUY](player, { id, goodsId }) {
    const stock = stockOf(player, id);
    const goods = stock.goodsList.find((one) => one.goodsId === goodsId);
    // The client still shows the previous day's offers, so it gets the new ones.
    if (!goods) return show(player, id, stock);
    if (goods.buyNum <= 0) refuse(Reason.SOLD_OUT);
    pay(player, goods.moneyType, goods.money);
    give(player, [{ id: goods.configId, num: BigInt(goods.num) }]);
    // buyNum is the number of purchases left. It is lowered in the stock itself, so the answer
    // below already shows the new number, and an offer with 1 left is sold out next time.
    goods.buyNum--;
    if (id === ShopType.SHOP_BLACK) count(player, Goal.BLACK_MARKET);
    if (id === ShopType.SHOP_CLAN) notifyOfTasks(player, () => count(player, Goal.CLAN_SHOP));
    player.send(Protocol.RES_SHOP_BUY, { id, goods });
  },
};

const show = (player: Player, id: number, { refreshes, goodsList }: Stock): void =>
  player.send(Protocol.RES_SHOP_INFO, { id, reNum: refreshes, goodsList });

/** Sets the end of the mystery merchant's visit when it begins. */
export function tickPlayer(player: Player, _from: number, to: number): void {
  const end = merchantEnd(to);
  // The stored end only moves forward, so later ticks of the same visit write nothing.
  if (end > player.attribute(Attribute.SHOP_MYSTERY_END_TIME))
    player.setAttribute(Attribute.SHOP_MYSTERY_END_TIME, end);
}
