import { layout } from '../../../engine';
import { button, cover, frame, image, inks, label, plaque, roundButton, titleStyle } from '../../../ui/parts';

/** Where a player picks what to show: the chosen thing above, all others on a board that folds out. */
export class ShareViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    {
      type: 'Panel',
      props: { x: 107, y: 212, width: 535, height: 348, mouseEnabled: true },
      child: [image('img_Ground', { x: -110, y: -104 })],
    },
    frame(95, 200, 559, 372),
    { type: 'Box', var: 'box_Thing', props: { x: 375, y: 512 } },
    plaque(215, 534, 320, 72),
    label('lab_Name', { x: 235, y: 547, width: 280, align: 'center', ...titleStyle(36) }),
    label('lab_About', {
      ...{ x: 125, y: 624, width: 500, height: 66, align: 'center', wordWrap: true },
      ...{ fontSize: 24, color: inks.light },
    }),
    roundButton('btnClose', 'common/btn_close.png', 601, 182),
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
        { type: 'List', var: 'list_Things', props: { x: 25, y: 74, width: 700, height: 245, vScrollBarSkin: '' } },
        button('btnShare', '分享', 'gold', { x: 522, y: -64, width: 206, height: 84 }),
      ],
    },
  ],
}) {}
