/*
 * Follows one dragon through putting on a piece, replacing it by another of the same slot and
 * taking that off again. After each step it compares the dragon's attributes, its worn pieces or
 * the bag with what they were before.
 */
import { beforeEach, expect, test } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import { sideOf } from '../rules/fights.ts';
import { give, goodsOf } from '../rules/rewards.ts';
import { TalentSet } from '../rules/talents.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const CROWN = 414100211;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  // The test needs two crowns, so that one can displace the other. This adds to what a newcomer
  // already has.
  world.change('ann', (player) => void give(player, goodsOf(`${CROWN},1`)));
});

test('a dragon has one piece per slot, which raises its attributes and counts in fights', async () => {
  const player = world.playerOf('ann');
  const [pet] = player.state.pets;
  const [first, second] = player.state.equips.filter(({ configId }) => configId === CROWN);
  if (!pet || !first || !second) throw new Error('something is missing');
  const { petId } = pet;
  // A copy, so that the values to compare with stay as they were when requests change the dragon.
  const bare = structuredClone(pet.attInfo);
  // Computed anew at each call, as the equipment has to reach the fighters of a fight and not just
  // the dragon's own attributes.
  const fighter = () => sideOf(player, TalentSet.PVE).fighters[0]?.attributes;
  const bareFighter = fighter();
  const wear = (equipId: bigint) => ann.ask(Protocol.REQ_EQUIP_LOADING, { petId, equipId }, Protocol.RES_EQUIP_LOADING);
  const worn = () => player.state.pets.find((one) => one.petId === petId);

  expect((await wear(first.equipId)).attInfo?.force).toBeGreaterThan(bare?.force ?? 0);
  expect(fighter()).not.toEqual(bareFighter);
  // The second round repeats the same request, which must be answered again without adding the
  // piece twice.
  for (let taps = 0; taps < 2; taps++) await wear(second.equipId);
  expect(worn()?.equipList.map(({ equipId, binding }) => [equipId, binding])).toEqual([[second.equipId, 1]]);
  // The displaced crown is back in the bag and not lost.
  expect(player.state.equips.some(({ equipId }) => equipId === first.equipId)).toBe(true);

  const off = { petId, equipId: second.equipId };
  const { attInfo } = await ann.ask(Protocol.REQ_EQUIP_UNLOADING, off, Protocol.RES_EQUIP_UNLOADING);
  expect(attInfo).toEqual(expect.objectContaining({ force: bare?.force, hp: bare?.hp }));
  // The piece is no longer on the dragon, so taking it off once more is refused.
  expect(await ann.refused(Protocol.REQ_EQUIP_UNLOADING, off)).toBe(Reason.NO_EQUIPMENT);
});
