import { GameConfig } from '../core';
import { frames, Image, layout, loader, type Particle2D, random, timers } from '../engine';
import { LayerManager } from '../ui';
import { picture } from '../ui/parts';

const HEIGHT = 180;
/** Top of the stage relative to this view, which is a band in its middle. */
const TOP = (HEIGHT - GameConfig.STAGE_HEIGHT) / 2;
const folder = 'unpack/preload/';
const skins = ['progress', 'progressBg', 'progressLight', 'preBg', 'light', 'loading'].map(
  (name) => `${folder}${name}.png`,
);
/** The same background as on the login screens, so that it doesn't change. */
const BACKGROUND = 'unpack/createrole/bg.jpg';
const SKY = '#9cd3dc';
/** Milliseconds per step of the progress bar. */
const STEP_MS = 10;
/** Share at which the bar waits until everything is loaded. */
const HOLD_SHARE = 0.95;

/** Pictures of this view, for preloading. */
export const preloadPictures = [BACKGROUND, `${folder}bg.png`, ...skins];

const PreLoadViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    {
      type: 'Box',
      var: 'boxLoading',
      props: { width: 750, height: 1334 },
      child: [
        { type: 'Rect', props: { y: TOP, width: 750, height: 1334, fillColor: SKY } },
        picture(BACKGROUND, { y: TOP, width: 750, height: 1334 }),
        picture('unpack/login/logo.png', { x: 30, y: TOP + 130 }),
      ],
    },
    { type: 'Particle2D', props: { name: 'yezhi', url: 'res/ani/yezhi_1.part' } },
  ],
});

const createImage = (name: string): Image => Object.assign(new Image(), { skin: folder + name });

/** Progress bar between login and game. It fills by itself, and waits near its end until everything is loaded. */
export class PreLoadingView extends PreLoadViewUI {
  private static instance: PreLoadingView | undefined;
  static get ins(): PreLoadingView {
    PreLoadingView.instance ??= new PreLoadingView();
    return PreLoadingView.instance;
  }

  private readonly imgBg = createImage('bg.png');
  private readonly imgProBg = createImage('progressBg.png');
  private readonly imgPreBg = createImage('preBg.png');
  private readonly imgPro = createImage('progress.png');
  private readonly imgProLight = createImage('progressLight.png');
  private readonly loading = createImage('loading.png');
  private readonly lightIcon = createImage('light.png');
  private timeRunValue = 0;
  private filledAt = 0;
  private progressValue = 0;
  private callBack: (() => void) | undefined;

  constructor() {
    super();
    this.boxLoading.addChild(this.imgBg);
    this.width = GameConfig.STAGE_WIDTH;
    this.height = HEIGHT;
    loader.load(skins, { done: () => this.resLoaded() });
  }

  show(): void {
    LayerManager.ins.addToLayer(this, LayerManager.UI_LAYER);
    const leaves = this.childNamed<Particle2D>('yezhi');
    if (!leaves) return;
    leaves.x = this.width / 2;
    leaves.y = this.imgBg.y;
  }

  setCallBack(callBack: () => void): void {
    this.callBack = callBack;
  }

  setProgress(value: number): void {
    this.progressValue = value;
  }

  /** Full width of the bar, also if its picture is missing. */
  private get fullWidth(): number {
    return this.imgProBg.width || GameConfig.STAGE_WIDTH;
  }

  private resLoaded(): void {
    if (this.destroyed) return;
    const bottom = (image: Image): void => this.place(image, HEIGHT - image.height);
    bottom(this.imgProBg);
    bottom(this.imgPreBg);
    this.place(this.imgPro, this.imgProBg.y + 1);
    this.imgPro.x = this.imgProBg.x;
    this.place(this.imgProLight, this.imgPro.y);
    this.imgProLight.width = 1;
    this.place(this.loading, HEIGHT + 4);
    this.place(this.lightIcon, this.imgProBg.y + (this.imgProBg.height - this.lightIcon.height) / 2);
    this.filledAt = frames.time;
    timers.every(STEP_MS, this, this.timeRunProgress);
  }

  private place(image: Image, y: number): void {
    image.x = (GameConfig.STAGE_WIDTH - image.width) >> 1;
    image.y = y;
    this.boxLoading.addChild(image);
  }

  private timeRunProgress(): void {
    this.drawFill();
    // Frames are longer than a step, especially on slow phones, so several steps are made at once.
    const steps = (frames.time - this.filledAt) / STEP_MS;
    this.filledAt = frames.time;
    const next = this.timeRunValue + steps * Math.max(4, random() * 20);
    this.timeRunValue = Math.min(next, this.fullWidth * (this.progressValue < 1 ? HOLD_SHARE : 1));
    if (this.timeRunValue < this.fullWidth) return;
    timers.stop(this, this.timeRunProgress);
    timers.once(200, this, this.hide);
    this.callBack?.();
  }

  private drawFill(): void {
    const { width, height } = this.imgPro;
    this.imgPro.scrollRect = { x: this.fullWidth - this.timeRunValue, y: 0, width, height };
    this.lightIcon.x = this.timeRunValue - this.lightIcon.width / 2;
    this.imgProLight.width = this.timeRunValue / 3;
    this.imgProLight.x = this.timeRunValue * (2 / 3);
  }

  hide(): void {
    LayerManager.ins.removeToLayer(this, LayerManager.UI_LAYER);
    this.destroy();
    if (PreLoadingView.instance === this) PreLoadingView.instance = undefined;
  }
}
