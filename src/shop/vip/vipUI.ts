import { layout } from '../../engine';
import { roundButton, STAGE } from '../../ui/parts';
import { progress } from './progress';
import { VipPanel } from './VipPanel';

/** The VIP page: one level at a time, with a spare panel outside the window. */
export class vipUI extends layout({
  type: 'View',
  props: { ...STAGE, mouseThrough: true },
  child: [
    ...progress,
    {
      type: 'Panel',
      props: { x: 40, y: 400, width: 670, height: 860 },
      child: [
        { type: 'View', runtime: VipPanel, var: 'sprite_msg1' },
        { type: 'View', runtime: VipPanel, var: 'sprite_msg2', props: { visible: false } },
      ],
    },
    roundButton('btn_Left', 'common/btn_left.png', 168, 404),
    roundButton('btn_Right', 'common/btn_right.png', 520, 404),
  ],
}) {}
