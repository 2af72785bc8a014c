import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { banner, button, card, label, page } from '../parts';
import { Question } from './Question';

const ConfirmationDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334, mouseThrough: true },
  child: [
    page(93, 500, 564, 333),
    ...banner('lab_Head', '提示', 452),
    card(118, 560, 514, 156),
    label('lab_Txt', {
      x: 134,
      y: 564,
      width: 482,
      height: 148,
      fontSize: 25,
      bold: true,
      wordWrap: true,
      align: 'center',
      valign: 'middle',
    }),
    button('btnConfirDeny', '取消', 'teal', { x: 146, y: 728, width: 200, height: 76 }),
    button('btnConfirSure', '确定', 'gold', { x: 404, y: 728, width: 200, height: 76 }),
  ],
});

/** Asks yes or no over everything; a second question takes the place of the first. */
export class ConfirmationDialog extends ConfirmationDialogUI {
  private static instance: ConfirmationDialog | undefined;
  static get ins(): ConfirmationDialog {
    ConfirmationDialog.instance ??= new ConfirmationDialog();
    return ConfirmationDialog.instance;
  }

  private readonly question = new Question(this, LayerManager.TIP_LAYER, ['UIObjs']);

  constructor() {
    super();
    this.btnConfirSure.on('click', this, () => this.question.answer('yes'));
    this.btnConfirDeny.on('click', this, () => this.question.answer('no'));
  }

  show(text: string, sureCallBack?: () => unknown, failCallBack?: () => unknown): void {
    this.lab_Txt.text = text;
    this.question.ask(sureCallBack, failCallBack);
  }

  /** Hides both buttons for one showing. */
  setVisibleBtn(isVisible = true): void {
    this.btnConfirSure.visible = isVisible;
    this.btnConfirDeny.visible = isVisible;
  }

  dispose(): void {
    this.question.close();
    this.setVisibleBtn(true);
  }
}
