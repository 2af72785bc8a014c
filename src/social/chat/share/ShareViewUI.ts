import { layout } from '../../../engine';
import { button, cover, image, roundButton } from '../../../ui/parts';

/** The card of the selected thing, above an expandable board with all others. */
export class ShareViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    { type: 'Box', var: 'box_Card', props: { x: 130, y: 108, width: 590, scaleX: 0.83, scaleY: 0.83 } },
    roundButton('btnClose', 'common/btn_close.png', 584, 116),
    {
      type: 'Box',
      var: 'box_Board',
      props: { y: 830 },
      child: [
        image('img_dragonBoard', {
          ...{ x: -2, y: 22, width: 754, height: 346, mouseEnabled: true },
          ...{ skin: 'common/tray.png', sizeGrid: '40,40,44,40' },
        }),
        {
          type: 'Button',
          var: 'btn_switchBoard',
          props: { x: 319, y: 0, skin: 'common/handle.png' },
          child: [image('img_btn', { x: 56, y: 27, anchorX: 0.5, anchorY: 0.5, skin: 'common/handle_arrow.png' })],
        },
        { type: 'List', var: 'list_Things', props: { x: 25, y: 74, width: 700, height: 251, vScrollBarSkin: '' } },
        button('btnShare', '分享', 'gold', { x: 522, y: -64, width: 206, height: 84 }),
      ],
    },
  ],
}) {}
