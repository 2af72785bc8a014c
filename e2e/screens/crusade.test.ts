/*
 * Plays fights against the targets of a board with a fighter whose strength settles the result
 * beforehand: 999_999 wins and 1 loses. `fightMode` provides the way to the board and back home,
 * and the steps of a test lie between `comeWith` and `goHome`. A number on the board tells the
 * outcomes apart, as it reads 4 after a win and still 5 after a defeat.
 */
import { expect, test } from 'vitest';
import { refreshBands } from '../../server/rules/crusade.ts';
import { payIdle } from '../../server/rules/idle.ts';
import { goodsOf } from '../../server/rules/rewards.ts';
import { strengthen } from '../../server/testWorld.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { fightMode } from '../fightMode.ts';
import { Game } from '../game.ts';

const { LV, GEMS, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();

const { comeWith, goHome } = fightMode(game, {
  building: 'btn_Tf',
  sign: 'btn_Challenge',
  fighter: { [LV]: 20, [GEMS]: 10, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 },
});

async function fight(): Promise<void> {
  await game.tap('btn_Challenge');
  // The button's disappearance shows that the page has left the board for the fight.
  await game.misses('btn_Challenge');
}

test('a defeated target pays its reward and is marked', async () => {
  await comeWith('hero', 999_999);
  await fight();
  await game.sees('lblModuleOpen');
  await game.tap('btnSure');
  await game.sees('pan_IsWin');
  await game.reads('4');
  // Every target's reward includes stones.
  const [stones] = goodsOf('401041001,1');
  // Compares the kind of item and ignores the amount.
  expect(game.player?.state.props.some(({ configId }) => configId === stones?.id)).toBe(true);
  await goHome();
});

test('a lost fight costs nothing, and targets can be refreshed until the gems run out', async () => {
  await comeWith('beaten', 1);
  await fight();
  await game.tap('btnGiveup');
  await game.sees('btn_Challenge');
  await game.reads('5');
  await game.tap('img_sceneBg');
  await game.reads('敌方阵容');
  await game.tap('pan_EnemyArr');
  await game.misses('pan_EnemyArr');
  // The fighter has 10 gems. The first refresh is free, the second takes all 10, and the third
  // would cost 20, so it leads to the offer to buy gems.
  await game.reads('免费');
  await game.tap('btn_Flush');
  await game.reads('*10');
  await game.tap('btn_Flush');
  await game.reads('*20');
  await game.tap('btn_Flush');
  await game.reads('立即充值');
  await game.tap('btn_Close');
  await goHome();
});

test('losing the connection during a fight doesn’t change its result', async () => {
  await comeWith('offline', 999_999);
  await fight();
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  // Finding the mark after a new login shows that the server settled the fight without the page.
  await game.enter('btn_Tf', 'pan_IsWin');
  await game.reads('4');
  await goHome();
});

test('midnight brings new targets to an open board', async () => {
  // Refreshing during the preparation uses up the free refresh, so the price reads 10 until
  // midnight makes it free again.
  await comeWith('nightowl', 999_999, refreshBands);
  await game.reads('*10');
  game.passTo(24);
  await game.reads('免费');
  // The idle fight of the skipped hours raises the dragons' levels, which resets their strength.
  game.change((player) => {
    // The idle reward has to be paid before the strength is set, or the level-ups would undo the
    // 999_999 and the fight could be lost.
    payIdle(player);
    strengthen(player, 999_999);
  });
  await fight();
  await game.tap('btnSure');
  await game.sees('pan_IsWin');
  await goHome();
});
