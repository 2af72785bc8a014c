import { layout } from '../../engine';
import { cover, page, roundButton, STAGE } from '../../ui/parts';

/** The frame of the VIP and recharge pages. */
export class vipBackGroundUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Back'),
    page(14, 164, 722, 1140),
    { type: 'Clip', var: 'clip_Recharge', props: { x: 90, y: 92, skin: 'vip/clip_tab_cz.png', index: 1 } },
    { type: 'Clip', var: 'clip_Vip', props: { x: 399, y: 92, skin: 'vip/clip_tab_tq.png' } },
    { type: 'Sprite', var: 'spr_lineAni', props: { x: 527, y: 168 } },
    { type: 'Sprite', var: 'spr_Page' },
    roundButton('btn_Exit', 'common/btn_close.png', 670, 112),
  ],
}) {}
