import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { banner, button, card, cover, label, page } from '../parts';
import { comeIn } from '../Shade';

const SureDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.5, { visible: false }),
    page(51, 395, 648, 560),
    card(82, 460, 586, 372),
    { type: 'Box', var: 'box_Title', props: { visible: false }, child: banner('lab_Title', '', 348, 'middle') },
    label('lab_Txt', {
      ...{ x: 106, y: 480, width: 538, height: 332, fontSize: 23 },
      ...{ wordWrap: true, leading: 5, overflow: 'scroll' },
    }),
    button('btn_Sure', '确定', 'gold', { x: 275, y: 842, width: 200, height: 72 }),
  ],
});

/** A notice with one button. Its owner places it, and may keep it to show it again. */
export class SureDialog extends SureDialogUI {
  /** `maskDispos` lets a tap beside the panel count as OK; `hide` keeps the dialog after its answer. */
  constructor(
    maskDispos = false,
    private readonly hide = false,
  ) {
    super();
    this.btn_Sure.on('click', this, this.onbtnSure);
    if (maskDispos) this.on('beside', this, this.onbtnSure);
  }

  /** A short text stands in the middle, a long one begins at the top left. */
  SetText(text: string, fontSize = 23): void {
    const { lab_Txt } = this;
    lab_Txt.fontSize = fontSize;
    lab_Txt.text = text;
    lab_Txt.align = lab_Txt.textHeight < 2 * fontSize ? 'center' : 'left';
    lab_Txt.valign = lab_Txt.textHeight < lab_Txt.height ? 'middle' : 'top';
  }

  SetTitle(text: string): void {
    this.box_Title.visible = true;
    this.lab_Title.text = text;
  }

  ShowMask(show: boolean): void {
    this.img_Mask.visible = show;
  }

  show(show = true): void {
    if (show && !this.visible) comeIn(this);
    this.visible = show;
  }

  DestroySelf(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER);
    this.destroy();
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
