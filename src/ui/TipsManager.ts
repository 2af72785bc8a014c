import { type Area, frames, type Sprite, timers } from '../engine';
import { FloatColumn } from './FloatColumn';
import { type DigitsStyle, FloatFontTips } from './FloatFontTips';
import { FloatLine, type Gain } from './FloatLine';
import { LayerManager } from './LayerManager';
import { ObjectPoolUtil } from './ObjectPoolUtil';

const POOL_SIZE = 30;
const RED = '#ff0000';

/** Floating texts: short messages, gains, and the numbers of fights. */
export class TipsManager {
  static readonly ins = new TipsManager();

  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.FLOAT_FONT_TIPS, POOL_SIZE, () => new FloatFontTips());
  }

  private readonly floatFonts: FloatFontTips[] = [];
  private readonly column = new FloatColumn(LayerManager.ins.tipLayer);
  /** Gains of the idle fight are shown beneath open windows. */
  private readonly fightColumn = new FloatColumn(LayerManager.ins.effectLayer);

  /** Shows a short message in the middle of the stage. A message that is still visible is extended. */
  showCenterFloatMsg(msg: string, fontSize = 28, color = RED): void {
    if (!this.column.extend(msg)) this.column.add(new FloatLine({ text: msg }, fontSize, color));
  }

  /** Message for buttons whose feature does not exist yet. */
  showNotOpenYet(): void {
    this.showCenterFloatMsg('该功能暂未开放', 28, '#ffffff');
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

  showBigger(msg: string, fontSize = 28, color = RED, parent: Sprite, sx: number, sy: number): void {
    this.start((tip) => {
      tip.setAttribute(fontSize, color);
      tip.showBigger(msg, parent, sx, sy);
    });
  }

  showParabolaFontClip(msg: string, parent: Sprite, sx: number, sy: number, style: DigitsStyle = {}): void {
    this.start((tip) => tip.showParabolaFontClip(msg, parent, sx, sy, style));
  }

  /**
   * Shows gains line by line, `delTime` milliseconds apart. They are also shown after the calling screen has closed.
   */
  showCenterFloatMsgsByDelTime(msgs: readonly (string | Gain)[], fontSize = 28, color = RED, delTime = 300): void {
    const gains = msgs.map((msg) => (typeof msg === 'string' ? { text: msg } : msg));
    this.showGains(this.column, gains, fontSize, color, delTime);
  }

  /** Shows gains of the idle fight, beneath open windows. */
  showFightGains(gains: readonly Gain[], color: string): void {
    this.showGains(this.fightColumn, gains, 28, color, 300);
  }

  /** Keeps floating lines above an area in the middle of the stage, until called without one. */
  avoidArea(area?: Area): void {
    this.column.avoidArea(area);
  }

  private showGains(column: FloatColumn, gains: readonly Gain[], fontSize: number, color: string, delay: number): void {
    for (const [i, gain] of gains.entries()) {
      const show = () => column.add(new FloatLine(gain, fontSize, color));
      if (i === 0) show();
      else timers.once(i * delay, this, show, [], { apart: true });
    }
  }

  private start(show: (tip: FloatFontTips) => void): void {
    const tip = ObjectPoolUtil.borrowObjcet<FloatFontTips>(ObjectPoolUtil.FLOAT_FONT_TIPS);
    if (!tip) return;
    show(tip);
    this.floatFonts.push(tip);
    timers.everyFrames(1, this, this.floatFrameLoop);
  }

  private floatFrameLoop(): void {
    for (let i = this.floatFonts.length - 1; i >= 0; i--) {
      const tip = this.floatFonts[i];
      tip?.floatOutsideFrameLoop(frames.delta);
      if (!tip || tip.isEnd) this.floatFonts.splice(i, 1);
    }
    if (this.floatFonts.length === 0) timers.stop(this, this.floatFrameLoop);
  }
}
