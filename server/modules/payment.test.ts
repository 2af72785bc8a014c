/*
 * Orders gems as a client and then books the payment by calling `settle` directly, in place of a
 * payment platform. Gems, VIP level and VIP experience are compared before and after.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { settle } from '../rules/recharge.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const { GEMS, VIP, VIP_EXP } = RoleAttributeType;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

const order = (payId: number) => ann.ask(Protocol.REQ_PAY, { payId }, Protocol.RES_PAY);
const paid = (id: bigint) => world.change('ann', (player) => settle(player, id, 'T1'));
const figures = () => [GEMS, VIP, VIP_EXP].map((type) => world.playerOf('ann').attribute(type));

test('an order is booked once even if reported repeatedly, and the first at its price gives twice the gems', async () => {
  const [gems = 0] = figures();
  const { payOrderId, payId } = await order(18);
  expect(payId).toBe(18);
  // Ordering alone changes nothing.
  expect(figures()).toEqual([gems, 1, 0]);
  paid(payOrderId);
  expect(await ann.next(Protocol.RES_PAY_SUCCESS)).toEqual({ payId: 18, payOrderId, transactionId: 'T1' });
  // Neither a repeated report nor an id that was not ordered books anything, so the sum stays at
  // 360 gems, twice the usual 180.
  paid(payOrderId);
  paid(payOrderId + 1n);
  expect(figures()).toEqual([gems + 360, 3, 18]);
  // A second order at the same price gives 180, and 360 + 180 = 540.
  paid((await order(18)).payOrderId);
  expect(figures()).toEqual([gems + 540, 3, 36]);
  expect(await ann.refused(Protocol.REQ_PAY, { payId: 7 })).toBe(Reason.BAD_REQUEST);
});

test('a payment received while the player is offline is booked', async () => {
  const [gems = 0] = figures();
  const { payOrderId } = await order(6);
  await world.leave('ann', ann);
  // Booked without a connection; the new figures are there on the next entry.
  paid(payOrderId);
  ann = await world.enter('ann');
  expect(figures()).toEqual([gems + 120, 2, 6]);
});
