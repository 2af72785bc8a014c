import { BagItemType } from '../../core';
import type { Sprite } from '../../engine';
import type { EggInfo, EquipInfo, Goods as Gain, WarInfo } from '../../net';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { type Goods, GoodsIcon } from './GoodsIcon';

export interface Item {
  /** Worked out from the id where it is not given. */
  kind?: BagItemType;
  goods: Goods;
}

/** What a message hands out, in lists of their own. */
export interface Gifts {
  goodsList?: readonly Gain[];
  equipList?: readonly EquipInfo[];
  warList?: readonly WarInfo[];
  eggList?: readonly EggInfo[];
}

/** All gifts in one list; what has no number counts as one. */
export function itemsOf({ goodsList = [], equipList = [], warList = [], eggList = [] }: Gifts): Item[] {
  const items = (kind: BagItemType, list: readonly Goods[]) =>
    list.map((goods) => ({ kind, goods: { num: 1, ...goods } }));
  return [
    ...items(BagItemType.GOODS, goodsList),
    ...items(BagItemType.EQUIP, equipList),
    ...items(BagItemType.WAR_INFO, warList),
    ...items(BagItemType.EGG, eggList),
  ];
}

/** Fills a box with an icon for each item, line by line; what is missing leaves its place empty. */
export function showItems(
  box: Sprite,
  items: readonly (Item | undefined)[],
  { columns = items.length, gapX = 0, gapY = 0 } = {},
): GoodsIcon[] {
  for (const icon of [...box.children]) icon.destroy();
  return items.flatMap((item, i) => {
    if (!item) return [];
    const icon = box.addChild(new GoodsIcon());
    if (item.kind === undefined) icon.setGoodIdData(Number(item.goods.id), item.goods);
    else icon.setData(item.kind, item.goods);
    icon.x = (i % columns) * (icon.width + gapX);
    icon.y = Math.floor(i / columns) * (icon.height + gapY);
    return icon;
  });
}

/** Shows "held/needed" in a slot for each material and hides the other slots. Answers whether the bag holds them all. */
export function showCost(slots: readonly GoodsIcon[], cost: readonly { id: number; num: number }[]): boolean {
  const held = (id: number) => GameDataManager.ins.getBagItemByConfigId(BagItemType.GOODS, id)?.num ?? 0;
  for (const [i, slot] of slots.entries()) {
    const material = cost[i];
    slot.visible = material !== undefined && ConfigManager.ins.getPropConfig(material.id) !== undefined;
    if (!material) continue;
    slot.setData(BagItemType.GOODS, material);
    slot.setNumberStr(held(material.id), material.num);
  }
  return cost.every(({ id, num }) => held(id) >= num);
}
