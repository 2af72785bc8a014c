/*
 * Turns activity table rows into tiers, compares them with a player's progress and hands out the
 * matching reward boxes. Ordinary tiers pass through `claimTier`, which measures progress with the
 * functions in `reached`. Tiers bound to single payments go through `paidTiers` and
 * `claimPaidTier` instead and can be claimed repeatedly. Both kinds record claims by the tier's
 * required value, not its position, under a name built from the activity number.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { claim, claimedOf, give, treasureOf } from './rewards.ts';

export enum Activity {
  LIMITED_SHOP = 10001,
  SPENDING = 10002,
  SERVER_SPENDING = 10003,
  SPENDING_RANK = 10004,
  SIGN_IN = 10005,
  RECHARGE_DAYS = 10006,
  FIRST_RECHARGE = 10007,
  LOGIN_DAYS = 10008,
  RECHARGE_SUM = 10009,
  RECHARGE_RANK = 10011,
  LEVELS = 10012,
  RECHARGE_TIERS = 10017,
}

/** A tier of an activity: the required value and the id of its reward box. */
export interface Tier {
  at: number;
  box: number;
}

/**
 * Pairs two comma-separated lists by position: `arg1` "10,50" with `arg2` "7,8" gives { at: 10,
 * box: 7 } and { at: 50, box: 8 }. A value without a partner gets box 0.
 */
export function tiersOf({ world }: Player, activity: Activity): Tier[] {
  const row = need(world.tables.getActivityConfig(activity), Reason.NO_ACTIVITY);
  const boxes = row.arg2.split(',').map(Number);
  return row.arg1.split(',').map((at, index) => ({ at: Number(at), box: boxes[index] ?? 0 }));
}

const nameOf = (activity: Activity): string => `activity ${activity}`;

/** Required values of the claimed tiers. */
export const claimedTiers = (player: Player, activity: Activity): number[] => claimedOf(player, nameOf(activity));

export const moneyOf = (player: Player): number => player.attribute(RoleAttributeType.MONEY);
export const spentBy = ({ state }: Player): number => state.spentGems;
export const spentByAll = ({ world }: Player): number => world.all.reduce((sum, one) => sum + spentBy(one), 0);

/** The player's progress in activities with tiers. */
const reached: Partial<Record<Activity, (player: Player) => number>> = {
  [Activity.SPENDING]: spentBy,
  [Activity.SERVER_SPENDING]: spentByAll,
  [Activity.RECHARGE_DAYS]: ({ state }) => state.paid.days.length,
  [Activity.FIRST_RECHARGE]: moneyOf,
  [Activity.LOGIN_DAYS]: ({ state }) => state.loginDays,
  [Activity.RECHARGE_SUM]: moneyOf,
  [Activity.LEVELS]: (player) => player.attribute(RoleAttributeType.LV),
};

/**
 * An activity without an entry in `reached` counts as progress 0.
 */
export const hasReached = (player: Player, activity: Activity, { at }: Tier): boolean =>
  (reached[activity]?.(player) ?? 0) >= at;

/** Whether a reward can be claimed. */
export const hasUnclaimed = (player: Player, activity: Activity): boolean =>
  reached[activity] !== undefined &&
  tiersOf(player, activity).some(
    (tier) => hasReached(player, activity, tier) && !claimedTiers(player, activity).includes(tier.at),
  );

/** Grants the reward of a tier, once. */
export function claimTier(player: Player, activity: Activity, isMeant: (tier: Tier) => boolean): void {
  const tier = need(tiersOf(player, activity).find(isMeant), Reason.NO_REWARD);
  if (!hasReached(player, activity, tier)) refuse(Reason.NOT_EARNED);
  // The claim is recorded under `tier.at`, so a changed requirement in the table makes the tier
  // claimable again.
  claim(player, nameOf(activity), tier.at);
  give(player, treasureOf(player, tier.box));
}

interface PaidTier {
  money: number;
  count: number;
  totalNum: number;
}

/** Tiers that can be claimed once per payment of that price, up to a limit. */
export function paidTiers(player: Player): PaidTier[] {
  const limits = player.world.tables.getActivityConfig(Activity.RECHARGE_TIERS)?.arg3.split(',').map(Number) ?? [];
  const claimed = claimedTiers(player, Activity.RECHARGE_TIERS);
  return tiersOf(player, Activity.RECHARGE_TIERS).map(({ at: money }, index) => {
    const totalNum = claimed.filter((one) => one === money).length;
    // With a price paid 3 times, a limit of 2 and 1 earlier claim, `count` is min(3, 2) - 1 = 1.
    return { money, count: Math.min(player.state.paid.times[money] ?? 0, limits[index] ?? 0) - totalNum, totalNum };
  });
}

export function claimPaidTier(player: Player, index: number): void {
  const { money, count } = need(paidTiers(player)[index], Reason.NO_REWARD);
  if (count <= 0) refuse(Reason.NOT_EARNED);
  const name = nameOf(Activity.RECHARGE_TIERS);
  // The price is appended even if already present, because `paidTiers` counts these duplicates as
  // used claims.
  player.state.claimed[name] = [...(player.state.claimed[name] ?? []), money];
  // `index` fits here too, since `paidTiers` keeps the order of `tiersOf`.
  give(player, treasureOf(player, tiersOf(player, Activity.RECHARGE_TIERS)[index]?.box ?? 0));
}
