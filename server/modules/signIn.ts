import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { SignInConfig } from '../../src/tables/rows/SignInConfig.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { dayOf } from '../rules/days.ts';
import { claim, claimedOf, give, goodsOf } from '../rules/rewards.ts';

const dateOf = ({ world }: Player): Date => new Date(world.now());

const monthOf = (player: Player): number => dateOf(player).getMonth() + 1;

/** Includes the year, so that the same month of the next year has a different number. */
const monthNumberOf = (player: Player): number => dateOf(player).getFullYear() * 12 + monthOf(player);

/** Key of the chests claimed this month. */
const chestsOf = (player: Player): string => `chests ${dateOf(player).getFullYear()}-${monthOf(player)}`;

/** The row of a day in the current month. */
const rowOf = (player: Player, day: number): SignInConfig =>
  needOne(
    player.world.tables.signInDic.values,
    (row) => row.month === monthOf(player) && row.day === day,
    Reason.NO_REWARD,
  );

const hasSigned = ({ state, world }: Player): boolean => state.signed.lastDay === dayOf(world.now());

/** Whether the player has not yet received the current month. */
const isNewMonth = (player: Player): boolean => player.state.signed.month !== monthNumberOf(player);

/** The monthly sign-in and its chests. */
export const requests: Requests = {
  [Protocol.REQ_ACTIVITY_SIGN_UP](player) {
    const { signed } = player.state;
    // The client still shows the previous month, so it gets the new one instead of a reward.
    if (isNewMonth(player)) {
      sendSignIn(player);
      return;
    }
    if (hasSigned(player)) refuse(Reason.ALREADY_CLAIMED);
    signed.days++;
    signed.lastDay = dayOf(player.world.now());
    const { sid, normalReward, vipRequest } = rowOf(player, signed.days);
    const isDouble = vipRequest > 0 && player.attribute(RoleAttributeType.VIP) > vipRequest;
    give(player, [...goodsOf(normalReward), ...(isDouble ? goodsOf(normalReward) : [])]);
    player.send(Protocol.RES_ACTIVITY_SIGN_UP, { sid, signupDays: signed.days });
  },

  [Protocol.REQ_ACTIVITY_SIGN_UP_ADD_UP](player, { sid }) {
    const chest = need(player.world.tables.getSignInConfig(sid), Reason.NO_REWARD);
    if (chest.month !== monthOf(player) || chest.specialReward === '0') refuse(Reason.NO_REWARD);
    if (isNewMonth(player) || player.state.signed.days < chest.day) refuse(Reason.NOT_EARNED);
    claim(player, chestsOf(player), sid);
    give(player, goodsOf(chest.specialReward));
    player.send(Protocol.RES_ACTIVITY_SIGN_UP_ADD_UP, { sid });
  },
};

export function sendSignIn(player: Player): void {
  const { signed } = player.state;
  if (isNewMonth(player)) Object.assign(signed, { month: monthNumberOf(player), days: 0 });
  player.send(Protocol.RES_ACTIVITY_SIGN_UP_INFO, {
    signupDays: signed.days,
    month: monthOf(player),
    isSign: hasSigned(player) ? 1 : 0,
    AddUpGotList: claimedOf(player, chestsOf(player)),
  });
}

export const canSignIn = (player: Player): boolean => !hasSigned(player);
