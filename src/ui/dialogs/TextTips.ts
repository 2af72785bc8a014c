import { layout, stage } from '../../engine';
import { LayerManager } from '../LayerManager';
import { image, inks, label } from '../parts';

const ABOVE_POINTER = 50;

const TextTipsUI = layout({
  type: 'View',
  props: { width: 600, height: 400, mouseEnabled: false },
  child: [
    image('bg', { skin: 'common/board.png', sizeGrid: '16,18,16,18' }),
    label('lblTips', { x: 4, y: 4, fontSize: 20, bold: true, color: inks.light, padding: '0,10,0,10' }),
  ],
});

/** A text bubble at the pointer until the pointer is released. */
export class TextTips extends TextTipsUI {
  private static instance: TextTips | undefined;
  static get ins(): TextTips {
    TextTips.instance ??= new TextTips();
    return TextTips.instance;
  }

  show(msg: string): void {
    this.lblTips.text = msg;
    this.bg.width = this.lblTips.width + 8;
    this.bg.height = this.lblTips.height + 12;
    const pointer = LayerManager.ins.tipLayer.pointer();
    this.x = pointer.x - this.bg.width / 2;
    this.y = pointer.y - ABOVE_POINTER;
    stage.on('release', this, this.hide);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true, false);
  }

  hide(): void {
    stage.off('release', this, this.hide);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
  }
}
