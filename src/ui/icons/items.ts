import type { Sprite } from '../../engine';
import { ownedCount, type RewardItems } from '../../state';
import { ConfigManager } from '../../tables';
import { type Goods, GoodsIcon } from './GoodsIcon';

/** All items of a message in one list. Items without a count count as one. */
export const itemsOf = ({ goodsList = [], equipList = [], warList = [], eggList = [] }: RewardItems): Goods[] =>
  [...goodsList, ...equipList, ...warList, ...eggList].map((goods) => ({ num: 1, ...goods }));

/** Fills a box with item icons, row by row. Undefined entries leave an empty place. */
export function showItems(
  box: Sprite,
  items: readonly (Goods | undefined)[],
  { columns = items.length, gapX = 0, gapY = 0 } = {},
): GoodsIcon[] {
  for (const icon of [...box.children]) icon.destroy();
  return items.flatMap((item, i) => {
    if (!item) return [];
    const icon = box.addChild(new GoodsIcon());
    icon.setGoodIdData(Number(item.id || item.configId), item);
    icon.x = (i % columns) * (icon.width + gapX);
    icon.y = Math.floor(i / columns) * (icon.height + gapY);
    return icon;
  });
}

/**
 * Shows "owned/needed" in a slot for each material and hides the other slots. Returns whether the player has enough of
 * all.
 */
export function showCost(slots: readonly GoodsIcon[], cost: readonly { id: number; num: number }[]): boolean {
  for (const [i, slot] of slots.entries()) {
    const material = cost[i];
    slot.visible = material !== undefined && ConfigManager.ins.getPropConfig(material.id) !== undefined;
    if (!material) continue;
    slot.setGoodIdData(material.id, material);
    slot.setNumberStr(ownedCount(material.id), material.num);
  }
  return cost.every(({ id, num }) => ownedCount(id) >= num);
}
