import { layout } from '../../engine';
import { image } from '../parts';

/** Equipment slot with quality, picture and level. */
export class EquipIconUI extends layout({
  type: 'View',
  props: { width: 76, height: 76 },
  child: [
    {
      type: 'Image',
      var: 'bg',
      props: { width: 76, height: 76, skin: 'hero/img_bg_zbk.png' },
      child: [
        {
          type: 'Clip',
          var: 'clip_qua',
          props: { x: 8, y: 8, width: 60, height: 60, skin: 'unpack/comp/clip_wpk.png' },
        },
        image('img_equip', { x: 9, y: 10, width: 59, height: 56 }),
        {
          type: 'FontClip',
          var: 'font_equipLv',
          props: {
            x: 20,
            y: 48,
            width: 60,
            align: 'right',
            scaleX: 0.8,
            scaleY: 0.8,
            skin: 'equip/detail/clip_addNum.png',
            sheet: '0123456789+',
            visible: false,
          },
        },
      ],
    },
  ],
}) {}
