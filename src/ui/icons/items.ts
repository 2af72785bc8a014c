import type { Sprite } from '../../engine';
import { ownedCount, type RewardItems } from '../../state';
import { ConfigManager } from '../../tables';
import { type Goods, GoodsIcon } from './GoodsIcon';

/** All that a message hands out, in one list; what has no number counts as one. */
export const itemsOf = ({ goodsList = [], equipList = [], warList = [], eggList = [] }: RewardItems): Goods[] =>
  [...goodsList, ...equipList, ...warList, ...eggList].map((goods) => ({ num: 1, ...goods }));

/**
 * Fills a box with an icon for each of the items, line by line: goods, currencies, equipment, eggs and dragons in any mix.
 * What is missing leaves its place empty.
 */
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

/** Shows "held/needed" in a slot for each material and hides the other slots. Answers whether the player has them all. */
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
