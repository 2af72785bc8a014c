import { GameConfig } from '../core';
import { Clip, frames, Image, layout, loader, type Skeleton, SkeletonFile, stopTweens, timers, tween } from '../engine';
import { LayerManager } from './LayerManager';
import { cover } from './parts';

const WIDTH = 240;
const HEIGHT = 260;
const DOTS = 3;
/** Scale of the dragon. It is mirrored to run to the right. */
const DRAGON_SCALE = 0.55;
const FRAMES_PER_PHASE = 20;
/** Delay before the view fades in, so that short loads don't flash. */
const SHOW_DELAY = 250;
const FADE_MS = 150;
const skins = ['prebg.png', 'bg.png', 'clip_bug.png', 'clip_load.png'].map((name) => `unpack/moduleload/${name}`);

const ModuleLoadViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.55),
    { type: 'Panel', var: 'panelLoad', props: { width: WIDTH, height: HEIGHT, centerX: 0, centerY: -50 } },
  ],
});

/** Blocks taps while a screen loads its assets, and becomes visible if that takes longer. */
export class ModuleLoadingView extends ModuleLoadViewUI {
  private static instance: ModuleLoadingView | undefined;
  /** Created at its first use, because its pictures can only be requested once the file versions are known. */
  static get ins(): ModuleLoadingView {
    ModuleLoadingView.instance ??= new ModuleLoadingView();
    return ModuleLoadingView.instance;
  }

  /** Whether a screen is loading. */
  static get isLoading(): boolean {
    return ModuleLoadingView.instance?.isShown ?? false;
  }

  private readonly clipLoads = Array.from({ length: DOTS }, (_, i) => this.dot(i));
  private readonly clipBug = new Clip();
  private bg: Image | undefined;
  private skeletonAni: Skeleton | undefined;
  private readonly owners = new Set<object>();
  private isShown = false;
  /** Engine time from which the view may be visible. */
  private visibleFrom = 0;
  private loadInd = 0;
  private loadCount = 0;

  constructor() {
    super();
    loader.load(skins, { done: () => this.buildPanel() });
    const file = new SkeletonFile();
    file.load(`res/outside/spine/role/${GameConfig.HERO_DEFAULT_ANI_MODELID}.sk`, () => {
      this.skeletonAni = file.create();
      this.skeletonAni.play('move', true);
      this.addDragon();
    });
  }

  /** Shows the view until all of its owners have finished loading. */
  show(owner: object = this): void {
    this.owners.add(owner);
    timers.stop(this, this.hide);
    if (this.isShown) return;
    this.isShown = true;
    this.loadInd = 0;
    this.loadCount = 0;
    this.advanceDots();
    timers.everyFrames(1, this, this.onFrame);
    this.alpha = 0;
    this.visibleFrom = frames.time + SHOW_DELAY;
    this.fadeIn();
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER);
  }

  /** Fades in once all parts are loaded: on a slow connection the view's own pictures may be late. */
  private fadeIn(): void {
    if (!this.isShown || !this.bg || !this.skeletonAni) return;
    tween(this, { alpha: 1 }, FADE_MS, { delay: Math.max(0, this.visibleFrom - frames.time) });
  }

  /** Only a value of 1 counts. The view then closes after a short delay, or at once if it is not visible yet. */
  setProgress(value: number, owner: object = this): void {
    if (value < 1 || !this.owners.delete(owner)) return;
    if (this.owners.size > 0) return;
    if (this.alpha === 0) this.hide();
    else timers.once(200, this, this.hide);
  }

  hide(): void {
    if (!this.isShown) return;
    this.isShown = false;
    this.owners.clear();
    stopTweens(this);
    timers.stop(this, this.onFrame);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
  }

  private dot(index: number): Clip {
    const dot = new Clip();
    dot.skin = 'unpack/moduleload/clip_load.png';
    dot.clipY = 3;
    dot.centerX = (index - 1) * 20;
    dot.y = HEIGHT - 25;
    return this.panelLoad.addChild(dot);
  }

  private buildPanel(): void {
    this.bg = new Image();
    this.bg.skin = 'unpack/moduleload/bg.png';
    this.bg.x = Math.floor((WIDTH - this.bg.width) / 2);
    this.bg.y = HEIGHT - this.bg.height - 50;
    this.panelLoad.addChildAt(this.bg, 0);
    this.clipBug.skin = 'unpack/moduleload/clip_bug.png';
    this.clipBug.clipX = 3;
    this.clipBug.centerX = 0;
    this.clipBug.centerY = 0;
    this.panelLoad.addChild(this.clipBug);
    this.addDragon();
  }

  /** Adds the dragon in front of the background, once both are loaded. */
  private addDragon(): void {
    if (!this.bg || !this.skeletonAni) return;
    this.skeletonAni.x = WIDTH / 2;
    this.skeletonAni.y = this.bg.y + this.bg.height / 2 + 10;
    this.skeletonAni.scaleX = -DRAGON_SCALE;
    this.skeletonAni.scaleY = DRAGON_SCALE;
    this.panelLoad.addChildAt(this.skeletonAni, 1);
    this.fadeIn();
  }

  private onFrame(): void {
    if (!this.bg) return;
    this.loadCount++;
    if (this.loadCount % FRAMES_PER_PHASE === 0) this.advanceDots();
    this.clipBug.index = this.loadInd % 3;
  }

  /** Each of the three dots has its own frame: the current one, the next and the previous one. */
  private advanceDots(): void {
    this.loadInd %= DOTS;
    for (let offset = 0; offset < DOTS; offset++) {
      const dot = this.clipLoads[(this.loadInd + offset) % DOTS];
      if (dot) dot.index = offset;
    }
    this.loadInd++;
  }
}
