/*
 * Shows one result as a card with icon, name and, for high qualities, a glow. Call fill before
 * reading hasGlow, since the quality comes from the icon that showPrize fills.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { image, label, nameStyle } from '../../ui/parts';
import type { Prize } from './hunts';
import { showPrize } from './prizes';

/**
 * At 1.36 the icon's inner point 60, 43 lies on the card's vertical axis, 24 above its centre.
 */
const SIZE = 1.36;
/** The lowest quality with a glow. */
const GLOW_QUALITY = 4;
const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

/** One of ten results, centred on its origin. */
export class PrizeCard extends layout({
  type: 'View',
  child: [
    image('img_shine', middle),
    image('img_card', middle),
    {
      type: 'View',
      runtime: GoodsIcon,
      var: 'goods',
      props: { x: -60 * SIZE, y: -43 * SIZE - 24, scaleX: SIZE, scaleY: SIZE },
    },
    label('lab_Name', { x: -64, y: 63, width: 128, align: 'center', fontSize: 20, ...nameStyle }),
  ],
}) {
  get hasGlow(): boolean {
    return this.goods.qualityInd >= GLOW_QUALITY;
  }

  fill(prize: Prize): void {
    showPrize(this.goods, this.lab_Name, prize);
    const quality = this.goods.qualityInd;
    this.img_card.skin = `gacha/card_${quality}.png`;
    this.img_shine.skin = this.hasGlow ? `gacha/shine_${quality}.png` : '';
  }
}
