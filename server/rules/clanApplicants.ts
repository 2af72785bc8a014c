import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { mayDo } from './clanJobs.ts';
import { type Clan, clanOf, clansOf, isFull, join, membersOf, sendToMembers } from './clans.ts';
import { faceOf } from './faces.ts';

const MAX_APPLICANTS = 50;

export enum Verdict {
  ACCEPTED = 1,
  REJECTED = 2,
  ALL_REJECTED = 3,
}

/** Adds an application, and updates the lists of members who can decide on it. */
export function applyForClan(player: Player, clan: Clan): void {
  const { applicants } = clan;
  if (applicants.includes(player.id)) return;
  if (applicants.length >= MAX_APPLICANTS) refuse(Reason.CLAN_APPLICATIONS_FULL);
  applicants.push(player.id);
  sendToMembers(player.world, clan, Protocol.RES_CLANS_APPLY_LIST, applyListOf(player.world, clan), decides);
}

/** Adds a member to a clan and removes their applications to other clans. */
export function admit(player: Player, clan: Clan): void {
  const { world } = player;
  if (clanOf(player)) refuse(Reason.HAS_CLAN);
  if (isFull(world, clan)) refuse(Reason.CLAN_FULL);
  withdrawApplications(player, clan);
  join(player, clan.id);
  sendMemberList(world, clan);
}

/** Removes a player's applications to all clans. `joined` is the clan that has accepted the player. */
export function withdrawApplications({ world, id }: Player, joined?: Clan): void {
  for (const clan of clansOf(world)) {
    if (clan.applicants.includes(id)) removeApplicant(world, clan, id, clan === joined);
  }
}

/** Removes an application, also from the lists that other members have open. */
function removeApplicant(world: World, clan: Clan, playerId: bigint, isAccepted: boolean): void {
  clan.applicants = clan.applicants.filter((id) => id !== playerId);
  sendDecision(world, clan, isAccepted ? Verdict.ACCEPTED : Verdict.REJECTED, playerId);
}

function sendDecision(world: World, clan: Clan, type: Verdict, playerId: bigint): void {
  sendToMembers(world, clan, Protocol.RES_CLANS_CHECK_APPLY, { type, playerId }, decides);
}

const decides = (member: Player): boolean => mayDo(member, 'isApproval');

export function decideApplication(world: World, clan: Clan, verdict: number, playerId: bigint): void {
  if (!(verdict in Verdict)) refuse(Reason.BAD_REQUEST);
  if (verdict === Verdict.ALL_REJECTED) {
    clan.applicants = [];
    sendDecision(world, clan, verdict, 0n);
    return;
  }
  if (!clan.applicants.includes(playerId)) refuse(Reason.NO_PLAYER);
  const applicant = world.edit(playerId);
  // Saved lists can contain players who have founded a clan. They are rejected.
  if (verdict === Verdict.ACCEPTED && applicant && !clanOf(applicant)) admit(applicant, clan);
  else removeApplicant(world, clan, playerId, false);
}

export const applyListOf = (world: World, { applicants }: Clan) => ({
  applyList: world.all.filter(({ id }) => applicants.includes(id)).map(faceOf),
});

export const memberListOf = (world: World, clan: Clan) => ({
  memberList: membersOf(world, clan.id).map((one) => ({ ...faceOf(one), ...one.state.membership })),
});

export const sendMemberList = (world: World, clan: Clan): void =>
  sendToMembers(world, clan, Protocol.RES_CLANS_MEMBER_LIST_INFO, memberListOf(world, clan));
