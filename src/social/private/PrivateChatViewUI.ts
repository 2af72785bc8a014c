/*
 * Declares the private chat window as data. layout turns the tree into a base class on which
 * entries with a `var`, such as listIcon or chatInput, become fields for the window's logic.
 * Entries with a `runtime` are built from a class of their own, which brings the behaviour that
 * this tree lacks.
 */
import { layout } from '../../engine';
import { cover, inks, label, page, roundButton, screenTitle, well, words } from '../../ui/parts';
import { ChatInputView } from '../chat/input/ChatInputView';
import { LineColumn } from '../chat/lines/LineColumn';
import { ChatHeadIconUI } from './ChatHeadIconUI';

/**
 * Spread last into the three texts of the title, so its y and size win over earlier values and the
 * words stay on one line.
 */
const TITLE = { y: 203, fontSize: 28, bold: true, color: inks.head } as const;

/** Conversations on the left, the selected one on the right, and the input bar below. */
export class PrivateChatViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    page(4, 140, 742, 1050),
    ...screenTitle('私聊'),
    well(214, 240, 506, 836),
    {
      type: 'List',
      var: 'listIcon',
      props: { x: 30, y: 242, width: 176, height: 832, vScrollBarSkin: '' },
      child: [{ type: 'View', renderType: 'render', runtime: ChatHeadIconUI }],
    },
    {
      type: 'Panel',
      var: 'panelMask',
      runtime: LineColumn,
      props: { x: 220, y: 246, width: 494, height: 824, vScrollBarSkin: '' },
    },
    words('正在与', { x: 230, ...TITLE }),
    label('lab_name', { x: 324, width: 276, ...TITLE }),
    label('lab_lt', { text: '聊天...', ...TITLE }),
    roundButton('btnClose', 'common/btn_close.png', 676, 120),
    { type: 'View', var: 'chatInput', runtime: ChatInputView, props: { x: 26, y: 1092, scaleX: 0.93, scaleY: 0.93 } },
  ],
}) {}
