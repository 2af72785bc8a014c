import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { ShopType } from '../../src/core/enums/ShopType.ts';
import type { ShopGoodsInfo } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { ShopConfig } from '../../src/tables/rows/ShopConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { dailySection } from '../sections.ts';
import { buildingLevel, clanOf } from './clans.ts';

/** The offers of a shop for one player, renewed daily. */
export interface Stock {
  /** Number of manual refreshes today. */
  refreshes: number;
  goodsList: ShopGoodsInfo[];
}

type Entry = readonly [
  configId: number,
  num: number,
  moneyType: number,
  money: number,
  times: number,
  condition: number,
  weight: number,
];

const stocks = dailySection('shops', (): Record<number, Stock> => ({}));

const HOUR = 3_600_000;
/** Hours at which the mystery merchant appears, and the duration of a visit. */
const VISITS = [11, 19];
const STAY = 3 * HOUR;

/** Time at which the mystery merchant leaves; 0 while absent. */
export function merchantEnd(now: number): number {
  const begins = VISITS.map((hour) => new Date(now).setHours(hour, 0, 0, 0));
  const begin = begins.find((time) => time <= now && now < time + STAY);
  return begin === undefined ? 0 : begin + STAY;
}

/** `buildType` of the clan's shop. */
const SHOP_BUILDING = 1;

/** The player's value that unlock conditions of offers refer to, by shop. */
const unlockValues: Partial<Record<number, (player: Player) => number>> = {
  [ShopType.SHOP_SMELT]: (player) => player.attribute(Attribute.EQUIP_MAKE_LV),
  [ShopType.SHOP_CLAN]: (player) => buildingLevel(player.world, need(clanOf(player), Reason.NO_CLAN), SHOP_BUILDING),
};

export function shopOf(player: Player, shop: number): ShopConfig {
  const isAway =
    shop === ShopType.SHOP_SHADOM && player.attribute(Attribute.SHOP_MYSTERY_END_TIME) <= player.world.now();
  if (isAway) refuse(Reason.MERCHANT_GONE);
  return need(player.world.tables.getShopConfig(shop), Reason.BAD_REQUEST);
}

/**
 * Returns the offers of a shop. They are renewed on the first request of a day. Offers unlocked since, such as by an
 * upgrade of the clan's shop, are added.
 */
export function stockOf(player: Player, shop: number): Stock {
  const row = shopOf(player, shop);
  const stock = stocks(player)[shop] ?? restock(player, row, 0);
  const added = row.groupNum ? [] : openEntries(player, row).slice(stock.goodsList.length);
  stock.goodsList.push(...added.map((entry) => lineOf(player, entry)));
  return stock;
}

function openEntries(player: Player, row: ShopConfig): Entry[] {
  const standing = unlockValues[row.sid]?.(player) ?? 0;
  return entriesOf(row.goodsList)
    .map((fields) => fields.map(Number) as unknown as Entry)
    .filter(([, , , , , condition]) => condition <= standing);
}

export function restock(player: Player, row: ShopConfig, refreshes: number): Stock {
  const open = openEntries(player, row);
  const chosen = row.groupNum ? player.world.chance.some(open, row.groupNum, ([, , , , , , weight]) => weight) : open;
  const stock = { refreshes, goodsList: chosen.map((entry) => lineOf(player, entry)) };
  stocks(player)[row.sid] = stock;
  return stock;
}

const lineOf = (player: Player, [configId, num, moneyType, money, times]: Entry): ShopGoodsInfo => ({
  goodsId: player.newId(),
  configId,
  num,
  moneyType,
  money,
  buyNum: times,
  maxBuyNum: times,
});
