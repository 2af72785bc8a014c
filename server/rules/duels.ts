import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { Goods } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { announceDuel } from './chatNotices.ts';
import { add, countSpent, take } from './currencies.ts';
import { faceOf } from './faces.ts';
import { decide, show, sideOf } from './fights.ts';
import { friendOf } from './friendship.ts';
import { TalentSet } from './talents.ts';

/**
 * Seconds to respond, as shown to the players. The server waits slightly longer, so that the countdown can end first.
 */
export const TIME = 30;
const GRACE = 3;
/** Share of the loser's deposit that the winner gets. The rest is a fee. */
const PRIZE = 0.8;

export enum Stake {
  NOTHING = 0,
  GOLD = 1,
  GEMS = 2,
}

interface Invitation {
  challenger: bigint;
  invited: bigint;
  stake: Stake;
  /** Time in milliseconds. */
  until: number;
  /** Whether it still awaits a response. The deposit is held until then. */
  isOpen: boolean;
}

interface Deposit {
  currency: number;
  amount: number;
  /** The attribute that counts today's duels of this kind, and its limit. */
  counter: number;
  most: number;
}

/** The latest invitation of each challenger. */
const known = worldSection('duels', () => ({ invitations: [] as Invitation[] }));

const find = (world: World, matches: (one: Invitation) => boolean): Invitation | undefined =>
  known(world).invitations.find(matches);

export const invitationTo = ({ world, id }: Player): Invitation | undefined =>
  find(world, ({ isOpen, invited }) => isOpen && invited === id);

export const isBusy = ({ world, id }: Player): boolean =>
  find(world, ({ isOpen, challenger, invited }) => isOpen && [challenger, invited].includes(id)) !== undefined;

function depositOf(stake: Stake): Deposit | undefined {
  const { pkDepositGold, pkDepositGems } = ClientComData;
  if (stake === Stake.GOLD)
    return { currency: Attribute.GOLD, amount: pkDepositGold, counter: Attribute.PK_GOLD_NUM, most: 10 };
  if (stake === Stake.GEMS)
    return { currency: Attribute.GEMS, amount: pkDepositGems, counter: Attribute.PK_GEMS_NUM, most: 3 };
  return undefined;
}

/** Takes the player's deposit. Residents do not pay. */
function hold(player: Player, stake: Stake): void {
  const deposit = depositOf(stake);
  if (!deposit || player.isResident) return;
  if (player.attribute(deposit.counter) >= deposit.most) refuse(Reason.NO_CHALLENGES);
  take(player, deposit.currency, deposit.amount);
}

/** Returns why an accepted duel can't take place. */
function obstacleTo(challenger: Player, invited: Player, stake: Stake): Reason | undefined {
  const deposit = depositOf(stake);
  if (!isThere(challenger)) return Reason.IS_OFFLINE;
  if (!deposit || invited.isResident) return undefined;
  if (invited.attribute(deposit.counter) >= deposit.most) return Reason.NO_CHALLENGES;
  return invited.attribute(deposit.currency) < deposit.amount ? Reason.NO_DEPOSIT : undefined;
}

function giveBack(player: Player | undefined, stake: Stake): void {
  const deposit = depositOf(stake);
  if (deposit && player && !player.isResident) add(player, deposit.currency, deposit.amount);
}

const isThere = (player: Player): boolean => player.isResident || player.connection !== undefined;

export function invite(challenger: Player, invited: Player, stake: Stake): void {
  const { world, id } = challenger;
  if (invited === challenger || !(stake in Stake)) refuse(Reason.BAD_REQUEST);
  if (!isThere(invited)) refuse(Reason.IS_OFFLINE);
  const { isRejectPk, blocked } = invited.state;
  if (blocked.includes(id) || (isRejectPk && !friendOf(invited, id))) refuse(Reason.REFUSES_DUELS);
  if (isBusy(challenger) || isBusy(invited)) refuse(Reason.IN_DUEL);
  hold(challenger, stake);
  const duels = known(world);
  const until = world.now() + (TIME + GRACE) * 1000;
  const invitation = { challenger: id, invited: invited.id, stake, until, isOpen: true };
  duels.invitations = [...duels.invitations.filter((one) => one.challenger !== id), invitation];
  invited.send(Protocol.RES_PK_TARGET_APPLY, {
    ...faceOf(challenger),
    pkType: stake,
  });
}

/** Ends an invitation, returns the deposit and notifies the challenger. */
function close(world: World, invitation: Invitation): void {
  invitation.isOpen = false;
  const challenger = world.edit(invitation.challenger);
  giveBack(challenger, invitation.stake);
  challenger?.send(Protocol.RES_PK_CANCEL);
}

/** Withdraws or rejects an invitation. Does nothing if it has already ended. */
export function cancel(player: Player, challenger: bigint): void {
  const { world, id } = player;
  const invitation = find(world, (one) => one.challenger === challenger && [one.challenger, one.invited].includes(id));
  if (!invitation?.isOpen) return;
  close(world, invitation);
  if (id === challenger) known(world).invitations = known(world).invitations.filter((one) => one !== invitation);
}

export function closeLate(world: World): void {
  for (const one of known(world).invitations) if (one.isOpen && one.until <= world.now()) close(world, one);
}

export function accept(invited: Player, challengerId: bigint): void {
  const { world, id } = invited;
  const invitation = need(
    find(world, (one) => one.challenger === challengerId && one.invited === id),
    Reason.DUEL_CANCELLED,
  );
  if (!invitation.isOpen) refuse(Reason.DUEL_TIMED_OUT);
  const challenger = need(world.edit(challengerId), Reason.NO_PLAYER);
  const { stake } = invitation;
  const obstacle = obstacleTo(challenger, invited, stake);
  if (obstacle) {
    close(world, invitation);
    const code = obstacle === Reason.NO_DEPOSIT ? Reason.THEY_HAVE_NO_DEPOSIT : Reason.DUEL_CANCELLED;
    challenger.send(Protocol.RESP_OPREATE_FAIL, { code });
    invited.send(Protocol.RESP_OPREATE_FAIL, { code: obstacle });
    return;
  }
  hold(invited, stake);
  invitation.isOpen = false;
  const sides = [challenger, invited].map((one) => sideOf(one, TalentSet.PVP));
  const result = decide(world, BattleType.PVP_PK, sides as [(typeof sides)[0], (typeof sides)[0]]);
  const deposit = depositOf(stake);
  for (const one of [challenger, invited]) {
    if (deposit) one.setAttribute(deposit.counter, one.attribute(deposit.counter) + 1);
    const rival = one === challenger ? id : challengerId;
    show(one, result, { stake, rival });
  }
}

/**
 * Announces the result after the winner has watched the fight. Residents do not watch fights, so if one has won, the
 * loser's client triggers it.
 */
export function announceOutcome(player: Player, rivalId: bigint, stake: Stake, isWin: boolean): void {
  const rival = player.world.edit(rivalId);
  if (!rival || !(isWin || rival.isResident)) return;
  const [winner, loser] = isWin ? [player, rival] : [rival, player];
  announceDuel(winner, loser, stake !== Stake.NOTHING);
}

/** Pays the winner. The loser has spent the deposit. Returns the amount won or lost. */
export function settle(player: Player, stake: Stake, isWin: boolean): Goods[] {
  const deposit = depositOf(stake);
  if (!deposit) return [];
  const { currency, amount } = deposit;
  if (!isWin) {
    countSpent(player, currency, amount);
    return [{ id: currency, num: BigInt(amount) }];
  }
  const prize = Math.floor(amount * PRIZE);
  add(player, currency, amount + prize);
  return [{ id: currency, num: BigInt(prize) }];
}
