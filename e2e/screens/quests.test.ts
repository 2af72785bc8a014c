/*
 * Claims daily tasks with their chest, and then the growth quest, and checks that an unfinished
 * entry leads away to another screen. Progress is prepared on the server, so the tasks are already
 * done when the screens open.
 */
import { expect, test } from 'vitest';
import { count, Goal } from '../../server/rules/goals.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;
const { faults } = game.server;

test('daily tasks and their chest can be claimed, and an open task leads to its screen', async () => {
  await game.comeBack('busy', { [LV]: 10, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10015 }, (player) => {
    count(player, Goal.DRAW);
    count(player, Goal.QUICK_ADVENTURE);
  });
  // Repeated answers must not open a second screen.
  faults.repeat = Number.POSITIVE_INFINITY;
  await game.tap('btnDaily');
  await game.tap('btnBack');
  await game.misses('btnBack');
  // The server is shared, so the repeats have to end here, or they would go on in the steps and
  // tests that follow.
  faults.repeat = 0;
  await game.tap('btnDaily');
  await game.sees('btnGo');
  // The two goals counted above give 20 and 15 points. Reading the first gain before the next tap
  // keeps the claims apart.
  for (const gain of ['活跃度*20', '活跃度*15']) {
    await game.tapWords('领取');
    await game.reads(gain);
  }
  await game.tap('clip_box0');
  await game.reads('你获得了:日常宝箱1*1');
  expect(game.player?.state.today.chests).toEqual([10001]);
  await game.tapWords('前往');
  await game.misses('btnBack');
  expect(site.faults).toEqual([]);
});

test('claiming the growth quest starts the next one, which leads to its screen', async () => {
  await game.comeBack('grower', { [MAP_SCENE_MAX_ID]: 10002 });
  await game.tap('btnBattle');
  await game.tap('btnGrow');
  await game.reads('(完成)');
  await game.tap('btn_Button');
  await game.reads('(1/2)');
  // The same button claims a finished quest and, at 1/2, leads to the quest's screen.
  await game.tap('btn_Button');
  await game.misses('btn_Button');
  expect(site.faults).toEqual([]);
});
