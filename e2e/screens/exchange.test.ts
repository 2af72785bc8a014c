/*
 * Tries to buy gold while it is still locked, then unlocks it on the server and buys until the 15
 * gems no longer suffice.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { GEMS, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

beforeEach(() => game.comeBack('buyer', { [GEMS]: 15, [MAP_SCENE_MAX_ID]: 10006 }));

test('gold can be bought after the required gate, until the gems run out', async () => {
  await game.tap('btnAddGold');
  await game.reads('到达边陲之地7后解锁');
  game.change((player) => player.setAttribute(MAP_SCENE_MAX_ID, 10007));
  const gate = `import('/src/state/index.ts').then((state) =>
    String(state.GameDataManager.ins.selfPlayerData.mapSceneMaxId))`;
  // Waits for the client's own copy of the progress, because a tap before it arrives would meet
  // the lock again.
  await expect.poll(() => site.page.evaluate(gate)).toBe('10007');
  await game.tap('btnAddGold');
  // Two purchases succeed and leave 4 and then 3. The third tap finds too few gems and opens
  // another window.
  for (const left of ['4', '3']) {
    await game.tap('btn_Sure');
    await expect.poll(async () => String(await site.read('lab_surTime', 'text'))).toBe(left);
  }
  await game.tap('btn_Sure');
  await game.sees('img_Coin');
  expect(site.faults).toEqual([]);
});
