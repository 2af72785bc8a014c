import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { ClansInfo } from '../../src/net/messages.ts';
import type { Player } from '../Player.ts';
import { type Clan, ClanJob } from '../PlayerState.ts';
import { Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';

const FIRST_ID = 1001;
/** Seconds before somebody who has left a clan can join another. */
const PAUSE = 86_400;
const MOST_APPLICANTS = 50;

export interface Led extends Clan {
  leader: Player;
}

export const clansOf = (world: World): Led[] =>
  world.all.flatMap((leader) => (leader.state.clan ? [{ ...leader.state.clan, leader }] : []));

export const clanById = (world: World, id: number): Led | undefined => clansOf(world).find((clan) => clan.id === id);

export const clanOf = (player: Player): Led | undefined => clanById(player.world, player.attribute(Attribute.CLAN_ID));

export const membersOf = (world: World, id: number): Player[] =>
  world.all.filter((one) => one.attribute(Attribute.CLAN_ID) === id);

const forceOf = (world: World, id: number): number =>
  membersOf(world, id).reduce((sum, one) => sum + one.attribute(Attribute.FORCE), 0);

/** Clans as lists show them, the strongest first. */
export const clanInfos = (world: World): ClansInfo[] =>
  clansOf(world)
    .sort((a, b) => forceOf(world, b.id) - forceOf(world, a.id))
    .map(({ id, name, leader, lv, isCheckJoin, checkLv, checkForce, outNotice }, at) => ({
      clansId: BigInt(id),
      clansName: name,
      memberNum: membersOf(world, id).length,
      rank: at + 1,
      lv,
      isCheckJoin,
      checkLv,
      checkForce,
      outNotice,
      masterName: leader.state.name,
    }));

/** Seconds until the player may join a clan. */
export const pauseLeft = ({ state, world }: Player): number =>
  state.leftClanAt ? Math.max(0, state.leftClanAt + PAUSE - world.seconds) : 0;

/** Refuses whoever cannot join this clan now. */
export function checkJoin(player: Player, { id, lv, checkLv, checkForce }: Clan): void {
  const { world } = player;
  if (player.state.membership) refuse(Reason.HAS_CLAN);
  if (pauseLeft(player) > 0) refuse(Reason.LEFT_CLAN_LATELY);
  if (membersOf(world, id).length >= (world.tables.getClanLevel(lv)?.maxNum ?? 0)) refuse(Reason.CLAN_FULL);
  if (player.attribute(Attribute.LV) < checkLv || player.attribute(Attribute.FORCE) < checkForce) {
    refuse(Reason.UNFIT_FOR_CLAN);
  }
}

export function join(player: Player, id: number, job = ClanJob.MEMBER): void {
  player.state.membership = { job, gx: 0 };
  player.setAttribute(Attribute.CLAN_ID, id);
}

export function leave(player: Player): void {
  player.state.membership = undefined;
  player.state.leftClanAt = player.world.seconds;
  player.setAttribute(Attribute.CLAN_ID, 0);
}

/** Founds a clan that anybody can join. */
export function found(leader: Player, name: string, terms: Partial<Clan> = {}): void {
  const id = Math.max(FIRST_ID - 1, ...clansOf(leader.world).map((clan) => clan.id)) + 1;
  const clan = { lv: 1, outNotice: '', isCheckJoin: false, checkLv: 0, checkForce: 0, applicants: [] };
  leader.state.clan = { id, name, ...clan, ...terms };
  join(leader, id, ClanJob.LEADER);
}

/** Waits for the leader's word. */
export function applyForClan(player: Player, { leader, applicants }: Led): void {
  if (applicants.includes(player.id)) return;
  if (applicants.length >= MOST_APPLICANTS) refuse(Reason.CLAN_APPLICATIONS_FULL);
  player.world.edit(leader.id);
  applicants.push(player.id);
}

/** Takes in all who have applied and can still come. */
export function admitAll(leader: Player): void {
  const { clan } = leader.state;
  const { world } = leader;
  for (const id of clan?.applicants.splice(0) ?? []) {
    const applicant = world.edit(id);
    if (clan && applicant && !applicant.state.membership) join(applicant, clan.id);
  }
}
