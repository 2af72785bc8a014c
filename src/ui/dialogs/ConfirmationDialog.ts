import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { banner, button, card, label, page } from '../parts';
import { Question } from './Question';

/** Position of the text, and the offset that centres it when the buttons are hidden. */
const TEXT = { x: 130, y: 564, width: 490, height: 148 } as const;
const BUTTONS = 48;

const ConfirmationDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(87, 500, 576, 350),
    ...banner('lab_Head', '提示', 452),
    {
      type: 'Box',
      var: 'box_Text',
      child: [
        card(118, 560, 514, 156),
        label('lab_Txt', { ...TEXT, fontSize: 24, bold: true, wordWrap: true, align: 'center', valign: 'middle' }),
      ],
    },
    button('btnConfirDeny', '取消', 'teal', { x: 146, y: 732, width: 200, height: 76 }),
    button('btnConfirSure', '确定', 'gold', { x: 404, y: 732, width: 200, height: 76 }),
  ],
});

/** Yes or no question on top of everything. A new question replaces the current one. */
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
    // The buttons may be hidden for the notice that is shown now. That only applies to that notice.
    if (this.parent) this.setVisibleBtn(true);
    this.lab_Txt.text = text;
    this.question.ask(sureCallBack, failCallBack);
  }

  /** Closes the question with this callback, unless another one has replaced it. */
  withdraw(sureCallBack: () => unknown): void {
    this.question.withdraw(sureCallBack);
  }

  /** Hides both buttons until the dialog closes or another question replaces it. */
  setVisibleBtn(isVisible = true): void {
    this.btnConfirSure.visible = isVisible;
    this.btnConfirDeny.visible = isVisible;
    this.box_Text.y = isVisible ? 0 : BUTTONS;
  }

  dispose(): void {
    this.question.close();
    this.setVisibleBtn(true);
  }
}
