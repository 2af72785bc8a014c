import { ConfigManager, goodsIn } from '../tables';
import { floatGains, gainsOf, showItems } from '../ui';
import { button, image, inks, label, row, rowSkins } from '../ui/parts';

/** State of a reward for the player. */
export enum Award {
  UNREACHED,
  CLAIMABLE,
  CLAIMED,
}

/** A reward row: requirement, goods and claim button. */
export const GET_AWARD_ITEM = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 650, height: 184 },
  child: [
    row('img_row', 650, 184),
    label('lab_title', { x: 30, y: 16, width: 590, fontSize: 25, bold: true }),
    { type: 'Box', var: 'spr_goods', props: { x: 20, y: 51 } },
    button('btn_get', '领取', 'gold', { x: 448, y: 62, width: 176, height: 92 }),
    image('img_get', { x: 536, y: 106, anchorX: 0.5, anchorY: 0.5, skin: 'clan/img_txt_over.png' }),
  ],
} as const;

interface GetAwardItem {
  img_row: { skin: string };
  lab_title: { text: string | number | bigint; color: string };
  spr_goods: Parameters<typeof showItems>[0];
  btn_get: { visible: boolean; disabled: boolean };
  img_get: { visible: boolean };
}

const rowSkinOf = { [Award.UNREACHED]: rowSkins.open, [Award.CLAIMABLE]: rowSkins.due, [Award.CLAIMED]: rowSkins.done };

export function drawAward(cell: GetAwardItem, title: string, box: number, state: Award): void {
  cell.img_row.skin = rowSkinOf[state];
  cell.lab_title.text = title;
  cell.lab_title.color = state === Award.CLAIMED ? inks.quiet : inks.head;
  cell.btn_get.visible = state !== Award.CLAIMED;
  cell.btn_get.disabled = state !== Award.CLAIMABLE;
  cell.img_get.visible = state === Award.CLAIMED;
  showItems(cell.spr_goods, goodsOf(box));
}

/** Contents of a reward box. */
export const goodsOf = (box: number) => goodsIn(ConfigManager.ins.getTreasureConfig(box)?.fixedAwards ?? '');

/** Floats received goods up the screen. */
export const floatAwards = (goods: ReturnType<typeof goodsIn>, times = 'x'): void =>
  floatGains(gainsOf(goods, { times }));
