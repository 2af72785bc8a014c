import { layout } from '../../engine';
import { image, inks, label, roundButton } from '../../ui/parts';

/** The features of a dragon. */
export class HeroTabFeatureViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 850, mouseThrough: true },
  child: [
    {
      type: 'List',
      var: 'listItem',
      props: { x: 36, y: 604, repeatX: 2, repeatY: 3, spaceX: 10, spaceY: 6 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 300, height: 74 },
          child: [
            image('img_Place', { width: 300, height: 74, skin: 'common/card.png', sizeGrid: '22,22,26,22' }),
            image('imgIcon', { x: 10, y: 8, width: 57, height: 57 }),
            label('lblName', { x: 80, y: 9, width: 208, fontSize: 24, font: 'title', color: inks.head }),
            label('lbDesc', { x: 80, y: 40, width: 208, fontSize: 20, color: inks.value }),
          ],
        },
      ],
    },
    roundButton('btn_help', 'common/btn_help.png', 658, 606),
  ],
}) {}
