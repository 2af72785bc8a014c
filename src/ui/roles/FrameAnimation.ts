import { Animation, type Sprite } from '../../engine';
import { CommonUtil } from '../CommonUtil';

/** Calls back when it is destroyed together with its container. */
class OwnedAnimation extends Animation {
  constructor(private readonly onDestroyed: () => void) {
    super();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.onDestroyed();
  }
}

/** Plays a model's frame animation in any container, once or in a loop. */
export class FrameAnimation {
  animation: Animation | undefined;
  modelId = '';
  /** Called when the animation has been removed in any way. */
  disposed: (() => unknown) | undefined;
  /** Atlas that is released with this animation. */
  private aniAtlasUrl: string | undefined;
  private caller: object | undefined;
  private callBack: (() => unknown) | undefined;

  /** A `dicScaleX` of -1 mirrors the animation. Timelines of skills are in a separate folder. */
  constructor(
    disParent: Sprite,
    tx = 0,
    ty = 0,
    private readonly isSkill = false,
    readonly scale = 1,
    dicScaleX = 1,
    private readonly isAutoRemove = true,
  ) {
    const animation = new OwnedAnimation(() => this.release());
    animation.x = tx;
    animation.y = ty;
    animation.scaleX = scale * dicScaleX;
    animation.scaleY = scale;
    this.animation = disParent.addChild(animation);
  }

  /** Plays a model from its first frame. The callback runs at the end of an animation that does not loop. */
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
    this.caller = caller;
    this.callBack = callBack;
    this.aniAtlasUrl = `res/atlas/ani/${modelId}.atlas`;
    if (!isLoop) this.animation.on('end', this, this.onEnd);
    if (aniLoadedCallBack) this.animation.on('loaded', aniLoadedCaller ?? this, aniLoadedCallBack);
    this.animation.source = `${this.isSkill ? 'res/ani/skills/' : 'res/ani/'}${modelId}.ani`;
    this.aniPlay(0, isLoop);
  }

  /** Plays the current animation. */
  aniPlay(frame = 0, loop = false): void {
    if (!this.animation) return;
    this.animation.visible = true;
    this.animation.play(frame, loop);
  }

  /** Stops at the current frame, shown or hidden. */
  aniStop(isVisible = true): void {
    if (!this.animation) return;
    this.animation.stop();
    this.animation.visible = isVisible;
  }

  dispose(): void {
    this.animation?.destroy();
  }

  /** Called when the animation was removed by `dispose` or with its container. Releases its atlas. */
  private release(): void {
    this.animation = undefined;
    this.caller = undefined;
    this.callBack = undefined;
    if (this.aniAtlasUrl) CommonUtil.disposeTexture(this.aniAtlasUrl);
    this.disposed?.();
  }

  private onEnd(): void {
    this.callBack?.call(this.caller);
    if (this.isAutoRemove) this.dispose();
  }
}
