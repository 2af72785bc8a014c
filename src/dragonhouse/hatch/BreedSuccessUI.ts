import { layout } from '../../engine';
import { button, image, inks, picture } from '../../ui/parts';

/** The egg in its nest at night. */
export class BreedSuccessUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    image('img_Mask', { width: 750, height: 1334, skin: 'unpack/mating/night.jpg', mouseEnabled: true }),
    {
      type: 'Sprite',
      var: 'spr_Egg',
      child: [
        picture('common/banner_large.png', { x: 105, y: 196 }),
        {
          type: 'Label',
          var: 'lab_title',
          props: {
            x: 145,
            y: 220,
            width: 460,
            align: 'center',
            overflow: 'fit',
            text: '恭喜你匹配成功！',
            font: 'title',
            fontSize: 46,
            color: '#fff3b4',
            stroke: 8,
            strokeColor: inks.ink,
          },
        },
        image('img_Light', {
          x: 375,
          y: 650,
          anchorX: 0.5,
          anchorY: 0.5,
          scaleX: 1.5,
          scaleY: 1.5,
          alpha: 0.7,
          skin: 'mating/img_guangxiao_2.png',
        }),
        { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 650 } },
        image('img_Egg', { x: 375, y: 874, anchorX: 0.5, anchorY: 0.87, skin: 'mating/egg_2.png' }),
      ],
    },
    button('btnGOpenEgg', '点击打开', 'gold', { x: 225, y: 976, width: 300, height: 108, name: 'btnGOpenEgg' }),
  ],
}) {}
