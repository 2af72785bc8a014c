/*
 * Plays the daily crusade through a test client and checks rewards, the choice of groups, the
 * price and limit of refreshes, and what a lost fight leaves alone. Each test gets a new world
 * with one player in it. The helpers cover the usual course: read the board, set the player's
 * level and strength, then run a fight from the request to its result.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { goodsOf } from '../rules/rewards.ts';
import type { TestClient } from '../testClient.ts';
import { strengthen, TestWorld } from '../testWorld.ts';

const DAY = 86_400_000;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

const info = () => ann.ask(Protocol.REQ_TF_INFO, {}, Protocol.RES_TF_INFO);

const comeWith = (strength: number) =>
  world.change('ann', (player) => {
    player.setAttribute(Attribute.LV, 40);
    strengthen(player, strength);
  });

/**
 * A fight takes two requests: the first returns the log to be shown, and only the second, sent
 * when the showing is over, brings the result.
 */
async function attack(id: bigint) {
  const { logInfo } = await ann.ask(Protocol.REQ_TF_FIGHT, { id }, Protocol.RES_TRUE_FIGHT_LOG_INFO);
  const looks = logInfo?.toChallengePetList.map(({ image }) => image);
  return { looks, result: await ann.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_TF_FIGHT) };
}

test('a defeated group gives its reward once, and has the same skins in the fight as on the board', async () => {
  comeWith(999_999);
  const [band] = (await info()).infoList;
  const { looks, result } = await attack(band?.id ?? 0n);
  expect(looks).toEqual(band?.imageList);
  // One win leaves four victories, and the group comes back unchanged except for its isWin mark.
  expect(result).toMatchObject({ isWin: true, atkNum: 4, info: { ...band, isWin: true } });
  const { state, world: server } = world.playerOf('ann');
  const [first] = goodsOf(server.tables.getCrusadeInfoConfig(band?.configId)?.reward ?? '0');
  // If both the item and the configured reward were missing, this would compare undefined with NaN
  // and still fail, so it can't pass by accident.
  expect(state.props.find(({ configId }) => configId === first?.id)?.num).toBe(Number(first?.num));
  expect(await ann.refused(Protocol.REQ_TF_FIGHT, { id: band?.id ?? 0n })).toBe(Reason.BAD_REQUEST);
});

test('a beginner’s board shows four different groups', async () => {
  const { infoList } = await info();
  expect(new Set(infoList.map(({ configId }) => configId)).size).toBe(4);
});

test('a refresh always brings a new group, even to beginners, who can meet only five', async () => {
  for (let day = 0; day < 7; day++) {
    // Three refreshes cost 0 + 10 + 20 = 30 gems, so the amount is set again for each day.
    world.change('ann', (player) => player.setAttribute(Attribute.GEMS, 100));
    let { infoList: before } = await info();
    for (let i = 0; i < 3; i++) {
      const { infoList } = await ann.ask(Protocol.REQ_TF_REFRESH, {}, Protocol.RES_TF_REFRESH);
      // False means that at least one group was not on the previous board. With five kinds and
      // four places, two boards share at least three kinds: 1, 2, 3, 4 can become 2, 3, 4, 5,
      // where only 5 is new.
      expect(infoList.every(({ configId }) => before.some((band) => band.configId === configId))).toBe(false);
      before = infoList;
    }
    // A fourth refresh on the same day would be refused, so the clock moves on a day.
    world.clock.now += DAY;
  }
});

test('a lost fight does not count towards the daily limit', async () => {
  comeWith(1);
  const before = await info();
  expect((await attack(before.infoList[0]?.id ?? 0n)).result.isWin).toBe(false);
  // Compares the whole board, so the groups and both counters must be unchanged.
  expect(await info()).toEqual(before);
});

test('the board can be refreshed three times a day, the first time for free', async () => {
  world.change('ann', (player) => player.setAttribute(Attribute.GEMS, 100));
  // Refreshes left and gems left after each step: the first is free, the second costs 10 and the
  // third 20.
  for (const [left, gems] of [
    [2, 100],
    [1, 90],
    [0, 70],
  ]) {
    const before = (await info()).infoList.map(({ id }) => id);
    const { refreshNum, infoList } = await ann.ask(Protocol.REQ_TF_REFRESH, {}, Protocol.RES_TF_REFRESH);
    expect([refreshNum, world.playerOf('ann').attribute(Attribute.GEMS)]).toEqual([left, gems]);
    // The ids must all be new, even where a kind of group returns.
    expect(infoList.some(({ id }) => before.includes(id))).toBe(false);
  }
  expect(await ann.refused(Protocol.REQ_TF_REFRESH, {})).toBe(Reason.BOUGHT_ALL);
});
