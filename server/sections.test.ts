/*
 * Checks how sections behave in transactions, on a new day and when their declaration changes. The
 * three declarations below are shared by the tests, while their data belongs to the world that is
 * started anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Player } from './Player.ts';
import { Reason, refuse } from './Refusal.ts';
import { startDay } from './rules/days.ts';
import { dailySection, section, worldSection } from './sections.ts';
import { TestWorld } from './testWorld.ts';

const NOON = new Date(2026, 4, 20, 12).getTime();
const DAY = 86_400_000;

const duels = section('duels', () => ({ won: 0 }));
const visits = dailySection('visits', () => ({ made: 0 }));
const ranks = worldSection('ranks', () => ({ first: 0n }));

let world: TestWorld;

beforeEach(async () => {
  world = await TestWorld.start(NOON);
  await world.enter('ann');
});

const fail = (player: Player) => {
  duels(player).won = 4;
  ranks(player.world).first = 0n;
  refuse(Reason.FAULT);
};

test('sections are saved with the player, undone by a refused request, and completed with new fields', () => {
  const ann = world.playerOf('ann');
  world.change('ann', (player) => {
    duels(player).won = 3;
    ranks(player.world).first = player.id;
  });
  world.change('ann', fail);
  expect(duels(ann)).toEqual({ won: 3 });
  expect(ranks(ann.world)).toEqual({ first: ann.id });
  // `duels(ann)` has marked the section as complete, and `open` returns such an object without
  // adding fields. Another undone request replaces it with an unmarked one, so that the wider
  // declaration below can add `lost` and keep the 3.
  world.change('ann', fail);
  const grown = section('duels', () => ({ won: 0, lost: 0 }));
  expect(grown(ann)).toEqual({ won: 3, lost: 0 });
});

test('daily sections are reset every day', () => {
  const ann = world.playerOf('ann');
  world.change('ann', (player) => void visits(player).made++);
  expect(visits(ann)).toEqual({ made: 1 });
  world.clock.now += DAY;
  world.change('ann', startDay);
  expect(visits(ann)).toEqual({ made: 0 });
});
