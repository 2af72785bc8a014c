import { HeroAttributeType, RoleAttributeType } from '../../core/enums';
import type { Goods as Gain, ResOffLineAwardInfo } from '../../net';
import { ConfigManager } from '../../tables/ConfigManager';
import type { Goods } from '../../ui';

/** How the idle fight was paid: for the time away, at once for gems, or for a gate fought again. */
export const ReportKind = { OFFLINE: 1, QUICK: 2, SWEEP: 3 } as const;

/** Ids from here on are items, those below are currencies and experience. */
const FIRST_ITEM = 10000;

function itemOf({ id, num }: Gain): Goods | undefined {
  if (ConfigManager.ins.getPropConfig(id)) return { id, num };
  return ConfigManager.ins.getEquipConfig(id) && { id };
}

export interface Gains {
  gold: bigint;
  /** The dragons' experience. */
  petExp: bigint;
  /** In their cells; an item that nobody knows leaves its own empty. */
  items: (Goods | undefined)[];
}

/** What a report lists. */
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
