import { HeroAttributeType, RoleAttributeType } from '../../core/enums';
import type { Goods as Gain, ResOffLineAwardInfo } from '../../net';
import { ConfigManager } from '../../tables/ConfigManager';
import type { Goods } from '../../ui';

/** Source of the earnings: time offline, a quick adventure, or a sweep. */
export const ReportKind = { OFFLINE: 1, QUICK: 2, SWEEP: 3 } as const;

/** Lower ids are currencies and experience. */
const FIRST_ITEM = 10000;

function itemOf({ id, num }: Gain): Goods | undefined {
  if (ConfigManager.ins.getPropConfig(id)) return { id, num };
  return ConfigManager.ins.getEquipConfig(id) && { id };
}

export interface Gains {
  gold: bigint;
  /** Experience of the dragons. */
  petExp: bigint;
  /** By cell. An item that the tables don't know leaves its cell empty. */
  items: (Goods | undefined)[];
}

/** Sorts the contents of a report by where they are shown. */
export function gainsOf({ type, goodsList, equipList }: ResOffLineAwardInfo): Gains {
  const amount = (id: number) => goodsList.findLast((gain) => gain.id === id)?.num ?? 0n;
  const items = goodsList.filter(({ id }) => id >= FIRST_ITEM).map(itemOf);
  const equips = type === ReportKind.SWEEP ? equipList : [];
  return {
    gold: amount(RoleAttributeType.GOLD),
    petExp: amount(HeroAttributeType.EXP_PET),
    items: [...items, ...equips],
  };
}
