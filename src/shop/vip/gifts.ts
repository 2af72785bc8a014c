import { ConfigManager, goodsIn, goodsName, type VipConfig } from '../../tables';

export interface Gift {
  /** Its number in the list. */
  place: number;
  id: number;
  name: string;
  num: number;
}

function contents(treasure: number): Gift[] {
  const { fixedAwards } = ConfigManager.ins.getTreasureConfig(treasure) ?? {};
  return goodsIn(fixedAwards ?? '')
    .filter(({ num }) => num > 0)
    .map(({ id, num }, i) => ({ place: i + 1, id, name: goodsName(id) ?? '', num }));
}

/** The daily gift of a VIP level. */
export const dailyGift = ({ vipDailyTreasure }: VipConfig): Gift[] => contents(vipDailyTreasure);

/** The one-time gift of a VIP level: goods only. */
export const gradeGift = ({ vipPrerogativeTreasure }: VipConfig): Gift[] =>
  contents(vipPrerogativeTreasure).filter(({ id }) => ConfigManager.ins.getPropConfig(id) !== undefined);
