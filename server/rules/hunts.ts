import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { section } from '../sections.ts';
import type { World } from '../World.ts';
import { buildingLevel, clanOf } from './clans.ts';
import { tellTaskNews } from './clanTasks.ts';
import { dayOf } from './days.ts';
import { fight, monsters } from './fights.ts';
import { count, Goal } from './goals.ts';
import { rewardHunter, rewardKiller } from './raidRewards.ts';
import { isOn, nextRaid, type Raid } from './raids.ts';

/** Fights that each player has in a raid. */
const FIGHTS = 3;
/** The building whose level calls a clan's beasts, by its `buildType`. */
const LURE = 3;

/** What a player did to a giant beast in one raid. */
interface Hunt {
  raid: Raid;
  bossId: number;
  /** Whom the player hunted with. */
  pack: number;
  fights: number;
  damage: number;
  /** Whether the reward for it was sent. */
  isPaid: boolean;
}

const hunts = section('hunts', () => ({}) as Partial<Record<Prey['name'], Hunt>>);

/** The beasts of the whole world, or those of clans. */
export interface Prey {
  readonly name: 'world' | 'clan';
  readonly type: BattleType;
  idsOf(world: World): number[];
  isInReach(player: Player, bossId: number): boolean;
  /** All hunters of a pack wear down the same beast. */
  packOf(player: Player): number;
  hasHunted?(player: Player): void;
  readonly reasons: Record<'unknown' | 'over' | 'far' | 'killed' | 'other', Reason>;
}

export const worldBeasts: Prey = {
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

export const clanBeasts: Prey = {
  name: 'clan',
  type: BattleType.PVE_CLAN_GAINT,
  idsOf: ({ tables }) => tables.clanbossLocationDic.values.map(({ sid }) => sid),
  isInReach(player, bossId) {
    const { world } = player;
    const { buildLv = 0 } = world.tables.getClanBossLocationConfig(bossId) ?? {};
    return buildLv <= buildingLevel(world, need(clanOf(player), Reason.NO_CLAN), LURE);
  },
  packOf: (player) => player.attribute(RoleAttributeType.CLAN_ID),
  hasHunted: (player) => tellTaskNews(player, () => count(player, Goal.CLAN_HUNT)),
  reasons: {
    unknown: Reason.NO_CLAN_BEAST,
    over: Reason.CLAN_RAID_OVER,
    far: Reason.NO_CLAN_BEAST,
    killed: Reason.CLAN_BEAST_KILLED,
    other: Reason.OTHER_CLAN_BEAST_TODAY,
  },
};

/** One beast in one raid, as one pack has left it. */
interface Quarry {
  prey: Prey;
  bossId: number;
  pack: number;
  raid: Raid;
}

export function quarryOf(player: Player, prey: Prey, bossId: number): Quarry {
  if (!prey.idsOf(player.world).includes(bossId)) refuse(prey.reasons.unknown);
  return { prey, bossId, pack: prey.packOf(player), raid: nextRaid(player.world.now()) };
}

/** Those who fought a beast, the strongest first. */
export const huntersOf = (world: World, { prey, raid, bossId, pack }: Quarry): { player: Player; hunt: Hunt }[] =>
  world.all
    .flatMap((player) => {
      const hunt = hunts(player)[prey.name];
      return hunt?.raid.begin === raid.begin && hunt.bossId === bossId && hunt.pack === pack ? [{ player, hunt }] : [];
    })
    .sort((a, b) => b.hunt.damage - a.hunt.damage);

/** What all hunters together have left of a beast. */
export function healthOf(world: World, quarry: Quarry): number {
  const taken = huntersOf(world, quarry).reduce((sum, { hunt }) => sum + hunt.damage, 0);
  return Math.max(0, (world.tables.getEnemyPropertyConfig(quarry.bossId)?.hp ?? 0) - taken);
}

/** What the player did in the raid that is on. */
export function huntOf(player: Player, prey: Prey): Hunt | undefined {
  const hunt = hunts(player)[prey.name];
  return hunt?.raid.begin === nextRaid(player.world.now()).begin ? hunt : undefined;
}

export const fightsLeft = (player: Player, prey: Prey): number => FIGHTS - (huntOf(player, prey)?.fights ?? 0);

/** Fights a beast for as much damage as possible. */
export function attack(player: Player, prey: Prey, bossId: number): void {
  const { world } = player;
  const { reasons } = prey;
  const quarry = quarryOf(player, prey, bossId);
  const { raid, pack } = quarry;
  const latest = hunts(player)[prey.name];
  if (!isOn(raid, world.now())) refuse(reasons.over);
  if (!prey.isInReach(player, bossId)) refuse(reasons.far);
  if (latest && latest.bossId !== bossId && dayOf(latest.raid.begin) === dayOf(world.now())) refuse(reasons.other);
  if (fightsLeft(player, prey) <= 0) refuse(Reason.NO_CHALLENGES);
  const left = need(healthOf(world, quarry), reasons.killed);
  const { damage } = fight(player, prey.type, monsters(player, [bossId], left), bossId);
  const before = huntOf(player, prey) ?? { fights: 0, damage: 0 };
  const sum = { fights: before.fights + 1, damage: before.damage + damage };
  hunts(player)[prey.name] = { raid, bossId, pack, isPaid: false, ...sum };
  prey.hasHunted?.(player);
  if (healthOf(world, quarry) === 0) rewardKiller(player, bossId);
}

/** Pays everybody who fought in a raid that is over. */
export function payHunters(world: World): void {
  for (const prey of [worldBeasts, clanBeasts]) {
    const nextDue = () =>
      world.all
        .flatMap((player) => hunts(player)[prey.name] ?? [])
        .find(({ isPaid, raid }) => !isPaid && raid.end <= world.now());
    for (let due = nextDue(); due; due = nextDue()) payPack(world, { prey, ...due });
  }
}

/** Each beast's hunters get their reward by rank. */
function payPack(world: World, quarry: Quarry): void {
  const isKilled = healthOf(world, quarry) === 0;
  for (const [at, { player, hunt }] of huntersOf(world, quarry).entries()) {
    world.edit(player.id);
    hunt.isPaid = true;
    rewardHunter(player, quarry.bossId, at + 1, isKilled);
  }
}
