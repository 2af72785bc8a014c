/*
 * Plays the animation of a single draw. initView prepares the hint, lift raises and shakes the
 * cage, and showResults opens the page with the prize, passing on the leave callback. For a result
 * that is neither dragon nor goods, reveal stays an empty function, so lift can call it without a
 * check.
 */
import { GoodsVo, HeroVo } from '../../state';
import { GachaEffect } from './GachaEffect';
import { GachaOneEffectUI } from './GachaOneEffectUI';
import { GoodsOneView } from './GoodsOneView';

/** The animation of a single draw. */
export class GachaOneEffect extends GachaEffect<GachaOneEffectUI> {
  private reveal = () => {};

  protected initView(): void {
    const view = this.show(new GachaOneEffectUI());
    const [prize] = this.items;
    if (prize instanceof HeroVo || prize instanceof GoodsVo)
      this.reveal = this.hintOf(prize, [view.aniEye0, view.imgDragon0, view.imgLight0]);
    this.begin(view);
  }

  protected lift(): void {
    const { boxCage0, imgCage0, imgCageBg0, imgCageChain0 } = this.view;
    this.raise([imgCage0, imgCageBg0, imgCageChain0], 100, 300);
    this.reveal();
    this.shake(boxCage0, { times: 3, offset: 2, step: 100 }, this.aniComplete);
  }

  protected showResults(): void {
    this.openChild(new GoodsOneView(this.view, this.items, this.hunt, this.leave));
    this.guideStepDone();
  }
}
