/*
 * Shows a text in a bubble above the pointer. `show` measures the text, sizes the background,
 * places the bubble and waits for the release that calls `hide`. The single instance is reused.
 */
import { layout, stage } from '../../engine';
import { LayerManager } from '../LayerManager';
import { image, inks, label, STAGE } from '../parts';

const ABOVE_POINTER = 14;
/** Longer texts are wrapped. */
const MAX_WIDTH = 400;
const MARGIN = 8;

const TextTipsUI = layout({
  type: 'View',
  props: { width: 600, height: 400, mouseEnabled: false },
  child: [
    image('bg', { skin: 'common/board.png', sizeGrid: '16,18,16,18' }),
    label('lblTips', { x: 4, y: 4, fontSize: 20, bold: true, color: inks.light, leading: 4, padding: '0,10,0,10' }),
  ],
});

/** Text bubble at the pointer, shown until the pointer is released. */
export class TextTips extends TextTipsUI {
  private static instance: TextTips | undefined;
  static get ins(): TextTips {
    TextTips.instance ??= new TextTips();
    return TextTips.instance;
  }

  show(msg: string): void {
    const { lblTips, bg } = this;
    Object.assign(lblTips, { text: msg, width: undefined, wordWrap: false });
    // The width must be measured unwrapped first; only a text wider than the limit gets a fixed
    // width and wraps.
    if (lblTips.width > MAX_WIDTH) Object.assign(lblTips, { width: MAX_WIDTH, wordWrap: true });
    bg.width = lblTips.width + 8;
    bg.height = lblTips.height + 12;
    const pointer = LayerManager.ins.tipLayer.pointer();
    // Centres the bubble on the pointer but keeps it off the edges: 200 wide at pointer x 50 would
    // start at -50, so it starts at 8.
    this.x = Math.max(MARGIN, Math.min(pointer.x - bg.width / 2, STAGE.width - MARGIN - bg.width));
    this.y = Math.max(MARGIN, pointer.y - ABOVE_POINTER - bg.height);
    stage.on('release', this, this.hide);
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true, false);
  }

  hide(): void {
    stage.off('release', this, this.hide);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
  }
}
