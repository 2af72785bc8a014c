/*
 * Keeps each clan's list of applicants and settles it. Applications wait as player ids on the
 * clan, and a player may apply to several clans at once. Joining through `admit` clears them
 * everywhere.
 */
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { type Clan, clanOf, clansOf, isFull, join } from './clans.ts';

const MAX_APPLICANTS = 50;

export enum Verdict {
  ACCEPTED = 1,
  REJECTED = 2,
  ALL_REJECTED = 3,
}

export function applyForClan(player: Player, { applicants }: Clan): void {
  // Checked before the limit, so applying again to a full list is silently accepted.
  if (applicants.includes(player.id)) return;
  if (applicants.length >= MAX_APPLICANTS) refuse(Reason.CLAN_APPLICATIONS_FULL);
  applicants.push(player.id);
}

/** Adds a member to a clan and removes their applications. */
export function admit(player: Player, clan: Clan): void {
  if (clanOf(player)) refuse(Reason.HAS_CLAN);
  if (isFull(player.world, clan)) refuse(Reason.CLAN_FULL);
  // Runs only after both refusals, so a failed admission leaves the player's other applications in
  // place.
  withdrawApplications(player);
  join(player, clan.id);
}

/** Removes a player's applications to all clans. */
export function withdrawApplications({ world, id }: Player): void {
  for (const clan of clansOf(world)) removeApplicant(clan, id);
}

function removeApplicant(clan: Clan, playerId: bigint): void {
  clan.applicants = clan.applicants.filter((id) => id !== playerId);
}

/** Applicants who have joined a clan meanwhile can only be rejected. */
export function decideApplication(world: World, clan: Clan, verdict: number, playerId: bigint): void {
  if (verdict === Verdict.ACCEPTED) {
    // Being admitted elsewhere removes the id from this list, hence the reason given for a missing
    // one.
    if (!clan.applicants.includes(playerId)) refuse(Reason.HAS_CLAN);
    admit(need(world.edit(playerId), Reason.NO_PLAYER), clan);
  } else if (verdict === Verdict.REJECTED) removeApplicant(clan, playerId);
  else if (verdict === Verdict.ALL_REJECTED) clan.applicants = [];
  else refuse(Reason.BAD_REQUEST);
}
