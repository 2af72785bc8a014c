import { afterEach, beforeEach, expect, test } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { createDragon } from '../rules/dragons.ts';
import { createEgg } from '../rules/eggs.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const KIND = 110000001;
const LEVEL = 60;

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  ben = await world.enter('ben');
});
afterEach(() => world.stop());

function addDragon(name: string, gender: number): bigint {
  let petId = 0n;
  world.change(name, (player) => {
    const pet = createDragon(player, { configId: KIND, gender, lv: LEVEL });
    player.state.pets.push(pet);
    petId = pet.petId;
  });
  return petId;
}

function fillEggs(name: string): void {
  world.change(name, (player) => {
    const { eggs } = player.state;
    while (eggs.length < 30) eggs.push(createEgg(player, 431111001));
  });
}

test('a quick match skips partners with a full egg bag; if chosen directly, they get the egg by mail', async () => {
  const [hers, his] = [addDragon('ann', 0), addDragon('ben', 1)];
  fillEggs('ben');
  await ben.ask(Protocol.REQ_PET_REGISTER, { petId: his, isAutoMating: true }, Protocol.RES_PET_REGISTER);
  const search = await ann.ask(Protocol.REQ_PET_SPEEDMATING, { petId: hers }, Protocol.RES_PET_SPEEDMATING);
  expect(search.isSuccess).toBe(false);
  await ann.ask(Protocol.REQ_PET_REGISTER_CANCEL, { petId: hers }, Protocol.RES_PET_REGISTER_CANCEL);

  const choice = { petId: hers, toPetId: his };
  const { eggInfo } = await ann.ask(Protocol.REQ_PET_APPLY_MATING, choice, Protocol.RES_PET_MATING_CONSENT);
  expect(eggInfo?.petId).toBe(hers);
  const { eggs, mails } = world.playerOf('ben').state;
  expect(eggs).toHaveLength(30);
  expect(mails.at(-1)?.eggList).toMatchObject([{ petId: his }]);

  fillEggs('ann');
  const another = addDragon('ann', 0);
  expect(await ann.refused(Protocol.REQ_PET_SPEEDMATING, { petId: another })).toBe(Reason.EGGS_FULL);
});

test('the market shows different dragons each time', async () => {
  for (let i = 0; i < 10; i++) {
    const petId = addDragon('ben', 1);
    await ben.ask(Protocol.REQ_PET_REGISTER, { petId }, Protocol.RES_PET_REGISTER);
  }
  const look = async () => {
    const { registerList } = await ann.ask(Protocol.REQ_PET_MATING_BAZAAR, {}, Protocol.RES_PET_MATING_BAZAAR);
    return registerList.slice(0, 6).map(({ petId }) => petId);
  };
  expect(await look()).not.toEqual(await look());
});
