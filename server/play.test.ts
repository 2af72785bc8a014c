/*
 * Uses the server as clients do, covering dragons, gates, idle earnings, purchases, friends and
 * online rewards. Each test starts in a fresh world that `ann` has just entered. `world.change`
 * prepares a player's state directly, while `ask` sends a request and waits for the given answer,
 * `refused` yields the reason of a refusal, and `next` takes a message that arrives without a
 * request of that client. Time is controlled through `world.clock.now`, so hours pass without
 * waiting.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { ClientComData } from '../src/tables/ClientComData.ts';
import { Reason } from './Refusal.ts';
import { addProp, propOf } from './rules/bag.ts';
import { createDragon, GRADES } from './rules/dragons.ts';
import { earnings } from './rules/idle.ts';
import type { TestClient } from './testClient.ts';
import { strengthen, TestWorld } from './testWorld.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

describe('dragons', () => {
  test('gain levels and attributes from food', async () => {
    const { pets, props } = world.playerOf('ann').state;
    const [pet, food] = [pets[0], props.find(({ configId }) => configId === 401011001)];
    // The number is read before the request, so it stays the old value even if the dragon is
    // changed in place.
    const before = pet?.attInfo?.force ?? 0;
    const asked = { petId: pet?.petId ?? 0n, propList: [{ propId: food?.propId ?? 0n, num: 10 }] };
    const { infoList } = await ann.ask(Protocol.REQ_PET_FEED, asked, Protocol.RES_PET_LV_EXP_INFO);
    expect(infoList[0]?.lv).toBeGreaterThan(1);
    expect(infoList[0]?.force).toBeGreaterThan(before);
    // Exactly the 10 asked for are used, out of the 20 a newcomer has.
    expect(world.playerOf('ann').state.props.find(({ configId }) => configId === 401011001)?.num).toBe(10);
  });

  // Each row pairs a fragment with the dragon that it must become.
  test.each([
    [401079901, 110000032],
    [401079902, 110000031],
    [401079903, 110000003],
  ])('made of 20 fragments %i have at least S aptitudes', async (fragment, configId) => {
    // Exactly as many as needed, so that afterwards the stack must be gone and not merely smaller.
    world.change('ann', (player) => addProp(player, fragment, 20));
    const { propId = 0n } = propOf(world.playerOf('ann'), fragment) ?? {};
    const { petInfo } = await ann.ask(Protocol.REQ_PET_COMPOUND, { propId }, Protocol.RESP_PET_RANDOM_CREATE);
    expect(petInfo?.configId).toBe(configId);
    expect(propOf(world.playerOf('ann'), fragment)).toBeUndefined();
    // The lowest aptitude decides, and 4 stands for S here. A missing one counts as 0 and fails
    // the test.
    expect(Math.min(...GRADES.map((grade) => petInfo?.[grade] ?? 0))).toBeGreaterThanOrEqual(4);
  });

  test('are released for friendship coins, unless they are locked', async () => {
    // Adds two dragons of the same kind, one after the other. Each is the last in the list right
    // after it was added, which is how its id is found.
    const [kept = 0n, released = 0n] = [0, 1].map(() => {
      world.change('ann', (player) => player.state.pets.push(createDragon(player, { configId: 110000002 })));
      return world.playerOf('ann').state.pets.at(-1)?.petId ?? 0n;
    });
    await ann.ask(Protocol.REQ_PET_LOCK, { petId: kept }, Protocol.RES_PET_LOCK);
    // The unlocked dragon comes first in the list, yet the locked one blocks the whole request.
    // The next request can still release the first, which shows that it was not lost here.
    expect(await ann.refused(Protocol.REQ_PET_FREE, { petIdList: [released, kept] })).toBe(Reason.DRAGON_LOCKED);
    await ann.ask(Protocol.REQ_PET_FREE, { petIdList: [released] }, Protocol.RES_PET_FREE);
    const player = world.playerOf('ann');
    expect(player.attribute(Attribute.DRAGON_FRIENDSHIP_COIN)).toBeGreaterThan(0);
    expect(player.state.pets.map(({ petId }) => petId)).toContain(kept);
    expect(player.state.pets.map(({ petId }) => petId)).not.toContain(released);
  });

  test('a refused request is undone completely', async () => {
    // Needs a copy: compared with the live objects, the state at the end would match even if the
    // food had been used.
    const { pets, props } = structuredClone(world.playerOf('ann').state);
    const [food, stone] = [401011001, 401031001].map((sid) => props.find(({ configId }) => configId === sid));
    // The food is valid and comes first, so the stone is refused when part of the request may
    // already have been carried out.
    const propList = [food, stone].map((prop) => ({ propId: prop?.propId ?? 0n, num: 1 }));
    const code = await ann.refused(Protocol.REQ_PET_FEED, { petId: pets[0]?.petId ?? 0n, propList });
    expect(code).toBe(Reason.NOT_USABLE);
    // Messages belong to what is undone, so the client must not have received one about the food.
    expect(ann.heard).toHaveLength(0);
    expect(world.playerOf('ann').state.props).toEqual(props);
  });

  test('invalid lineups are refused', async () => {
    const [first, second] = structuredClone(world.playerOf('ann').state.lineup);
    // Both cells are sent with their current dragons, and the answer below has them exchanged.
    const swap = [first, second].map((cell) => ({ gridId: cell?.gridId ?? 0, petId: cell?.petId ?? 0n }));
    const { gridList } = await ann.ask(
      Protocol.REQ_PET_ALTER_GRID,
      { type: 3, gridList: swap },
      Protocol.RESP_PET_GRID_INFO,
    );
    expect(gridList.map(({ petId }) => petId)).toEqual([second?.petId, first?.petId]);
    // An empty list would leave no dragon in the lineup.
    expect(await ann.refused(Protocol.REQ_PET_ALTER_GRID, { type: 4, gridList: [] })).toBe(Reason.LAST_IN_LINEUP);
    // This dragon is already in a cell after the swap, so placing it again would have it fight
    // twice.
    const twice = { type: 1, gridList: [{ gridId: 0, petId: first?.petId ?? 0n }] };
    expect(await ann.refused(Protocol.REQ_PET_ALTER_GRID, twice)).toBe(Reason.IN_LINEUP);
  });

  test('can be mated by two players, and the eggs contain new dragons', async () => {
    const ben = await world.enter('ben');
    // One dragon of each gender, both of the same kind, so the kind of the offspring is known in
    // advance.
    for (const [name, gender] of [
      ['ann', 0],
      ['ben', 1],
    ] as const) {
      world.change(name, (player) =>
        player.state.pets.push(createDragon(player, { configId: 110000009, gender, lv: 20 })),
      );
    }
    // Both dragons were added last, so they are at the end of their owners' lists.
    const [hers, his] = ['ann', 'ben'].map((name) => world.playerOf(name).state.pets.at(-1)?.petId ?? 0n);
    await ann.ask(Protocol.REQ_PET_REGISTER, { petId: hers }, Protocol.RES_PET_REGISTER);
    const found = await ben.ask(Protocol.REQ_PET_MATING_SEARCH, { petId: his }, Protocol.RES_PET_MATING_SEARCH);
    // The whole list is compared, so a search that also returned unregistered dragons would fail.
    expect(found.registerList.map(({ petId }) => petId)).toEqual([hers]);
    await ben.ask(Protocol.REQ_PET_APPLY_MATING, { petId: his, toPetId: hers }, Protocol.RES_PET_APPLY_MATING);
    const list = await ann.ask(Protocol.REQ_PET_MATING_APPLY_LIST, { petId: hers }, Protocol.RES_PET_MATING_APPLY_LIST);
    expect(list.applyList[0]?.petId).toBe(his);
    // Sent without waiting, because the answer goes to both players and is read for each of them
    // in the loop below.
    ann.send(Protocol.REQ_PET_MATING_CONSENT, { petId: hers, toPetId: his });
    for (const client of [ann, ben]) {
      const { eggInfo, mating } = await client.next(Protocol.RES_PET_MATING_CONSENT);
      expect(mating).toBe(1);
      // Each player hatches an egg of their own, using the id from their own message.
      const { petInfo } = await client.ask(
        Protocol.REQ_PET_HATCH,
        { eggId: eggInfo?.eggId ?? 0n },
        Protocol.RES_PET_HATCH,
      );
      // The offspring starts at level 1 although its parents are at level 20.
      expect(petInfo).toMatchObject({ configId: 110000009, lv: 1, mating: 0 });
    }
  });
});

describe('gates', () => {
  test("a gate's boss gives its rewards only once", async () => {
    world.change('ann', ({ state }) => {
      // Makes the victory certain, so that the test does not depend on chance. Dragons without
      // attributes are skipped.
      for (const pet of state.pets) if (pet.attInfo) Object.assign(pet.attInfo, { atk: 9999, hp: 99_999 });
    });
    const { logInfo } = await ann.ask(Protocol.REQ_MAP_SCENE_FIGHT, {}, Protocol.RES_TRUE_FIGHT_LOG_INFO);
    expect(logInfo).toMatchObject({ isWin: true, fightType: 1 });
    const end = await ann.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_FIGHT_END);
    // The rewards come with the end of the fight and not with its log.
    expect(end.firstGoodsList.length).toBeGreaterThan(0);
    expect(world.playerOf('ann').attribute(Attribute.MAP_SCENE_MAX_ID)).toBe(10002);
    const gold = world.playerOf('ann').attribute(Attribute.GOLD);
    // No answer is expected to a second end, so it is only sent. The unrelated request after it is
    // answered later, which shows that the server has dealt with this one before the gold is
    // compared.
    ann.send(Protocol.REQ_TRUE_FIGHT_END);
    await ann.ask(Protocol.REQ_FORCE_RANK, {}, Protocol.RES_FORCE_RANK);
    expect(world.playerOf('ann').attribute(Attribute.GOLD)).toBe(gold);
  });

  test('a victory counts for the growth quest once the fight has been shown', async () => {
    world.change('ann', (player) => strengthen(player, 99_999));
    await ann.ask(Protocol.REQ_MAP_SCENE_FIGHT, {}, Protocol.RES_TRUE_FIGHT_LOG_INFO);
    // The fight is already won here, but the quest counts it only after the client has reported
    // the end.
    expect(await ann.refused(Protocol.REQ_QUEST_MAIN_AWARD, {})).toBe(Reason.GOAL_NOT_REACHED);
    ann.send(Protocol.REQ_TRUE_FIGHT_END);
    // The quest's progress arrives on its own, as a further message after the end of the fight.
    expect(await ann.next(Protocol.RES_QUEST_MAIN_INFO)).toMatchObject({ targetValue: 10001, isFinish: true });
  });

  test('after the last gate no boss is left', async () => {
    world.change('ann', (player) => {
      strengthen(player, 999_999);
      // Skips to the last gate, so that a single victory clears them all.
      player.setAttribute(Attribute.MAP_SCENE_MAX_ID, 10130);
    });
    // The end of this fight is never reported, and still the next request finds no gate left.
    await ann.ask(Protocol.REQ_MAP_SCENE_FIGHT, {}, Protocol.RES_TRUE_FIGHT_LOG_INFO);
    expect(await ann.refused(Protocol.REQ_MAP_SCENE_FIGHT, {})).toBe(Reason.ALL_GATES_CLEARED);
  });

  test('the idle fight pays the same amount at once or in a thousand parts', () => {
    const player = world.playerOf('ann');
    const total = (steps: number) => {
      // The creation time is in seconds, while `earnings` takes milliseconds.
      const begin = player.state.createTime * 1000;
      // Seven hours are 25,200,000 ms, so a thousand parts last 25,200 ms each.
      const length = (7 * HOUR) / steps;
      // Each part begins where the previous one ends, so together they cover the same span without
      // gaps or overlaps.
      const paid = Array.from({ length: steps }, (_, at) =>
        earnings(player, begin + at * length, begin + (at + 1) * length),
      );
      return paid
        .flat()
        .filter(({ id }) => id === Attribute.GOLD)
        .reduce((sum, { num }) => sum + num, 0n);
    };
    // Rules out that both totals are equal merely because nothing was paid.
    expect(total(1)).toBeGreaterThan(0n);
    // Ticks split the time into small parts. If each part were rounded down on its own, the
    // fractions would add up to a visible loss.
    expect(total(1000)).toBe(total(1));
  });

  test('an absence is paid at the next login, for up to twelve hours', async () => {
    await world.leave('ann', ann);
    // Well beyond the limit, so the report must show 12 hours, which are 43,200 seconds, and not
    // 30.
    world.clock.now += 30 * HOUR;
    const client = await world.enter('ann');
    const ids = client.heard.map(({ id }) => id);
    // The client must receive its player's data before any other message, including the report on
    // the absence.
    expect(ids.indexOf(Protocol.RESP_PLAYER_INFO)).toBe(0);
    const report = await client.next(Protocol.RES_OFF_LINE_AWARD_INFO);
    expect(report).toMatchObject({ type: 1, offTime: 12 * 3600, sceneId: 10001 });
    expect(report.goodsList.find(({ id }) => id === Attribute.GOLD)?.num).toBeGreaterThan(0n);
  });
});

// Each row names a request and its answer, then the list of its prices in `ClientComData` and the
// column with its daily limit.
test.each([
  ['quick adventures', Protocol.REQ_MAP_SPEED_FIGHT, Protocol.RES_OFF_LINE_AWARD_INFO, 'quickFightPrice', 'quickTimes'],
  ['sweeps', Protocol.REQ_MAP_BUY_SWEEP, Protocol.RESP_OPREATE_SUCCESS, 'sweepPrice', 'sweepTimes'],
  ['gold', Protocol.REQ_GEM_TO_GOLD, Protocol.RES_GEM_TO_GOLD, 'buyGoldPrice', 'buyGoldTimes'],
] as const)('%s get more expensive during a day, up to a daily limit', async (_, request, answer, list, limit) => {
  // Enough for all the purchases, so that the last refusal comes from the limit and not from a
  // lack of gems.
  world.change('ann', (player) => player.setAttribute(Attribute.GEMS, 10_000));
  const gems = () => world.playerOf('ann').attribute(Attribute.GEMS);
  // The price list can be longer than the limit, so it is cut to the number of purchases this
  // level allows.
  const prices = ClientComData[list].slice(0, world.server.world.tables.getVipConfig(1)?.[limit]);
  for (const price of prices) {
    const before = gems();
    await ann.ask(request, {}, answer);
    // Checks every single price, so charging the right sum in the wrong order would fail.
    expect(before - gems()).toBe(price);
  }
  // The reason differs between the requests, so either one is accepted.
  expect([Reason.BOUGHT_ALL, Reason.NO_QUICK_ADVENTURES]).toContain(await ann.refused(request, {}));
});

test('players can become friends, send gifts and chat', async () => {
  const ben = await world.enter('ben');
  const [annId, benId] = ['ann', 'ben'].map((name) => world.playerOf(name).id);
  if (!annId || !benId) throw new Error('somebody is missing');
  await ann.ask(Protocol.REQ_FRIEND_APPLY, { toPlayerId: benId }, Protocol.RES_FRIEND_APPLY);
  // Ben did not ask for anything: this message tells him about the application.
  expect((await ben.next(Protocol.RESP_OPREATE_SUCCESS)).code).toBe(20001);
  // Drops what has arrived so far, so that the friend list read below is the one sent after Ben's
  // consent.
  ann.heard.length = 0;
  await ben.ask(Protocol.REQ_FRIEND_OPERATION, { type: 1, toPlayerId: annId }, Protocol.RES_FRIEND_OPERATION);
  expect((await ann.next(Protocol.RES_FRIEND_ALL_INFO)).friendList[0]?.playerId).toBe(benId);
  const gift = await ann.ask(Protocol.REQ_FRIEND_GIFT, { giftId: 1, toPlayerId: benId }, Protocol.RES_FRIEND_GIFT);
  expect(gift).toMatchObject({ friendInfo: { near: 5 }, giftInfo: { configId: 1, num: 1 } });
  // The friend already holds this gift, so the same one cannot be sent again.
  expect(await ann.refused(Protocol.REQ_FRIEND_GIFT, { giftId: 1, toPlayerId: benId })).toBe(
    Reason.FRIEND_HAS_ALL_GIFTS,
  );
  ann.send(Protocol.REQ_FRIEND_CHAT, { toPlayerId: benId, msg: '你好' });
  expect(await ben.next(Protocol.RES_FRIEND_CHAT)).toMatchObject({ sendPlayerId: annId, msg: '你好' });
});

test('only time online counts towards the online reward', async () => {
  // Four minutes online, an hour away and one more minute online make five that count. If the
  // absence counted as well, the first request after the return would succeed.
  world.clock.now += 4 * MINUTE;
  await world.leave('ann', ann);
  world.clock.now += HOUR;
  const client = await world.enter('ann');
  expect(await client.refused(Protocol.REQ_ONLINE_REWARD, {})).toBe(Reason.NOT_EARNED);
  world.clock.now += MINUTE;
  const next = await client.ask(Protocol.REQ_ONLINE_REWARD, {}, Protocol.RES_ONLINE_REWARD_INFO);
  // The answer already describes the reward after the one just collected.
  expect(next).toMatchObject({ sid: 2, time: 600 });
});
