import { BagItemType, GameConfig } from '../../core';
import type { Label } from '../../engine';
import { EquipVo, HeroVo, WarInfoVo } from '../../state';
import type { GoodsIcon } from '../../ui';
import { inks } from '../../ui/parts';
import type { Prize } from './hunts';

function kindOf(prize: Prize): BagItemType {
  if (prize instanceof HeroVo) return BagItemType.DRAGON;
  if (prize instanceof EquipVo) return BagItemType.EQUIP;
  return prize instanceof WarInfoVo ? BagItemType.WAR_INFO : BagItemType.GOODS;
}

/** Shows a result. Its name is a separate label, because enlarged letters would blur. */
export function showPrize(icon: GoodsIcon, name: Label, prize: Prize): void {
  icon.setData(kindOf(prize), prize, false, true);
  name.text = icon.itemName;
  name.color = GameConfig.QUALITY_COLORS[icon.qualityInd] ?? inks.light;
}
