import { type Skeleton, SkeletonFile, type Sprite } from '../../engine';
import { loadModel } from './models';

export interface Stand {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}

/** A skeletal model in a container of the caller: what the figures and the clips of screens share. */
export class ShownModel {
  isLoaded = false;
  protected skeleton: Skeleton | undefined;
  protected stand: Stand = { x: 0, y: 0, scaleX: 1, scaleY: 1 };
  private templet: SkeletonFile | undefined;
  private loop = true;
  private callBack: (() => unknown) | undefined;

  constructor(protected aniName: string) {}

  /** Plays now, or as soon as the model is there. With a callback the model holds at the end of the first pass. */
  aniPlay(aniName: string, loop = true, callBack?: () => unknown): void {
    this.aniName = aniName;
    this.loop = loop;
    this.callBack = callBack;
    this.play();
  }

  setPos(x: number, y: number): void {
    this.stand = { ...this.stand, x, y };
    Object.assign(this.skeleton ?? {}, { x, y });
  }

  dispose(): void {
    this.templet = undefined;
    this.skeleton?.destroy();
    this.skeleton = undefined;
    this.isLoaded = false;
  }

  /** Loads the first of the files that is there, and lets `add` put the model into its container. */
  protected load(parent: Sprite, urls: readonly string[], add: (model: Skeleton) => void): void {
    const file = new SkeletonFile();
    this.templet = file;
    loadModel(file, urls, () => {
      if (this.templet !== file || parent.destroyed) return;
      this.isLoaded = true;
      this.skeleton = Object.assign(file.create(), this.stand);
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
