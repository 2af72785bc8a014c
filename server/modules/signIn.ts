import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { SignInConfig } from '../../src/tables/rows/SignInConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { dayOf } from '../rules/days.ts';
import { claim, claimedOf, give, goodsOf } from '../rules/rewards.ts';

const dateOf = ({ world }: Player): Date => new Date(world.now());

const monthOf = (player: Player): number => dateOf(player).getMonth() + 1;

/** Under this name the month's claimed chests are kept. */
const chestsOf = (player: Player): string => `chests ${dateOf(player).getFullYear()}-${monthOf(player)}`;

/** The reward row of a day of this month. */
const rowOf = (player: Player, day: number): SignInConfig =>
  need(
    player.world.tables.signInDic.values.find((row) => row.month === monthOf(player) && row.day === day),
    Reason.NO_REWARD,
  );

const hasSigned = ({ state, world }: Player): boolean => state.signed.lastDay === dayOf(world.now());

/** The monthly sign-in and the chests for many days. */
export const requests: Requests = {
  [Protocol.REQ_ACTIVITY_SIGN_UP](player) {
    const { signed } = player.state;
    if (signed.month !== monthOf(player)) Object.assign(signed, { month: monthOf(player), days: 0 });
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
    const days = player.state.signed.month === monthOf(player) ? player.state.signed.days : 0;
    if (chest.month !== monthOf(player) || chest.specialReward === '0') refuse(Reason.NO_REWARD);
    if (days < chest.day) refuse(Reason.NOT_EARNED);
    claim(player, chestsOf(player), sid);
    give(player, goodsOf(chest.specialReward));
    player.send(Protocol.RES_ACTIVITY_SIGN_UP_ADD_UP, { sid });
  },
};

export function sendSignIn(player: Player): void {
  const { month, days } = player.state.signed;
  player.send(Protocol.RES_ACTIVITY_SIGN_UP_INFO, {
    signupDays: month === monthOf(player) ? days : 0,
    month: monthOf(player),
    isSign: hasSigned(player) ? 1 : 0,
    AddUpGotList: claimedOf(player, chestsOf(player)),
  });
}

export const canSignIn = (player: Player): boolean => !hasSigned(player);
