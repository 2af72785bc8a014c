/*
 * Tests that the handbook remembers skins after their dragons are gone, and that its rewards can
 * be claimed once and in order. The player gets five species, opens the handbook, loses the new
 * dragons and then claims.
 */
import { beforeEach, expect, test } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { createDragon } from '../rules/dragons.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
});

test('a new skin gives its reward once, even after its dragon is gone; species rewards must be claimed in order', async () => {
  world.change('ann', (player) => {
    for (let kind = 1; kind <= 5; kind++) {
      player.state.pets.push(createDragon(player, { configId: 110000000 + kind, image: 11 }));
    }
  });
  // Opening the handbook enters the skins, so it has to happen before the dragons are removed.
  const info = await ann.ask(Protocol.REQ_SKIN_INFO, { petConfigId: 110000003 }, Protocol.RES_SKIN_INFO);
  // The dragon that ann starts with can add a species to these five.
  expect(info.activateList.length).toBeGreaterThanOrEqual(5);
  world.change('ann', ({ state }) => {
    state.pets = state.pets.slice(0, 1);
  });
  const { skinList } = await ann.ask(
    Protocol.REQ_SKIN_PET_INFO,
    { petConfigId: 110000003 },
    Protocol.RES_SKIN_PET_INFO,
  );
  const skinId = skinList[0]?.skinId ?? 0;
  await ann.ask(Protocol.REQ_SKIN_AWARD, { skinId }, Protocol.RES_SKIN_AWARD);
  expect(await ann.refused(Protocol.REQ_SKIN_AWARD, { skinId })).toBe(Reason.ALREADY_CLAIMED);
  // Refused for its order, since the reward for 5 species is still unclaimed.
  expect(await ann.refused(Protocol.REQ_SKIN_ACTIVATE_AWARD, { awardCount: 10 })).toBe(Reason.BAD_REQUEST);
  await ann.ask(Protocol.REQ_SKIN_ACTIVATE_AWARD, { awardCount: 5 }, Protocol.RES_SKIN_ACTIVATE_AWARD);
  expect(await ann.refused(Protocol.REQ_SKIN_ACTIVATE_AWARD, { awardCount: 5 })).toBe(Reason.ALREADY_CLAIMED);
});
