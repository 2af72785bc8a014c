import { layout } from '../../engine';
import { button, cover, inks, label, page, picture, priceLine, roundButton, well, words } from '../parts';

const digits = { skin: 'common/clip_wjzl.png', sheet: '0123456789' } as const;

/** Buys one more of what the VIP level allows a day, and tells what the next level allows. */
export class BuyUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('btn_Close', 0.5),
    page(91, 498, 568, 338),
    well(120, 534, 510, 192),
    words('您当前是', { x: 216, y: 552 }),
    picture('vip/vip_icon.png', { x: 330, y: 548, height: 32 }),
    { type: 'FontClip', var: 'cur_vip', props: { x: 408, y: 552, ...digits } },
    words('额外挑战购买次数', { x: 190, y: 612 }),
    label('cur_buyTime', { x: 400, y: 612, color: inks.value, bold: true }),
    {
      type: 'Box',
      var: 'box_Next',
      props: { x: 0, y: 672 },
      child: [
        words('(升级至', { x: 176 }),
        picture('vip/vip_icon.png', { x: 266, y: -4, height: 32 }),
        { type: 'FontClip', var: 'next_vip', props: { x: 344, ...digits } },
        label('next_buyTime', { x: 386 }),
      ],
    },
    button('btn_Sure', '购买', 'gold', { x: 190, y: 742, width: 180, height: 72 }),
    priceLine('lab_Gems', 'comp/icon_zhenszhu.png', 392, 758, 150),
    roundButton('Close', 'common/btn_close.png', 606, 478, { name: 'btnClose' }),
  ],
}) {}
