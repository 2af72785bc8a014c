import { BagItemType, HeroAttributeType, RoleAttributeType } from '../../core/enums';
import type { Goods as Gain, ResOffLineAwardInfo } from '../../net';
import { EquipVo } from '../../state/values/EquipVo';
import { GoodsVo } from '../../state/values/GoodsVo';
import { ConfigManager } from '../../tables/ConfigManager';
import type { Item } from '../../ui';

/** How the idle fight was paid: for the time away, at once for gems, or for a gate fought again. */
export const ReportKind = { OFFLINE: 1, QUICK: 2, SWEEP: 3 } as const;

/** Ids from here on are items, those below are currencies and experience. */
const FIRST_ITEM = 10000;

function itemOf(gain: Gain): Item | undefined {
  if (ConfigManager.ins.getPropConfig(gain.id)) return { kind: BagItemType.GOODS, goods: new GoodsVo(gain) };
  if (ConfigManager.ins.getEquipConfig(gain.id)) return { kind: BagItemType.EQUIP, goods: { configId: gain.id } };
  return undefined;
}

export interface Gains {
  gold: bigint;
  /** The dragons' experience. */
  petExp: bigint;
  /** In their cells; an item that nobody knows leaves its own empty. */
  items: (Item | undefined)[];
}

/** What a report lists. */
export function gainsOf({ type, goodsList, equipList }: ResOffLineAwardInfo): Gains {
  const amount = (id: number) => goodsList.findLast((gain) => gain.id === id)?.num ?? 0n;
  const items = goodsList.filter(({ id }) => id >= FIRST_ITEM).map(itemOf);
  const equips = type === ReportKind.SWEEP ? equipList : [];
  return {
    gold: amount(RoleAttributeType.GOLD),
    petExp: amount(HeroAttributeType.EXP_PET),
    items: [...items, ...equips.map((info) => ({ kind: BagItemType.EQUIP, goods: new EquipVo().parseBaseData(info) }))],
  };
}
