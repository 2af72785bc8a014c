/*
 * Shows log lines in a panel that sits on the tip layer above the screens. `init` must run first:
 * it builds the view and registers `log` for forced log lines and uncaught errors. Each logged
 * line goes into a bounded list, from which the whole text is drawn again.
 */
import { GameConfig, onForcedLog } from '../core';
import { layout, now, onUncaughtError } from '../engine';
import { LayerManager } from './LayerManager';

const MSG_SUM_LIMIT = 100;
/** The panel grows with its text up to this height, then scrolls. */
const FULL_HEIGHT = 700;

class DebugViewUI extends layout({
  type: 'View',
  props: { width: 540, mouseThrough: true },
  child: [
    { type: 'Image', var: 'imgBg', props: { width: 540, height: 20, skin: 'comp/img_blackBlock.png' } },
    {
      type: 'Panel',
      var: 'panelMask',
      props: { width: 537, height: 40, vScrollBarSkin: 'comp/vscroll.png' },
      child: [
        {
          type: 'Label',
          var: 'lblDec',
          props: { y: 18, width: 540, fontSize: 24, leading: 2, wordWrap: true, color: '#ffffff' },
        },
      ],
    },
    {
      type: 'Button',
      var: 'btnClear',
      props: { x: 465, y: 1, width: 75, height: 23, label: 'clear', labelColors: '#ffffff' },
    },
  ],
}) {}

/**
 * Joins an array with commas; any other falsy value, such as 0, becomes an empty text.
 */
const texts = (values: unknown): string => (Array.isArray(values) ? values.join(',') : String(values || ''));

/** Log panel on top of all screens: shows uncaught errors and, while visible, forced log lines. */
export class DebugViewUtil {
  private static view: DebugViewUI | undefined;
  /**
   * Oldest line first. When the list is full, each new line pushes out the oldest.
   */
  private static msgArray: string[] = [];

  static init(): void {
    const view = new DebugViewUI();
    DebugViewUtil.view = view;
    view.visible = GameConfig.DEBUG_VIEW_SWITCH;
    view.x = GameConfig.STAGE_WIDTH - view.width;
    // Added beside the layer's other views, without a shade, and not centred, which keeps the `x`
    // set above.
    LayerManager.ins.addToLayer(view, LayerManager.TIP_LAYER, false, true, false);
    view.btnClear.on('click', DebugViewUtil, DebugViewUtil.onBtnClear);
    // Passed without its class, which works because `log` refers to `DebugViewUtil` and not to
    // `this`.
    onForcedLog(DebugViewUtil.log);
    onUncaughtError(({ message, source, line }) =>
      DebugViewUtil.log('error<class,msg,line>', [`${message}\n`, source, line]),
    );
  }

  static switchVisible(): void {
    if (DebugViewUtil.view) DebugViewUtil.view.visible = !DebugViewUtil.view.visible;
  }

  /**
   * Lines that arrive before `init` or while the panel is hidden are dropped, not kept for later.
   * In second 7, `log('a', [1, 2])` adds `7,a:1,2`.
   */
  static log(key = '', values: unknown = ''): void {
    if (!DebugViewUtil.view?.visible) return;
    const second = new Date(now()).getUTCSeconds();
    DebugViewUtil.msgArray = [...DebugViewUtil.msgArray, `${second},${key}:${texts(values)}\n`].slice(-MSG_SUM_LIMIT);
    DebugViewUtil.draw();
  }

  static onBtnClear(): void {
    const view = DebugViewUtil.view;
    if (!view) return;
    DebugViewUtil.msgArray = [];
    view.lblDec.text = '';
    // Resetting the height also lets `draw` grow the panel again after it had reached its full
    // height.
    view.imgBg.height = 0;
    view.panelMask.height = 0;
  }

  private static draw(): void {
    const view = DebugViewUtil.view;
    if (!view) return;
    view.lblDec.text = DebugViewUtil.msgArray.join('');
    // From here on only the text changes. Below the limit, a text height of 100 gives 120 for the
    // background and 140 for the panel.
    if (view.imgBg.height >= FULL_HEIGHT) return;
    view.imgBg.height = view.lblDec.textHeight + 20;
    view.panelMask.height = view.imgBg.height + 20;
  }
}
