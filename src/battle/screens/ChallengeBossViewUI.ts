import { layout } from '../../engine';
import { cover, image } from '../../ui/parts';
import { speedButton } from './fightButtons';

const ROW_Y = 1121;

/** The background and buttons of fight screens. It is dark until the map has loaded. */
export class ChallengeBossViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('imgDark', 1),
    image('imgMiddle', { width: 750, height: 1334, mouseEnabled: true }),
    { type: 'Sprite', var: 'sprRole' },
    image('imgNear', { right: 0, bottom: 0 }),
    { type: 'Button', var: 'img_property', props: { x: 52, y: ROW_Y, skin: 'battle/btn_chart.png' } },
    speedButton(323, ROW_Y),
    { type: 'Button', var: 'btnFast', props: { x: 574, y: ROW_Y, skin: 'battle/btn_skip.png' } },
  ],
}) {}
