import { expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GOLD } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

const DAY = 86_400_000;

test('a day is signed once, a level pays, an offer is bought, and the next day brings the next cell', async () => {
  await game.comeBack('regular', { [LV]: 6, [GOLD]: 100_000 });
  const open = async () => {
    await game.tap('btn_activity');
    await game.reads('登录有礼');
    await game.tap('a_right');
    await game.reads('累计签到：');
  };
  await open();
  const cell = await site.middle('signIn_list');
  const first = [cell[0] - 252, cell[1] - 219] as const;
  await site.tapAt(...first);
  await game.reads('金贝x50000');
  await site.tapAt(...first);
  expect(game.player?.state.signed.days).toBe(1);

  await game.tap('a_right');
  await game.reads('5级可领取');
  await site.tapAt(586, 590);
  await game.reads('钻石x50');

  await game.tap('a_right');
  await game.reads('个人限量');
  const gold = game.player?.attribute(GOLD) ?? 0;
  await site.tapAt(159, 1126);
  await expect.poll(() => game.player?.attribute(GOLD), { timeout: 20_000 }).toBeLessThan(gold);
  await game.tap('btn_close');

  game.pass(DAY);
  await open();
  await site.tapAt(first[0] + 126, first[1]);
  await expect.poll(() => game.player?.state.signed.days, { timeout: 20_000 }).toBe(2);
  await game.tap('btn_close');
  expect(site.faults).toEqual([]);
});
