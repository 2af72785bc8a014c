/*
 * Answers the client's requests about the activity center: the list of running activities, the
 * page of one activity and the claiming of its rewards. The `pages` table drives both the list and
 * the single page, so an activity with an entry there is listed and can be opened without further
 * registration. The claim handlers let the rules record the claim first and confirm it afterwards,
 * so a claim that throws sends no confirmation. Nothing is stored in the module itself; the
 * figures are computed from the player whenever a page is sent.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { ActivityConsumeRewardInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import {
  Activity,
  claimedTiers,
  claimPaidTier,
  claimTier,
  hasReached,
  hasUnclaimed,
  moneyOf,
  paidTiers,
  spentBy,
  spentByAll,
  tiersOf,
} from '../rules/activities.ts';
import { ranking } from '../rules/ranks.ts';
import { RewardState, stateOf } from '../rules/rewards.ts';
import { sendOffers } from './offers.ts';
import { canSignIn, sendSignIn } from './signIn.ts';

/** No activity ends. */
const endTime = -1;

/**
 * Builds the reward list shared by the two spending pages. The client knows a tier by its `box`,
 * while claims are recorded by its `at`, so the two must not be swapped.
 */
const spendingTiers = (player: Player, activity: Activity): ActivityConsumeRewardInfo[] =>
  tiersOf(player, activity).map((tier) => ({
    rewardId: tier.box,
    state: stateOf(hasReached(player, activity, tier), claimedTiers(player, activity).includes(tier.at)),
  }));

/**
 * The result is spread into the messages of both ranking pages, so its keys have to match their
 * fields. Callers pass the function that also yields the player's own figure, which keeps figure
 * and ranking consistent. A place of 0 is sent as -1.
 */
const rankOf = (player: Player, valueOf: (one: Player) => number) => {
  const { place, rankList } = ranking(player, valueOf);
  return { rank: place || -1, rankList, endTime };
};

/** Sends the state of an activity. The first-recharge gift has no page. */
const pages: Partial<Record<Activity, (player: Player) => void>> = {
  [Activity.LIMITED_SHOP]: (player) => sendOffers(player, endTime),
  [Activity.SPENDING](player) {
    const infoList = spendingTiers(player, Activity.SPENDING);
    player.send(Protocol.RES_ACTIVITY_CONSUME_SOLO_INFO, { consume: spentBy(player), endTime, infoList });
  },
  [Activity.SERVER_SPENDING](player) {
    const infoList = spendingTiers(player, Activity.SERVER_SPENDING);
    player.send(Protocol.RES_ACTIVITY_CONSUME_SERVER_INFO, { consume: spentByAll(player), endTime, infoList });
  },
  [Activity.SPENDING_RANK](player) {
    player.send(Protocol.RES_ACTIVITY_CONSUME_SOLO_RANK_INFO, { consume: spentBy(player), ...rankOf(player, spentBy) });
  },
  [Activity.SIGN_IN]: sendSignIn,
  [Activity.RECHARGE_DAYS](player) {
    const getList = claimedTiers(player, Activity.RECHARGE_DAYS);
    // Here `payNum` counts the entries of `paid.days`, whereas the recharge ranking fills a field
    // of the same name from `moneyOf`.
    const payNum = player.state.paid.days.length;
    player.send(Protocol.RES_ACTIVITY_EVERY_DAY_PAY_INFO, { endTime, payMoney: moneyOf(player), payNum, getList });
  },
  [Activity.LOGIN_DAYS](player) {
    const getList = claimedTiers(player, Activity.LOGIN_DAYS);
    player.send(Protocol.RES_ACTIVITY_TOTAL_DAY_LOGIN_INFO, { loginNum: player.state.loginDays, getList });
  },
  [Activity.RECHARGE_SUM](player) {
    const getList = claimedTiers(player, Activity.RECHARGE_SUM);
    player.send(Protocol.RES_ACTIVITY_TOTAL_PAY_INFO, { endTime, payMoney: moneyOf(player), getList });
  },
  [Activity.RECHARGE_RANK](player) {
    player.send(Protocol.RES_ACTIVITY_PAY_SOLO_RANK_INFO, { payNum: moneyOf(player), ...rankOf(player, moneyOf) });
  },
  [Activity.LEVELS](player) {
    const lvGotList = claimedTiers(player, Activity.LEVELS);
    player.send(Protocol.RES_ACTIVITY_LEVEL_REWARD_INFO, { lvGotList, endTime });
  },
  [Activity.RECHARGE_TIERS](player) {
    // Leaves out tiers whose two numbers add up to 0. A tier with `count` 0 and `totalNum` 2 stays
    // on the page, although it does not count as news in `hasNews`.
    const fixedPayList = paidTiers(player).filter(({ count, totalNum }) => count + totalNum > 0);
    player.send(Protocol.RES_ACTIVITY_FIXED_PAY, { endTime, fixedPayList });
  },
};

/**
 * Decides whether the list marks an activity as new. Signing in and the recharge tiers have checks
 * of their own; the rest falls through to `hasUnclaimed`, which is therefore also asked about the
 * shop and the two rankings.
 */
function hasNews(player: Player, activity: Activity): boolean {
  if (activity === Activity.SIGN_IN) return canSignIn(player);
  if (activity === Activity.RECHARGE_TIERS) return paidTiers(player).some(({ count }) => count > 0);
  return hasUnclaimed(player, activity);
}

/**
 * The attribute serves as the claimed flag of the first-recharge gift and is set to 1 by its claim
 * handler.
 */
const hasTakenFirst = (player: Player): boolean => player.attribute(RoleAttributeType.FIRSTPAY) > 0;

/** Pages and rewards of the activity center. */
export const requests: Requests = {
  [Protocol.REQ_ACTIVITY_LIST](player) {
    // Object keys are strings, so they are turned back into numbers before they go out as ids.
    const running = Object.keys(pages).map(Number);
    // The gift is missing from `pages` and has to be appended by hand. It leaves the list once it
    // is claimed.
    const open = hasTakenFirst(player) ? running : [...running, Activity.FIRST_RECHARGE];
    const activityList = open.map((activityId) => ({ activityId, isNewMsg: hasNews(player, activityId) }));
    player.send(Protocol.RES_ACTIVITY_LIST, { activityList });
  },

  [Protocol.REQ_SINGLE_ACTIVITY_INFO](player, { activityId }) {
    // The id comes from the client. One without a page, which includes the first-recharge gift, is
    // refused with NO_ACTIVITY.
    need(pages[activityId as Activity], Reason.NO_ACTIVITY)(player);
  },

  [Protocol.REQ_ACTIVITY_CONSUME_AWARD](player, { rewardId }) {
    // Matched by `box`, because that is the id `spendingTiers` gave the client. Claims for days,
    // sums and levels match `at` instead.
    claimTier(player, Activity.SPENDING, ({ box }) => box === rewardId);
    player.send(Protocol.RES_ACTIVITY_CONSUME_AWARD, { rewardInfo: { rewardId, state: RewardState.CLAIMED } });
  },

  [Protocol.REQ_ACTIVITY_CONSUME_SERVER_AWARD](player, { rewardId }) {
    claimTier(player, Activity.SERVER_SPENDING, ({ box }) => box === rewardId);
    player.send(Protocol.RES_ACTIVITY_CONSUME_SERVER_AWARD, { rewardInfo: { rewardId, state: RewardState.CLAIMED } });
  },

  [Protocol.REQ_ACTIVITY_EVERY_DAY_PAY_AWARD](player, { day }) {
    claimTier(player, Activity.RECHARGE_DAYS, ({ at }) => at === day);
    player.send(Protocol.RES_ACTIVITY_EVERY_DAY_PAY_AWARD, { day });
  },

  [Protocol.REQ_ACTIVITY_FIRST_PAY_AWARD](player) {
    if (hasTakenFirst(player)) refuse(Reason.ALREADY_CLAIMED);
    // The request names no tier, so the condition accepts whichever one it is asked about.
    claimTier(player, Activity.FIRST_RECHARGE, () => true);
    // Set only after `claimTier` has returned, so a claim that throws does not mark the gift as
    // taken.
    player.setAttribute(RoleAttributeType.FIRSTPAY, 1);
    player.send(Protocol.RES_ACTIVITY_FIRST_PAY_AWARD);
  },

  [Protocol.REQ_ACTIVITY_TOTAL_DAY_LOGIN_AWARD](player, { day }) {
    claimTier(player, Activity.LOGIN_DAYS, ({ at }) => at === day);
    player.send(Protocol.RES_ACTIVITY_TOTAL_DAY_LOGIN_AWARD, { day });
  },

  [Protocol.REQ_ACTIVITY_TOTAL_PAY_AWARD](player, { money }) {
    claimTier(player, Activity.RECHARGE_SUM, ({ at }) => at === money);
    player.send(Protocol.RES_ACTIVITY_TOTAL_PAY_AWARD, { money });
  },

  [Protocol.REQ_ACTIVITY_FIXED_PAY_AWARD](player, { index }) {
    claimPaidTier(player, index);
    player.send(Protocol.RES_ACTIVITY_FIXED_PAY_AWARD, { index });
  },

  [Protocol.REQ_ACTIVITY_LEVEL_REWARD](player, { level }) {
    claimTier(player, Activity.LEVELS, ({ at }) => at === level);
    player.send(Protocol.RES_ACTIVITY_LEVEL_REWARD, { level });
  },
};
