/*
 * Plays the animation for several results and then opens the page that lists them. initView pairs
 * the hints with the cages and keeps the resulting functions in reveals, which lift calls as the
 * cages rise. Only the third cage's shake leads on to aniComplete.
 */
import { GachaEffect } from './GachaEffect';
import { GachaTenEffectUI } from './GachaTenEffectUI';
import { GoodsTenView } from './GoodsTenView';
import { hintsOf } from './hints';

/** The animation of ten draws: three cages with hints of three results. */
export class GachaTenEffect extends GachaEffect<GachaTenEffectUI> {
  private reveals: (() => void)[] = [];

  protected initView(): void {
    const view = this.show(new GachaTenEffectUI());
    const cages = [
      [view.aniEye0, view.imgDragon0, view.imgLight0],
      [view.aniEye1, view.imgDragon1, view.imgLight1],
      [view.aniEye2, view.imgDragon2, view.imgLight2],
    ] as const;
    const hints = hintsOf(this.items);
    // There are either three hints or none, so the cages all get one or all stay without; flatMap
    // drops the empty entries.
    this.reveals = cages.flatMap((cage, i) => (hints[i] ? this.hintOf(hints[i], cage) : []));
    this.begin(view);
  }

  /** The cages start one after the other; the smallest is the last to stop. */
  protected lift(): void {
    const { view } = this;
    this.raise([view.imgCage0, view.imgCageBg0, view.imgCageChain0], 100, 300);
    this.shake(view.boxCage0, { times: 3, offset: 2, step: 100 });
    this.reveals[0]?.();
    this.after(500, () => {
      this.raise([view.imgCage1, view.imgCageBg1], 50, 400);
      this.shake(view.boxCage1, { times: 3, offset: 1, step: 80 });
      // Both background cages reveal their hints now, although the third one rises only 100 ms
      // later.
      for (const reveal of this.reveals.slice(1)) reveal();
    });
    this.after(600, () => {
      this.raise([view.imgCage2, view.imgCageBg2], 30, 500);
      this.shake(view.boxCage2, { times: 3, offset: 1, step: 60 }, this.aniComplete);
    });
  }

  protected showResults(): void {
    this.openChild(new GoodsTenView(this.view, this.items, this.hunt, this.leave));
  }
}
