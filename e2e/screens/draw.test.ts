/*
 * Buys hunts on the page and compares the server's numbers of dragons and gems with those from
 * before. The purse holds 280 + 2680 = 2960 gems, so one payment too many or too few shows in the
 * balance. After a purchase `confirmDragons` has to clear the new dragons before the buttons can
 * be used again.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { GEMS, GOLD, GACHA_GEMS_FREE_NUM, GACHA_GEMS_FREE_TIME, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

/** Enough for a single hunt and a hunt for ten. */
const MONEY = 280 + 2680;

beforeEach(() =>
  game.comeBack('hunter', { [GEMS]: MONEY, [GOLD]: 0, [GACHA_GEMS_FREE_NUM]: 1, [MAP_SCENE_MAX_ID]: 10010 }),
);

const dragons = () => game.player?.state.pets.length ?? 0;
const gems = () => game.player?.attribute(GEMS);

/** Confirms each new dragon until the hunt's buttons are back. */
async function confirmDragons(count: number): Promise<void> {
  // Dragons are confirmed one by one, so the caller has to pass the exact number drawn.
  for (let i = 0; i < count; i++) await game.tap('btnGetSure');
  await game.sees('btnAgain');
}

test('repeated taps on a slow connection pay for one hunt', async () => {
  const before = dragons();
  const { world } = game.server;
  // Puts the free hunt an hour ahead, so that this hunt costs 280. Without it the first hunt would
  // be free, as in the next test.
  game.change((player) => player.setAttribute(GACHA_GEMS_FREE_TIME, world.now() + 3_600_000));
  await game.enter('btnHunting', 'btnBuyOne');
  await game.reads('280');
  // All three taps happen while the answers are held back, so the page can't yet know that the
  // first one succeeded.
  await game.holdAnswers(async () => {
    for (let i = 0; i < 3; i++) await game.tap('btnBuyOne');
  });
  await confirmDragons(1);
  expect([dragons(), gems()]).toEqual([before + 1, MONEY - 280]);
  expect(site.faults).toEqual([]);
});

test('single hunts and a hunt for ten bring dragons until the gems run out', async () => {
  const before = dragons();
  await game.enter('btnHunting', 'btnBuyOne');
  await game.reads('本次必得');
  await game.reads('本次免费');
  await game.tap('btnBuyOne');
  await confirmDragons(1);
  expect([dragons(), gems()]).toEqual([before + 1, MONEY]);

  game.change((player) => player.setAttribute(GACHA_GEMS_FREE_NUM, 1));
  await game.tap('btnAgain');
  // The old button has to go first, because `confirmDragons` takes its return as the sign that the
  // hunt is over.
  await game.misses('btnAgain');
  await confirmDragons(1);
  expect([dragons(), gems()]).toEqual([before + 2, 2680]);
  await game.tap('btnSure');

  game.change((player) => player.setAttribute(GACHA_GEMS_FREE_NUM, 4));
  await game.tap('btnBuyTen');
  // An empty purse shows that the server has handled the purchase, so the dragons can be counted.
  await expect.poll(gems).toBe(0);
  // A hunt for ten may bring fewer than ten dragons, so the number is derived: with 3 at the start
  // and 12 now, 12 - 3 - 2 gives 7.
  const drawn = dragons() - before - 2;
  expect(drawn).toBeGreaterThan(0);
  await confirmDragons(drawn);
  await game.tap('btnAgain');
  await game.reads('立即充值');
  await game.sees('btnHome');
  expect([dragons(), gems()]).toEqual([before + 2 + drawn, 0]);
  expect(site.faults).toEqual([]);
});
