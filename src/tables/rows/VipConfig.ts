/** A VIP grade of `vip_data.xml`; the grade shown is its `sid` − 1. */
export class VipConfig {
  sid = 0;
  name = '';
  /** All that has to be recharged for the grade. */
  price = 0;
  /** Quick adventures a day. */
  quickTimes = 0;
  /** Sweeps that can be bought a day. */
  sweepTimes = 0;
  arenaBuyTimes = 0;
  shopRefreshTimes = 0;
  buyGoldTimes = 0;
  /** The `treasure.xml` box of each day. */
  vipDailyTreasure = 0;
  /** The `treasure.xml` box of the grade. */
  vipPrerogativeTreasure = 0;
  vipPrerogative = '';

  // The server's own.
  level = 0;

  /** The texts of the grade's privileges. */
  getVipPrerogative(): string[] {
    return this.vipPrerogative.split(',');
  }
}
