import { Protocol } from '../../src/net/Protocol.ts';
import type { Requests } from '../requests.ts';
import { order } from '../rules/recharge.ts';

/** Orders of gems. No payment platform is connected, so there is no callback URL. */
export const requests: Requests = {
  [Protocol.REQ_PAY](player, { payId }) {
    player.send(Protocol.RES_PAY, { playerId: player.id, payOrderId: order(player, payId), payId });
  },
};
