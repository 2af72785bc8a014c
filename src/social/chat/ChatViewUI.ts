/*
 * Declares the panel as a layout tree, from which `layout` makes the base class; parts with a
 * `var` become members that `ChatMediator` reads. `boxChat` holds the tabs, the column and the
 * buttons, and `boxBottom` starts at 353, right where `boxChat` ends. Enlarging resizes the first
 * and shifts the second, so a new part belongs in the box whose edge it should follow. The tab
 * labels must keep the order of the channel types, because the tab index plus one is used as the
 * type. Later siblings are drawn over earlier ones, which puts the fade and the notice strip above
 * the lines.
 */
import { layout } from '../../engine';
import { image, picture, redDot, titleStyle } from '../../ui/parts';
import { ChatInputView } from './input/ChatInputView';
import { LineColumn } from './lines/LineColumn';

/**
 * Unpacked rather than spread into the tab, because the tab takes these values under label names
 * of its own, such as `labelFont` and `labelStroke`.
 */
const { font, fontSize, color, stroke, strokeColor } = titleStyle(24);

/**
 * The chat panel below the battle. Controls in `boxChat` are attached to its upper edge, which moves when the panel is
 * enlarged.
 */
export class ChatViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 400, mouseThrough: true },
  child: [
    {
      type: 'Box',
      var: 'boxChat',
      props: { width: 752, height: 353, mouseThrough: true },
      child: [
        image('imgHandle', { x: 333, y: -16, skin: 'chat/handle.png' }),
        image('imgBg1', {
          ...{ y: 12, width: 750, height: 388, mouseEnabled: true },
          ...{ skin: 'chat/board.png', sizeGrid: '90,60,250,60' },
        }),
        {
          type: 'Box',
          props: { x: 632, bottom: 8, width: 0, height: 0, mouseEnabled: false },
          child: [
            image('img_Light', { y: -16, anchorX: 0.5, anchorY: 0.5, skin: 'chat/firelight.png', alpha: 0.3 }),
            image('img_Fire', { y: 7, anchorX: 0.5, anchorY: 1, skin: 'chat/blaze.png' }),
          ],
        },
        {
          type: 'Button',
          var: 'btnChangeHeight',
          props: { x: 375, y: 4, anchorX: 0.5, anchorY: 0.5, skin: 'chat/arrow.png' },
          child: [{ type: 'Rect', renderType: 'hit', props: { x: -30, y: -16, width: 89, height: 56 } }],
        },
        {
          type: 'Tab',
          var: 'tabBtn',
          props: {
            ...{ x: 30, y: 22, skin: 'chat/tab.png', space: 4, labels: '世界,部落,公告,战报', labelPadding: '4,0,0,0' },
            ...{ labelFont: font, labelSize: fontSize, labelColors: color },
            ...{ labelStroke: stroke, labelStrokeColor: strokeColor },
          },
        },
        {
          type: 'Panel',
          var: 'panelMask',
          runtime: LineColumn,
          props: { y: 93, width: 750, height: 260, vScrollBarSkin: '' },
        },
        picture('chat/fade.png', { y: 97, mouseEnabled: false }),
        { type: 'Box', var: 'sysNoticeView', props: { y: 85, width: 750, height: 32, mouseEnabled: false } },
        picture('chat/horn.png', { y: 62, mouseEnabled: false }),
        { type: 'Sprite', var: 'spr_taskAni', props: { x: 594, y: 8, mouseEnabled: false, visible: false } },
        { type: 'Button', var: 'btnGrow', props: { x: 552, y: -26, skin: 'chat/btn_grow.png' } },
        redDot('imgRed', 610, -28, { skin: 'common/img_radio1.png' }),
        { type: 'Button', var: 'btnFastBattle', props: { x: 644, y: -26, skin: 'chat/btn_fast.png' } },
      ],
    },
    {
      type: 'Box',
      var: 'boxBottom',
      props: { y: 353 },
      child: [
        picture('chat/shelf.png', { y: -3, mouseEnabled: true }),
        { type: 'View', var: 'chatInput', runtime: ChatInputView },
      ],
    },
  ],
}) {}
