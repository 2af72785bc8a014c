/*
 * Lays out the daily task screen: an activity bar with four chests above a scrolling list of
 * tasks. The chests come from one helper and the list repeats a single row template, whose parts
 * QuestMediator fills. The bar's fill has no width here because the mediator sets it from the
 * share of points, up to BAR. At 576 it ends at x 641, leaving the same 5 pixels as on the left.
 */
import { layout } from '../../engine';
import {
  backdrop,
  button,
  emptyNote,
  FREE,
  image,
  inks,
  label,
  page,
  picture,
  roundButton,
  row,
  STAGE,
  screenTitle,
  titleStyle,
  tray,
  well,
} from '../../ui/parts';

/** Width of the full activity bar. */
export const BAR = 576;
/**
 * Resting height of the chests. The hop animation returns to this value, so layout and movement
 * must share it.
 */
export const BOX_Y = 224;

/**
 * The literal type of `i` keeps names such as clip_box0 exact, so they can become typed fields.
 * Chest 0 is centred on x 205 and the others follow at 350, 495 and 640. Skins count from 1, so
 * chest 0 uses clip_bx1.
 */
const box = <const I extends number>(i: I) => {
  const x = 60 + (i + 1) * 145;
  return [
    image(`img_boxBg${i}`, { x: x - 68, y: 208, skin: 'clan/img_bg_ghgx.png' }),
    {
      type: 'Clip',
      var: `clip_box${i}`,
      props: { x: x - 46, y: BOX_Y, skin: `clan/clip_bx${i + 1}.png`, index: 1, mouseEnabled: true },
    },
    label(`lab_num${i}`, {
      ...{ x: x - 50, y: 338, width: 100, align: 'center' },
      ...{ ...titleStyle(25), font: 'digits', bold: true },
    }),
  ] as const;
};

/**
 * The template for a task row. Its named parts are reached through the cell, not through the view.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 662, height: 124 },
  child: [
    row('img_row', 662, 124),
    label('lblDesc', { x: 28, y: 20, width: 300, fontSize: 27, font: 'title' }),
    label('lab_progress', { x: 330, y: 24, width: 136, align: 'right', fontSize: 21, bold: true }),
    well(24, 66, 168, 36),
    picture('common/star.png', { x: 25, y: 66, width: 34, height: 34 }),
    label('lab_Active', { x: 64, y: 74, width: 122, fontSize: 19 }),
    well(204, 66, 262, 36),
    picture('common/exp.png', { x: 205, y: 66, width: 34, height: 34 }),
    label('lab_exp', { x: 244, y: 74, width: 216, fontSize: 19 }),
    button('btnGo', '前往', 'teal', { x: 486, y: 20, width: 154, height: 82 }),
    image('img_finish', { x: 562, y: 60, anchorX: 0.5, anchorY: 0.5, skin: 'clan/img_txt_over.png' }),
  ],
} as const;

/** Daily tasks, and chests for activity points. */
export class QuestViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    backdrop,
    page(14, 132, 722, FREE.y + FREE.height - 132),
    tray(40, 196, 670, 186),
    picture('common/bar.png', { x: 60, y: 302, width: 586, height: 30, sizeGrid: '14,15,14,15' }),
    image('img_Fill', { x: 65, y: 307, height: 20, skin: 'common/bar_jade.png', sizeGrid: '9,10,9,10' }),
    ...box(0),
    ...box(1),
    ...box(2),
    ...box(3),
    {
      type: 'List',
      var: 'listItem',
      props: { x: 44, y: 384, width: 662, height: 788, spaceY: 8, vScrollBarSkin: '' },
      child: [ROW],
    },
    emptyNote('lab_None', '', 840),
    ...screenTitle('每日任务'),
    roundButton('btnBack', 'common/btn_close.png', 664, 118, { name: 'btnClose' }),
  ],
}) {}

/**
 * Derived from the layout, so the type follows changes to ROW.
 */
export type TaskRow = QuestViewUI['listItem']['cells'][number];

/**
 * Claimed rows fade to the quiet ink whatever colour they would otherwise have.
 */
export const inkOf = (isDone: boolean, color: string): string => (isDone ? inks.quiet : color);
