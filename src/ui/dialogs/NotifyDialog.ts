/*
 * Shows a title and a scrolling text with buttons for yes, no and close. `show` writes the texts
 * and hands the callbacks to a `Question`, which opens the dialog; the buttons pass it their
 * choice. It then closes the dialog through `dispose` and runs the callback that matches, or none
 * for the close button.
 */
import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { banner, button, card, image, label, page, roundButton } from '../parts';
import { Question } from './Question';

const NotifyDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(80, 205, 590, 924),
    ...banner('txt_title', '', 160, 'middle'),
    card(116, 268, 518, 660),
    label('txt_content', {
      ...{ x: 140, y: 292, width: 470, height: 612, fontSize: 28 },
      ...{ wordWrap: true, leading: 10, overflow: 'scroll' },
    }),
    image('img_Foot', { x: 116, y: 946, skin: 'login/img_notice.png' }),
    button('btnNo', '取消', 'teal', { x: 146, y: 980, width: 200 }),
    button('btnYes', '确定', 'gold', { x: 404, y: 980, width: 200 }),
    roundButton('btn_close', 'common/btn_close.png', 612, 190, { name: 'btnClose' }),
  ],
});

/** Notice with a title and a long text, on the top layer. */
export class NotifyDialog extends NotifyDialogUI {
  private static instance: NotifyDialog | undefined;
  static get ins(): NotifyDialog {
    NotifyDialog.instance ??= new NotifyDialog();
    return NotifyDialog.instance;
  }

  private readonly question = new Question(this, LayerManager.TOP_LAYER);

  constructor() {
    super();
    this.btnYes.on('click', this, () => this.question.answer('yes'));
    this.btnNo.on('click', this, () => this.question.answer('no'));
    this.btn_close.on('click', this, () => this.question.answer('close'));
    this.setVisibleBtn(true);
  }

  /**
   * Leaves the choice made with `setVisibleBtn` as it is, so that choice also applies to later
   * notices.
   */
  show(title: string, content: string, sureCallBack?: () => unknown, failCallBack?: () => unknown): void {
    this.txt_title.text = title;
    this.txt_content.text = content;
    this.question.ask(sureCallBack, failCallBack);
  }

  /** Shows the buttons, or a picture in their place. */
  setVisibleBtn(isVisible = true): void {
    this.btnYes.visible = isVisible;
    this.btnNo.visible = isVisible;
    this.img_Foot.visible = !isVisible;
  }

  /**
   * `Question.answer` calls this method, so it must go on to `close`; calling `answer` here would
   * loop forever. The callbacks are dropped without being run.
   */
  dispose(): void {
    this.question.close();
  }
}
