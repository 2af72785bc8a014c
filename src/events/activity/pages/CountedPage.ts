import { Award, floatAwards, goodsOf } from '../../GetAwardItem';
import { numbersIn } from '../ActivityPage';
import { type Tier, TierPage } from './TierPage';

/** Steps that the table counts: what each needs, and its reward box. */
export abstract class CountedPage<M extends { endTime?: number }> extends TierPage<M> {
  /** What the player has reached, and the steps that were claimed. */
  protected abstract readonly reached: number;
  protected abstract readonly claimed: readonly number[];

  /** What stands between the name of a reward and its number when it floats. */
  protected readonly times: string = 'x';

  protected abstract nameOf(step: number): string;
  protected abstract claim(step: number): unknown;

  protected tiers(): Tier[] {
    const boxes = numbersIn(this.activityConfig?.arg2);
    return numbersIn(this.activityConfig?.arg1).map((step, i) => ({
      title: this.nameOf(step),
      box: boxes[i] ?? 0,
      state: this.claimed.includes(step) ? Award.CLAIMED : this.reached >= step ? Award.DUE : Award.FAR,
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
