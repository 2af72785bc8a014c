import { RoleAttributeType } from '../../core';
import { ConfigManager, goodsIn, type VipConfig } from '../../tables';

export interface Gift {
  /** In the treasure's list. */
  place: number;
  id: number;
  name: string;
  num: number;
}

const coins: Partial<Record<number, string>> = {
  [RoleAttributeType.EXP_HERO]: '角色经验',
  [RoleAttributeType.GOLD]: '金贝',
  [RoleAttributeType.GEMS]: '钻石',
};

function contents(treasure: number): Gift[] {
  const { fixedAwards } = ConfigManager.ins.getTreasureConfig(treasure) ?? {};
  return goodsIn(fixedAwards ?? '')
    .filter(({ num }) => num > 0)
    .map(({ id, num }, i) => {
      const name = coins[id] ?? ConfigManager.ins.getPropConfig(id)?.name ?? '';
      return { place: i + 1, id, name, num };
    });
}

/** What a VIP level brings each day. */
export const dailyGift = ({ vipDailyTreasure }: VipConfig): Gift[] => contents(vipDailyTreasure);

/** What it brings once: goods only. */
export const gradeGift = ({ vipPrerogativeTreasure }: VipConfig): Gift[] =>
  contents(vipPrerogativeTreasure).filter(({ id }) => ConfigManager.ins.getPropConfig(id) !== undefined);
