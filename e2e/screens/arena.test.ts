/*
 * Fights in the arena as players who win, lose, get a duel, lose the connection or leave early.
 * Each test comes back as a player of its own, so ranks and used challenges don't carry over from
 * one to the next. Results are read from the screen and, where the page may have missed them, from
 * the player's state on the server.
 */
import { expect, test } from 'vitest';
import { buyFight } from '../../server/rules/arena.ts';
import { accept, invite, Stake } from '../../server/rules/duels.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { fightMode } from '../fightMode.ts';
import { Game } from '../game.ts';

const { LV, GOLD, GEMS, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

/** Later players may meet earlier ones, so they must be stronger to win. */
const { comeWith, goHome } = fightMode(game, {
  building: 'btnAbattoir',
  sign: 'btn_Flush',
  fighter: { [LV]: 20, [GOLD]: 0, [GEMS]: 1000, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 },
});

async function fight(): Promise<void> {
  // The tap only asks for the fight. It has begun when the tabs are gone, and skipping it makes
  // sense only then.
  await game.tap('btn_Challenge');
  await game.misses('btnHome');
}

test('a won fight brings gold and the rival’s rank', async () => {
  await comeWith('champion', 99_999);
  const before = Number(await site.read('lab_CurRankVal', 'text'));
  await fight();
  await game.skipFight('pan_win');
  await game.reads('1500');
  await game.tap('btn_Sure');
  await game.tap('btn_Log');
  await game.reads('暂无防守日志');
  await game.tap('btn_Close');
  await game.misses('list_Logs');
  // A better rank is a smaller number.
  expect(Number(await site.read('lab_CurRankVal', 'text'))).toBeLessThan(before);
  expect(game.player?.attribute(GOLD)).toBeGreaterThanOrEqual(1500);
  await goHome();
});

test('a lost fight keeps the rank, and another challenge can be bought', async () => {
  await comeWith('loser', 1);
  const before = await site.read('lab_CurRankVal', 'text');
  // Runs five times: the screen must show 4 after the first defeat and 0 after the fifth, when no
  // challenge is left and one has to be bought.
  for (let left = 4; left >= 0; left--) {
    await fight();
    await game.skipFight('pan_lose');
    await game.tap('btn_Sure');
    await game.reads(String(left));
  }
  expect(await site.read('lab_CurRankVal', 'text')).toBe(before);
  await game.tap('btn_AddTime');
  await game.tap('btn_Sure');
  await game.reads('1/1');
  await game.tap('Close');
  await game.sees('btn_Flush');
  await goHome();
});

test('a duel that is accepted during a fight starts after it', async () => {
  // Residents must not offer duels during the test.
  await comeWith('busy', 9_999_999, ({ state }) => {
    state.isRejectPk = 1;
  });
  await fight();
  game.change((player) => {
    // If no rival is found, no duel begins, and the wait for its result below fails.
    const rival = player.world.edit(player.world.all[0]?.id ?? 0n);
    if (!rival) return;
    // The invitation must exist before the rival can accept it.
    invite(player, rival, Stake.NOTHING);
    accept(rival, player.id);
  });
  // Ends the arena fight. The message after it belongs to the duel.
  await game.skipFight('pan_win');
  await game.tap('btn_Sure');
  await game.reads('恭喜您获胜赢得了比赛');
  await game.tap('btnSure');
  await game.tap('btnHome');
  await game.sees('btnAbattoir');
  expect(site.faults).toEqual([]);
});

test('losing the connection during a fight doesn’t change its result', async () => {
  await comeWith('offline', 999_999_999);
  await fight();
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  // The fighter came with no gold, so this amount can only be the prize of the fight that the page
  // didn't show to its end.
  expect(game.player?.attribute(GOLD)).toBeGreaterThanOrEqual(1500);
  await game.enter('btnAbattoir', 'btn_Flush');
  // The interrupted fight still counts as one of the five challenges.
  await game.reads('4');
  await goHome();
});

test('leaving the arena before the fight begins still shows the result', async () => {
  await comeWith('hasty', 99_999);
  // Both taps have to come before the fight opens, so the arena is already left when the result
  // appears.
  await game.holdAnswers(async () => {
    await game.tap('btn_Challenge');
    await game.tap('btnBattle');
  });
  await game.skipFight('pan_win');
  await game.tap('btn_Sure');
  await game.tap('btnHome');
  await game.sees('btnMail');
  expect(site.faults).toEqual([]);
});

test('midnight restores the free challenges in an open arena', async () => {
  // One bought challenge on top of the five free ones makes 6. At midnight the number must go back
  // to 5.
  await comeWith('nightowl', 1, buyFight);
  await game.reads('6');
  game.passTo(24);
  await expect.poll(() => site.read('lab_SurTimeVal', 'text')).toBe('5');
  await goHome();
});
