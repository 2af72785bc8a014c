/*
 * Offers a reward for each payment of certain fixed amounts, which can be earned several times.
 * The activity table gives amounts, boxes and limits as parallel lists, and a tier's index in them
 * also identifies it in claims and answers. The server's list of paid amounts is kept in
 * fixedPayList, from which tiers builds the rows and which getReward adjusts after a claim.
 */
import type { Label } from '../../../engine';
import { ClientSender, type FixedPayInfo, type Message, Protocol } from '../../../net';
import { Award, floatAwards, goodsOf } from '../../GetAwardItem';
import { ActivityManager } from '../ActivityManager';
import { numbersIn, timeLeft } from '../ActivityPage';
import { type Tier, TierPage } from './TierPage';

type Info = Message<typeof Protocol.RES_ACTIVITY_FIXED_PAY>;

/** Rewards for single payments of fixed amounts, each with a limit. */
export class SingleRechargeView extends TierPage<Info> {
  protected readonly activity = ActivityManager.ACTIVITY_SINGLE_RECHARGE;
  protected readonly title = '单笔充值';
  protected override readonly ending = timeLeft('活动日期:');
  private fixedPayList: FixedPayInfo[] = [];

  /**
   * Called for its side effect: TierPage.update runs it before refresh, so tiers already sees the
   * new list. No progress line is shown.
   */
  protected progressText({ fixedPayList }: Info): string {
    this.fixedPayList = fixedPayList;
    return '';
  }

  /** In this activity 0 means no end as well. */
  protected override showEnd(label: Label, seconds?: number): void {
    super.showEnd(label, seconds === 0 ? -1 : seconds);
  }

  /** The server lists only amounts that were paid. */
  private paidOf(amount: number | undefined): FixedPayInfo | undefined {
    return this.fixedPayList.find(({ money }) => money === amount);
  }

  protected tiers(): Tier[] {
    const [amounts, boxes, limits] = [
      this.activityConfig?.arg1,
      this.activityConfig?.arg2,
      this.activityConfig?.arg3,
    ].map(numbersIn);
    return (boxes ?? []).map((box, index) => {
      // An amount without payments counts as 0 of both. For a 30 yuan tier with limit 3, count 1
      // and totalNum 2, the title ends in (2/3) and the reward can be claimed.
      const { count = 0, totalNum = 0 } = this.paidOf(amounts?.[index]) ?? {};
      return {
        title: `单笔充值${amounts?.[index] ?? ''}元    (${totalNum}/${limits?.[index] ?? 0})`,
        box,
        state: count > 0 ? Award.CLAIMABLE : Award.UNREACHED,
        claim: () => ClientSender.reqActivityFixedPayAward(index),
      };
    });
  }

  protected listenForClaims(): void {
    this.answer(Protocol.RES_ACTIVITY_FIXED_PAY_AWARD, ({ index }) => this.getReward(index));
  }

  private getReward(index: number): void {
    const paid = this.paidOf(numbersIn(this.activityConfig?.arg1)[index]);
    if (paid) {
      // Moves one reward from waiting to claimed in the stored entry itself, so the refresh below
      // shows it without a new message: count 1 and totalNum 2 become 0 and 3, and the row reads
      // (3/3) and is no longer claimable.
      paid.count--;
      paid.totalNum++;
    }
    this.refresh();
    floatAwards(goodsOf(numbersIn(this.activityConfig?.arg2)[index] ?? 0), '×');
  }
}
