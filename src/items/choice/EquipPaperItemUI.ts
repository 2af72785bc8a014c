/*
 * Lays out a list row with an icon, a name on a board, attribute lines and a button. It holds
 * labels for more than one kind of item, so the code that renders a row has to hide or empty those
 * it does not use. The labels for the set and for the bonus have no `x`, because they follow a
 * text whose width is known only once it is set.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { board, button, image, inks, label, rowSkins, titleStyle } from '../../ui/parts';

const extra = <const I extends number>(i: I) =>
  label(`lab_extPro${i}`, {
    ...{ x: 122 + (i % 2) * 166, y: 69 + Math.floor(i / 2) * 20, width: 160, fontSize: 17, color: inks.value },
  });

/** A row for a blueprint or a piece of equipment. */
export class EquipPaperItemUI extends layout({
  type: 'View',
  props: { width: 600, height: 128 },
  child: [
    image('img_Bg', { width: 600, height: 128, skin: rowSkins.open, sizeGrid: '40,40,44,40' }),
    { type: 'View', runtime: GoodsIcon, var: 'view_Icon', props: { x: 0, y: 19 } },
    {
      type: 'Box',
      var: 'box_Count',
      props: { x: 62, y: 76 },
      child: [
        board(0, 0, 44, 30),
        label('lab_Count', { y: 4, width: 44, align: 'center', ...titleStyle(20), font: 'digits', bold: true }),
      ],
    },
    image('img_NameBg', { x: 112, y: 10, height: 34, skin: 'common/board.png', sizeGrid: '16,18,16,18' }),
    label('lab_PaperName', { x: 124, y: 14, fontSize: 23, bold: true }),
    label('lab_Suit', { y: 17, fontSize: 17, color: inks.quiet }),
    label('lab_attTip', { x: 122, y: 43, fontSize: 21, bold: true }),
    label('lab_BaseProperty', { y: 43, fontSize: 21, bold: true, color: '#1f8d56' }),
    label('lab_MasteryTip', { x: 122, y: 77, width: 320, fontSize: 20 }),
    extra(0),
    extra(1),
    extra(2),
    extra(3),
    button('btn_Chose', '选择', 'jade', { x: 462, y: 28, width: 122, height: 68, name: 'btn_Chose' }),
  ],
}) {}
