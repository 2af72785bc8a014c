import type { EquipPaperItemUI } from './EquipPaperItemUI';

/** Left edge of the row's button. */
const BUTTON_X = 454;

/** Shows the name on a board that fits its width, followed by the set's name. */
export function showRowName(row: EquipPaperItemUI, name: string, color: string, set: string | undefined): void {
  row.lab_PaperName.text = name;
  row.lab_PaperName.color = color;
  row.img_NameBg.width = row.lab_PaperName.textWidth + 24;
  row.lab_Suit.text = set ? `(套装:${set})` : '';
  row.lab_Suit.x = row.img_NameBg.x + row.img_NameBg.width + 6;
  row.lab_Suit.width = BUTTON_X - row.lab_Suit.x;
}
