/*
 * Two pages that supply a shared counted page with the player's recharge figures. CountedPage is
 * given the reached count, the list of claimed steps, the claim request and the texts, and each
 * page subclass registers its own answer. That answer carries the claimed step, which goes on to
 * getAwaraSuccess. One page counts days and the other money, so their steps are not
 * interchangeable.
 */
import { ClientSender } from '../../../net';
import { ActivityManager } from '../ActivityManager';
import { openUntil } from '../ActivityPage';
import { ResActivityEveryDayPayAward, ResActivityTotalPayAward } from '../handlers';
import { CountedPage } from './CountedPage';

interface Paid {
  endTime: number;
  payMoney: number;
}

/** Rewards for the number of days with a recharge. */
export class DailyRechargeMediator extends CountedPage<Paid> {
  protected readonly activity = ActivityManager.ACTIVITY_DAILY_RECHARGE;
  protected readonly title = '每日充值';
  protected override readonly ending = openUntil('活动日期：');
  protected readonly claim = ClientSender.ReqActivityEveryDayPayAward;

  protected get reached(): number {
    return ActivityManager.ins.rechargeDays;
  }

  protected get claimed(): readonly number[] {
    return ActivityManager.ins.everyDayPayAwardList;
  }

  protected titleOf = (days: number): string => `累计充值${days}天可获得：`;

  /**
   * The amount comes from the argument but the days come from ActivityManager through `reached`,
   * so both must be current. With payMoney 30 and rechargeDays 3 the line shows ¥30 and 3天.
   */
  protected progressText({ payMoney }: Paid): string {
    return `当前充值金额：¥${payMoney}  累计充值天数：${this.reached}天`;
  }

  protected listenForClaims(): void {
    this.answer(ResActivityEveryDayPayAward, ({ day }: { day: number }) => this.getAwaraSuccess(day));
  }
}

/** Rewards for the total recharge. */
export class SelfAddUpRechargeMediator extends CountedPage<Paid> {
  protected readonly activity = ActivityManager.ACTIVITY_ADD_UP_RECHARGE;
  protected readonly title = '累计充值';
  protected override readonly ending = openUntil('活动日期：');
  protected readonly claim = ClientSender.ReqActivityTotalPayAward;

  protected get reached(): number {
    return ActivityManager.ins.payMoney;
  }

  protected get claimed(): readonly number[] {
    return ActivityManager.ins.totalPayAwardList;
  }

  protected titleOf = (money: number): string => `累计充值${money}元：`;

  protected progressText({ payMoney }: Paid): string {
    return `当前充值金额：¥${payMoney}`;
  }

  /** A repeated answer arrives without a message. */
  protected listenForClaims(): void {
    // Without the check on `message`, reading `money` of undefined would throw.
    this.answer(
      ResActivityTotalPayAward,
      (message: { money: number } | undefined) => message && this.getAwaraSuccess(message.money),
    );
  }
}
