import { layout } from '../../engine';
import { board, card, image, inks, label } from '../../ui/parts';

/** A friend in the list of conversations. The frame marks the selected one. */
export class ChatHeadIconUI extends layout({
  type: 'View',
  props: { width: 176, height: 140 },
  child: [
    card(0, 0, 176, 132),
    image('img_bg', { width: 176, height: 134, skin: 'common/row_due.png', sizeGrid: '40,40,44,40' }),
    image('icon', { x: 12, y: 12, width: 70, height: 72 }),
    { type: 'Clip', var: 'clipGrend', props: { x: 6, y: 6, scaleX: 0.7, scaleY: 0.7, skin: 'common/clip_sex.png' } },
    label('lab_lv', { x: 88, y: 18, width: 78, fontSize: 20 }),
    board(86, 48, 76, 32),
    label('img_state', { x: 86, y: 52, width: 76, align: 'center', fontSize: 19 }),
    label('lab_name', { x: 14, y: 84, width: 148, align: 'center', fontSize: 21, bold: true, color: inks.ink }),
  ],
}) {}
