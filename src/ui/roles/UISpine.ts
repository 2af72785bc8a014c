import { type Skeleton, SkeletonFile, type Sprite } from '../../engine';
import { loadModel } from './models';

const FALLBACK = 'res/outside/spine/ui/chongwu.sk';

/** Shows a skeletal animation of a named folder in a container of the caller. */
export class UISpine {
  isLoaded = false;
  private templet: SkeletonFile | undefined;
  private skeleton: Skeleton | undefined;
  private loop = true;
  private caller: object | undefined;
  private method: (() => unknown) | undefined;

  /** Closed (`isOpen` false) it stands still. */
  constructor(
    readonly modelId: string,
    private readonly foldName = 'bottom',
    private readonly isOpen = true,
    private aniName = 'animation',
  ) {}

  /** Puts the model behind the container's own children. With a callback it plays once and holds there. */
  addParent(
    parent: Sprite,
    rx: number,
    ry: number,
    sx = 1,
    sy = 1,
    _showShadow = false,
    caller?: object,
    method?: () => unknown,
  ): void {
    this.dispose();
    this.aniPlay(this.aniName, true, caller, method);
    if (!this.modelId) return;
    const file = new SkeletonFile();
    this.templet = file;
    loadModel(file, [`res/outside/spine/${this.foldName}/${this.modelId}.sk`, FALLBACK], () => {
      if (this.templet !== file || parent.destroyed) return;
      this.isLoaded = true;
      this.skeleton = parent.addChildAt(file.create(), 0);
      this.skeleton.scaleX = sx;
      this.skeleton.scaleY = sy;
      this.setPos(rx, ry);
      this.play();
    });
  }

  /** Plays now, or as soon as the model is there. */
  aniPlay(aniName: string, loop = true, caller?: object, method?: () => unknown): void {
    this.aniName = aniName;
    this.loop = loop;
    this.caller = caller;
    this.method = method;
    this.play();
  }

  setPos(tx: number, ty: number): void {
    if (!this.skeleton) return;
    this.skeleton.x = tx;
    this.skeleton.y = ty;
  }

  dispose(): void {
    this.templet = undefined;
    this.skeleton?.destroy();
    this.skeleton = undefined;
    this.isLoaded = false;
  }

  private play(): void {
    const { skeleton } = this;
    if (!skeleton) return;
    skeleton.on('pass', this, this.onPass);
    skeleton.play(this.aniName, this.loop);
    if (!this.isOpen) skeleton.stop();
  }

  private onPass(): void {
    this.skeleton?.offOwner(this);
    if (!this.method) return;
    this.skeleton?.pause();
    this.method.call(this.caller);
  }
}
