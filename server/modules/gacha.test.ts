/*
 * Plays the egg market through a test client against a started test world. Each test begins with a
 * new world, an empty bag and a known purse, and most of them set the player's counters directly
 * to reach the wanted case. Time passes only when a test moves the clock, which makes the pauses
 * exact.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason } from '../Refusal.ts';
import { propOf } from '../rules/bag.ts';
import { give, goodsOf } from '../rules/rewards.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const { GOLD, GEMS, GACHA_GOLD_FREE_NUM, GACHA_GEMS_FREE_NUM } = RoleAttributeType;
/**
 * The values of `numType` in the request; the other argument of `draw` selects gold (0) or gems
 * (1).
 */
const [FREE, ONE, TEN] = [0, 1, 2];
const TICKET = 401091001;
const HOUR = 3_600_000;

let world: TestWorld;
let ann: TestClient;
let player: Player;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  player = world.playerOf('ann');
  world.change('ann', () => {
    player.state.props = [];
    // The gold covers one single draw for 10,000 and ten draws for 100,000, with nothing left. No
    // ticket remains, so these prices are really charged.
    Object.assign(player.state.attributes, { [GOLD]: 110_000, [GEMS]: 280 });
  });
});

const draw = (type: number, numType: number) => ann.ask(Protocol.REQ_GACHA, { type, numType }, Protocol.RESP_GACHA);

test('a free draw is available again after its interval', async () => {
  await draw(0, FREE);
  expect(await ann.refused(Protocol.REQ_GACHA, { type: 0, numType: FREE })).toBe(Reason.BAD_REQUEST);
  // Moves exactly to the end of the pause, which already counts as free again.
  world.clock.now += 8 * HOUR;
  await draw(0, FREE);
  expect(player.attribute(GOLD)).toBe(110_000);
});

test('tickets are used before gold, and ten draws give ten rewards', async () => {
  world.change('ann', () => void give(player, goodsOf(`${TICKET},1`)));
  await draw(0, ONE);
  // The ticket is gone and the gold is untouched, so the first draw cost only the ticket.
  expect([propOf(player, TICKET), player.attribute(GOLD)]).toEqual([undefined, 110_000]);
  await draw(0, ONE);
  expect(player.attribute(GOLD)).toBe(100_000);
  const { goodsList, petList } = await draw(0, TEN);
  // A draw yields either goods or a dragon, so only the sum of both lists is fixed.
  expect([goodsList.length + petList.length, player.attribute(GOLD)]).toEqual([10, 0]);
  expect(await ann.refused(Protocol.REQ_GACHA, { type: 0, numType: TEN })).toBe(Reason.TOO_LITTLE_GOLD);
});

test.each([
  ['gold', 0, GACHA_GOLD_FREE_NUM, 3],
  ['gems', 1, GACHA_GEMS_FREE_NUM, 4],
])('the guaranteed dragon for %s arrives in time, and the counter restarts', async (_, type, left, rarity) => {
  // A counter of 1 makes the next draw the guaranteed one, so no luck is involved.
  world.change('ann', () => player.setAttribute(left, 1));
  const [pet] = (await draw(type, ONE)).petList;
  expect(world.server.world.tables.getHeroTypeConfig(pet?.configId ?? 0)?.rarity).toBe(rarity);
  expect(player.attribute(left)).toBe(10);
});

test('a drawn dragon is announced once its draw has been shown', async () => {
  world.change('ann', () => player.setAttribute(GACHA_GEMS_FREE_NUM, 1));
  const notices = async () => {
    // The heartbeat is answered after earlier messages, so once its answer is here, notices sent
    // before it have been heard as well.
    ann.send(Protocol.REQ_SERV_HERT);
    await ann.next(Protocol.RESP_SERV_HERT);
    return ann.heard.filter(({ id }) => id === Protocol.RES_CHAT_NOTICE).length;
  };
  await draw(1, ONE);
  world.pass(5000);
  expect(await notices()).toBe(0);
  world.pass(5000);
  // The notice is due ten seconds after the draw. This step goes to fifteen, and the count has to
  // stay at one.
  world.pass(5000);
  expect(await notices()).toBe(1);
});
