import { GameConfig } from '../../core';
import type { Label } from '../../engine';
import type { Goods, GoodsIcon } from '../../ui';
import { inks } from '../../ui/parts';

/** Shows a result. Its name is a separate label, because enlarged letters would blur. */
export function showPrize(icon: GoodsIcon, name: Label, prize: Goods): void {
  icon.setGoodIdData(Number(prize.id || prize.configId), prize, false, true);
  name.text = icon.itemName;
  name.color = GameConfig.QUALITY_COLORS[icon.qualityInd] ?? inks.light;
}
