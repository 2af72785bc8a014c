import { layout } from '../../engine';
import { button, image, picture } from '../../ui/parts';

/** Positions of the basket: off the stage, and open. */
export const BASKET = { out: 751, in: 430 } as const;

/** A basket of food beside the dragon. The dragon's level stays visible; a tap beside the basket closes it. */
export class HeroFeedViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    image('img_Mask', { width: 750, height: 1334, mouseEnabled: true }),
    {
      type: 'Box',
      var: 'img_Bg',
      props: { x: BASKET.out, y: 560, width: 318, height: 420, mouseEnabled: true },
      child: [
        picture('unpack/hero/basket.png', { y: -62 }),
        {
          type: 'Panel',
          var: 'pan_Grid',
          props: { x: 23, y: 22, width: 271, height: 287, vScrollBarSkin: '' },
          child: [{ type: 'Box', var: 'spr_Grid', props: { y: 8 } }],
        },
        button('btn_QuickFeed', '一键喂养', 'gold', { x: 29, y: 318, width: 260, height: 92 }),
      ],
    },
  ],
}) {}
