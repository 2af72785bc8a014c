/** A VIP level, from `vip_data.xml`. The displayed level is `sid` − 1. */
export class VipConfig {
  sid = 0;
  name = '';
  /** Total recharge required. */
  price = 0;
  /** Quick adventures per day. */
  quickTimes = 0;
  /** Sweeps that can be bought per day. */
  sweepTimes = 0;
  arenaBuyTimes = 0;
  shopRefreshTimes = 0;
  buyGoldTimes = 0;
  /** Row id in `treasure.xml` of the daily gift. */
  vipDailyTreasure = 0;
  /** Row id in `treasure.xml` of the level's gift. */
  vipPrerogativeTreasure = 0;
  vipPrerogative = '';

  // Used only by the server.
  level = 0;

  /** Texts describing the privileges. */
  getVipPrerogative(): string[] {
    return this.vipPrerogative.split(',');
  }
}
