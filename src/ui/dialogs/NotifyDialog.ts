import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { button, label, page, picture, roundButton, titleStyle } from '../parts';
import { Question } from './Question';

const NotifyDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334, mouseThrough: true },
  child: [
    page(80, 205, 590, 924),
    picture('common/board.png', { x: 102, y: 290, width: 546, height: 712, sizeGrid: '16,18,16,18' }),
    label('txt_title', { x: 140, y: 222, width: 470, height: 64, align: 'center', ...titleStyle(46) }),
    label('txt_content', {
      x: 122,
      y: 308,
      width: 506,
      height: 676,
      fontSize: 28,
      color: '#ffffff',
      wordWrap: true,
      leading: 10,
      overflow: 'scroll',
    }),
    button('btnNo', '取消', 'teal', { x: 146, y: 1016, width: 200 }),
    button('btnYes', '确定', 'gold', { x: 404, y: 1016, width: 200 }),
    roundButton('btn_close', 'common/btn_close.png', 612, 190, { name: 'btnClose' }),
  ],
});

/** A titled notice with a long text, over the whole top layer. */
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
  }

  show(title: string, content: string, sureCallBack?: () => unknown, failCallBack?: () => unknown): void {
    this.txt_title.text = title;
    this.txt_content.text = content;
    this.question.ask(sureCallBack, failCallBack);
  }

  setVisibleBtn(isVisible = true): void {
    this.btnYes.visible = isVisible;
    this.btnNo.visible = isVisible;
  }

  dispose(): void {
    this.question.close();
  }
}
