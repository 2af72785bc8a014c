/*
 * Places five training items over a background picture, all of them hidden until the mediator
 * draws them. Their order in the child list is the index by which the mediator matches them to
 * unlocked places, so moving an entry assigns it to another place.
 */
import { layout } from '../../engine';
import { picture, roundButton, STAGE } from '../../ui/parts';
import { TraningItemUI } from './TraningItemUI';

const place = (x: number, y: number) =>
  ({ type: 'View', runtime: TraningItemUI, props: { x, y: y + 56, visible: false } }) as const;

/** The training ground: two places at the back, one in the middle, two in front. */
export class TrainingMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/training/img_trainingBg.png', { mouseEnabled: true }),
    {
      type: 'Sprite',
      var: 'sprite_Items',
      child: [place(-2, 158), place(348, 158), place(182, 446), place(5, 677), place(395, 677)],
    },
    roundButton('btn_Rule', 'common/btn_help.png', 18, 108),
    roundButton('btn_Exit', 'common/btn_back.png', 664, 108),
  ],
}) {
  /**
   * The cast relies on `sprite_Items` holding nothing but training items.
   */
  get items(): readonly TraningItemUI[] {
    return this.sprite_Items.children as TraningItemUI[];
  }
}
