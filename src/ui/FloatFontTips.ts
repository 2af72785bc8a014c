import { FontClip, Image, Label, type Sprite } from '../engine';
import { ObjectPoolUtil } from './ObjectPoolUtil';

const GRAVITY = 9.8;
/** Milliseconds per `addValue` of `t`. */
const STEP_MS = 33;
/** Value of `t` at which a growing text reaches its full size. */
const GROWTH_END = 5;
/** Last part of a tip's time, in which it fades out. */
const FADE_SHARE = 0.2;

/** Launch speed, in pixels per unit of `t`, and launch angle. */
interface Throw {
  speed: number;
  radian: number;
}

const thrown = (speed: number, angle: number): Throw => ({ speed, radian: (angle * 2 * 3.14) / 360 });
const NO_THROW = thrown(0, 0);

/** Width by which the background exceeds the digits on each side. */
const PADDING = 30;

const pathX = ({ speed, radian }: Throw, t: number): number => speed * t * Math.cos(radian);
const pathY = ({ speed, radian }: Throw, t: number): number => (GRAVITY * t * t) / 2 - speed * t * Math.sin(radian);

export interface DigitsStyle {
  speed?: number;
  angle?: number;
  fontSkin?: string;
  /** Background behind the digits, none by default. */
  bgSkin?: string;
  sheet?: string;
}

/** One floating tip: a text that grows or is thrown upwards, or digits thrown on a parabola. */
export class FloatFontTips extends Label {
  isEnd = true;

  private readonly fontClipView = new FontClip();
  private fontClipBg: Image | undefined;
  private step: () => void = () => {};
  private startX = 0;
  private startY = 0;
  private path = NO_THROW;
  private t = 0;
  private addValue = 0;
  private endTime = 0;

  constructor() {
    super();
    this.keepAlive = true;
    this.font = 'tips';
    this.bold = true;
    this.fontClipView.anchorX = 0.5;
    this.fontClipView.anchorY = 0.5;
    this.fontClipView.spaceX = -2;
  }

  setAttribute(fontSize = 24, color = '#000000', stroke = 3, strokeColor = '#000000'): void {
    this.fontSize = fontSize || 24;
    this.color = color;
    this.stroke = stroke;
    this.strokeColor = strokeColor;
  }

  /** Shows a text that grows from its centre. */
  showBigger(msg: string, parent: Sprite, sx: number, sy: number): void {
    this.text = msg;
    this.startX = sx;
    this.startY = sy;
    this.grow(0.01);
    this.begin(parent, this.bigger, 0.8, 16);
  }

  /** Throws a text upwards from its centre. */
  show(msg: string, parent: Sprite, sx: number, sy: number, speed?: number, angle?: number): void {
    this.text = msg;
    this.throwFrom(parent, sx - this.width / 2, sy - this.height / 2, thrown(speed || 70, angle || 90));
  }

  /** Throws digits of a glyph strip over a fighter. */
  showParabolaFontClip(msg: string, parent: Sprite, sx: number, sy: number, style: DigitsStyle): void {
    const { fontClipView } = this;
    this.text = '';
    fontClipView.skin = style.fontSkin ?? 'main/font_common.png';
    fontClipView.sheet = style.sheet ?? '0123456789-';
    fontClipView.value = msg;
    if (style.bgSkin) this.addBackground(style.bgSkin);
    this.addChild(fontClipView);
    this.throwFrom(parent, sx, sy, thrown(style.speed || 10, style.angle || 70), 0.4, 7);
  }

  floatOutsideFrameLoop(ms: number): void {
    if (this.t >= this.endTime) {
      this.dispose();
      return;
    }
    this.t += (this.addValue * ms) / STEP_MS;
    this.alpha = Math.min(1, Math.max(0, 1 - this.t / this.endTime) / FADE_SHARE);
    this.step();
  }

  dispose(): void {
    this.isEnd = true;
    this.text = '';
    this.removeChildren();
    this.removeSelf();
    this.scaleX = 1;
    this.scaleY = 1;
    ObjectPoolUtil.stillObject(ObjectPoolUtil.FLOAT_FONT_TIPS, this);
  }

  private throwFrom(parent: Sprite, x: number, y: number, path: Throw, addValue = 0.2, endTime = 10): void {
    this.startX = x;
    this.startY = y;
    this.x = x;
    this.y = y;
    this.path = path;
    this.begin(parent, this.fly, addValue, endTime);
  }

  private begin(parent: Sprite, step: () => void, addValue: number, endTime: number): void {
    this.step = step;
    this.addValue = addValue;
    this.endTime = endTime;
    this.t = 0;
    this.isEnd = false;
    this.alpha = 1;
    parent.addChild(this);
  }

  private bigger(): void {
    this.grow(1 - Math.max(0, 1 - this.t / GROWTH_END) ** 3);
  }

  private fly(): void {
    this.x = this.startX + pathX(this.path, this.t);
    this.y = this.startY + pathY(this.path, this.t);
  }

  private grow(scale: number): void {
    this.scaleX = scale;
    this.scaleY = scale;
    this.x = this.startX - (this.width * scale) / 2;
    this.y = this.startY - (this.height * scale) / 2;
  }

  private addBackground(skin: string): void {
    this.fontClipBg ??= Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5 });
    this.fontClipBg.skin = skin;
    this.fontClipBg.width = this.fontClipView.width + 2 * PADDING;
    this.addChild(this.fontClipBg);
  }
}
