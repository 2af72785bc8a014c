import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { ClansDonateLogInfo, ClansInfo } from '../../src/net/messages.ts';
import type { Player } from '../Player.ts';
import { ClanJob } from '../PlayerState.ts';
import { Reason, refuse } from '../Refusal.ts';
import { worldSection } from '../sections.ts';
import type { World } from '../World.ts';
import { forgetClan } from './chat.ts';
import { dayOf } from './days.ts';

/** Short ids, which players can type into the clan search. */
const FIRST_ID = 10001;
/** Seconds until a player who has left a clan can join another. */
const PAUSE = 86_400;

export interface Clan {
  id: number;
  name: string;
  lv: number;
  /** Experience since the last level. */
  exp: number;
  money: number;
  /** Notice for members. `outNotice` is visible to everyone. */
  notice: string;
  outNotice: string;
  isCheckJoin: boolean;
  checkLv: number;
  checkForce: number;
  applicants: bigint[];
  /** Row ids in `clan_build.xml`. */
  buildings: number[];
  /** Newest first. */
  donations: ClansDonateLogInfo[];
  /** Donation totals of a day. */
  today: { day: number; progress: number; money: number };
  /** Time of the last recruitment call in seconds. */
  calledAt: number;
}

const known = worldSection('clans', () => ({ lastId: FIRST_ID - 1, clans: [] as Clan[] }));

export const clansOf = (world: World): readonly Clan[] => known(world).clans;

export const clanById = (world: World, id: number): Clan | undefined => clansOf(world).find((clan) => clan.id === id);

export const clanOf = (player: Player): Clan | undefined => clanById(player.world, player.attribute(Attribute.CLAN_ID));

export const membersOf = (world: World, id: number): Player[] =>
  world.all.filter((one) => one.attribute(Attribute.CLAN_ID) === id);

export const jobOf = ({ state }: Player): ClanJob => state.membership?.job ?? ClanJob.MEMBER;

export const leaderOf = (world: World, id: number): Player | undefined =>
  membersOf(world, id).find((one) => jobOf(one) === ClanJob.LEADER);

const forceOf = (world: World, id: number): number =>
  membersOf(world, id).reduce((sum, one) => sum + one.attribute(Attribute.FORCE), 0);

/** All clans as shown in lists, the strongest first. */
export const clanInfos = (world: World): ClansInfo[] =>
  [...clansOf(world)]
    .sort((a, b) => forceOf(world, b.id) - forceOf(world, a.id))
    .map(({ id, name, lv, isCheckJoin, checkLv, checkForce, outNotice }, at) => ({
      clansId: BigInt(id),
      clansName: name,
      memberNum: membersOf(world, id).length,
      rank: at + 1,
      lv,
      isCheckJoin,
      checkLv,
      checkForce,
      outNotice,
      masterName: leaderOf(world, id)?.state.name ?? '',
    }));

export const isFull = (world: World, { id, lv }: Clan): boolean =>
  membersOf(world, id).length >= (world.tables.getClanLevel(lv)?.maxNum ?? 0);

/** Seconds until the player can join a clan. */
export const secondsUntilJoin = ({ state, world }: Player): number =>
  state.leftClanAt ? Math.max(0, state.leftClanAt + PAUSE - world.seconds) : 0;

/** Refuses the request if the player cannot join this clan. */
export function checkJoin(player: Player, clan: Clan): void {
  if (clanOf(player)) refuse(Reason.HAS_CLAN);
  if (secondsUntilJoin(player) > 0) refuse(Reason.LEFT_CLAN_LATELY);
  if (isFull(player.world, clan)) refuse(Reason.CLAN_FULL);
  if (player.attribute(Attribute.LV) < clan.checkLv || player.attribute(Attribute.FORCE) < clan.checkForce) {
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

/** Founds a clan that is open to everyone by default. */
export function found(leader: Player, name: string, terms: Partial<Clan> = {}): Clan {
  const { world } = leader;
  const state = known(world);
  const firstLevels = world.tables.clanBuildDic.values.filter(({ level }) => level === 1);
  const clan: Clan = {
    id: ++state.lastId,
    name,
    lv: 1,
    exp: 0,
    money: 0,
    notice: '',
    outNotice: '',
    isCheckJoin: false,
    checkLv: 0,
    checkForce: 0,
    applicants: [],
    buildings: firstLevels.map(({ sid }) => sid),
    donations: [],
    today: { day: dayOf(world.now()), progress: 0, money: 0 },
    calledAt: 0,
    ...terms,
  };
  state.clans.push(clan);
  join(leader, clan.id, ClanJob.LEADER);
  return clan;
}

export function dissolve(world: World, clan: Clan): void {
  for (const member of membersOf(world, clan.id)) leave(member);
  const state = known(world);
  state.clans = state.clans.filter((one) => one !== clan);
  forgetClan(world, clan.id);
}

/** Level of a building, by its `buildType`. */
export const buildingLevel = ({ tables }: World, clan: Clan, type: number): number =>
  clan.buildings.map((sid) => tables.getClanBuild(sid)).find((row) => row?.buildType === type)?.level ?? 0;
