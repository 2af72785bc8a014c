import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import { section } from '../sections.ts';
import { add } from './currencies.ts';
import { dayOf } from './days.ts';

/** Open orders: price by order id. */
const orders = section('orders', (): Record<string, number> => ({}));

/** Books a payment. The first payment at each price gives twice the gems. */
export function recharge(player: Player, price: number, payOrderId = 0n, transactionId = ''): void {
  const { tables, now } = player.world;
  const { times, days } = player.state.paid;
  const { gems } = need(tables.payDic.get(price), Reason.BAD_REQUEST);
  add(player, Attribute.GEMS, times[price] ? gems : gems * 2);
  times[price] = (times[price] ?? 0) + 1;
  if (!days.includes(dayOf(now()))) days.push(dayOf(now()));
  const money = player.attribute(Attribute.MONEY) + price;
  const grade = tables.vipDic.values.findLast((row) => row.price <= money);
  player.setAttribute(Attribute.MONEY, money);
  player.setAttribute(Attribute.VIP_EXP, money);
  player.setAttribute(Attribute.VIP, grade?.sid ?? 1);
  player.send(Protocol.RES_PAY_SUCCESS, { payId: price, payOrderId, transactionId });
}

/** Creates an order. */
export function order(player: Player, price: number): bigint {
  need(player.world.tables.payDic.get(price), Reason.BAD_REQUEST);
  const id = player.newId();
  orders(player)[String(id)] = price;
  return id;
}

/**
 * Called when the payment platform reports an order as paid. The player may be offline. Repeated reports are ignored.
 */
export function settle(player: Player, id: bigint, transactionId: string): void {
  const open = orders(player);
  const price = open[String(id)];
  if (price === undefined) return;
  delete open[String(id)];
  recharge(player, price, id, transactionId);
}
