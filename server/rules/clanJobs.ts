import { Protocol } from '../../src/net/Protocol.ts';
import type { ClanMemberConfig } from '../../src/tables/rows/ClanMemberConfig.ts';
import type { Player } from '../Player.ts';
import { ClanJob } from '../PlayerState.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { type Clan, clanOf, jobOf, leave, membersOf, tellMembers } from './clans.ts';

type Right = Exclude<keyof ClanMemberConfig, 'sid' | 'name'>;

/** In place of a job it sends a member away. */
const DISMISSED = 0;

/** What a job allows stands in `clan_member.xml`. */
export const mayDo = (player: Player, right: Right): boolean =>
  clanOf(player) !== undefined && player.world.tables.getClanMember(jobOf(player))?.[right] === 1;

/** The player's clan, for something that not every job allows. */
export function clanWith(player: Player, right: Right): Clan {
  const clan = need(clanOf(player), Reason.NO_CLAN);
  if (!mayDo(player, right)) refuse(Reason.NOT_ALLOWED);
  return clan;
}

/** Another member of the player's clan, to be changed. */
export function memberOf({ world }: Player, clan: Clan, id: bigint): Player {
  if (!membersOf(world, clan.id).some((one) => one.id === id)) refuse(Reason.NO_CLAN_MEMBER);
  return need(world.edit(id), Reason.NO_CLAN_MEMBER);
}

/** Raises, lowers or dismisses a member of a lower job. */
export function changeJob(player: Player, id: bigint, job: number): void {
  const clan = clanWith(player, job === DISMISSED ? 'isExpel' : 'isChangeRank');
  if (id === player.id) refuse(Reason.OWN_CLAN_JOB);
  const member = memberOf(player, clan, id);
  if (jobOf(member) >= jobOf(player)) refuse(Reason.NOT_ALLOWED);
  if (job !== DISMISSED) checkJob(player, clan, job);
  tellMembers(player.world, clan, Protocol.RES_CLANS_CHANGE_JOB, { playerId: id, job });
  if (job === DISMISSED) leave(member);
  else setJob(member, job);
}

/** The leader and another member change places. */
export function handOver(player: Player, id: bigint): void {
  const clan = clanWith(player, 'isHandover');
  if (id === player.id) refuse(Reason.OWN_CLAN_JOB);
  const heir = memberOf(player, clan, id);
  const [own, theirs] = [jobOf(player), jobOf(heir)];
  setJob(heir, own);
  setJob(player, theirs);
  player.send(Protocol.RES_CLANS_CHANGE_MASTER, { job: theirs, toPlayerId: id, toJob: own });
  for (const one of [player, heir]) {
    const news = { playerId: one.id, job: jobOf(one) };
    tellMembers(player.world, clan, Protocol.RES_CLANS_CHANGE_JOB, news, (member) => member !== player);
  }
}

function setJob({ state }: Player, job: ClanJob): void {
  if (state.membership) state.membership.job = job;
}

/** Nobody makes others greater than himself, and there is only one leader. */
function checkJob(player: Player, { id, lv }: Clan, job: number): void {
  const { world } = player;
  if (job < ClanJob.MEMBER || job >= ClanJob.LEADER || job > jobOf(player)) refuse(Reason.BAD_CLAN_JOB);
  const { elderNum = 0, subLeaderNum = 0 } = world.tables.getClanLevel(lv) ?? {};
  const taken = membersOf(world, id).filter((one) => jobOf(one) === job).length;
  if (job === ClanJob.ELDER && taken >= elderNum) refuse(Reason.ELDERS_FULL);
  if (job === ClanJob.VICE_LEADER && taken >= subLeaderNum) refuse(Reason.VICE_LEADERS_FULL);
}
