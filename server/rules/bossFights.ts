import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { section } from '../sections.ts';
import type { World } from '../World.ts';
import { buildingLevel, clanOf } from './clans.ts';
import { notifyOfTasks } from './clanTasks.ts';
import { dayOf } from './days.ts';
import { fight, monsters } from './fights.ts';
import { count, Goal } from './goals.ts';
import { rewardKiller, rewardRank } from './raidRewards.ts';
import { isOn, nextRaid, type Raid } from './raids.ts';

/** Fights per player and raid. */
const FIGHTS = 3;
/** `buildType` of the building that determines the available clan bosses. */
const BOSS_BUILDING = 3;

/** A player's fights against a boss during a raid. */
interface Hunt {
  raid: Raid;
  bossId: number;
  /** The group with which the player has fought: 0 for world bosses, otherwise the clan id. */
  pack: number;
  fights: number;
  damage: number;
  /** Whether the rank reward has been sent. */
  isPaid: boolean;
}

const hunts = section('hunts', () => ({}) as Partial<Record<BossGroup['name'], Hunt>>);

/** The world bosses or the clan bosses. */
export interface BossGroup {
  readonly name: 'world' | 'clan';
  readonly type: BattleType;
  idsOf(world: World): number[];
  isInReach(player: Player, bossId: number): boolean;
  /** Players in the same group fight against the same boss. */
  packOf(player: Player): number;
  hasHunted?(player: Player): void;
  readonly reasons: Record<'unknown' | 'over' | 'far' | 'killed' | 'other', Reason>;
}

export const worldBosses: BossGroup = {
  name: 'world',
  type: BattleType.PVE_GAINT,
  idsOf: ({ tables }) => tables.bossLocationDic.values.map(({ sid }) => sid),
  isInReach(player, bossId) {
    const { mapId = 0 } = player.world.tables.getBossLocationConfig(bossId) ?? {};
    return player.attribute(RoleAttributeType.MAP_MAX_ID) >= mapId;
  },
  packOf: () => 0,
  reasons: {
    unknown: Reason.NO_BEAST,
    over: Reason.RAID_OVER,
    far: Reason.BEAST_TOO_FAR,
    killed: Reason.BEAST_KILLED,
    other: Reason.OTHER_BEAST_TODAY,
  },
};

export const clanBosses: BossGroup = {
  name: 'clan',
  type: BattleType.PVE_CLAN_GAINT,
  idsOf: ({ tables }) => tables.clanbossLocationDic.values.map(({ sid }) => sid),
  isInReach(player, bossId) {
    const { world } = player;
    const { buildLv = 0 } = world.tables.getClanBossLocationConfig(bossId) ?? {};
    return buildLv <= buildingLevel(world, need(clanOf(player), Reason.NO_CLAN), BOSS_BUILDING);
  },
  packOf: (player) => player.attribute(RoleAttributeType.CLAN_ID),
  hasHunted: (player) => notifyOfTasks(player, () => count(player, Goal.CLAN_HUNT)),
  reasons: {
    unknown: Reason.NO_CLAN_BEAST,
    over: Reason.CLAN_RAID_OVER,
    far: Reason.NO_CLAN_BEAST,
    killed: Reason.CLAN_BEAST_KILLED,
    other: Reason.OTHER_CLAN_BEAST_TODAY,
  },
};

/** A boss during a raid, as fought by one group. */
interface RaidBoss {
  group: BossGroup;
  bossId: number;
  pack: number;
  raid: Raid;
}

export function raidBossOf(player: Player, group: BossGroup, bossId: number): RaidBoss {
  if (!group.idsOf(player.world).includes(bossId)) refuse(group.reasons.unknown);
  return { group, bossId, pack: group.packOf(player), raid: nextRaid(player.world.now()) };
}

/** All players who have fought a boss, ordered by damage. */
export const fightersOf = (world: World, { group, raid, bossId, pack }: RaidBoss): { player: Player; hunt: Hunt }[] =>
  world.all
    .flatMap((player) => {
      const hunt = hunts(player)[group.name];
      return hunt?.raid.begin === raid.begin && hunt.bossId === bossId && hunt.pack === pack ? [{ player, hunt }] : [];
    })
    .sort((a, b) => b.hunt.damage - a.hunt.damage);

/** Remaining hit points of a boss. */
export function healthOf(world: World, raidBoss: RaidBoss): number {
  const taken = fightersOf(world, raidBoss).reduce((sum, { hunt }) => sum + hunt.damage, 0);
  return Math.max(0, (world.tables.getEnemyPropertyConfig(raidBoss.bossId)?.hp ?? 0) - taken);
}

/** The player's fights during the current raid. */
export function huntOf(player: Player, group: BossGroup): Hunt | undefined {
  const hunt = hunts(player)[group.name];
  return hunt?.raid.begin === nextRaid(player.world.now()).begin ? hunt : undefined;
}

/** Whether the player has already fought another boss today. Another clan's boss is another boss, even with the same id. */
function hasFoughtOther(player: Player, { group, bossId, pack }: RaidBoss): boolean {
  const latest = hunts(player)[group.name];
  if (!latest || (latest.bossId === bossId && latest.pack === pack)) return false;
  return dayOf(latest.raid.begin) === dayOf(player.world.now());
}

export const fightsLeft = (player: Player, raidBoss: RaidBoss): number =>
  hasFoughtOther(player, raidBoss) ? 0 : FIGHTS - (huntOf(player, raidBoss.group)?.fights ?? 0);

/** Fights a boss. The damage counts towards the ranking. */
export function attack(player: Player, group: BossGroup, bossId: number): void {
  const { world } = player;
  const { reasons } = group;
  const raidBoss = raidBossOf(player, group, bossId);
  const { raid, pack } = raidBoss;
  if (!isOn(raid, world.now())) refuse(reasons.over);
  if (!group.isInReach(player, bossId)) refuse(reasons.far);
  if (hasFoughtOther(player, raidBoss)) refuse(reasons.other);
  if (fightsLeft(player, raidBoss) <= 0) refuse(Reason.NO_CHALLENGES);
  const left = need(healthOf(world, raidBoss), reasons.killed);
  const { damage } = fight(player, group.type, monsters(player, [bossId], left), bossId);
  const before = huntOf(player, group) ?? { fights: 0, damage: 0 };
  const sum = { fights: before.fights + 1, damage: before.damage + damage };
  hunts(player)[group.name] = { raid, bossId, pack, isPaid: false, ...sum };
  group.hasHunted?.(player);
  if (healthOf(world, raidBoss) === 0) rewardKiller(player, bossId);
}

/** Sends the rank rewards of raids that have ended. */
export function sendRankRewards(world: World): void {
  for (const group of [worldBosses, clanBosses]) {
    const nextDue = () =>
      world.all
        .flatMap((player) => hunts(player)[group.name] ?? [])
        .find(({ isPaid, raid }) => !isPaid && raid.end <= world.now());
    for (let due = nextDue(); due; due = nextDue()) rewardFighters(world, { group, ...due });
  }
}

/** Sends the rank rewards for one boss. */
function rewardFighters(world: World, raidBoss: RaidBoss): void {
  const isKilled = healthOf(world, raidBoss) === 0;
  for (const [at, { player, hunt }] of fightersOf(world, raidBoss).entries()) {
    hunt.isPaid = true;
    rewardRank(player.edit(), raidBoss.bossId, at + 1, isKilled);
  }
}
