/*
 * Checks the rules for offers and reports without opening a screen: limits, bonus and prices for
 * quick adventures and sweeps, and how the contents of a report are sorted. The expected numbers
 * depend on the tables loaded from disk before the tests, so a change to those tables can require
 * new numbers here.
 */
import { beforeAll, expect, test } from 'vitest';
import type { ResOffLineAwardInfo } from '../../net/messages';
import { PlayerData } from '../../state/PlayerData';
import { tablesFromDisk } from '../../tables/fromDisk';
import { quickAdventure, sweepOffer } from './offers';
import { gainsOf } from './report';

beforeAll(() => {
  tablesFromDisk();
});

/**
 * Fields that a case leaves out keep the values of a new `PlayerData`.
 */
const player = (known: Partial<PlayerData>) => Object.assign(new PlayerData(), known);

// The bonus follows the total over all days and stops at its limit: 37 adventures give 37 minutes,
// but 200 give only 120. `left` follows today's count: VIP row 4 allows 5, so after two there are
// 3.
test.each([
  { name: 'a new player', known: {}, offer: { extra: 0, left: 2, price: 0 } },
  {
    name: 'the third of a day, after 37 in all',
    known: { vipId: 4n, fightSpeedNum: 2n, fightSpeedTotalNum: 37n },
    offer: { extra: 37, left: 3, price: 20 },
  },
  {
    name: 'beyond the price list and the bonus limit',
    known: { vipId: 16n, fightSpeedNum: 10n, fightSpeedTotalNum: 200n },
    offer: { extra: 120, left: 7, price: 500 },
  },
  { name: 'none left', known: { vipId: 1n, fightSpeedNum: 2n }, offer: { extra: 0, left: 0, price: 20 } },
])('quick adventure: $name', ({ known, offer }) => {
  expect(quickAdventure(player(known))).toEqual(offer);
});

// `vipId` is one above the level, so 4n stands for VIP 3. Row 16 has no successor and serves as
// its own next, with 16 - 9 = 7 sweeps left.
test.each([
  {
    name: 'VIP 3 with two bought',
    known: { vipId: 4n, sweepBuyNum: 2n },
    offer: { vip: 3, bought: 2, limit: 4, left: 2, price: 50, nextVip: 4, nextLimit: 5 },
  },
  {
    name: 'the highest VIP level, which has no next, past the price list',
    known: { vipId: 16n, sweepBuyNum: 9n },
    offer: { vip: 15, bought: 9, limit: 16, left: 7, price: 500, nextVip: 15, nextLimit: 16 },
  },
])('sweeps: $name', ({ known, offer }) => {
  expect(sweepOffer(player(known))).toEqual(offer);
});

const MEAT = 401011001;
const SCARF = 414100011;
/**
 * Type 1 is the default, so `equipList` counts only in a case that sets type 3.
 */
const report = (fields: object) =>
  ({ type: 1, offTime: 0, sceneId: 0, goodsList: [], equipList: [], warList: [], ...fields }) as ResOffLineAwardInfo;
const gain = (id: number, num = 1n) => ({ id, num });

// Ids below 10000 get no cell: 102 ends up as gold, 103 as pet experience, and 101 and 999 appear
// nowhere.
test.each([
  { name: 'nothing', fields: {}, gold: 0n, petExp: 0n, cells: [] },
  {
    name: 'currencies beside items; the player’s experience and gems are not listed',
    fields: { goodsList: [gain(101, 5n), gain(102, 70n), gain(MEAT, 2n), gain(103, 8n), gain(999, 3n)] },
    gold: 70n,
    petExp: 8n,
    cells: [[MEAT, 2n]],
  },
  {
    name: 'an unknown item leaves its cell empty, equipment among the goods has no count',
    fields: { goodsList: [gain(409999999), gain(SCARF), gain(MEAT)] },
    gold: 0n,
    petExp: 0n,
    cells: [undefined, [SCARF, undefined], [MEAT, 1n]],
  },
  {
    name: 'a sweep’s equipment after its goods',
    fields: { type: 3, goodsList: [gain(MEAT)], equipList: [{ configId: SCARF }] },
    gold: 0n,
    petExp: 0n,
    cells: [
      [MEAT, 1n],
      [SCARF, undefined],
    ],
  },
])('a report of $name', ({ fields, gold, petExp, cells }) => {
  const gains = gainsOf(report(fields));
  expect([gains.gold, gains.petExp]).toEqual([gold, petExp]);
  // Equipment among the goods has an `id`, but a sweep's equipment has a `configId`. An unknown
  // item must stay undefined in its place, so that the cells after it do not shift.
  expect(gains.items.map((item) => item && [item.id || item.configId, item.num])).toEqual(cells);
});
