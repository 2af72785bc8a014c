import { GameConfig } from '../core';
import { Clip, frames, Image, layout, loader, type Skeleton, SkeletonFile, stopTweens, timers, tween } from '../engine';
import { LayerManager } from './LayerManager';
import { cover } from './parts';

const WIDTH = 240;
const HEIGHT = 260;
const DOTS = 3;
/** The dragon's size; it runs to the right. */
const RUNNER = 0.55;
const FRAMES_PER_PHASE = 20;
/** What loads faster is there without a flash before it. */
const PATIENCE = 250;
const ENTRANCE = 150;
const skins = ['prebg.png', 'bg.png', 'clip_bug.png', 'clip_load.png'].map((name) => `unpack/moduleload/${name}`);

const ModuleLoadViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.55),
    { type: 'Panel', var: 'panelLoad', props: { width: WIDTH, height: HEIGHT, centerX: 0, centerY: -50 } },
  ],
});

/** Takes all taps while a screen loads what it needs, and is seen once that takes its time. */
export class ModuleLoadingView extends ModuleLoadViewUI {
  static readonly ins = new ModuleLoadingView();

  private readonly clipLoads = Array.from({ length: DOTS }, (_, i) => this.dot(i));
  private readonly clipBug = new Clip();
  private bg: Image | undefined;
  private skeletonAni: Skeleton | undefined;
  private readonly waiting = new Set<object>();
  private isShown = false;
  /** Engine time from which it may be seen. */
  private due = 0;
  private loadInd = 0;
  private loadCount = 0;

  constructor() {
    super();
    loader.load(skins, { done: () => this.buildPanel() });
    const file = new SkeletonFile();
    file.load(`res/outside/spine/role/${GameConfig.HERO_DEFAULT_ANI_MODELID}.sk`, () => {
      this.skeletonAni = file.create();
      this.skeletonAni.play('move', true);
      this.placeRunner();
    });
  }

  /** Puts the view up for somebody who loads; it stands until the last of them has all. */
  show(who: object = this): void {
    this.waiting.add(who);
    timers.stop(this, this.hide);
    if (this.isShown) return;
    this.isShown = true;
    this.loadInd = 0;
    this.loadCount = 0;
    this.advanceDots();
    timers.everyFrames(1, this, this.onFrame);
    this.alpha = 0;
    this.due = frames.time + PATIENCE;
    this.appear();
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER);
  }

  /** Fades in as a whole: on a slow line its own pictures may come late. */
  private appear(): void {
    if (!this.isShown || !this.bg || !this.skeletonAni) return;
    tween(this, { alpha: 1 }, ENTRANCE, { delay: Math.max(0, this.due - frames.time) });
  }

  /** Only the end of a load counts: the view goes shortly after, or at once if nobody has seen it. */
  setProgress(value: number, who: object = this): void {
    if (value < 1 || !this.waiting.delete(who)) return;
    if (this.waiting.size > 0) return;
    if (this.alpha === 0) this.hide();
    else timers.once(200, this, this.hide);
  }

  hide(): void {
    if (!this.isShown) return;
    this.isShown = false;
    this.waiting.clear();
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
    this.placeRunner();
  }

  /** The dragon runs in front of the background, whichever of the two came first. */
  private placeRunner(): void {
    if (!this.bg || !this.skeletonAni) return;
    this.skeletonAni.x = WIDTH / 2;
    this.skeletonAni.y = this.bg.y + this.bg.height / 2 + 10;
    this.skeletonAni.scaleX = -RUNNER;
    this.skeletonAni.scaleY = RUNNER;
    this.panelLoad.addChildAt(this.skeletonAni, 1);
    this.appear();
  }

  private onFrame(): void {
    if (!this.bg) return;
    this.loadCount++;
    if (this.loadCount % FRAMES_PER_PHASE === 0) this.advanceDots();
    this.clipBug.index = this.loadInd % 3;
  }

  /** The dot in front, the one after it and the one before it each have a look of their own. */
  private advanceDots(): void {
    this.loadInd %= DOTS;
    for (let look = 0; look < DOTS; look++) {
      const dot = this.clipLoads[(this.loadInd + look) % DOTS];
      if (dot) dot.index = look;
    }
    this.loadInd++;
  }
}
