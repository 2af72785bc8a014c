import { type Area, frames, type Sprite, timers } from '../engine';
import { FloatColumn } from './FloatColumn';
import { type DigitsStyle, FloatFontTips } from './FloatFontTips';
import { FloatLine, type Gain } from './FloatLine';
import { ObjectPoolUtil } from './ObjectPoolUtil';

const TIPS = 30;
const RED = '#ff0000';

/** What floats: the short answers of all screens, what the player gains, and the numbers of the fights. */
export class TipsManager {
  static readonly ins = new TipsManager();

  static fillPool(): void {
    ObjectPoolUtil.fill(ObjectPoolUtil.FLOAT_FONT_TIPS, TIPS, () => new FloatFontTips());
  }

  private readonly floatFonts: FloatFontTips[] = [];
  private readonly column = new FloatColumn();

  /** A short answer in the middle of the stage. Given again while it stands, it stays on. */
  showCenterFloatMsg(msg: string, fontSize = 28, color = RED): void {
    if (!this.column.renew(msg)) this.showGain({ text: msg }, fontSize, color);
  }

  /** The answer of buttons whose feature does not exist yet. */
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
   * What the player has won or what has grown, line after line. Lines with a picture of the thing are `Gain`s. They come
   * also when the screen that asked has closed.
   */
  showCenterFloatMsgsByDelTime(msgs: readonly (string | Gain)[], fontSize = 28, color = RED, delTime = 300): void {
    for (const [i, msg] of msgs.entries()) {
      const gain = typeof msg === 'string' ? { text: msg } : msg;
      if (i === 0) this.showGain(gain, fontSize, color);
      else timers.once(i * delTime, this, this.showGain, [gain, fontSize, color], { apart: true });
    }
  }

  /** What stands in the middle of the stage can be read: the lines float over it until nothing is given. */
  keepOff(area?: Area): void {
    this.column.keepOff(area);
  }

  private showGain(gain: Gain, fontSize: number, color: string): void {
    this.column.add(new FloatLine(gain, fontSize, color));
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
      tip?.floatOutsideFrameLoop(frames.passed);
      if (!tip || tip.isEnd) this.floatFonts.splice(i, 1);
    }
    if (this.floatFonts.length === 0) timers.stop(this, this.floatFrameLoop);
  }
}
