/*
 * Offers rewards for the login-day counts listed in the activity table. Both the day count and the
 * claimed steps are read from ActivityManager at each redraw, so the page holds no progress of its
 * own and the message supplies at most an end time.
 */
import { ClientSender } from '../../../net';
import { ActivityManager } from '../ActivityManager';
import { ResActivityTotalDayLoginAward } from '../handlers';
import { CountedPage } from './CountedPage';

/** Rewards for the number of days with a login. */
export class LoginRewardMediator extends CountedPage<{ endTime?: number }> {
  protected readonly activity = ActivityManager.ACTIVITY_LOGIN_REWARD;
  protected readonly title = '登录有礼';
  protected readonly claim = ClientSender.ReqActivityTotalDayLoginAward;

  protected get reached(): number {
    return ActivityManager.ins.loginDays;
  }

  protected get claimed(): readonly number[] {
    return ActivityManager.ins.totalDayLoginAwardList;
  }

  protected titleOf = (day: number): string => `第${day}天`;

  protected progressText(): string {
    return `累计登录：${this.reached}天`;
  }

  protected listenForClaims(): void {
    // The day is not added to claimed here: the redraw reads totalDayLoginAwardList, which must
    // already hold it for the row to show as claimed.
    this.answer(ResActivityTotalDayLoginAward, ({ day }: { day: number }) => this.getAwaraSuccess(day));
  }
}
