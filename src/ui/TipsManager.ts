import { GameConfig, LoopManager } from '../core';
import { type Sprite, timers } from '../engine';
import { type DigitsStyle, FloatFontTips } from './FloatFontTips';
import { LayerManager } from './LayerManager';
import { ObjectPoolUtil } from './ObjectPoolUtil';

const TIPS = 30;
const RED = '#ff0000';

/** Floating tips: the short answers of all screens, and the numbers of the fights. */
export class TipsManager {
  private static instance: TipsManager | undefined;
  static get ins(): TipsManager {
    TipsManager.instance ??= new TipsManager();
    return TipsManager.instance;
  }

  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.FLOAT_FONT_TIPS, TIPS, () => new FloatFontTips());
  }

  readonly loopKey = 'TipsManager';
  private readonly floatFonts: FloatFontTips[] = [];

  /** A text thrown up from the middle of the stage. */
  showCenterFloatMsg(msg: string, fontSize = 28, color = RED): void {
    const [x, y] = [GameConfig.STAGE_WIDTH / 2, GameConfig.STAGE_HEIGHT / 2];
    this.showFloatMsg(msg, fontSize, color, LayerManager.ins.tipLayer, x, y);
  }

  showFloatMsg(
    msg: string,
    fontSize: number | undefined,
    color: string | undefined,
    parent: Sprite,
    sx: number,
    sy: number,
    clipV?: number,
    clipAngle?: number,
  ): void {
    this.start((tip) => {
      tip.setAttribute(fontSize, color);
      tip.show(msg, parent, sx, sy, clipV, clipAngle);
    });
  }

  /** `html` is markup: outside text in it goes through `escapeHtml`. */
  showFloatHtmlMsg(html: string, parent: Sprite, sx: number, sy: number, clipV?: number, clipAngle?: number): void {
    this.start((tip) => tip.showHtml(html, parent, sx, sy, clipV, clipAngle));
  }

  showBigger(msg: string, fontSize = 28, color = RED, parent: Sprite, sx: number, sy: number): void {
    this.start((tip) => {
      tip.setAttribute(fontSize, color);
      tip.showBigger(msg, parent, sx, sy);
    });
  }

  showParabolaFontClip(msg: string, parent: Sprite, sx: number, sy: number, style: DigitsStyle = {}): void {
    this.start((tip) => tip.showParabolaFontClip(msg, parent, sx, sy, style));
  }

  /** Texts one after another; they come also when the screen that asked has closed. */
  showCenterFloatMsgsByDelTime(msgs: readonly string[], fontSize = 28, color = RED, delTime = 300): void {
    msgs.forEach((msg, i) => {
      if (i === 0) this.showCenterFloatMsg(msg, fontSize, color);
      else timers.once(i * delTime, this, this.showCenterFloatMsg, [msg, fontSize, color], { apart: true });
    });
  }

  /** How many tips run; for tests. */
  get running(): number {
    return this.floatFonts.length;
  }

  private start(show: (tip: FloatFontTips) => void): void {
    const tip = ObjectPoolUtil.borrowObjcet<FloatFontTips>(ObjectPoolUtil.FLOAT_FONT_TIPS);
    if (!tip) return;
    show(tip);
    this.floatFonts.push(tip);
    LoopManager.ins.addLoop(33, this, this.floatFrameLoop);
  }

  private floatFrameLoop(): void {
    if (this.floatFonts.length === 0) LoopManager.ins.removeLoop(this);
    for (let i = this.floatFonts.length - 1; i >= 0; i--) {
      const tip = this.floatFonts[i];
      tip?.floatOutsideFrameLoop();
      if (!tip || tip.isEnd) this.floatFonts.splice(i, 1);
    }
  }
}
