/*
 * Lets residents trade dragons on the market of a test world and checks the outcomes. Before a
 * test, a world is started, filled with residents and entered by ann. `play` moves the clock in
 * steps of one second and runs the breeding ticks of everyone in a transaction of their own. The
 * residents decide by chance, so the tests wait for an outcome to turn up instead of expecting it
 * at a given moment.
 */
import { beforeEach, expect, test } from 'vitest';
import type { PetInfo } from '../../src/net/messages.ts';
import { tickPlayer, tickResident } from '../modules/breeding.ts';
import { populateWorld } from '../residents.ts';
import { TestWorld } from '../testWorld.ts';
import { createDragon } from './dragons.ts';
import { applicantsFor, applyFor, market, NO_LOCKS, register } from './market.ts';

const DAY = 86_400;

let world: TestWorld;

beforeEach(async () => {
  world = await TestWorld.start();
  populateWorld(world.server.world);
  await world.enter('ann');
});

/** Runs the breeding actions of all players and residents for a while. */
function play(seconds: number): void {
  const { server, clock } = world;
  for (let i = 0; i < seconds; i++) {
    clock.now += 1000;
    for (const player of server.world.all)
      server.world.runTransaction(player, () => {
        tickPlayer(player);
        if (player.isResident) tickResident(player);
      });
  }
}

const dragonOf = (petId: bigint): PetInfo | undefined =>
  world.playerOf('ann').state.pets.find((pet) => pet.petId === petId);

test('residents offer exactly the species that players can own', () => {
  const offered = new Set(market(world.server.world).map(({ pet }) => pet.configId));
  const kinds = world.server.world.tables.heroTypeDic.values.filter(({ skins }) => skins !== '0');
  // The default `sort` compares numbers as text, which does no harm because both sides are sorted
  // the same way.
  expect([...offered].sort()).toEqual(kinds.map(({ sid }) => sid).sort());
});

test('a registered dragon soon gets applications', () => {
  let petId = 0n;
  world.change('ann', (ann) => {
    const pet = createDragon(ann, { configId: 110000002 });
    ann.state.pets.push(pet);
    register(ann, pet, false, NO_LOCKS);
    petId = pet.petId;
  });
  play(300);
  expect(applicantsFor(world.server.world, petId)).not.toEqual([]);
});

test('residents accept or reject applications, or let them expire', () => {
  const outcomes = new Set<string>();
  for (let round = 0; round < 60 && outcomes.size < 3; round++) {
    const offers = market(world.server.world).filter(({ owner, isAutoMating }) => owner.isResident && !isAutoMating);
    // Steps of 7 spread the rounds over the market: with 20 offers, rounds 0 to 3 pick offers 0,
    // 7, 14 and 1.
    const offer = offers[(round * 7) % offers.length];
    if (!offer) throw new Error('the market is empty');
    let petId = 0n;
    world.change('ann', (ann) => {
      const pet = createDragon(ann, { configId: offer.pet.configId, gender: 1 - offer.pet.gender });
      ann.state.pets.push(pet);
      applyFor(ann, pet, offer, NO_LOCKS);
      petId = pet.petId;
    });
    play(60);
    // A time above 0 means that the application is still open after a minute. Otherwise `mating`
    // tells an accepted application from a rejected one.
    const isWaiting = (dragonOf(petId)?.nextApplyTime ?? 0n) > 0n;
    outcomes.add(isWaiting ? 'forgotten' : dragonOf(petId)?.mating ? 'taken' : 'refused');
    if (!isWaiting) continue;
    // `DAY` is in seconds, the clock in milliseconds. After the jump, a single tick has to clear
    // the expired application.
    world.clock.now += DAY * 1000;
    play(1);
    expect(dragonOf(petId)).toMatchObject({ nextApplyTime: 0n, mating: 0 });
  }
  expect([...outcomes].sort()).toEqual(['forgotten', 'refused', 'taken']);
});
