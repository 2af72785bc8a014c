import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { button, cover, label, page, titleStyle, well } from '../parts';

const SureDialogUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.5, { visible: false }),
    page(51, 395, 648, 544),
    well(77, 474, 596, 362),
    label('lab_Title', { x: 125, y: 420, width: 500, align: 'center', visible: false, ...titleStyle(34) }),
    label('lab_Txt', {
      x: 92,
      y: 486,
      width: 566,
      height: 338,
      fontSize: 23,
      wordWrap: true,
      leading: 5,
      overflow: 'scroll',
    }),
    button('btn_Sure', '确定', 'gold', { x: 275, y: 846, width: 200, height: 72 }),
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
    if (maskDispos) this.img_Mask.on('click', this, this.onbtnSure);
  }

  SetText(text: string, fontSize?: number): void {
    if (fontSize) this.lab_Txt.fontSize = fontSize;
    this.lab_Txt.text = text;
  }

  SetTitle(text: string): void {
    this.lab_Title.visible = true;
    this.lab_Title.text = text;
  }

  ShowMask(show: boolean): void {
    this.img_Mask.visible = show;
  }

  show(show = true): void {
    this.visible = show;
  }

  DestroySelf(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER, false, true);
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
