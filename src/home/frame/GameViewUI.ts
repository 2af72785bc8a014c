import { layout } from '../../engine';
import { RoleHeadViewUI } from '../head/RoleHeadViewUI';
import { BottomBtnViewUI } from './BottomBtnViewUI';

/** The head bar and the bottom tabs around every screen. */
export class GameViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334, mouseThrough: true },
  child: [
    { type: 'View', var: 'btnView', runtime: BottomBtnViewUI, props: { bottom: 0 } },
    { type: 'View', var: 'headView', runtime: RoleHeadViewUI },
    {
      type: 'Button',
      var: 'btnNewChat',
      props: { x: 512, y: 831, scaleX: 1.2, scaleY: 1.2, skin: 'friend/img_news.png', visible: false },
    },
  ],
}) {}
