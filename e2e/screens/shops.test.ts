/*
 * Buys the first offer in each of seven shops, and tries the black market's refresh and a purchase
 * without gold. `firstLine` reads the offer and the balance from the server, while `buyFirst` taps
 * the matching cell on screen, so both must have the same offer in first place. Each test starts
 * with a new stock of money, which keeps purchases in one test from affecting the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { found } from '../../server/rules/clans.ts';
import { stockOf } from '../../server/rules/shops.ts';
import { RoleAttributeType, ShopType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { GOLD, GEMS, EQUIP_SMELT, ARENA_COIN, CLAN_COIN, EXPEDITION_COIN, DRAGON_FRIENDSHIP_COIN } = RoleAttributeType;
const { LV, MAP_SCENEID, MAP_SCENE_MAX_ID, SHOP_MYSTERY_END_TIME } = RoleAttributeType;
const currencies = [GOLD, GEMS, EQUIP_SMELT, ARENA_COIN, CLAN_COIN, EXPEDITION_COIN, DRAGON_FRIENDSHIP_COIN];
const RICH = 1_000_000;

const game = await Game.shared();
const { site } = game;

beforeEach(async () => {
  const money = Object.fromEntries(currencies.map((currency) => [currency, RICH]));
  // The end time lies an hour ahead on the server's own clock, so the mystery shop is open during
  // the test.
  const grown = { [LV]: 20, [MAP_SCENE_MAX_ID]: 10020, [SHOP_MYSTERY_END_TIME]: game.server.world.now() + 3_600_000 };
  // The player's id in the clan's name keeps the names of repeated runs apart.
  await game.comeBack('buyer', { ...money, ...grown }, (player) => found(player, `集市${player.id}`));
  // Without a gate the idle fight earns nothing, so that only purchases change the money.
  game.change(({ state }) => {
    state.attributes[MAP_SCENEID] = 0;
  });
});

/** First offer of a shop in the server's state. */
function firstLine(shop: ShopType) {
  const { player } = game;
  const line = player && stockOf(player, shop).goodsList[0];
  if (!player || !line) throw new Error('nothing is for sale');
  return { line, money: player.attribute(line.moneyType) };
}

const buyFirst = () => game.tapCell('pan_Items', 0, 'btn_BuyGoods');
const shelf = () => expect.poll(() => site.read('pan_Items', 'array.length'));

test('each of the seven shops sells at the price shown', async () => {
  for (const shop of [1, 2, 3, 4, 5, 6, 7] as const) {
    await site.openScreen('ShopMediator', shop);
    await shelf().toBeGreaterThan(0);
    const { line, money } = firstLine(shop);
    await game.reads(String(line.money));
    // Noted before the purchase, since `line` belongs to the server's state and its count may
    // drop.
    const left = line.buyNum;
    await buyFirst();
    await game.reads('购买成功');
    // Reads the state anew on each poll. An offer at 3,000 with one piece left would have to end
    // at 997,000 and 0.
    const now = () => [firstLine(shop).money, firstLine(shop).line.buyNum];
    await expect.poll(now, { message: ShopType[shop] }).toEqual([money - line.money, left - 1]);
    await expect.poll(() => site.read('pan_Items', 'cellAt(0).lab_BuyCount.text')).toBe(String(left - 1));
  }
  expect(site.faults).toEqual([]);
});

test('the black market can be refreshed, and sells nothing without gold', async () => {
  await game.enter('btnBlackMarket', 'btn_Fresh');
  await game.reads('今日剩余次数: 3');
  await game.reads('免费');
  await game.tap('btn_Fresh');
  await game.reads('今日剩余次数: 2');
  await game.reads('10');

  const { line } = firstLine(ShopType.SHOP_BLACK);
  game.change((player) => {
    Object.assign(line, { moneyType: GOLD, money: 3000 });
    player.setAttribute(GOLD, 0);
  });
  // The offer was changed on the server only. Leaving and entering again makes the client load the
  // new price and currency.
  await game.tap('btn_exit');
  await game.enter('btnBlackMarket', 'btn_Fresh');
  await shelf().toBeGreaterThan(0);
  await buyFirst();
  await game.reads('立即购买');
  // The refused purchase must not use up the single piece on offer.
  expect(firstLine(ShopType.SHOP_BLACK).line.buyNum).toBe(1);
  expect(site.faults).toEqual([]);
});
