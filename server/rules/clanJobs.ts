import { Protocol } from '../../src/net/Protocol.ts';
import type { ClanMemberConfig } from '../../src/tables/rows/ClanMemberConfig.ts';
import type { Player } from '../Player.ts';
import { ClanJob } from '../PlayerState.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { type Clan, clanOf, jobOf, leave, membersOf } from './clans.ts';

type Right = Exclude<keyof ClanMemberConfig, 'sid' | 'name'>;

/** Sent in place of a job to expel a member. */
const DISMISSED = 0;

/** Checks a permission in `clan_member.xml`. */
const mayDo = (player: Player, right: Right): boolean =>
  clanOf(player) !== undefined && player.world.tables.getClanMember(jobOf(player))?.[right] === 1;

/** Returns the player's clan, or refuses the request if they lack the permission. */
export function clanWith(player: Player, right: Right): Clan {
  const clan = need(clanOf(player), Reason.NO_CLAN);
  if (!mayDo(player, right)) refuse(Reason.NOT_ALLOWED);
  return clan;
}

/** Returns another member of the clan, to be changed. */
export function memberOf({ world }: Player, clan: Clan, id: bigint): Player {
  if (!membersOf(world, clan.id).some((one) => one.id === id)) refuse(Reason.NO_CLAN_MEMBER);
  return need(world.edit(id), Reason.NO_CLAN_MEMBER);
}

/** Changes the job of a member with a lower job, or expels them. */
export function changeJob(player: Player, id: bigint, job: number): void {
  const clan = clanWith(player, job === DISMISSED ? 'isExpel' : 'isChangeRank');
  if (id === player.id) refuse(Reason.OWN_CLAN_JOB);
  const member = memberOf(player, clan, id);
  if (jobOf(member) >= jobOf(player)) refuse(Reason.NOT_ALLOWED);
  if (job !== DISMISSED) checkJob(player, clan, job);
  player.send(Protocol.RES_CLANS_CHANGE_JOB, { playerId: id, job });
  if (job === DISMISSED) leave(member);
  else setJob(member, job);
}

/** Swaps the jobs of the leader and another member. */
export function handOver(player: Player, id: bigint): void {
  const clan = clanWith(player, 'isHandover');
  if (id === player.id) refuse(Reason.OWN_CLAN_JOB);
  const heir = memberOf(player, clan, id);
  const [own, theirs] = [jobOf(player), jobOf(heir)];
  setJob(heir, own);
  setJob(player, theirs);
  player.send(Protocol.RES_CLANS_CHANGE_MASTER, { job: theirs, toPlayerId: id, toJob: own });
}

function setJob({ state }: Player, job: ClanJob): void {
  if (state.membership) state.membership.job = job;
}

/** Nobody can assign a job above their own, and there is only one leader. */
function checkJob(player: Player, { id, lv }: Clan, job: number): void {
  const { world } = player;
  if (job < ClanJob.MEMBER || job >= ClanJob.LEADER || job > jobOf(player)) refuse(Reason.BAD_CLAN_JOB);
  const { elderNum = 0, subLeaderNum = 0 } = world.tables.getClanLevel(lv) ?? {};
  const taken = membersOf(world, id).filter((one) => jobOf(one) === job).length;
  if (job === ClanJob.ELDER && taken >= elderNum) refuse(Reason.ELDERS_FULL);
  if (job === ClanJob.VICE_LEADER && taken >= subLeaderNum) refuse(Reason.VICE_LEADERS_FULL);
}
