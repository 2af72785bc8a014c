/*
 * Offers a reward for each level listed in the activity table, measured against the level in the
 * player's own data. The page keeps the claimed levels itself: progressText takes them from the
 * server's message before the rows are drawn, and getReward adds to them when a claim is answered.
 */
import { ClientSender, type Message, Protocol } from '../../../net';
import { GameDataManager } from '../../../state';
import { ActivityManager } from '../ActivityManager';
import { timeLeft } from '../ActivityPage';
import { CountedPage } from './CountedPage';

type Info = Message<typeof Protocol.RES_ACTIVITY_LEVEL_REWARD_INFO>;

/** Rewards for reaching levels. */
export class ImpactGrade extends CountedPage<Info> {
  protected readonly activity = ActivityManager.ACTIVITY_IMPACT_GRADE;
  protected readonly title = '冲级有礼';
  protected override readonly ending = timeLeft('活动结束时间：');
  protected override readonly times = '×';
  protected readonly claim = ClientSender.reqActivityLevelReward;
  protected claimed: readonly number[] = [];

  protected get reached(): number {
    return Number(GameDataManager.ins.selfPlayerData.level ?? 0);
  }

  protected titleOf = (level: number): string => `${level}级可领取`;

  protected progressText({ lvGotList }: Info): string {
    // An empty list leaves the levels known so far in place.
    if (lvGotList.length > 0) this.claimed = lvGotList;
    return `当前等级：${this.reached}级`;
  }

  protected listenForClaims(): void {
    this.answer(Protocol.RES_ACTIVITY_LEVEL_REWARD, this.getReward);
  }

  private getReward({ level }: Message<typeof Protocol.RES_ACTIVITY_LEVEL_REWARD>): void {
    // The level is added first because getAwaraSuccess redraws the rows from claimed, and the row
    // turns to CLAIMED only if the level is in there.
    this.claimed = [...this.claimed, level];
    this.getAwaraSuccess(level);
  }
}
