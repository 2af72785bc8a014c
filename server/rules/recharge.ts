import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import { add } from './currencies.ts';
import { dayOf } from './days.ts';

/** Books a payment that has come in. The first at each price brings twice the gems. */
export function recharge(player: Player, price: number): void {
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
  player.send(Protocol.RES_PAY_SUCCESS, { payId: price });
}
