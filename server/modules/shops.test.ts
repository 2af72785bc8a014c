/*
 * Plays through the shops as a client on a world with a settable clock that starts at noon:
 * purchases, renewal, paid restocking, unlocking and the mystery merchant's visit. Each test gets
 * a fresh world, and sets attributes on the player directly to reach the state it needs.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { ShopType } from '../../src/core/enums/ShopType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason } from '../Refusal.ts';
import { propOf } from '../rules/bag.ts';
import { clanOf, found } from '../rules/clans.ts';
import { merchantEnd } from '../rules/shops.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const { GOLD, GEMS, ARENA_COIN, VIP, EQUIP_MAKE_LV, SHOP_MYSTERY_END_TIME } = RoleAttributeType;
const { SHOP_ARENA, SHOP_SMELT, SHOP_CLAN, SHOP_BLACK, SHOP_SHADOM } = ShopType;
const DAY = 86_400_000;
/** Row id in `clan_build.xml`. */
const FIRST_SHOP = 11001;
/**
 * Local noon, so that adding two hours stays within the day while adding `DAY` reaches the next.
 */
const NOON = new Date(2026, 5, 1, 12).getTime();

let world: TestWorld;
let ann: TestClient;
let player: Player;

beforeEach(async () => {
  world = await TestWorld.start(NOON);
  ann = await world.enter('ann');
  player = world.playerOf('ann');
});

const look = (id: ShopType) => ann.ask(Protocol.REQ_SHOP_INFO, { id }, Protocol.RES_SHOP_INFO);
const refresh = (id: ShopType) => ann.ask(Protocol.REQ_SHOP_REFRESH, { id }, Protocol.RES_SHOP_INFO);
const set = (type: number, value: number) => world.change('ann', () => player.setAttribute(type, value));

test('an offer is sold at its price until sold out, and renewed the next day', async () => {
  set(ARENA_COIN, 1000);
  const [, , , , line] = (await look(SHOP_ARENA)).goodsList;
  if (!line) throw new Error('the shop is empty');
  // `as const` keeps the pair a tuple, which lets it be spread into `ask` and `refused` with its
  // types.
  const buy = [Protocol.REQ_SHOP_BUY, { id: SHOP_ARENA, goodsId: line.goodsId }] as const;
  // Buys until nothing is left: an offer of 3 must report 2, 1 and 0.
  for (let left = line.buyNum - 1; left >= 0; left--) {
    const { goods } = await ann.ask(...buy, Protocol.RES_SHOP_BUY);
    expect(goods).toMatchObject({ ...line, buyNum: left });
  }
  // The 1000 coins must cover the whole offer, or the loop would fail before the offer is sold
  // out.
  expect(player.attribute(ARENA_COIN)).toBe(1000 - line.maxBuyNum * line.money);
  expect(propOf(player, line.configId)?.num).toBe(line.maxBuyNum * line.num);
  expect(await ann.refused(...buy)).toBe(Reason.SOLD_OUT);

  world.clock.now += DAY;
  // The id is yesterday's. The purchase is answered with the renewed shop instead, and the coins
  // stay as they were.
  const renewed = await ann.ask(...buy, Protocol.RES_SHOP_INFO);
  expect(renewed.goodsList[4]).toMatchObject({ configId: line.configId, buyNum: line.maxBuyNum });
  expect(player.attribute(ARENA_COIN)).toBe(1000 - line.maxBuyNum * line.money);
});

test('without enough money, nothing is bought or spent', async () => {
  // Too little for the first offer; the look afterwards shows that its count is unchanged too.
  set(ARENA_COIN, 59);
  const [line] = (await look(SHOP_ARENA)).goodsList;
  const asked = { id: SHOP_ARENA, goodsId: line?.goodsId ?? 0n };
  expect(await ann.refused(Protocol.REQ_SHOP_BUY, asked)).toBe(Reason.TOO_FEW_ARENA_COINS);
  expect(player.attribute(ARENA_COIN)).toBe(59);
  expect((await look(SHOP_ARENA)).goodsList[0]).toEqual(line);
});

test('restocking costs more each time, and the VIP level limits it', async () => {
  set(VIP, 2);
  set(GEMS, 100);
  const before = await look(SHOP_BLACK);
  expect([before.reNum, before.goodsList.length]).toEqual([0, 6]);
  const spent = [];
  for (let i = 1; i <= 4; i++) {
    const { reNum, goodsList } = await refresh(SHOP_BLACK);
    // Six offers each time, all with different ids.
    expect([reNum, goodsList.length, new Set(goodsList.map(({ goodsId }) => goodsId)).size]).toEqual([i, 6, 6]);
    spent.push(100 - player.attribute(GEMS));
  }
  // Totals after each restocking, so the single prices are 0, 10, 20 and 50. The fifth is refused
  // at VIP level 2.
  expect(spent).toEqual([0, 10, 30, 80]);
  expect(await ann.refused(Protocol.REQ_SHOP_REFRESH, { id: SHOP_BLACK })).toBe(Reason.BOUGHT_ALL);
  expect(await ann.refused(Protocol.REQ_SHOP_REFRESH, { id: SHOP_ARENA })).toBe(Reason.BAD_REQUEST);
});

test("offers are unlocked by the crafting level and the clan's shop", async () => {
  set(EQUIP_MAKE_LV, 1);
  const dearest = Math.max(...(await look(SHOP_SMELT)).goodsList.map(({ money }) => money));
  expect(dearest).toBeLessThanOrEqual(200);

  expect(await ann.refused(Protocol.REQ_SHOP_INFO, { id: SHOP_CLAN })).toBe(Reason.NO_CLAN);
  world.change('ann', () => found(player, '晨曦'));
  const atFirst = (await look(SHOP_CLAN)).goodsList;
  expect(atFirst).toHaveLength(4);
  world.change('ann', () => {
    const clan = clanOf(player);
    // Swaps the shop's row for the next one; the first four offers must stay the same while
    // further ones are added.
    if (clan) clan.buildings = clan.buildings.map((sid) => (sid === FIRST_SHOP ? FIRST_SHOP + 1 : sid));
  });
  const { goodsList } = await look(SHOP_CLAN);
  expect(goodsList.slice(0, 4)).toEqual(atFirst);
  expect(goodsList.length).toBeGreaterThan(4);
});

test('the mystery merchant sells only during a visit', async () => {
  set(SHOP_MYSTERY_END_TIME, 0);
  expect(await ann.refused(Protocol.REQ_SHOP_INFO, { id: SHOP_SHADOM })).toBe(Reason.MERCHANT_GONE);
  set(SHOP_MYSTERY_END_TIME, merchantEnd(NOON));
  expect((await look(SHOP_SHADOM)).goodsList).toHaveLength(6);
  // By two hours after noon the visit set above has ended.
  world.clock.now += 2 * 3_600_000;
  expect(await ann.refused(Protocol.REQ_SHOP_INFO, { id: SHOP_SHADOM })).toBe(Reason.MERCHANT_GONE);
});

test('the daily task counts purchases on the black market', async () => {
  // Plenty of both currencies, so that it doesn't matter which of them the first offer costs.
  set(GOLD, 1_000_000);
  set(GEMS, 10_000);
  const [line] = (await look(SHOP_BLACK)).goodsList;
  await ann.ask(Protocol.REQ_SHOP_BUY, { id: SHOP_BLACK, goodsId: line?.goodsId ?? 0n }, Protocol.RES_SHOP_BUY);
  expect(player.state.today.goals[22]).toBe(1);
});
