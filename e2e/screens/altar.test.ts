/*
 * Gives the player two pieces of an item before the test and upgrades the tree at the altar. The
 * screen must show `2/1` first, and a single tap must bring `+17` and leave the button disabled.
 */
import { beforeEach, expect, test } from 'vitest';
import { give, goodsOf } from '../../server/rules/rewards.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GOLD, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

beforeEach(() => {
  const grown = { [LV]: 20, [GOLD]: 20_000, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 };
  return game.comeBack('gardener', grown, (player) => give(player, goodsOf('401041001,2')));
});

test('the tree can be upgraded until the stones run out', async () => {
  await game.enter('btnAltar', 'btn_Up');
  await game.reads('2/1');
  await game.tap('btn_Up');
  await game.reads('+17');
  expect(await site.read('btn_Up', 'disabled')).toBe(true);
  expect(site.faults).toEqual([]);
});
