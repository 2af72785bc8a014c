import { layout } from '../../engine';
import { board, button, emptyNote, framedWindow, image, inks, label, slab } from '../../ui/parts';

const digits = { font: 'digits', bold: true } as const;

const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { width: 606, height: 118 },
  child: [
    slab(0, 0, 606, 118),
    image('img_DefState', { x: 16, y: 14, scaleX: 0.8, scaleY: 0.8 }),
    label('lab_Name', { x: 154, y: 18, width: 220, fontSize: 25, bold: true }),
    label('lab_time', { x: 20, y: 70, width: 250, fontSize: 21, color: inks.quiet }),
    board(272, 62, 204, 42),
    label('lab_Rank', { x: 284, y: 70, width: 98, color: inks.light, bold: true }),
    image('img_rankArrows', { x: 386, y: 73, width: 19, height: 21 }),
    label('lab_RankChange', { x: 408, y: 70, width: 62, ...digits }),
    button('btn_PlayBack', '回放', 'teal', { x: 484, y: 26, width: 108, height: 64 }),
  ],
} as const;

/** How the player's defences went. */
export class FightLogUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('防守日志', 682, 920),
    {
      type: 'List',
      var: 'list_Logs',
      props: { x: 72, y: 270, width: 606, height: 816, spaceY: 10, vScrollBarSkin: '' },
      child: [ROW],
    },
    emptyNote('lab_NoneLog', '', 740),
  ],
}) {}
