/*
 * Draws a 643 by 272 picture with a centred, wrapping label on it. The view has the mouse
 * disabled, so it takes no taps itself.
 */
import { layout } from '../../engine';
import { inks, picture } from '../parts';

/** The guide's little dragon with a speech bubble. */
export class Bubble extends layout({
  type: 'View',
  props: { width: 643, height: 272, mouseEnabled: false },
  child: [
    picture('unpack/comp/img_guide_txtbg.png', { width: 643, height: 272 }),
    {
      type: 'Label',
      var: 'lbl',
      props: {
        x: 72,
        y: 92,
        width: 341,
        height: 172,
        color: inks.ink,
        font: 'Arial',
        fontSize: 30,
        leading: 3,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
      },
    },
  ],
}) {
  /**
   * The label exists only after super() has run, so the text is set last.
   */
  constructor(words: string) {
    super();
    this.lbl.text = words;
  }
}
