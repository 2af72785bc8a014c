/*
 * Sends ann on the daily expedition and checks chests, lasting damage, the midnight reset and the
 * rules for choosing a team. Two other players enter the arena first, so that there are opponents
 * for her. She owns her starting dragon and two grown ones, whose ids are kept in team but are not
 * chosen yet; a test that wants to fight has to choose them first.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { enterArena } from '../rules/arena.ts';
import { createDragon } from '../rules/dragons.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

let world: TestWorld;
let ann: TestClient;
let team: bigint[];

beforeEach(async () => {
  world = await TestWorld.start();
  for (const rival of ['ben', 'cleo']) {
    await world.enter(rival);
    world.change(rival, enterArena);
  }
  ann = await world.enter('ann');
  world.change('ann', (player) => {
    // Level 30 is enough for the expedition, while the dragon she already owns is too young and
    // serves as the refused case.
    const grown = [110000003, 110000004].map((configId) => createDragon(player, { configId, lv: 30 }));
    player.state.pets.push(...grown);
    team = grown.map(({ petId }) => petId);
  });
});

const info = () => ann.ask(Protocol.REQ_EXPEDITION_INFO, {}, Protocol.RES_EXPEDITION_INFO);
const sides = () => ann.ask(Protocol.REQ_EXPEDITION_ATK_INFO, {}, Protocol.RES_EXPEDITION_ATK_INFO);
const choose = (petIdList: bigint[]) =>
  ann.ask(Protocol.REQ_EXPEDITION_CHANGE, { petIdList }, Protocol.RES_EXPEDITION_CHANGE);
const strengthen = (name: string, atk: number, hp: number) =>
  world.change(name, ({ state }) => {
    // Sets the values directly, with no defense, so the outcome depends on attack and hit points.
    // A dragon without attInfo is left as it is.
    for (const pet of state.pets) Object.assign(pet.attInfo ?? {}, { atk, hp, defense: 0 });
  });

async function attack() {
  const { enemy } = await info();
  // The request has to name the opponent of the current stage, so that is read first.
  const asked = { toPlayerId: enemy?.playerId ?? 0n };
  const { logInfo } = await ann.ask(Protocol.REQ_EXPEDITION_FIGHT, asked, Protocol.RES_TRUE_FIGHT_LOG_INFO);
  // The ending sends the usual expedition message, which does not tell who won; isWin is therefore
  // taken from the log.
  return { isWin: logInfo?.isWin, ...(await ann.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_EXPEDITION_INFO)) };
}

test('a cleared stage unlocks its chest once, and the next stage has another opponent', async () => {
  strengthen('ann', 99_999, 99_999);
  await choose(team);
  const before = await info();
  expect(await ann.refused(Protocol.REQ_EXPEDITION_AWARD, { boxId: 1 })).toBe(Reason.CAMP_NOT_TAKEN);
  const after = await attack();
  expect(after).toMatchObject({ isWin: true, index: 2 });
  expect(after.enemy?.playerId).not.toBe(before.enemy?.playerId);
  await ann.ask(Protocol.REQ_EXPEDITION_AWARD, { boxId: 1 }, Protocol.RES_EXPEDITION_AWARD);
  // 35 coins are the content of one chest; the second attempt is refused.
  expect(world.playerOf('ann').attribute(Attribute.EXPEDITION_COIN)).toBe(35);
  expect(await ann.refused(Protocol.REQ_EXPEDITION_AWARD, { boxId: 1 })).toBe(Reason.ALREADY_CLAIMED);
  expect((await info()).awardlist).toEqual([1]);
});

test('damage persists until midnight, and dead dragons cannot be selected', async () => {
  // The rivals strike with 9000 against 20,000 hit points, while ann deals about 100 against
  // 99,999. Her dragons die, and the enemies are wounded but survive.
  for (const name of ['ben', 'cleo']) strengthen(name, 9000, 99_999);
  strengthen('ann', 100, 20_000);
  await choose(team);
  expect(await attack()).toMatchObject({ isWin: false, index: 1 });
  const { petList, petInfoList, enemyPetlist } = await sides();
  // The dead dragons leave the team but stay in petInfoList with 0 hit points.
  expect(petList).toEqual([]);
  expect(petInfoList.map(({ currentHp }) => currentHp)).toEqual([0, 0]);
  expect(enemyPetlist.some(({ hp, maxHp }) => hp < maxHp)).toBe(true);
  expect(await ann.refused(Protocol.REQ_EXPEDITION_CHANGE, { petIdList: team })).toBe(Reason.BAD_REQUEST);
  // A dragon that has fought today can't be released, even though it is no longer in the team.
  expect(await ann.refused(Protocol.REQ_PET_FREE, { petIdList: [team[0] ?? 0n] })).toBe(Reason.FREE_AFTER_EXPEDITION);
  // One day in milliseconds, which takes the world past midnight.
  world.pass(86_400_000);
  // Clients are told at midnight, so that they offer the other dragons for release again.
  expect(await ann.next(Protocol.RES_EXPEDITION_ATK_INFO)).toMatchObject({ petList: team, petInfoList: [] });
  expect(await sides()).toMatchObject({ petList: team, petInfoList: [] });
});

test('the team accepts only own dragons of the required level, without duplicates', async () => {
  // The grown dragons were added behind it, so the first one is the dragon she started with.
  const young = world.playerOf('ann').state.pets[0]?.petId ?? 0n;
  const [first = 0n] = team;
  for (const [petIdList, reason] of [
    [[young], Reason.LEVEL_TOO_LOW],
    [[first, first], Reason.BAD_REQUEST],
    [[77n], Reason.NO_DRAGON],
  ] as const)
    expect(await ann.refused(Protocol.REQ_EXPEDITION_CHANGE, { petIdList: [...petIdList] })).toBe(reason);
  const { enemy } = await info();
  const asked = { toPlayerId: enemy?.playerId ?? 0n };
  // The opponent is right, but no team was accepted in this test, so the fight is refused.
  expect(await ann.refused(Protocol.REQ_EXPEDITION_FIGHT, asked)).toBe(Reason.BAD_REQUEST);
});
