import type { ActivityConsumeRewardInfo, ActivityInfo, ActivityLimitGoodsInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';

/** The activities that run, and what the player has reached and claimed in them. */
export class ActivityManager {
  static readonly ACTIVITY_SHOP = 10001;
  static readonly ACTIVITY_SELF_EXPEND = 10002;
  static readonly ACTIVITY_FULL_SERVICE_EXPEND = 10003;
  static readonly ACTIVITY_SELF_EXPEND_RANK = 10004;
  static readonly ACTIVITY_SIGN_IN = 10005;
  static readonly ACTIVITY_DAILY_RECHARGE = 10006;
  /** Never a tab of the centre: it has an entry of its own. */
  static readonly ACTIVITY_FIRST_RECHARGE_GIFT = 10007;
  static readonly ACTIVITY_LOGIN_REWARD = 10008;
  static readonly ACTIVITY_ADD_UP_RECHARGE = 10009;
  static readonly ACTIVITY_IMPACT_GRADE = 10012;
  static readonly ACTIVITY_SINGLE_RECHARGE = 10017;

  static readonly ins = new ActivityManager();

  /** In the order of the tabs. */
  activityList: ActivityInfo[] = [];
  /** Some activity has news; the centre clears it when it opens. */
  isNewMsg = false;
  /** 10007 while the gift for the first recharge is offered. */
  firstActivityId = 0;

  /** Offers for the whole server, and personal ones. */
  fullServiceLimitGoods: ActivityLimitGoodsInfo[] = [];
  selfLimitGoods: ActivityLimitGoodsInfo[] = [];
  /** Tiers of the player's and of the whole server's spending. */
  currentCostAwardList: ActivityConsumeRewardInfo[] = [];
  serverCostAwardList: ActivityConsumeRewardInfo[] = [];
  /** Days signed this month, and the chests claimed for them. */
  signInDays = 0;
  AddUpGotList: number[] = [];
  /** Days with a recharge, and those claimed. */
  rechargeDays = 0;
  everyDayPayAwardList: number[] = [];
  loginDays = 0;
  totalDayLoginAwardList: number[] = [];
  /** What was recharged in all, and the tiers claimed. */
  payMoney = 0;
  totalPayAwardList: number[] = [];

  /** Nothing of one account is for the next. */
  clear(): void {
    Object.assign(this, new ActivityManager());
  }

  /** The highest place in the table first; an activity that the table does not know stays where it is. */
  sortActivityList(): void {
    const list = this.activityList;
    const place = (index: number) => ConfigManager.ins.getActivityConfig(list[index]?.activityId)?.sortId;
    for (let i = 0; i < list.length; i++) {
      for (let j = i + 1; j < list.length; j++) {
        const [upper, lower] = [place(i), place(j)];
        if (upper !== undefined && lower !== undefined && upper < lower) swap(list, i, j);
      }
    }
  }
}

function swap<T>(list: T[], i: number, j: number): void {
  const [a, b] = [list[i] as T, list[j] as T];
  list[i] = b;
  list[j] = a;
}
