/*
 * Describes the layout of the clan's task screen: a header with activity points, progress bar and
 * four chests, and below it the list of tasks. `ClanTaskMediator` sets the texts, the width of the
 * bar and the places of the chests, so the tree alone does not give the final picture.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  image,
  inks,
  label,
  page,
  picture,
  roundButton,
  STAGE,
  screenTitle,
  tray,
  words,
} from '../../ui/parts';
import { chest } from '../chest';
import { digits, light, value } from '../parts';

/**
 * The full extent of the progress bar, shared with the mediator, which scales the fill and places
 * the chests by it. The frame runs from 66 to 654, which leaves 6 on either side.
 */
export const BAR = { x: 72, width: 576 } as const;
/**
 * With the gap of 10 a row takes 138, so the list's height of 690 shows five rows.
 */
const ROW = { width: 620, height: 128 } as const;
const SIZE = 0.78;
const baseY = 274;

/**
 * In a task's row, `btnGo` and `img_state` share one place and are shown in turn. The caption
 * `lab_roleExp` has a name, unlike the other captions, because it is hidden together with its
 * value.
 */
export class ClanTaskViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 1040),
    ...screenTitle('部落任务'),
    tray(30, 204, 690, 228),
    words('当前活跃度:', { x: 66, y: 238, color: '#e7da9c' }),
    label('lab_now_active', { x: 198, y: 226, width: 120, fontSize: 40, ...digits, ...light, color: '#ffe27a' }),
    picture('common/progress.png', { x: 66, y: 352, width: 588, height: 34, sizeGrid: '14,15,14,15' }),
    image('progress_Bar', { x: BAR.x, y: 358, height: 22, skin: 'common/bar_gold.png', sizeGrid: '9,10,9,10' }),
    chest('img_box_0', baseY, SIZE),
    chest('img_box_1', baseY, SIZE),
    chest('img_box_2', baseY, SIZE),
    chest('img_box_3', baseY, SIZE),
    {
      type: 'List',
      var: 'listItem',
      props: { x: 65, y: 452, width: ROW.width, height: 690, spaceY: 10, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: ROW,
          child: [
            image('ground', { skin: 'clan/task.png' }),
            image('img_icon', { x: 14, y: 17 }),
            label('lblDesc', { x: 112, y: 18, width: 336, fontSize: 26, bold: true }),
            ...value('lab_schedule', '进度：', 116, 74, 50, { width: 44, color: inks.value }),
            ...value('lab_Active', '活跃度:', 214, 74, 64, { width: 36, color: '#b4560c' }),
            label('lab_roleExp', { x: 316, y: 75, fontSize: 18, color: inks.quiet, text: '角色经验:' }),
            label('lab_exp', { x: 396, y: 72, width: 48, fontSize: 20, color: inks.value, ...digits }),
            button('btnGo', '领取', 'gold', { x: 452, y: 22, width: 154, height: 78 }),
            image('img_state', { x: 526, y: 62, anchorX: 0.5, anchorY: 0.5, skin: 'clan/img_txt_over.png' }),
          ],
        },
      ],
    },
    roundButton('btnBack', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ],
}) {}

/**
 * The type of one task row, derived from the layout so that `drawTask` is checked against it.
 */
export type TaskRow = ClanTaskViewUI['listItem']['cells'][number];
