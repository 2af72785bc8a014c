/*
 * Sells a fixed list of offers whose counts start afresh every four hours. Each player's state
 * holds a period number and the purchases made in it; the shared stock is not stored but worked
 * out from the purchases of all players. Counts from an earlier period are simply read as 0, so no
 * step has to reset them.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { ActivityLimitGoodsInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { pay } from '../rules/currencies.ts';
import { give } from '../rules/rewards.ts';

/** Seconds until the stock is renewed. */
const PERIOD = 14_400;

interface Offer {
  sid: number;
  itemId: number;
  itemNum: number;
  /** Stock for all players together. Personal offers have no such limit. */
  stock?: number;
  each: number;
  moneyType: number;
  moneyNum: number;
}

const { GEMS, GOLD } = RoleAttributeType;

/**
 * The `sid` is the key under which purchases are saved, so reusing a number within a period would
 * carry its count over.
 */
const offers: readonly Offer[] = [
  { sid: 1, itemId: 401091003, itemNum: 1, stock: 20, each: 1, moneyType: GEMS, moneyNum: 140 },
  { sid: 2, itemId: 409991003, itemNum: 1, stock: 30, each: 2, moneyType: GEMS, moneyNum: 80 },
  { sid: 3, itemId: 401011005, itemNum: 2, stock: 50, each: 3, moneyType: GEMS, moneyNum: 60 },
  { sid: 4, itemId: 401031001, itemNum: 20, each: 5, moneyType: GOLD, moneyNum: 12_000 },
  { sid: 5, itemId: 401091001, itemNum: 1, each: 2, moneyType: GOLD, moneyNum: 6000 },
  { sid: 6, itemId: 401041001, itemNum: 3, each: 2, moneyType: GEMS, moneyNum: 30 },
];

/**
 * At 100,000 seconds the period is 6, and `sendOffers` announces the renewal for 7 * 14,400 =
 * 100,800.
 */
const periodOf = ({ world }: Player): number => Math.floor(world.seconds / PERIOD);

const boughtBy = (player: Player, sid: number): number =>
  player.state.offers.period === periodOf(player) ? (player.state.offers.bought[sid] ?? 0) : 0;

function infoOf(player: Player, { stock, each, ...offer }: Offer): ActivityLimitGoodsInfo {
  // With a stock of 20 and 18 sold to all players together, 2 are left. A personal offer reports
  // -1, which the buying check for 0 lets through.
  const sold = player.world.all.reduce((sum, one) => sum + boughtBy(one, offer.sid), 0);
  return {
    ...offer,
    num: stock === undefined ? -1 : Math.max(0, stock - sold),
    buyNum: each - boughtBy(player, offer.sid),
  };
}

/** The limited shop. */
export const requests: Requests = {
  [Protocol.REQ_ACTIVITY_LIMIT_SHOP_BUY](player, { sid }) {
    const offer = needOne(offers, (one) => one.sid === sid, Reason.BAD_REQUEST);
    const { num, buyNum } = infoOf(player, offer);
    if (num === 0) refuse(Reason.SOLD_OUT);
    if (buyNum <= 0) refuse(Reason.BOUGHT_ALL);
    pay(player, offer.moneyType, offer.moneyNum);
    const { state } = player;
    // Drops the counts of an earlier period, which would otherwise be saved under the new number
    // and count again.
    const bought = state.offers.period === periodOf(player) ? state.offers.bought : {};
    state.offers = { period: periodOf(player), bought: { ...bought, [sid]: (bought[sid] ?? 0) + 1 } };
    give(player, [{ id: offer.itemId, num: BigInt(offer.itemNum) }]);
    player.send(Protocol.RES_ACTIVITY_LIMIT_SHOP_BUY, { goodsInfo: infoOf(player, offer) });
  },
};

export function sendOffers(player: Player, endTime: number): void {
  const nextUpdateTime = (periodOf(player) + 1) * PERIOD;
  const goodsList = offers.map((offer) => infoOf(player, offer));
  player.send(Protocol.RES_ACTIVITY_LIMIT_SHOP_INFO, { nextUpdateTime, endTime, goodsList });
}
