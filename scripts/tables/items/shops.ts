/*
 * Lists the offers of the seven shops and writes them as the `shop` table, one row per shop. Each
 * offer is a tuple that `goodsList` joins with commas, and the offers of a shop are joined with
 * semicolons. Positions carry the meaning, so the order of the values must not change. Shops that
 * restock also write a draw weight for each offer, the others leave it out.
 */
import type { ShopConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { BLUEPRINTS } from './equipment.ts';

/**
 * GOLD and GEMS repeat the values exported by `goods.ts`, so a changed id must be changed in both
 * places.
 */
const GOLD = 102;
const SMELT = 105;
const ARENA = 106;
const CLAN = 107;
const EXPEDITION = 108;
const FRIENDSHIP = 109;
const GEMS = 999;

/**
 * Must match the ids that `props.ts` gives to the fragments, 401071000 plus the species number.
 */
const fragments = (species: number): number => 401071000 + species;

/** Item, count, currency, price, purchase limit, unlock condition and draw weight. */
type Goods = readonly [
  id: number,
  count: number,
  coin: number,
  price: number,
  limit: number,
  opens?: number,
  weight?: number,
];

/** Shops that restock draw their offers by weight. The others always show all. */
const goodsList = (goods: readonly Goods[], isDrawn: boolean): string =>
  goods
    .map(([id, count, coin, price, limit, opens = 0, weight = 1000]) =>
      [id, count, coin, price, limit, opens, ...(isDrawn ? [weight] : [])].join(','),
    )
    .join(';');

/**
 * This shop does not restock, so a weight added here would not be written.
 */
const arena: Goods[] = [
  [fragments(2), 1, ARENA, 60, 5],
  [fragments(11), 1, ARENA, 60, 5],
  [fragments(15), 1, ARENA, 150, 3],
  [fragments(22), 1, ARENA, 150, 3],
  [fragments(28), 1, ARENA, 320, 2],
  [401011002, 5, ARENA, 30, 5],
  [401011003, 3, ARENA, 50, 5],
  [401011004, 2, ARENA, 100, 3],
  [401031001, 10, ARENA, 40, 10],
  [401041001, 5, ARENA, 50, 10],
  [409991003, 1, ARENA, 400, 1],
  [409991103, 1, ARENA, 60, 5],
  [409991104, 1, ARENA, 200, 3],
  [409991201, 1, ARENA, 250, 2],
  [409993001, 1, ARENA, 80, 5],
  [401091001, 1, ARENA, 120, 3],
];

/** Required mastery level of a blueprint, by quality. */
const blueprintGate = [0, 0, 0, 3, 5, 7];
/**
 * Price in SMELT by quality. Like the gate above, it is indexed by quality and needs one entry for
 * each.
 */
const blueprintPrice = [20, 60, 200, 600, 1800, 5000];

/**
 * Better blueprints cost more, open later and are drawn less often. Quality 0 has weight 1000,
 * quality 3 costs 600 with gate 3 and weight 600, and quality 5 has weight 200. A further quality
 * would bring the weight down to 0.
 */
const smelt: Goods[] = [
  ...BLUEPRINTS.map(
    ({ sid, quality }): Goods => [
      sid,
      1,
      SMELT,
      blueprintPrice[quality] ?? 0,
      1,
      blueprintGate[quality],
      1200 - 200 * quality,
    ],
  ),
  [401021001, 10, SMELT, 30, 3],
  [401021002, 5, SMELT, 40, 3],
  [401021003, 10, SMELT, 80, 3, 3],
  [401021004, 5, SMELT, 100, 3, 3],
  [401021005, 10, SMELT, 200, 3, 5],
  [401021006, 5, SMELT, 250, 3, 5],
  [401021007, 10, SMELT, 500, 3, 7],
  [401021008, 5, SMELT, 600, 3, 7],
];

/** Each level of the clan shop unlocks two more offers. */
const clan: Goods[] = [
  [401011002, 5, CLAN, 50, 5, 0],
  [401031001, 10, CLAN, 80, 5, 0],
  [401041001, 5, CLAN, 100, 5, 1],
  [fragments(5), 1, CLAN, 120, 5, 1],
  [409993001, 1, CLAN, 150, 3, 2],
  [401091001, 1, CLAN, 200, 3, 2],
  [fragments(14), 1, CLAN, 250, 3, 3],
  [409991103, 2, CLAN, 200, 3, 3],
  [401011004, 3, CLAN, 260, 3, 4],
  [409991201, 1, CLAN, 450, 2, 4],
  [fragments(23), 1, CLAN, 500, 2, 5],
  [409991003, 1, CLAN, 800, 1, 5],
  [409991104, 2, CLAN, 700, 2, 6],
  [fragments(29), 1, CLAN, 1200, 1, 6],
];

/**
 * Offers are priced in GOLD or GEMS, so the third value of each one matters here and the shop row
 * passes 0 as `moneyType`. To set a weight, the unlock condition before it must be written out
 * too, even when it is 0.
 */
const black: Goods[] = [
  [401011001, 10, GOLD, 3000, 1],
  [401011002, 5, GOLD, 6000, 1],
  [401011003, 3, GOLD, 12000, 1],
  [401011004, 2, GOLD, 30000, 1, 0, 600],
  [401021001, 10, GOLD, 5000, 1],
  [401021002, 5, GOLD, 8000, 1],
  [401021003, 10, GOLD, 16000, 1],
  [401021004, 5, GOLD, 20000, 1],
  [401031001, 5, GOLD, 10000, 1],
  [401031001, 20, GEMS, 40, 1],
  [401041001, 3, GOLD, 15000, 1],
  [401041001, 20, GEMS, 60, 1],
  [fragments(9), 2, GOLD, 20000, 1],
  [fragments(10), 2, GOLD, 20000, 1],
  [fragments(4), 2, GOLD, 40000, 1],
  [fragments(6), 2, GOLD, 60000, 1, 0, 700],
  [fragments(16), 2, GEMS, 40, 1],
  [fragments(12), 2, GEMS, 50, 1],
  [fragments(18), 1, GEMS, 60, 1, 0, 600],
  [409991102, 5, GOLD, 12000, 1],
  [409991103, 2, GEMS, 50, 1, 0, 600],
  [409991104, 1, GEMS, 80, 1, 0, 600],
  [409991003, 1, GEMS, 150, 1, 0, 400],
  [409991201, 1, GEMS, 100, 1, 0, 400],
  [409993001, 2, GEMS, 40, 1],
  [401091003, 1, GEMS, 220, 1, 0, 300],
];

/**
 * Weights count against the default of 1000, so the fragment of species 30 with 300 has less than
 * a third of the weight of an ordinary offer.
 */
const expedition: Goods[] = [
  [fragments(7), 1, EXPEDITION, 60, 1],
  [fragments(13), 1, EXPEDITION, 60, 1],
  [fragments(17), 1, EXPEDITION, 150, 1],
  [fragments(20), 1, EXPEDITION, 150, 1],
  [fragments(21), 1, EXPEDITION, 150, 1],
  [fragments(25), 1, EXPEDITION, 320, 1, 0, 600],
  [fragments(27), 1, EXPEDITION, 320, 1, 0, 600],
  [fragments(30), 1, EXPEDITION, 600, 1, 0, 300],
  [401011003, 5, EXPEDITION, 80, 1],
  [401011004, 3, EXPEDITION, 120, 1],
  [401021005, 5, EXPEDITION, 80, 1],
  [401021006, 3, EXPEDITION, 100, 1],
  [401031001, 20, EXPEDITION, 90, 1],
  [401041001, 10, EXPEDITION, 100, 1],
  [409991003, 1, EXPEDITION, 400, 1, 0, 500],
  [409991104, 1, EXPEDITION, 200, 1, 0, 600],
  [409991201, 1, EXPEDITION, 250, 1, 0, 600],
  [409993001, 2, EXPEDITION, 140, 1],
];

/**
 * The first two offers are S fragments from `props.ts`, for species 31 and 3.
 */
const mystery: Goods[] = [
  [401079902, 1, GEMS, 300, 1, 0, 300],
  [401079903, 1, GEMS, 260, 1, 0, 300],
  [fragments(26), 2, GEMS, 160, 1],
  [fragments(31), 1, GEMS, 180, 1, 0, 600],
  [401011005, 2, GEMS, 90, 1],
  [401011006, 1, GEMS, 120, 1, 0, 600],
  [409991003, 2, GEMS, 240, 1],
  [409991105, 2, GEMS, 260, 1, 0, 600],
  [409991201, 3, GEMS, 240, 1],
  [409993001, 5, GEMS, 90, 1],
  [401141111, 1, GEMS, 1200, 1, 0, 200],
  [401091003, 3, GEMS, 600, 1],
];

/** This currency is earned by releasing dragons. */
const dragon: Goods[] = [1, 2, 3, 8, 9, 10, 11, 12, 14, 15, 16, 18, 19, 22, 24, 26].map(
  (species, index): Goods => [
    fragments(species),
    1,
    FRIENDSHIP,
    [30, 30, 400, 60, 15, 15, 30, 60, 120, 120, 30, 120, 120, 120, 400, 400][index] ?? 30,
    1,
  ],
);
// Added after the mapping because it has no species, and before `shop` is built, which turns the
// list into text. The prices above are matched to the species by position: the third species, 3,
// costs 400. Inserting a species therefore needs a price at the same place, or all later prices
// shift.
dragon.push([409993001, 1, FRIENDSHIP, 50, 1]);

/**
 * `isRefresh` decides three columns together: the flag itself, a group of 6 offers instead of 0,
 * and whether weights are written. The first arena offer becomes 401071002,1,106,60,5,0 without a
 * weight, while the fragment of species 9 in the restocking shop 4 becomes
 * 401071009,2,102,20000,1,0,1000.
 */
const shopRow = (sid: number, moneyType: number, goods: readonly Goods[], isRefresh: 0 | 1, isNeed: 0 | 1 = 0) => ({
  sid,
  isRefresh,
  moneyType,
  isNeed,
  groupNum: isRefresh ? 6 : 0,
  goodsList: goodsList(goods, isRefresh === 1),
});

/**
 * `moneyType` is the common currency of a shop's offers, or 0 for shops 4 and 6. Only the clan
 * shop sets `isNeed`; its unlock conditions run from 0 to 6.
 */
export const shop = table<ShopConfig>('shop', [
  shopRow(1, ARENA, arena, 0),
  shopRow(2, SMELT, smelt, 1),
  shopRow(3, CLAN, clan, 0, 1),
  shopRow(4, 0, black, 1),
  shopRow(5, EXPEDITION, expedition, 1),
  shopRow(6, 0, mystery, 1),
  shopRow(7, FRIENDSHIP, dragon, 1),
]);
