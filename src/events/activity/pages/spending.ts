/*
 * Two reward pages for spent gems, built on one abstract page that turns a list of reward states
 * into tiers. The text for the progress line also stores the amount spent, and the tiers are then
 * judged against it. The subclasses differ in their reward list, claim request and answer, while
 * the thresholds come from one shared activity config.
 */
import { type ActivityConsumeRewardInfo, ClientSender } from '../../../net';
import { ConfigManager } from '../../../tables';
import { Award, floatAwards, goodsOf } from '../../GetAwardItem';
import { ActivityManager } from '../ActivityManager';
import { numbersIn } from '../ActivityPage';
import { ResActivityConsumeAward, ResActivityConsumeServerAward } from '../handlers';
import { type Tier, TierPage } from './TierPage';

const CLAIMED = 2;

interface Spent {
  consume: number;
  endTime: number;
}

/** Rewards for spending gems. Both pages use the tiers of the personal activity. */
abstract class SpendingPage extends TierPage<Spent> {
  /**
   * Written by progressText and read by tiers, so the progress text has to be built first. Until
   * then it is 0 and positive thresholds count as unreached.
   */
  private consume = 0;

  protected abstract readonly list: readonly ActivityConsumeRewardInfo[];
  protected abstract claim(rewardId: number): unknown;

  protected progressText({ consume }: Spent): string {
    this.consume = consume;
    return `当前累计消耗：${consume}钻石`;
  }

  protected tiers(): Tier[] {
    const steps = numbersIn(ConfigManager.ins.getActivityConfig(ActivityManager.ACTIVITY_SELF_EXPEND)?.arg1);
    return this.list.map(({ rewardId, state }, i) => {
      // Rewards and thresholds are paired by position. With 500 spent and steps of 100 and 600,
      // the first tier is claimable and the second is not. A reward without a step is compared
      // with infinity, so it stays unreached unless its state is already CLAIMED.
      const isReached = this.consume >= (steps[i] ?? Number.POSITIVE_INFINITY);
      return {
        title: `累计消耗：${steps[i] ?? ''}钻石`,
        box: rewardId,
        state: state === CLAIMED ? Award.CLAIMED : isReached ? Award.CLAIMABLE : Award.UNREACHED,
        claim: () => this.claim(rewardId),
      };
    });
  }

  /**
   * The page is redrawn after each answer, but the goods float up only if the answer marks the
   * reward as claimed.
   */
  protected onClaimed({ rewardInfo }: { rewardInfo?: ActivityConsumeRewardInfo }): void {
    this.refresh();
    if (rewardInfo?.state === CLAIMED) floatAwards(goodsOf(rewardInfo.rewardId));
  }
}

export class SelfExpendMediator extends SpendingPage {
  protected readonly activity = ActivityManager.ACTIVITY_SELF_EXPEND;
  protected readonly title = '消费有礼';
  protected readonly claim = ClientSender.ReqActivityConsumeAward;

  protected get list(): readonly ActivityConsumeRewardInfo[] {
    return ActivityManager.ins.currentCostAwardList;
  }

  protected listenForClaims(): void {
    this.answer(ResActivityConsumeAward, this.onClaimed);
  }
}

export class ServiceExpendMediator extends SpendingPage {
  protected readonly activity = ActivityManager.ACTIVITY_FULL_SERVICE_EXPEND;
  protected readonly title = '全服消费';
  protected readonly claim = ClientSender.ReqActivityConsumeServerAward;

  protected get list(): readonly ActivityConsumeRewardInfo[] {
    return ActivityManager.ins.serverCostAwardList;
  }

  protected listenForClaims(): void {
    this.answer(ResActivityConsumeServerAward, this.onClaimed);
  }
}
