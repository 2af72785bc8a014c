/*
 * Claims, signs and buys in the activity window, comparing what the page shows with the player's
 * state on the server. The first test follows one player across two days. The second switches
 * accounts on the same page and then ends an activity while it is open.
 */
import { expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Game } from '../game.ts';

const { LV, GOLD, GEMS } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

const DAY = 86_400_000;

/** Opens the next activity. The arrow is always moving, so this can't wait for it to stop. */
async function openNext(page: string): Promise<void> {
  await expect.poll(() => site.read('a_right', 'takesTaps')).toBe(true);
  await site.tap('a_right');
  await game.reads(page);
}

async function open(): Promise<void> {
  await game.tap('btn_activity');
  await game.reads('登录有礼');
}

test('each day can be signed once, level rewards claimed and limited offers bought', async () => {
  await game.comeBack('regular', { [LV]: 6, [GOLD]: 100_000 });
  await open();
  await openNext('累计签到：');
  // Cells count from 0, so day 1 is cell 0.
  const sign = (day: number) => game.tapCell('signIn_list', day - 1);
  await sign(1);
  await game.reads('金贝x50000');
  // Signing the same day again must change nothing: the count of signed days is still expected to
  // be 1 below.
  await sign(1);
  await game.tap('signIn_giftBag0');
  await game.reads('棉线团');
  await game.tap('btn_Close');

  await openNext('5级可领取');
  // Read before the claim, so that the check holds for any starting amount.
  const gems = game.player?.attribute(GEMS) ?? 0;
  await game.tapCell('list_award', 0, 'btn_get');
  await game.reads('钻石×50');
  expect(game.player?.attribute(GEMS)).toBe(gems + 50);
  expect(game.player?.state.signed.days).toBe(1);

  await openNext('个人限量');
  const gold = game.player?.attribute(GOLD) ?? 0;
  await game.tapCell('self_shopList', 0, 'a_buy');
  await expect.poll(() => game.player?.attribute(GOLD)).toBeLessThan(gold);
  await game.tap('btn_close');

  // The next day makes the second cell available, and the count must rise from 1 to 2.
  game.pass(DAY);
  await open();
  await openNext('累计签到：');
  await sign(2);
  await expect.poll(() => game.player?.state.signed.days).toBe(2);
  await game.tap('btn_close');
  expect(site.faults).toEqual([]);
});

test('an open activity shows that it has ended, and each account has its own claims', async () => {
  // Both accounts must get the reward, so the claim of `early` must not show up for `late`.
  for (const name of ['early', 'late']) {
    await game.comeBack(name);
    await open();
    await game.tapCell('list_award', 0, 'btn_get');
    await game.reads('钻石x15000');
  }
  // Tabs don't scroll when tapped, so a second tap hits the same one.
  for (const _ of ['first', 'second']) await site.tapAt(614, 80);
  await game.reads('个人限量');
  // An end time of 1 is long past, so the open page must switch to its ended text.
  game.server.push(Protocol.RES_ACTIVITY_LIMIT_SHOP_INFO, { endTime: 1, goodsList: [] });
  await game.reads('活动日期：已结束');
  await game.tap('btn_close');
  expect(site.faults).toEqual([]);
});
