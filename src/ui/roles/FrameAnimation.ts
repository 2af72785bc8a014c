import { Animation, type Sprite } from '../../engine';
import { CommonUtil } from '../CommonUtil';

/** The picture of a frame animation; it tells when it goes down with the screen that holds it. */
class Film extends Animation {
  constructor(private readonly gone: () => void) {
    super();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.gone();
  }
}

/** Plays the frame animation of a model in any container: once or in a loop, kept or removed at its end. */
export class FrameAnimation {
  animation: Animation | undefined;
  modelId = '';
  isLoop = false;
  /** Set before the first play where the atlas is loaded elsewhere: then it is not released here, and no end is told. */
  isLoaded = false;
  /** Told when the animation has gone, however it went. */
  disposed: (() => unknown) | undefined;
  /** The atlas that goes with this animation. */
  private aniAtlasUrl: string | undefined;
  private caller: object | undefined;
  private callBack: (() => unknown) | undefined;
  private aniLoadedCaller: object | undefined;
  private aniLoadedCallBack: (() => unknown) | undefined;

  /** A `dicScaleX` of -1 mirrors the animation. The timelines of skills lie in a folder of their own. */
  constructor(
    disParent: Sprite,
    tx = 0,
    ty = 0,
    private readonly isSkill = false,
    readonly scale = 1,
    dicScaleX = 1,
    private readonly isAutoRemove = true,
  ) {
    const film = new Film(() => this.release());
    film.x = tx;
    film.y = ty;
    film.scaleX = scale * dicScaleX;
    film.scaleY = scale;
    this.animation = disParent.addChild(film);
  }

  /** Plays a model from its first frame. The callback follows the end of a play that does not loop. */
  playAni(
    modelId: string,
    isLoop = false,
    caller?: object,
    callBack?: () => unknown,
    aniLoadedCaller?: object,
    aniLoadedCallBack?: () => unknown,
  ): void {
    if (!this.animation) return;
    this.modelId = modelId;
    this.isLoop = isLoop;
    this.caller = caller;
    this.callBack = callBack;
    this.aniLoadedCaller = aniLoadedCaller;
    this.aniLoadedCallBack = aniLoadedCallBack;
    if (this.isLoaded) this.playLoaded();
    else this.loadAtlas();
  }

  /** Plays the frames that are set up already. */
  aniPlay(frame = 0, loop = false): void {
    if (!this.animation) return;
    this.animation.visible = true;
    this.animation.play(frame, loop);
  }

  /** Holds the present frame, shown or hidden. */
  aniStop(isVisible = true): void {
    if (!this.animation) return;
    this.animation.stop();
    this.animation.visible = isVisible;
  }

  /** Holds a frame; none and 0 mean the last one. */
  goToAndStop(aniFrame?: number): void {
    this.animation?.goTo(aniFrame || Number.POSITIVE_INFINITY);
  }

  dispose(): void {
    this.animation?.destroy();
  }

  /** The animation has gone, by `dispose` or with its container; its atlas goes from the cache. */
  private release(): void {
    this.animation = undefined;
    this.isLoaded = false;
    this.caller = undefined;
    this.callBack = undefined;
    if (this.aniAtlasUrl) CommonUtil.disposeTexture(this.aniAtlasUrl);
    this.disposed?.();
  }

  private loadAtlas(): void {
    if (!this.isLoop) this.animation?.on('end', this, this.onEnd);
    this.aniAtlasUrl = `res/atlas/ani/${this.modelId}.atlas`;
    this.animation?.loadAtlas(this.aniAtlasUrl, () => {
      if (!this.animation || this.isLoaded) return;
      this.isLoaded = true;
      this.playLoaded();
    });
  }

  private playLoaded(): void {
    const folder = this.isSkill ? 'res/ani/skills/' : 'res/ani/';
    this.animation?.loadTimeline(`${folder}${this.modelId}.ani`, () => {
      if (this.animation) this.aniLoadedCallBack?.call(this.aniLoadedCaller);
    });
    this.aniPlay(0, this.isLoop);
  }

  private onEnd(): void {
    this.callBack?.call(this.caller);
    if (this.isAutoRemove) this.dispose();
  }
}
