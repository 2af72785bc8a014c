import { type Skeleton, SkeletonFile, type Sprite } from '../../engine';
import { loadModel } from './models';

export interface Placement {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}

/** A skeletal model in a container. Base of figures and of the animations of screens. */
export class ShownModel {
  isLoaded = false;
  protected skeleton: Skeleton | undefined;
  protected placement: Placement = { x: 0, y: 0, scaleX: 1, scaleY: 1 };
  private file: SkeletonFile | undefined;
  private loop = true;
  private callBack: (() => unknown) | undefined;

  constructor(protected aniName: string) {}

  /**
   * Plays an animation as soon as the model is loaded. With a callback, the model stops at the end of the first pass.
   */
  aniPlay(aniName: string, loop = true, callBack?: () => unknown): void {
    this.aniName = aniName;
    this.loop = loop;
    this.callBack = callBack;
    this.play();
  }

  dispose(): void {
    this.file = undefined;
    this.skeleton?.destroy();
    this.skeleton = undefined;
    this.isLoaded = false;
  }

  /** Loads the first file that exists, and passes the model to `add`. */
  protected load(parent: Sprite, urls: readonly string[], add: (model: Skeleton) => void): void {
    const file = new SkeletonFile();
    this.file = file;
    loadModel(file, urls, () => {
      if (this.file !== file || parent.destroyed) return;
      this.isLoaded = true;
      this.skeleton = Object.assign(file.create(), this.placement);
      add(this.skeleton);
      this.play();
    });
  }

  protected play(): void {
    this.skeleton?.on('pass', this, this.onPass);
    this.skeleton?.play(this.aniName, this.loop);
  }

  protected onPass(): void {
    this.skeleton?.offOwner(this);
    if (!this.callBack) return;
    this.skeleton?.pause();
    this.callBack();
  }
}
