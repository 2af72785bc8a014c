import { layout } from '../../engine';
import { button, cover, inks, label, page, picture, priceLine, roundButton, well, words } from '../parts';

const digits = { skin: 'common/clip_wjzl.png', sheet: '0123456789', y: -3, scaleX: 1.25, scaleY: 1.25 } as const;

/** Row of parts side by side, centred as a whole. */
const line = (y: number) => ({ y, height: 34, centerX: 0 }) as const;

/** Dialog to buy another attempt. Shows how many the current VIP level allows per day, and how many the next. */
export class BuyUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('btn_Close', 0.5),
    page(91, 498, 568, 356),
    well(128, 534, 494, 194),
    {
      type: 'Box',
      props: line(556),
      child: [
        words('您当前是', {}),
        picture('vip/vip_icon.png', { x: 108, height: 32 }),
        { type: 'FontClip', var: 'cur_vip', props: { x: 186, ...digits } },
      ],
    },
    {
      type: 'Box',
      props: line(614),
      child: [words('额外挑战购买次数', {}), label('cur_buyTime', { x: 208, color: inks.value, bold: true })],
    },
    {
      type: 'Box',
      var: 'box_Next',
      props: line(672),
      child: [
        words('(升级至', {}),
        picture('vip/vip_icon.png', { x: 90, height: 32 }),
        { type: 'FontClip', var: 'next_vip', props: { x: 168, ...digits } },
        label('next_buyTime', { x: 212 }),
      ],
    },
    button('btn_Sure', '购买', 'gold', { x: 192, y: 744, width: 190, height: 74 }),
    priceLine('lab_Gems', 'comp/icon_zhenszhu.png', 406, 762, 150),
    roundButton('Close', 'common/btn_close.png', 614, 480, { name: 'btnClose' }),
  ],
}) {}
