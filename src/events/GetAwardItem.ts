/*
 * Shows one reward as a row whose skin, title colour, button and claimed mark all follow from a
 * single `Award` state. The goods come from the table entry of a reward box, through `goodsOf`,
 * which other code can use together with `floatAwards`.
 */
import { layout } from '../engine';
import { ConfigManager, goodsIn } from '../tables';
import { floatGains, gainsOf, showItems } from '../ui';
import { button, image, inks, label, row, rowSkins } from '../ui/parts';

/** State of a reward for the player. */
export enum Award {
  UNREACHED,
  CLAIMABLE,
  CLAIMED,
}

/**
 * Needs an entry for each `Award` value, since `updateView` looks the skin up without a fallback.
 */
const rowSkinOf = { [Award.UNREACHED]: rowSkins.open, [Award.CLAIMABLE]: rowSkins.due, [Award.CLAIMED]: rowSkins.done };

/** A reward row: requirement, goods and claim button. */
export class GetAwardItem extends layout({
  type: 'View',
  props: { width: 650, height: 184 },
  child: [
    row('img_row', 650, 184),
    label('lab_title', { x: 30, y: 16, width: 590, fontSize: 25, bold: true }),
    { type: 'Box', var: 'spr_goods', props: { x: 20, y: 51 } },
    button('btn_get', '领取', 'gold', { x: 448, y: 62, width: 176, height: 92 }),
    image('img_get', { x: 536, y: 106, anchorX: 0.5, anchorY: 0.5, skin: 'clan/img_txt_over.png' }),
  ],
}) {
  updateView(title: string, box: number, state: Award): void {
    this.img_row.skin = rowSkinOf[state];
    this.lab_title.text = title;
    this.lab_title.color = state === Award.CLAIMED ? inks.quiet : inks.head;
    // Button and claimed mark share the right side of the row, so exactly one is visible. An
    // unreached reward keeps its button, but disabled: grey and without taps.
    this.btn_get.visible = state !== Award.CLAIMED;
    this.btn_get.disabled = state !== Award.CLAIMABLE;
    this.img_get.visible = state === Award.CLAIMED;
    showItems(this.spr_goods, goodsOf(box));
  }
}

/** Contents of a reward box. */
export const goodsOf = (box: number) => goodsIn(ConfigManager.ins.getTreasureConfig(box)?.fixedAwards ?? '');

/** Floats received goods up the screen. */
export const floatAwards = (goods: ReturnType<typeof goodsIn>, times = 'x'): void =>
  floatGains(gainsOf(goods, { times }));
