import { layout } from '../../engine';
import { button, emptyNote, filter, framedScreen, label, picture, ruleButton, titleStyle, tray } from '../../ui/parts';
import { freeList } from './FreeDragonIcon';

/** Dragons that can be released, and the button of the shop for friendship coins. */
export class BatchFreeUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedScreen('放生'),
    ruleButton(),
    filter('isCheckType', '全部类型,攻击型,防御型,速度型,血量型', { x: 56, y: 208, width: 204 }),
    filter('box_DragonVar', '', { x: 273, y: 208, width: 204, columns: 4 }),
    filter('isCheckReproduce', '繁衍类型,可繁衍,不可繁衍', { x: 490, y: 208, width: 204 }),
    tray(34, 286, 682, 764),
    freeList(51, 306, 720),
    emptyNote('lab_None', '没有可以放生的龙', 680),
    picture('common/plate_teal.png', { x: 60, y: 1084, width: 210, height: 60, sizeGrid: '22,22,26,22' }),
    picture('free/img_klfs_yqd.png', { x: 68, y: 1090, width: 46, height: 46 }),
    label('lab_dragonVal', { x: 118, y: 1094, width: 140, align: 'center', ...titleStyle(27), font: 'digits' }),
    button('btn_dragonShop', '龙之商店', 'teal', { x: 284, y: 1076, width: 190, height: 80 }),
    button('btn_Sure', '放生', 'gold', { x: 488, y: 1070, width: 206, height: 90 }),
  ],
}) {}
