import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { banner, button, card, cover, label, page } from '../parts';
import { animateEntrance, animateExit } from '../Shade';

/** Position and size of the parts for a long text. */
const TEXT = { y: 480, height: 332 } as const;
const PAGE = { y: 395, height: 560 } as const;
const CARD = { y: 460, height: 372 } as const;
const BUTTON_Y = 842;
/** Minimum height of the text area. */
const MIN_TEXT_HEIGHT = 110;

const SureDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.5, { visible: false }),
    { ...page(51, PAGE.y, 648, PAGE.height), var: 'img_Page' },
    { ...card(82, CARD.y, 586, CARD.height), var: 'img_Card' },
    { type: 'Box', var: 'box_Title', props: { visible: false }, child: banner('lab_Title', '', 348, 'middle') },
    label('lab_Txt', {
      ...{ ...TEXT, x: 106, width: 538, fontSize: 23 },
      ...{ wordWrap: true, leading: 5, overflow: 'scroll' },
    }),
    button('btn_Sure', '确定', 'gold', { x: 275, y: BUTTON_Y, width: 200, height: 72 }),
  ],
});

/** Notice with one button. The caller adds it to the stage, and may reuse it. */
export class SureDialog extends SureDialogUI {
  /** With `maskDispos`, a tap beside the panel counts as OK. With `hide`, the dialog is hidden instead of destroyed. */
  constructor(
    maskDispos = false,
    private readonly hide = false,
  ) {
    super();
    this.btn_Sure.on('click', this, this.onbtnSure);
    if (maskDispos) this.on('beside', this, this.onbtnSure);
  }

  /** Short texts are centred in a smaller window, long ones start at the top left. */
  SetText(text: string, fontSize = 23): void {
    const { lab_Txt } = this;
    lab_Txt.fontSize = fontSize;
    lab_Txt.text = text;
    lab_Txt.align = lab_Txt.textHeight < 2 * fontSize ? 'center' : 'left';
    lab_Txt.valign = lab_Txt.textHeight < TEXT.height ? 'middle' : 'top';
    this.shrink(Math.max(0, TEXT.height - Math.max(MIN_TEXT_HEIGHT, lab_Txt.textHeight)));
  }

  SetTitle(text: string): void {
    this.box_Title.visible = true;
    this.lab_Title.text = text;
  }

  ShowMask(show: boolean): void {
    this.img_Mask.visible = show;
  }

  show(show = true): void {
    if (show && !this.visible) animateEntrance(this);
    if (!show) animateExit(this);
    this.visible = show;
  }

  DestroySelf(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER);
    this.destroy();
  }

  /** Reduces the window's height by `free` pixels, about its middle. */
  private shrink(free: number): void {
    for (const [part, { y, height }] of [
      [this.img_Page, PAGE],
      [this.img_Card, CARD],
      [this.lab_Txt, TEXT],
    ] as const)
      Object.assign(part, { y: y + free / 2, height: height - free });
    this.box_Title.y = free / 2;
    this.btn_Sure.y = BUTTON_Y - free / 2;
  }

  private onbtnSure(): void {
    if (!this.hide) {
      this.DestroySelf();
      return;
    }
    this.show(false);
    this.ShowMask(false);
  }
}
