import type { ActivityConsumeRewardInfo, ActivityInfo, ActivityLimitGoodsInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';

/** Running activities, and the player's progress and claims in them. */
export class ActivityManager {
  static readonly ACTIVITY_SHOP = 10001;
  static readonly ACTIVITY_SELF_EXPEND = 10002;
  static readonly ACTIVITY_FULL_SERVICE_EXPEND = 10003;
  static readonly ACTIVITY_SELF_EXPEND_RANK = 10004;
  static readonly ACTIVITY_SIGN_IN = 10005;
  static readonly ACTIVITY_DAILY_RECHARGE = 10006;
  /** Has its own entrance instead of a tab in the activity centre. */
  static readonly ACTIVITY_FIRST_RECHARGE_GIFT = 10007;
  static readonly ACTIVITY_LOGIN_REWARD = 10008;
  static readonly ACTIVITY_ADD_UP_RECHARGE = 10009;
  static readonly ACTIVITY_IMPACT_GRADE = 10012;
  static readonly ACTIVITY_SINGLE_RECHARGE = 10017;

  static readonly ins = new ActivityManager();

  /** Sorted like the tabs. */
  activityList: ActivityInfo[] = [];
  /** Whether any activity has an update. Cleared when the activity centre opens. */
  isNewMsg = false;
  /** 10007 while the first recharge gift is offered. */
  firstActivityId = 0;

  /** Offers with a server-wide limit, and with a limit per player. */
  fullServiceLimitGoods: ActivityLimitGoodsInfo[] = [];
  selfLimitGoods: ActivityLimitGoodsInfo[] = [];
  /** Spending tiers of the player, and of the whole server. */
  currentCostAwardList: ActivityConsumeRewardInfo[] = [];
  serverCostAwardList: ActivityConsumeRewardInfo[] = [];
  /** Days signed this month, and `sid`s of the claimed chests. */
  signInDays = 0;
  AddUpGotList: number[] = [];
  /** Number of days with a recharge, and the claimed ones. */
  rechargeDays = 0;
  everyDayPayAwardList: number[] = [];
  loginDays = 0;
  totalDayLoginAwardList: number[] = [];
  /** Total recharge, and the claimed tiers. */
  payMoney = 0;
  totalPayAwardList: number[] = [];

  /** Resets everything when the account changes. */
  clear(): void {
    Object.assign(this, new ActivityManager());
  }

  /** Sorts by descending `sortId`. Activities missing in the table keep their position. */
  sortActivityList(): void {
    const orderOf = ({ activityId }: ActivityInfo) => ConfigManager.ins.getActivityConfig(activityId)?.sortId;
    const known = this.activityList.filter(orderOf);
    known.sort((a, b) => (orderOf(b) ?? 0) - (orderOf(a) ?? 0));
    this.activityList = this.activityList.map((info) => (orderOf(info) && known.shift()) || info);
  }
}
