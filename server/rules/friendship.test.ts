/*
 * Drives friend requests through two connected clients, Ann and Ben, and checks both the answers
 * and the stored player state. A new world with residents is built before each test, so
 * friendships, gift counts and mails do not carry over. Most tests first let Ann apply and Ben
 * agree, then act on that friendship; the last one skips the clients' requests and ticks the world
 * itself.
 */
import { beforeEach, expect, test } from 'vitest';
import { FriendAct } from '../../src/core/enums/FriendAct.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { tickWorld } from '../modules/friendsLife.ts';
import { Reason } from '../Refusal.ts';
import { populateWorld } from '../residents.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';
import { addProp } from './bag.ts';

const { GOLD, GEMS } = RoleAttributeType;
const FLOWER = { giftId: 2, item: 409992001, price: 10, award: 409991103 };

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  populateWorld(world.server.world);
  [ann, ben] = [await world.enter('ann'), await world.enter('ben')];
});

const idOf = (name: string): bigint => world.playerOf(name).id;

/**
 * `who` performs the action and `name` is the other player, so agreeing takes the applicant's
 * name.
 */
const act = (who: TestClient, type: FriendAct, name: string) =>
  who.ask(Protocol.REQ_FRIEND_OPERATION, { type, toPlayerId: idOf(name) }, Protocol.RES_FRIEND_OPERATION);

async function befriend(): Promise<void> {
  await ann.ask(Protocol.REQ_FRIEND_APPLY, { toPlayerId: idOf('ben') }, Protocol.RES_FRIEND_APPLY);
  await act(ben, FriendAct.AGREE, 'ann');
}

test('a gift costs its item or gems, rewards the giver and arrives by mail', async () => {
  await befriend();
  world.change('ann', (player) => {
    player.setAttribute(GEMS, FLOWER.price);
    addProp(player, FLOWER.item, 1);
  });
  const ask = { giftId: FLOWER.giftId, toPlayerId: idOf('ben') };
  // Ann starts with one flower and 10 gems. The first gift uses up the flower and leaves 10 gems;
  // the second finds no flower and costs 10, leaving 0. The third request can then pay with
  // neither.
  for (const gems of [FLOWER.price, 0]) {
    // Emptied in each round, so that the mail of the first gift cannot pass for that of the
    // second.
    ben.heard.length = 0;
    await ann.ask(Protocol.REQ_FRIEND_GIFT, ask, Protocol.RES_FRIEND_GIFT);
    expect(world.playerOf('ann').attribute(GEMS)).toBe(gems);
    expect((await ben.next(Protocol.RES_MAIL_INFO)).mailList).toMatchObject([{ goodsList: [{ id: GOLD }] }]);
  }
  expect(await ann.refused(Protocol.REQ_FRIEND_GIFT, ask)).toBe(Reason.TOO_FEW_GEMS);
  const { props, friends } = world.playerOf('ann').state;
  expect(props.find(({ configId }) => configId === FLOWER.award)?.num).toBe(2);
  // Both sides store their own `near`, and two gifts must raise them equally, by 10 each.
  expect([friends[0]?.near, world.playerOf('ben').state.friends[0]?.near]).toEqual([20, 20]);
});

test('blocking ends the friendship and prevents applications in both directions', async () => {
  await befriend();
  ben.heard.length = 0;
  await act(ann, FriendAct.BLOCK, 'ben');
  expect((await ben.next(Protocol.RES_FRIEND_ALL_INFO)).friendList).toEqual([]);
  // The reason depends on who applies: Ben meets Ann's block, while Ann is stopped by her own.
  expect(await ben.refused(Protocol.REQ_FRIEND_APPLY, { toPlayerId: idOf('ann') })).toBe(Reason.BLOCKED_BY_THEM);
  expect(await ann.refused(Protocol.REQ_FRIEND_APPLY, { toPlayerId: idOf('ben') })).toBe(Reason.IS_BLOCKED);
  await act(ann, FriendAct.UNBLOCK, 'ben');
  await befriend();
});

test('blocking a player withdraws the own application to them', async () => {
  await ann.ask(Protocol.REQ_FRIEND_APPLY, { toPlayerId: idOf('ben') }, Protocol.RES_FRIEND_APPLY);
  await act(ann, FriendAct.BLOCK, 'ben');
  const agree = { type: FriendAct.AGREE, toPlayerId: idOf('ann') };
  expect(await ben.refused(Protocol.REQ_FRIEND_OPERATION, agree)).toBe(Reason.DID_NOT_APPLY);
});

test('a renewed friendship gives no gifts again', async () => {
  const gift = { giftId: 1, toPlayerId: idOf('ben') };
  await befriend();
  await ann.ask(Protocol.REQ_FRIEND_GIFT, gift, Protocol.RES_FRIEND_GIFT);
  await act(ann, FriendAct.PART, 'ben');
  await befriend();
  // Parting removes the friend entry, but today's gifts are counted by player id elsewhere, so the
  // earlier one still counts.
  expect(await ann.refused(Protocol.REQ_FRIEND_GIFT, gift)).toBe(Reason.FRIEND_HAS_ALL_GIFTS);
});

test('residents send applications, gifts and letters at a moderate rate', () => {
  const { server, clock } = world;
  const HOURS = 10;
  for (let second = 0; second < HOURS * 3600; second++) {
    clock.now += 1000;
    server.world.runTransaction(undefined, () => tickWorld(server.world));
    const { applicants } = world.playerOf('ann').state;
    if (applicants.length > 0)
      world.change('ann', (player) => {
        // Accepts on Ann's side only, bypassing the friend limit and the residents' own lists.
        for (const id of applicants) player.state.friends.push({ id, near: 0 });
        player.state.applicants = [];
      });
  }
  const { mails, friends } = world.playerOf('ann').state;
  const kinds = new Set(mails.map(({ title }) => title));
  expect(friends.length).toBeGreaterThan(2);
  expect(kinds.size).toBeGreaterThan(1);
  // Ten simulated hours must bring fewer than 50 mails, but with at least two different titles.
  expect(mails.length).toBeLessThan(HOURS * 5);
});
