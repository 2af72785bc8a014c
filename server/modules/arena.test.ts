/*
 * Tests the arena through two clients in a world whose clock starts at 20:00. Ben asks for the
 * arena first and so holds rank 1, while Ann gets rank 2 with her own first request. The fight
 * tests make one side far stronger and then play through the client's messages; the reward tests
 * set the clock and call `payRanks` directly.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { payRanks } from '../rules/arena.ts';
import { Goal } from '../rules/goals.ts';
import type { TestClient } from '../testClient.ts';
import { strengthen, TestWorld } from '../testWorld.ts';

/**
 * Built from local time, which puts midnight four hours ahead.
 */
const EVENING = new Date(2026, 4, 5, 20).getTime();
const HOUR = 3_600_000;

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

/** Ben enters the arena before Ann. */
beforeEach(async () => {
  world = await TestWorld.start(EVENING);
  [ann, ben] = [await world.enter('ann'), await world.enter('ben')];
  await info(ben);
});

/**
 * The request also enters a player into the arena, so some tests call this for the rank alone and
 * ignore the reply.
 */
const info = (client: TestClient) => client.ask(Protocol.REQ_ARENA_INFO, {}, Protocol.RES_ARENA_INFO);

const grow = (name: string, strength: number) => world.change(name, (player) => strengthen(player, strength));

/**
 * Plays a whole fight against the first rival and returns its result, which is requested by a
 * second message after the fight log. The ranks are read anew on each call, because a challenge
 * with outdated ones is refused.
 */
async function attack(client: TestClient) {
  const { rank, fighterList } = await info(client);
  const [rival] = fighterList;
  const asked = { toPlayerId: rival?.playerId ?? 0n, toRank: rival?.rank ?? 0, rank };
  await client.ask(Protocol.REQ_ARENA_FIGHT, asked, Protocol.RES_TRUE_FIGHT_LOG_INFO);
  return client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_ARENA_RESULT);
}

test('a victory swaps the ranks, and both players can see it', async () => {
  grow('ann', 99_999);
  expect(await info(ann)).toMatchObject({ rank: 2, num: 5, fighterList: [{ playerName: 'ben', rank: 1 }] });
  const before = world.playerOf('ann').attribute(Attribute.GOLD);
  const result = await attack(ann);
  // `upRank` is the number of ranks gained: from 2 to 1 makes 1.
  expect(result).toMatchObject({ isWin: true, rank: 1, upRank: 1, gems: 6 });
  expect(world.playerOf('ann').attribute(Attribute.GOLD)).toBe(before + result.gold);
  expect(await info(ann)).toMatchObject({ rank: 1, num: 4, fighterList: [] });
  expect(world.playerOf('ann').state.goals[Goal.ARENA]).toBe(1);
  const { logList } = await ben.ask(Protocol.REQ_ARENA_DEFLOG, {}, Protocol.RES_ARENA_DEFLOG);
  // The log tells the fight from Ben's side: he stood at 1, now stands at 2, and lost.
  expect(logList).toMatchObject([{ atkName: 'ann', lastRank: 1, rank: 2, isWin: false }]);
  const { selfRank, rankList } = await ben.ask(Protocol.REQ_ARENA_RANK, {}, Protocol.RES_ARENA_RANK);
  expect([selfRank, rankList.map(({ playerName }) => playerName)]).toEqual([2, ['ann', 'ben']]);
});

test('a defeat keeps the ranks; after five fights, further ones must be bought', async () => {
  grow('ann', 1);
  grow('ben', 99_999);
  world.change('ann', (player) => player.setAttribute(Attribute.GEMS, 100));
  // A defeat leaves Ben above Ann, so he can be attacked again until her five fights are used up.
  for (let i = 0; i < 5; i++) expect(await attack(ann)).toMatchObject({ isWin: false, rank: 2, upRank: 0, gems: 0 });
  expect(world.playerOf('ann').state.goals[Goal.ARENA]).toBeUndefined();
  await expect(attack(ann)).rejects.toThrow(`refused with ${Reason.NO_CHALLENGES}`);
  const bought = await ann.ask(Protocol.REQ_ARENA_BUY_NUM, {}, Protocol.RES_ARENA_BUY_NUM);
  expect(bought).toEqual({ num: 1, buyNum: 1 });
  // The extra fight cost 10 of the 100 gems; the defeats added none.
  expect(world.playerOf('ann').attribute(Attribute.GEMS)).toBe(90);
  expect(await ann.refused(Protocol.REQ_ARENA_BUY_NUM, {})).toBe(Reason.BOUGHT_ALL);
});

test('a challenge with outdated ranks is refused', async () => {
  const { fighterList } = await info(ann);
  const asked = { toPlayerId: fighterList[0]?.playerId ?? 0n, toRank: 1, rank: 2 };
  // Each case spoils one field of an otherwise valid challenge: the rival's rank, the own rank, or
  // the player expected at that rank.
  for (const wrong of [{ toRank: 2 }, { rank: 3 }, { toPlayerId: world.playerOf('ann').id }])
    expect(await ann.refused(Protocol.REQ_ARENA_FIGHT, { ...asked, ...wrong })).toBe(Reason.RANK_CHANGED);
});

/**
 * The title must equal the one on the reward mails exactly, or the counts below stay 0.
 */
const rankRewards = () => world.playerOf('ann').state.mails.filter(({ title }) => title === '竞技场排名奖励');

/**
 * Sets the clock directly and runs the payout once. `world.change` serves to reach the player's
 * own `world`, which hides the outer test world inside the callback.
 */
function payRanksAt(time: number): void {
  world.clock.now = time;
  world.change('ann', ({ world }) => payRanks(world));
}

test('rank rewards are sent by mail once every evening', async () => {
  await info(ann);
  // The rows stand for 20:30, 21:00 and 22:00 of one evening and 22:00 of the next. The payout is
  // not yet due at 20:30, has happened by 21:00 and is not repeated an hour later.
  for (const [hours, count] of [
    [0.5, 0],
    [1, 1],
    [2, 1],
    [26, 2],
  ] as const) {
    payRanksAt(EVENING + hours * HOUR);
    expect(rankRewards(), `after ${hours} hours`).toHaveLength(count);
  }
  const goods = rankRewards()[0]?.goodsList.map(({ id, num }) => [id, Number(num)]);
  expect(goods).toEqual([
    [Attribute.GOLD, 100_000],
    [Attribute.ARENA_COIN, 550],
    [Attribute.GEMS, 200],
    [401079903, 2],
  ]);
});

test('rank rewards are sent only once before the night in which the clocks go back', async () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  // Registered before anything can fail, so the time zone is restored even after a failed test.
  onTestFinished(() => void vi.unstubAllEnvs());
  await info(ann);
  // Hours above 23 roll over into the next day, so 44 means 20:00 on the following evening. As the
  // night has an extra hour, exactly 24 hours lie between the first and the last call, yet the
  // second evening's payout is not due at 20:00.
  for (const hour of [21, 24, 44]) payRanksAt(new Date(2026, 9, 24, hour).getTime());
  expect(rankRewards()).toHaveLength(1);
});

test('midnight restores the free fights on an open arena screen', async () => {
  grow('ann', 1);
  grow('ben', 99_999);
  await attack(ann);
  expect((await info(ann)).num).toBe(4);
  // From 20:00, five hours lead to 01:00, past midnight. The two messages awaited below come
  // without a request.
  world.pass(5 * HOUR);
  expect((await ann.next(Protocol.RES_ARENA_INFO)).num).toBe(5);
  expect((await ann.next(Protocol.RES_TF_INFO)).atkNum).toBe(5);
});
