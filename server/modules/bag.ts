/*
 * Opens chests from the bag, the one kind of item that `REQ_USE` accepts, and sends the complete
 * bag at login.
 */
import { PropType } from '../../src/core/enums/PropType.ts';
import type { Goods } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { BAG_LIMITS, takeFrom } from '../rules/bag.ts';
import { give, treasureOf } from '../rules/rewards.ts';

/** Opening chests in the bag. */
export const requests: Requests = {
  [Protocol.REQ_USE](player, { propId, num }) {
    const row = player.world.tables.getPropConfig(takeFrom(player, propId, num).configId);
    if (row?.effect !== PropType.CHEST) return refuse(Reason.NOT_USABLE);
    const inOne = treasureOf(player, row.number1);
    // The content is determined once for a single chest and then multiplied, so 2 pieces in one
    // chest become 6 for three chests. The amounts are bigint, which cannot be multiplied by a
    // plain number.
    const goods: Goods[] = inOne.map((one) => ({ id: one.id, num: one.num * BigInt(num) }));
    player.send(Protocol.RES_OPEN_BOX, { goodsList: give(player, goods) });
  },
};

export function onLogin(player: Player): void {
  const { props, equips, eggs } = player.state;
  player.send(Protocol.RES_PACK_ALL_INFO, { ...BAG_LIMITS, propList: props, equipList: equips, eggList: eggs });
}
