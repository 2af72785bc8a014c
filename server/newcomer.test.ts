/*
 * Plays six newcomers through the guided gates and expects fewer than ten lost fights among all of
 * them. At each newly reached gate the matching lesson strengthens the dragons, then `challenge`
 * waits for the recommended level and fights. The helpers read `name` and `client` from the
 * module, so the test sets both before it calls them.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { payIdle } from './rules/idle.ts';
import type { TestClient } from './testClient.ts';
import { TestWorld } from './testWorld.ts';

const HOUR = 3_600_000;
const FOOD = 401011001;
/** The gate at which the guide ends. */
const LAST_GATE = 10031;

let world: TestWorld;
let client: TestClient;
let name: string;

beforeEach(async () => {
  world = await TestWorld.start();
});

const player = () => world.playerOf(name);
const gate = () => player().attribute(Attribute.MAP_SCENE_MAX_ID);
/**
 * Sorts a copy, which leaves the order in the player's state alone. Dragons without attributes
 * count as force 0.
 */
const strongest = () => player().state.pets.toSorted((a, b) => (b.attInfo?.force ?? 0) - (a.attInfo?.force ?? 0));

function lineUp() {
  // Keeps the first dragon of each kind, which is the strongest because the list is sorted.
  const team = strongest().filter(({ configId }, at, all) => all.findIndex((one) => one.configId === configId) === at);
  // With fewer dragons than cells, the remaining cells are left out of the request.
  const gridList = player().state.lineup.flatMap(({ gridId }, at) => {
    const petId = team[at]?.petId;
    return petId ? [{ gridId, petId }] : [];
  });
  return client.ask(Protocol.REQ_PET_ALTER_GRID, { type: 4, gridList }, Protocol.RESP_PET_GRID_INFO);
}

/** What the guide asks the player to do after a gate, as far as it strengthens their dragons. */
const lessons: Partial<Record<number, () => Promise<unknown>>> = {
  async 10001() {
    await client.ask(Protocol.REQ_GACHA, { type: 1, numType: 0 }, Protocol.RESP_GACHA);
    await lineUp();
  },
  async 10002() {
    await client.ask(Protocol.REQ_MAP_SPEED_FIGHT, {}, Protocol.RES_OFF_LINE_AWARD_INFO);
    // Looked up after the quick fight, like the food, so both reflect the state that it left.
    const [pet] = strongest();
    const food = player().state.props.find(({ configId }) => configId === FOOD);
    const propList = [{ propId: food?.propId ?? 0n, num: 10 }];
    await client.ask(Protocol.REQ_PET_FEED, { petId: pet?.petId ?? 0n, propList }, Protocol.RES_PET_LV_EXP_INFO);
  },
  async 10003() {
    const [pet] = strongest();
    const { equipId = 0n } = player().state.equips[0] ?? {};
    await client.ask(Protocol.REQ_EQUIP_LOADING, { petId: pet?.petId ?? 0n, equipId }, Protocol.RES_EQUIP_LOADING);
  },
  10004: lineUp,
  async 10012() {
    // Only a stack of at least 10 is taken; the lineup is renewed afterwards, as the new dragon
    // may be among the strongest.
    const fragments = player().state.props.find(({ configId, num }) => configId === 401071010 && num >= 10);
    await client.ask(Protocol.REQ_PET_COMPOUND, { propId: fragments?.propId ?? 0n }, Protocol.RESP_PET_RANDOM_CREATE);
    await lineUp();
  },
  10014: () => client.ask(Protocol.REQ_ALTAR_UP, {}, Protocol.RES_ALTAR_UP),
};

/** Fights at the next gate if the player has the recommended level. */
async function challenge(): Promise<boolean> {
  // A gate without a table row counts as level 1, so there is nothing to wait for.
  const level = player().world.tables.getGateSceneConfig(gate())?.level ?? 1;
  while (player().attribute(Attribute.LV) < level) {
    // Only the test's clock moves. Each hour is paid at once, until the experience suffices for
    // the level.
    world.clock.now += HOUR;
    world.change(name, payIdle);
  }
  const { logInfo } = await client.ask(Protocol.REQ_MAP_SCENE_FIGHT, {}, Protocol.RES_TRUE_FIGHT_LOG_INFO);
  // Sent after defeats as well, so that each fight is finished before the next one.
  await client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_FIGHT_END);
  return logInfo?.isWin ?? false;
}

test('a player who follows the guide loses few fights until its end', async () => {
  const lost: number[] = [];
  for (name of ['ann', 'ben', 'cleo', 'dora', 'emil', 'finn']) {
    client = await world.enter(name);
    // The defeats of all players share one list, and the tenth ends the loop, so a gate that
    // cannot be won does not keep the test running forever.
    for (let before = 0; gate() < LAST_GATE && lost.length < 10; ) {
      // `before` starts at 0, so the lesson of the first gate runs before its first fight. After a
      // defeat the gate is unchanged and the lesson is not repeated.
      if (gate() > before) await lessons[gate()]?.();
      before = gate();
      if (!(await challenge())) lost.push(before);
    }
  }
  // On failure the message lists the gates of the lost fights, where a repeated number means
  // repeated defeats.
  expect(lost.length, `lost at ${lost}`).toBeLessThan(10);
});
