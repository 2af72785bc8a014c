import { layout } from '../../engine';
import { button, inks, label, picture, roundButton, titleStyle, words } from '../../ui/parts';

/** The challenger's countdown. */
export class PKApplyTimeViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 470 },
  child: [
    picture('common/img_bg6deep.png', { width: 750, height: 352, sizeGrid: '26,26,26,26' }),
    picture('unpack/pk/waiting.png', { y: -150 }),
    picture('pk/img_bg_pkdjs.png', { x: 375, y: 30, anchorX: 0.5 }),
    { type: 'Sprite', var: 'sprTime', props: { x: 375, y: 106 } },
    label('lblTime', {
      ...{ x: 325, y: 82, width: 100, height: 48, valign: 'middle', align: 'center' },
      ...{ fontSize: 40, font: 'digits', bold: true, color: '#ffe27a', stroke: 5, strokeColor: '#2b1420' },
    }),
    words('已发起决斗，等待对手回应', { y: 212, width: 750, align: 'center', ...titleStyle(34) }),
    words('决斗倒计时，倒计时结束后决斗失败', { y: 284, width: 750, align: 'center', fontSize: 23, color: inks.light }),
    button('btnGiveup', '放弃', 'coral', { x: 265, y: 372, width: 220, height: 88 }),
    roundButton('btnHelp', 'pk/icon_xq.png', 676, 16),
  ],
}) {}
