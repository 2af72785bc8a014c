/*
 * Claims three rewards from the village screen, for time online, for power and for a first
 * recharge, and then follows the power window's assistant to the dragon screen.
 */
import { expect, test } from 'vitest';
import { recharge } from '../../server/rules/recharge.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

test('rewards for time online, for power and for the first recharge can be claimed in the village', async () => {
  // A power of 35,000 passes the goal of 30,000 read below. The callback meets the other two
  // conditions: a recharge, and no time online left to wait.
  await game.comeBack('patient', { [RoleAttributeType.FORCE]: 35_000 }, (player) => {
    recharge(player, 6);
    player.state.online.left = 0;
  });
  await game.sees('img_received');
  await game.tap('clip_online');
  await game.tap('btn_receive');
  await game.reads('烤肉串x5');
  await game.misses('btn_receive');
  await game.tap('clip_force');
  await game.reads('战力目标: 30000');
  await game.tapCell('pan_ForceList', 0, 'btn_get');
  await game.reads('金贝x50000');
  await game.tap('clip_openGift');
  await game.tap('btn_recharge');
  await game.reads('觉醒果实x1');
  await game.tap('btn_close');
  await game.misses('clip_limitRewards');
  // Only the first power reward may be marked as claimed.
  expect(game.player?.state.claimed.power).toEqual([1]);
  // The assistant opens the dragon screen and closes this window.
  await game.tap('clip_force');
  await game.tap('btn_forceUp');
  await game.tap('img_pet');
  await game.misses('btn_forceUp');
  await game.sees('btnLineup');
  expect(site.faults).toEqual([]);
});
