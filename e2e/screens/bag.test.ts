/*
 * Splits equipment, turns fragments into a dragon and checks the mark for new items in the bag.
 * Every test starts with four pieces of the same kind, so that splitting them together has to tell
 * them apart by lock and level alone.
 */
import { beforeEach, expect, test } from 'vitest';
import { addProp } from '../../server/rules/bag.ts';
import { createEquip } from '../../server/rules/equipment.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const SCARF = 414100011;
const FRAGMENT = 401071010;

const game = await Game.shared();
const { site } = game;

beforeEach(() =>
  game.comeBack('keeper', { [LV]: 20, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 }, (player) => {
    // Creates each piece separately. The third has level 1, and the others have level 0.
    player.state.equips = [0, 0, 1, 0].map((addLv) => ({ ...createEquip(player, SCARF), addLv }));
  }),
);

const pieces = () => game.player?.state.equips.map(({ lock, addLv }) => [lock, addLv]);

test('splitting all equipment of a kind keeps locked and levelled pieces, and fragments become a dragon', async () => {
  await game.tap('btnBag');
  await game.tap('clip_Equip');
  await game.tapCell('pan_Goods', 0);
  await game.tap('clip_Lock');
  // The lock must have arrived before the next tap, which is expected to be refused.
  await expect.poll(() => site.read('clip_Lock', 'index')).toBe(1);
  await game.tap('btn_Resolve');
  await game.reads('请解锁后再分解');
  // Taps outside the card to close it.
  await site.tapAt(375, 1140);
  await game.misses('btn_Resolve');

  await game.tap('btn_BatchSplit');
  await game.tap('Split_0');
  await game.tap('btn_Split');
  await game.tap('btnConfirSure');
  await game.reads('本次分解获得以下物品：');
  // Of the four pieces, the locked one and the levelled one remain. The two plain ones are gone.
  expect(pieces()).toEqual([
    [1, 0],
    [0, 1],
  ]);
  await game.tap('btn_Sure');

  await game.tap('clip_Debris');
  await game.tapCell('pan_Goods', 0);
  await game.tap('btnConfirSure');
  await game.tap('btnGetSure');
  expect(game.player?.state.pets).toHaveLength(3);
  await expect.poll(() => site.read('lab_Count', 'text')).toBe('0/N');
  expect(site.faults).toEqual([]);
});

test('new fragments mark the bag only until it opens, even if their tab is still locked', async () => {
  game.change((player) => {
    // Sets the progress back from 10020 before the fragment arrives, so that it arrives while its
    // tab is locked.
    player.setAttribute(MAP_SCENE_MAX_ID, 10005);
    addProp(player, FRAGMENT, 1);
  });
  await game.sees('img_IsNew');
  await game.tap('btnBag');
  await game.sees('clip_Debris');
  await game.misses('img_IsNew');
  expect(site.faults).toEqual([]);
});
