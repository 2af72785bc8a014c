/*
 * Declares the input bar as a layout tree whose named parts `ChatInputView` wires up. The share
 * choice sits above the bar at y -98 and stays hidden until the share button toggles it. The
 * field's `maxChars` is the same limit that `Draft.attach` checks, so typed and attached text must
 * keep using one constant.
 */
import { layout } from '../../../engine';
import { inks, picture, titleStyle } from '../../../ui/parts';
import { ChatDataManager } from '../ChatDataManager';

/**
 * Unpacked because the buttons take these values under label names of their own.
 */
const { font, fontSize, color, stroke, strokeColor } = titleStyle(26);

/**
 * The generic name and `as const` keep the `var` as a literal type, so that `layout` can offer
 * `btnSend` as a typed member.
 */
const wordButton = <const V extends string>(name: V, label: string, skin: string, x: number) =>
  ({
    type: 'Button',
    var: name,
    props: {
      ...{ x, y: 4, skin, label, labelPadding: '0,0,8,0', labelFont: font, labelSize: fontSize },
      ...{ labelColors: color, labelStroke: stroke, labelStrokeColor: strokeColor },
    },
  }) as const;

/**
 * Positions are relative to `imgShare`, so both buttons show and hide with it.
 */
const choice = <const V extends string>(name: V, skin: string, x: number) =>
  ({ type: 'Button', var: name, props: { x, y: 8, skin } }) as const;

/** The input bar of the chat. */
export class ChatInputViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 66, mouseThrough: true },
  child: [
    picture('chat/field.png', { x: 10, y: 7, width: 497, height: 52, sizeGrid: '20,24,22,24' }),
    {
      type: 'TextInput',
      var: 'inputChat',
      props: {
        ...{ x: 12, y: 10, width: 447, height: 44, padding: '0,14,0,16' },
        ...{ font: ChatDataManager.MSG_FONT, fontSize: ChatDataManager.MSG_FONT_SIZE, color: inks.ink },
        ...{ promptColor: '#a98f6c', maxChars: ChatDataManager.INPUT_CHAT_MAX_LIMIT },
      },
    },
    {
      type: 'Button',
      var: 'btnFace',
      props: { x: 463, y: 12, skin: 'chat/btn_face.png' },
      child: [{ type: 'Rect', renderType: 'hit', props: { x: -6, y: -12, width: 54, height: 64 } }],
    },
    wordButton('btnSend', '发送', 'chat/btn_send.png', 516),
    wordButton('btnShare', '分享', 'chat/btn_share.png', 638),
    {
      type: 'Image',
      var: 'imgShare',
      props: { x: 572, y: -98, skin: 'chat/choice.png', mouseEnabled: true, visible: false },
      child: [choice('btnShareHero', 'chat/btn_dragon.png', 12), choice('btnShareEquip', 'chat/btn_equip.png', 86)],
    },
  ],
}) {}
