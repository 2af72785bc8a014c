import { layout } from '../../engine';
import { cover, page, roundButton, STAGE, tab } from '../../ui/parts';

/** The frame of the board: two tabs for its upper half, the gifts below. */
export class BoradMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    tab('clip_clan_message', '部落信息', 48, 100),
    tab('clip_donate', '捐献日志', 226, 100),
    page(14, 175, 722, 1015),
    { type: 'Sprite', var: 'spr_Top' },
    { type: 'Sprite', var: 'spr_Button' },
    roundButton('btn_Close', 'common/btn_close.png', 668, 150, { name: 'btnClose' }),
  ],
}) {}
