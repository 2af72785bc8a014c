/*
 * Lets two players challenge each other and follows the deposits through victory, cancellation,
 * timeout and refusal. Each test starts with ann and ben online, with equal gold and no gems.
 * Invitations made through the helper go from ann to ben; ann's deposit is taken at once, and
 * ben's side is checked when he accepts. After a fight, each client has to report the end of the
 * showing before it gets its own result.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { Reason } from '../Refusal.ts';
import { closeLate, Stake } from '../rules/duels.ts';
import type { TestClient } from '../testClient.ts';
import { strengthen, TestWorld } from '../testWorld.ts';

const RICH = 5000;

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  [ann, ben] = [await world.enter('ann'), await world.enter('ben')];
  for (const name of ['ann', 'ben'])
    world.change(name, (player) => {
      player.setAttribute(Attribute.GOLD, RICH);
      // Without gems, a gem deposit is refused; the test that needs gems sets them itself.
      player.setAttribute(Attribute.GEMS, 0);
    });
});

const idOf = (name: string) => world.playerOf(name).id;
const goldOf = (name: string) => world.playerOf(name).attribute(Attribute.GOLD);
const invite = (pkType: Stake) =>
  ann.ask(Protocol.REQ_PK_APPLY, { toPlayerId: idOf('ben'), pkType }, Protocol.RES_PK_APPLY);

test("the winner gets their deposit back and most of the loser's", async () => {
  world.change('ann', (player) => strengthen(player, 99_999));
  expect(await invite(Stake.GOLD)).toEqual({ time: 30 });
  expect(await ben.next(Protocol.RES_PK_TARGET_APPLY)).toMatchObject({ playerName: 'ann', pkType: Stake.GOLD });
  ben.send(Protocol.REQ_PK_FIGHT, { playerId: idOf('ann') });
  // The log has to arrive before the client can report that the fight has been shown. Each player
  // asks separately, because each gets a result of their own.
  const resultOf = async (client: TestClient) => {
    await client.next(Protocol.RES_TRUE_FIGHT_LOG_INFO);
    return client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_PK_FIGHT_RESULT);
  };
  // The list shows only the gain: 800 of ben's 1000 gold. Ann's own deposit comes back besides, so
  // she ends with 5000 + 800.
  expect(await resultOf(ann)).toMatchObject({ isWin: true, goodsList: [{ id: Attribute.GOLD, num: 800n }] });
  const { notice } = await ben.next(Protocol.RES_CHAT_NOTICE);
  expect(notice).toMatchObject({ configId: NoticeKind.DUEL, args: ['ann', 'ben'] });
  expect(await resultOf(ben)).toMatchObject({ isWin: false, goodsList: [{ id: Attribute.GOLD, num: 1000n }] });
  expect([goldOf('ann'), goldOf('ben')]).toEqual([RICH + 800, RICH - 1000]);
});

test('the challenger gets the deposit back after a rejection, a withdrawal, another login or a timeout', async () => {
  // The ways run one after another in the same world, so each must really end the invitation, or
  // the next one could not be sent.
  const ways: Record<string, () => unknown> = {
    refused: () => ben.send(Protocol.REQ_PK_CANCEL, { playerId: idOf('ann') }),
    withdrawn: () => ann.send(Protocol.REQ_PK_CANCEL, { playerId: idOf('ann') }),
    returned: async () => {
      // The new login replaces the client, so the cancellation is awaited on the new connection.
      ann = await world.enter('ann');
    },
    late: () => {
      // 40 seconds is past the 30 an invitation lasts. The test then calls closeLate itself to
      // have late invitations closed.
      world.clock.now += 40_000;
      world.change('ann', ({ world }) => closeLate(world));
    },
  };
  for (const [way, end] of Object.entries(ways)) {
    await invite(Stake.GOLD);
    expect(goldOf('ann'), way).toBe(RICH - 1000);
    await end();
    await ann.next(Protocol.RES_PK_CANCEL);
    expect(goldOf('ann'), way).toBe(RICH);
  }
  // The last way was the timeout, so ben's late answer gets that reason.
  expect(await ben.refused(Protocol.REQ_PK_FIGHT, { playerId: idOf('ann') })).toBe(Reason.DUEL_TIMED_OUT);
});

// Each row holds an attribute of ben and its value, then the reason ben gets and the reason ann
// gets.
test.each([
  ['has no deposit', Attribute.GOLD, 0, Reason.NO_DEPOSIT, Reason.THEY_HAVE_NO_DEPOSIT],
  ['has no duel left', Attribute.PK_GOLD_NUM, 10, Reason.NO_CHALLENGES, Reason.DUEL_CANCELLED],
])('a duel ends at once if the invited player %s', async (_what, attribute, value, own, theirs) => {
  await invite(Stake.GOLD);
  world.change('ben', (player) => player.setAttribute(attribute, value));
  expect(await ben.refused(Protocol.REQ_PK_FIGHT, { playerId: idOf('ann') })).toBe(own);
  await ann.next(Protocol.RES_PK_CANCEL);
  // Ann gets one cancellation and then a refusal. Waiting for another cancellation makes the
  // client reject with that refusal, which shows its reason.
  await expect(ann.next(Protocol.RES_PK_CANCEL)).rejects.toThrow(`refused with ${theirs}`);
  expect(goldOf('ann')).toBe(RICH);
  // A new invitation works only if the old duel is over for both. It has no stake, so ben's
  // missing gold does not matter.
  await invite(Stake.NOTHING);
});

test('a deposit of gems counts as spent only for the loser', async () => {
  for (const name of ['ann', 'ben']) world.change(name, (player) => player.setAttribute(Attribute.GEMS, 100));
  world.change('ann', (player) => strengthen(player, 99_999));
  // A function, so that the counters are read afresh at each check.
  const spent = () => ['ann', 'ben'].map((name) => world.playerOf(name).state.spentGems);
  await invite(Stake.GEMS);
  await ann.ask(Protocol.REQ_PK_CANCEL, { playerId: idOf('ann') }, Protocol.RES_PK_CANCEL);
  // Gems returned after a withdrawal were never spent.
  expect(spent()).toEqual([0, 0]);
  await invite(Stake.GEMS);
  ben.send(Protocol.REQ_PK_FIGHT, { playerId: idOf('ann') });
  for (const client of [ann, ben]) {
    await client.next(Protocol.RES_TRUE_FIGHT_LOG_INFO);
    await client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_PK_FIGHT_RESULT);
  }
  // Ann wins and gets her 10 gems back, so only ben's deposit counts.
  expect(spent()).toEqual([0, 10]);
});

test('a duel requires two players who are online, available, willing and able to pay', async () => {
  const asked = { toPlayerId: idOf('ben'), pkType: Stake.GEMS };
  expect(await ann.refused(Protocol.REQ_PK_APPLY, asked)).toBe(Reason.TOO_FEW_GEMS);
  expect(await ann.refused(Protocol.REQ_PK_APPLY, { ...asked, pkType: 3 })).toBe(Reason.BAD_REQUEST);
  await invite(Stake.NOTHING);
  const back = { toPlayerId: idOf('ann'), pkType: Stake.NOTHING };
  // Ben has not answered yet, but an open invitation already counts as being in a duel.
  expect(await ben.refused(Protocol.REQ_PK_APPLY, back)).toBe(Reason.IN_DUEL);
  await ben.ask(Protocol.REQ_SET_GAME_SETTING, { isRejectPk: 1 }, Protocol.RES_SET_GAME_SETTING);
  // Ann still has no gems, so this reason also shows that ben's setting is checked before her
  // deposit.
  expect(await ann.refused(Protocol.REQ_PK_APPLY, asked)).toBe(Reason.REFUSES_DUELS);
});

test('blocked players cannot invite', async () => {
  world.change('ben', ({ state }) => state.blocked.push(idOf('ann')));
  const asked = { toPlayerId: idOf('ben'), pkType: Stake.NOTHING };
  expect(await ann.refused(Protocol.REQ_PK_APPLY, asked)).toBe(Reason.REFUSES_DUELS);
});

test('who refuses duels with strangers can still be invited by friends', async () => {
  await ben.ask(Protocol.REQ_SET_GAME_SETTING, { isRejectPk: 1 }, Protocol.RES_SET_GAME_SETTING);
  // The setting from the line above stays on; only the friendship makes the difference.
  world.change('ben', ({ state }) => state.friends.push({ id: idOf('ann'), near: 0 }));
  await invite(Stake.NOTHING);
  expect(await ben.next(Protocol.RES_PK_TARGET_APPLY)).toMatchObject({ playerName: 'ann' });
});
