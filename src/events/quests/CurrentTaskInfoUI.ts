import { layout } from '../../engine';
import { button, cover, label, page, picture, plaque, roundButton, STAGE, titleStyle, tray } from '../../ui/parts';

/** The current growth quest with its rewards. */
export class CurrentTaskInfoUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    picture('unpack/common/pathfinder.png', { x: 40, y: 212 }),
    page(30, 446, 690, 560),
    plaque(64, 474, 622, 84),
    label('lab_Name', { x: 84, y: 492, width: 582, align: 'center', text: '成长任务', ...titleStyle(38, '#ffe27a') }),
    label('lab_TaskInfo', { x: 60, y: 586, width: 420, align: 'right', fontSize: 27, bold: true }),
    label('lab_schedule', { x: 490, y: 586, width: 200, fontSize: 27, bold: true }),
    tray(62, 640, 626, 196),
    { type: 'Box', var: 'sprite_Goods', props: { x: 91, y: 680, width: 568, height: 145 } },
    button('btn_Button', '前往', 'teal', { x: 235, y: 858, width: 280, height: 108 }),
    roundButton('btn_close', 'common/btn_close.png', 664, 416, { name: 'btnClose' }),
  ],
}) {}
