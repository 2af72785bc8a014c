import { layout } from '../../engine';
import { cover, page, roundButton, STAGE, tab } from '../../ui/parts';

/** The frame of the board, with two tabs for its upper half. */
export class BoradMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    tab('clip_clan_message', '部落信息', 48, 108),
    tab('clip_donate', '捐献日志', 226, 108),
    page(14, 183, 722, 1007),
    { type: 'Sprite', var: 'spr_Top', props: { y: 8 } },
    { type: 'Sprite', var: 'spr_Button', props: { y: 8 } },
    roundButton('btn_Close', 'common/btn_close.png', 668, 158, { name: 'btnClose' }),
  ],
}) {}
