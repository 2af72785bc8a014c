/*
 * Builds two tables: the VIP levels and the recharge offers. A VIP row is worked out from its
 * position in LEVELS, which serves as the level, so an entry inserted in the middle renumbers
 * those after it and shifts their limits and treasure ids. The offers need nothing but a list of
 * prices.
 */
import type { PayConfig, VipConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';

/** Total recharge for the VIP levels 0 to 15, and gold exchanges per day. */
const LEVELS: readonly (readonly [price: number, goldExchanges: number])[] = [
  [0, 5],
  [6, 20],
  [18, 30],
  [100, 40],
  [200, 50],
  [500, 60],
  [1000, 70],
  [2000, 80],
  [5000, 90],
  [10000, 100],
  [15000, 110],
  [20000, 120],
  [25000, 150],
  [30000, 200],
  [40000, 250],
  [50000, 300],
];

function vipRow([price, buyGoldTimes]: readonly [number, number], level: number) {
  const limits = {
    quickTimes: level + 2,
    sweepTimes: level + 1,
    arenaBuyTimes: level + 1,
    shopRefreshTimes: level + 3,
    buyGoldTimes,
  };
  // The last level leaves the running treasure numbers: 6 + 15 would be 21, which level 0 already
  // has as its prerogative (21 + 0), so it takes 63 and 64. Appending a level 16 would move this
  // exception there and give level 15 the 21.
  const last = level === LEVELS.length - 1;
  const privileges = [
    level === 0 ? '所有玩家都能享受以下特权' : `累计充值${price}元即可享受以下特权`,
    `1.每日可快速冒险${limits.quickTimes}次`,
    `2.每日可购买扫荡${limits.sweepTimes}次`,
    `3.每日可购买竞技场挑战${limits.arenaBuyTimes}次`,
    `4.每日可刷新商店${limits.shopRefreshTimes}次`,
    `5.每日可用钻石兑换金贝${buyGoldTimes}次`,
    lockPrivilege(level),
    `7.每日可领取VIP${level}每日礼包`,
  ];
  return {
    sid: level + 1,
    name: `VIP${level}`,
    level,
    price,
    ...limits,
    vipDailyTreasure: last ? 63 : 6 + level,
    vipPrerogativeTreasure: last ? 64 : 21 + level,
    vipPrerogative: privileges.join(','),
  };
}

function lockPrivilege(level: number): string {
  if (level < 1) return '6.繁衍时可预览后代的资质';
  return level < 3 ? '6.繁衍时可锁定1项属性和1只宠物的技能' : '6.繁衍时最多可锁定2项属性和1只宠物的技能';
}

export const vipData = table<VipConfig>('vip_data', LEVELS.map(vipRow));

/**
 * The price is also the sid, so a price may occur only once. 6 gives 60 gems, 648 gives 6480.
 */
export const pay = table<PayConfig>(
  'pay',
  [6, 18, 30, 68, 98, 128, 198, 328, 648].map((price) => ({
    sid: price,
    type: 0,
    gems: price * 10,
    product_id: `com.kbx.orv.store${price}`,
  })),
);
