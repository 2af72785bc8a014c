import { Award, floatAwards, goodsOf } from '../../GetAwardItem';
import { numbersIn } from '../ActivityPage';
import { type Tier, TierPage } from './TierPage';

/** An activity whose table row lists the required counts (`arg1`) and their reward boxes (`arg2`). */
export abstract class CountedPage<M extends { endTime?: number }> extends TierPage<M> {
  /** The player's count, and the claimed steps. */
  protected abstract readonly reached: number;
  protected abstract readonly claimed: readonly number[];

  /** Separator between a reward's name and its amount in floating texts. */
  protected readonly times: string = 'x';

  protected abstract titleOf(step: number): string;
  protected abstract claim(step: number): unknown;

  protected tiers(): Tier[] {
    const boxes = numbersIn(this.activityConfig?.arg2);
    return numbersIn(this.activityConfig?.arg1).map((step, i) => ({
      title: this.titleOf(step),
      box: boxes[i] ?? 0,
      state: this.claimed.includes(step) ? Award.CLAIMED : this.reached >= step ? Award.CLAIMABLE : Award.UNREACHED,
      claim: () => this.claim(step),
    }));
  }

  protected getAwaraSuccess(step: number): void {
    this.refresh();
    floatAwards(
      goodsOf(numbersIn(this.activityConfig?.arg2)[numbersIn(this.activityConfig?.arg1).indexOf(step)] ?? 0),
      this.times,
    );
  }
}
