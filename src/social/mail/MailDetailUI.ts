import { layout } from '../../engine';
import { button, card, framedWindow, image, label } from '../../ui/parts';

/** One mail, with what came with it. */
export class MailDetailUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('', 656, 574, 0.5),
    card(70, 440, 610, 480),
    label('lab_Content', { x: 84, y: 456, width: 583, height: 164, wordWrap: true, leading: 6, overflow: 'scroll' }),
    {
      type: 'Image',
      var: 'img_Goods',
      props: { x: 83, y: 630, width: 585, height: 213, skin: 'roleskill/img_bg3.png', sizeGrid: '16,16,18,16' },
      child: [
        {
          type: 'Panel',
          var: 'pan_Goods',
          props: { x: 20, y: 34, width: 500, height: 149, hScrollBarSkin: '' },
          child: [{ type: 'Sprite', var: 'spr_Awards', props: { y: 8 } }],
        },
        image('img_RTip1', { x: 552, y: 100, anchorX: 0.5, anchorY: 0.5, skin: 'common/btn_zyhd.png' }),
      ],
    },
    button('btn_Get', '领取', 'jade', { x: 295, y: 850, width: 160, height: 78 }),
  ],
}) {}
