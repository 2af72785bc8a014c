/*
 * Lays out a single mail: a framed window with scrolling text, a box of attachment icons and a
 * claim button. MailDetailMediator fills the nodes through their `var` names. The text ends at y
 * 616, above the box at 630; without attachments it's made taller, over the place of box and
 * button.
 */
import { layout } from '../../engine';
import { button, framedWindow, image, label, tray } from '../../ui/parts';

export class MailDetailUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('', 656, 574, 0.5, 'lab_title', 'large'),
    label('lab_Content', {
      ...{ x: 84, y: 452, width: 583, height: 164, fontSize: 25 },
      ...{ wordWrap: true, leading: 8, overflow: 'scroll' },
    }),
    {
      type: 'Box',
      var: 'img_Goods',
      props: { x: 83, y: 630, width: 585, height: 190 },
      child: [
        tray(0, 0, 585, 190),
        {
          type: 'Panel',
          var: 'pan_Goods',
          props: { x: 28, y: 20, width: 492, height: 149, hScrollBarSkin: '' },
          child: [{ type: 'Sprite', var: 'spr_Awards', props: { y: 22 } }],
        },
        image('img_RTip1', { x: 544, y: 92, anchorX: 0.5, anchorY: 0.5, skin: 'common/btn_zyhd.png' }),
      ],
    },
    button('btn_Get', '领取', 'jade', { x: 275, y: 836, width: 200, height: 80 }),
  ],
}) {}
