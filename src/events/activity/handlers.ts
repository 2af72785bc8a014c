/*
 * Writes the server's answers about activities into the shared `ActivityManager.ins`. Info answers
 * bring whole lists and counters, while answers to a claim or purchase change single entries of
 * what is held. Handlers that return the message pass it on after the state is updated, so a page
 * that receives it can already read the new state. The ranking, fixed payment and level reward
 * answers are passed on without being stored.
 */
import { EventManager, fire } from '../../core/EventManager';
import type { ActivityConsumeRewardInfo, ActivityLimitGoodsInfo } from '../../net/messages';
import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { handlerOf } from '../../net/SocketHandler';
import { ENTRIES_UPDATE } from '../../state/entries';
import type { AlwaysOn } from '../../state/GameDataManager';
import { ConfigManager } from '../../tables/ConfigManager';
import { TipsManager } from '../../ui';
import { ActivityManager } from './ActivityManager';

const { ACTIVITY_FIRST_RECHARGE_GIFT } = ActivityManager;

/**
 * Builds a new list and drops duplicates, so a repeated answer does no harm: 3 added to [1, 3]
 * gives [1, 3], and 5 gives [1, 3, 5].
 */
const withEntry = (list: readonly number[], entry: number): number[] => [...new Set([...list, entry])];

/** Claims from an answer. The server also sends an empty list for "no change". */
const claimed = (held: number[], got: readonly number[]): number[] => (got.length > 0 ? [...got] : held);

/**
 * The order matters: the gift is taken out before sorting and before the check for news, so its
 * own `isNewMsg` does not count. The event comes last because its listeners, such as the activity
 * centre, read the finished list.
 */
export class ResActivityListHandler extends on(Protocol.RES_ACTIVITY_LIST, ({ activityList }) => {
  const activities = ActivityManager.ins;
  const isGift = ({ activityId }: { activityId: number }) => activityId === ACTIVITY_FIRST_RECHARGE_GIFT;
  // Set back to 0 as soon as a list arrives without the gift.
  activities.firstActivityId = activityList.some(isGift) ? ACTIVITY_FIRST_RECHARGE_GIFT : 0;
  activities.activityList = activityList.filter((info) => !isGift(info));
  activities.sortActivityList();
  // A list without news does not clear a flag that is already set.
  activities.isNewMsg ||= activities.activityList.some(({ isNewMsg }) => isNewMsg);
  fire(ENTRIES_UPDATE);
}) {}

/** Goods without a server-wide stock are limited per player. */
export class ResActivityLinitShopInfo extends on(Protocol.RES_ACTIVITY_LIMIT_SHOP_INFO, (message) => {
  // Zero still belongs to the server-wide offers: of the values 5, 0 and -1, the first two land
  // here and the last in `selfLimitGoods`.
  ActivityManager.ins.fullServiceLimitGoods = message.goodsList.filter(({ num }) => num >= 0);
  ActivityManager.ins.selfLimitGoods = message.goodsList.filter(({ num }) => num < 0);
  return message;
}) {}

export class ResActivityLimitShopBuy extends on(Protocol.RES_ACTIVITY_LIMIT_SHOP_BUY, ({ goodsInfo }) => {
  // An answer without goods changes no offer and shows no message.
  if (!goodsInfo) return;
  // Swaps in the new offer at the same position. It runs on both lists, and a list without this
  // `sid` keeps its offers, so nothing is ever added or moved between them.
  const renew = (offers: ActivityLimitGoodsInfo[]) =>
    offers.map((offer) => (offer.sid === goodsInfo.sid ? goodsInfo : offer));
  const activities = ActivityManager.ins;
  activities.fullServiceLimitGoods = renew(activities.fullServiceLimitGoods);
  activities.selfLimitGoods = renew(activities.selfLimitGoods);
  // Looked up after the offers are renewed: an item missing in the table only costs the floating
  // message.
  const row = ConfigManager.ins.getPropConfig(goodsInfo.itemId);
  if (row) TipsManager.ins.showCenterFloatMsg(`${row.name}x${goodsInfo.itemNum}`, 28, '#EDE8DA');
}) {}

/** Replaces the claimed tier. */
function renewTier(tiers: readonly ActivityConsumeRewardInfo[], claim: ActivityConsumeRewardInfo | undefined) {
  // Keeps the order and number of tiers. Without a claim, or with an unknown `rewardId`, the
  // result holds the same tiers as before.
  return tiers.map((tier) => (claim && tier.rewardId === claim.rewardId ? claim : tier));
}

/**
 * Replaces the whole list, even with an empty one, unlike the claim lists that go through
 * `claimed`.
 */
export class ResActivityConsumeSoloInfo extends on(Protocol.RES_ACTIVITY_CONSUME_SOLO_INFO, (message) => {
  ActivityManager.ins.currentCostAwardList = message.infoList;
  return message;
}) {}

export class ResActivityConsumeAward extends on(Protocol.RES_ACTIVITY_CONSUME_AWARD, (message) => {
  const activities = ActivityManager.ins;
  activities.currentCostAwardList = renewTier(activities.currentCostAwardList, message.rewardInfo);
  return message;
}) {}

export class ResActivityConsumeServerInfo extends on(Protocol.RES_ACTIVITY_CONSUME_SERVER_INFO, (message) => {
  ActivityManager.ins.serverCostAwardList = message.infoList;
  return message;
}) {}

/**
 * Changes only the server's tiers; the player's own are kept in `currentCostAwardList`.
 */
export class ResActivityConsumeServerAward extends on(Protocol.RES_ACTIVITY_CONSUME_SERVER_AWARD, (message) => {
  const activities = ActivityManager.ins;
  activities.serverCostAwardList = renewTier(activities.serverCostAwardList, message.rewardInfo);
  return message;
}) {}

export class ResActivitySignUpInfo extends on(Protocol.RES_ACTIVITY_SIGN_UP_INFO, (message) => {
  const activities = ActivityManager.ins;
  activities.signInDays = message.signupDays;
  // The days above are overwritten with each answer, but an empty claim list leaves the held one
  // as it is.
  activities.AddUpGotList = claimed(activities.AddUpGotList, message.AddUpGotList);
  return message;
}) {}

/**
 * Brings only the new number of days; the claimed chests stay untouched.
 */
export class ResActivitySignUp extends on(Protocol.RES_ACTIVITY_SIGN_UP, (message) => {
  ActivityManager.ins.signInDays = message.signupDays;
  return message;
}) {}

export class ResActivitySignUpAddUp extends on(Protocol.RES_ACTIVITY_SIGN_UP_ADD_UP, (message) => {
  const activities = ActivityManager.ins;
  activities.AddUpGotList = withEntry(activities.AddUpGotList, message.sid);
  return message;
}) {}

export class ResActivityEveryDayPayInfo extends on(Protocol.RES_ACTIVITY_EVERY_DAY_PAY_INFO, (message) => {
  const activities = ActivityManager.ins;
  activities.rechargeDays = message.payNum;
  activities.everyDayPayAwardList = claimed(activities.everyDayPayAwardList, message.getList);
  return message;
}) {}

export class ResActivityEveryDayPayAward extends on(Protocol.RES_ACTIVITY_EVERY_DAY_PAY_AWARD, (message) => {
  const activities = ActivityManager.ins;
  // Adds the claimed day at once, without waiting for the next full list.
  activities.everyDayPayAwardList = withEntry(activities.everyDayPayAwardList, message.day);
  return message;
}) {}

/**
 * Stores nothing and passes no message on; listeners only learn of it through the event.
 * `firstActivityId` stays set until a new activity list arrives.
 */
export class ResActivityFirstPayAward extends on(Protocol.RES_ACTIVITY_FIRST_PAY_AWARD, () => {
  fire(EventManager.UPDATE_FRIST_REWARD);
}) {}

export class ResActivityTotalDayLoginInfo extends on(Protocol.RES_ACTIVITY_TOTAL_DAY_LOGIN_INFO, (message) => {
  const activities = ActivityManager.ins;
  activities.loginDays = message.loginNum;
  activities.totalDayLoginAwardList = claimed(activities.totalDayLoginAwardList, message.getList);
  return message;
}) {}

export class ResActivityTotalDayLoginAward extends on(Protocol.RES_ACTIVITY_TOTAL_DAY_LOGIN_AWARD, (message) => {
  const activities = ActivityManager.ins;
  activities.totalDayLoginAwardList = withEntry(activities.totalDayLoginAwardList, message.day);
  return message;
}) {}

export class ResActivityTotalPayInfo extends on(Protocol.RES_ACTIVITY_TOTAL_PAY_INFO, (message) => {
  const activities = ActivityManager.ins;
  activities.payMoney = message.payMoney;
  activities.totalPayAwardList = claimed(activities.totalPayAwardList, message.getList);
  return message;
}) {}

/** Passes the message on only if the tier was not claimed before. */
export class ResActivityTotalPayAward extends on(Protocol.RES_ACTIVITY_TOTAL_PAY_AWARD, (message) => {
  const activities = ActivityManager.ins;
  // Has to come before the tier is added, or each answer would look like a repeat. Returning
  // `undefined` keeps a repeated claim from reaching listeners a second time.
  if (activities.totalPayAwardList.includes(message.money)) return undefined;
  activities.totalPayAwardList = withEntry(activities.totalPayAwardList, message.money);
  return message;
}) {}

/**
 * This handler and the next three keep no state here: the activity centre hands their messages
 * straight to its pages.
 */
export class ResActivityConsumeSoloRankInfo extends handlerOf(Protocol.RES_ACTIVITY_CONSUME_SOLO_RANK_INFO) {}
export class ResActivityPaySoloRankInfo extends handlerOf(Protocol.RES_ACTIVITY_PAY_SOLO_RANK_INFO) {}
export class ResActivityFixedPayHandler extends handlerOf(Protocol.RES_ACTIVITY_FIXED_PAY) {}
export class ResActivityLevelRewardInfo extends handlerOf(Protocol.RES_ACTIVITY_LEVEL_REWARD_INFO) {}

/**
 * The reference stays valid after an account change, because `clear` resets the fields of this
 * same object instead of replacing it.
 */
export const accountState = ActivityManager.ins;

/**
 * Holds the handlers above that have a body of their own. The four made by `handlerOf` are left
 * out, as they have no state to keep up to date.
 */
export const alwaysOn: AlwaysOn = [
  ResActivityListHandler,
  ResActivityLinitShopInfo,
  ResActivityLimitShopBuy,
  ResActivityConsumeSoloInfo,
  ResActivityConsumeAward,
  ResActivityConsumeServerInfo,
  ResActivityConsumeServerAward,
  ResActivitySignUpInfo,
  ResActivitySignUp,
  ResActivitySignUpAddUp,
  ResActivityEveryDayPayInfo,
  ResActivityEveryDayPayAward,
  ResActivityFirstPayAward,
  ResActivityTotalDayLoginInfo,
  ResActivityTotalDayLoginAward,
  ResActivityTotalPayInfo,
  ResActivityTotalPayAward,
];
