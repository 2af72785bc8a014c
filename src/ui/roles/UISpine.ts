import type { Sprite } from '../../engine';
import { ShownModel } from './ShownModel';

const FALLBACK = 'res/outside/spine/ui/chongwu.sk';

/** Shows a skeletal animation from a named folder in a container. */
export class UISpine extends ShownModel {
  /** With `isOpen` false, the animation is paused. */
  constructor(
    readonly modelId: string,
    private readonly foldName = 'bottom',
    private readonly isOpen = true,
    aniName = 'animation',
  ) {
    super(aniName);
  }

  /** Adds the model behind the container's own children. With a callback, it plays once and stops at the end. */
  addParent(parent: Sprite, x: number, y: number, scaleX = 1, scaleY = 1, callBack?: () => unknown): void {
    this.dispose();
    this.placement = { x, y, scaleX, scaleY };
    this.aniPlay(this.aniName, true, callBack);
    if (!this.modelId) return;
    const urls = [`res/outside/spine/${this.foldName}/${this.modelId}.sk`, FALLBACK];
    this.load(parent, urls, (model) => parent.addChildAt(model, 0));
  }

  protected override play(): void {
    super.play();
    if (!this.isOpen) this.skeleton?.stop();
  }
}
