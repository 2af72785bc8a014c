import type { EquipPaperItemUI } from './EquipPaperItemUI';

/** Where the button begins. */
const RIGHT = 454;

/** The name on its board, as wide as it has to be, and the set behind it. */
export function showRowName(row: EquipPaperItemUI, name: string, color: string, set: string | undefined): void {
  row.lab_PaperName.text = name;
  row.lab_PaperName.color = color;
  row.img_NameBg.width = row.lab_PaperName.textWidth + 24;
  row.lab_Suit.text = set ? `(套装:${set})` : '';
  row.lab_Suit.x = row.img_NameBg.x + row.img_NameBg.width + 6;
  row.lab_Suit.width = RIGHT - row.lab_Suit.x;
}
