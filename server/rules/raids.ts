import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { Hunt } from '../PlayerState.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { dayOf } from './days.ts';
import { fight, monsters } from './fights.ts';
import { rewardHunter, rewardKiller } from './raidRewards.ts';

/** The giant beasts come at these hours of the server's clock, and stay for an hour. */
const HOURS = [12, 20];
const LENGTH = 3_600_000;
/** A row of `broadcast_info.xml`. */
const RAID_NOTICE = 7;

/** Fights that each player has in a raid. */
const FIGHTS = 3;

export interface Raid {
  /** In milliseconds. */
  begin: number;
  end: number;
}

/** The raid that is on, or the next one. */
export function nextRaid(now: number): Raid {
  const begins = [...HOURS, ...HOURS.map((hour) => hour + 24)].map((hour) => new Date(now).setHours(hour, 0, 0, 0));
  const begin = begins.find((one) => one + LENGTH > now) ?? now;
  return { begin, end: begin + LENGTH };
}

export const isOn = ({ begin }: Raid, now: number): boolean => begin <= now;

/** Announces a raid that begins between two moments. */
export function tellRaid(player: Player, from: number, to: number): void {
  const { begin } = nextRaid(to);
  if (begin <= from || begin > to) return;
  const notice = { id: BigInt(begin), configId: RAID_NOTICE, args: [], urlArgs: [] };
  player.send(Protocol.RES_CHAT_NOTICE, { notice });
}

export interface Hunter {
  player: Player;
  hunt: Hunt;
}

/** Those who fought a beast in a raid, the strongest first. */
export const huntersOf = (world: World, bossId: number, raid = nextRaid(world.now()).begin): Hunter[] =>
  world.all
    .flatMap((player) => (player.state.hunt ? [{ player, hunt: player.state.hunt }] : []))
    .filter(({ hunt }) => hunt.raid === raid && hunt.bossId === bossId)
    .sort((a, b) => b.hunt.damage - a.hunt.damage);

/** What all hunters together have left of a beast. */
export function healthOf(world: World, bossId: number, raid?: number): number {
  const taken = huntersOf(world, bossId, raid).reduce((sum, { hunt }) => sum + hunt.damage, 0);
  return Math.max(0, (world.tables.getEnemyPropertyConfig(bossId)?.hp ?? 0) - taken);
}

/** What the player did in the raid that is on. */
export function huntOf({ state, world }: Player): Hunt | undefined {
  return state.hunt?.raid === nextRaid(world.now()).begin ? state.hunt : undefined;
}

export const fightsLeft = (player: Player): number => FIGHTS - (huntOf(player)?.fights ?? 0);

/** Fights a beast for as much damage as possible. */
export function attack(player: Player, bossId: number): void {
  const { state, world } = player;
  const now = world.now();
  const raid = nextRaid(now);
  const place = need(world.tables.getBossLocationConfig(bossId), Reason.NO_BEAST);
  const left = healthOf(world, bossId);
  if (!isOn(raid, now)) refuse(Reason.RAID_OVER);
  if (player.attribute(RoleAttributeType.MAP_MAX_ID) < place.mapId) refuse(Reason.BEAST_TOO_FAR);
  if (state.hunt && state.hunt.bossId !== bossId && dayOf(state.hunt.raid) === dayOf(now)) {
    refuse(Reason.OTHER_BEAST_TODAY);
  }
  if (fightsLeft(player) <= 0) refuse(Reason.NO_CHALLENGES);
  if (left === 0) refuse(Reason.BEAST_KILLED);
  const { damage } = fight(player, BattleType.PVE_GAINT, monsters(player, [bossId], left), bossId);
  const before = huntOf(player) ?? { raid: raid.begin, bossId, fights: 0, damage: 0, isPaid: false };
  state.hunt = { ...before, fights: before.fights + 1, damage: before.damage + damage };
  if (healthOf(world, bossId) === 0) rewardKiller(player, bossId);
}

/** Pays everybody who fought in a raid that is over. */
export function payHunters(world: World): void {
  const isDue = ({ state: { hunt } }: Player) => hunt && !hunt.isPaid && hunt.raid + LENGTH <= world.now();
  for (let hunt = world.all.find(isDue)?.state.hunt; hunt; hunt = world.all.find(isDue)?.state.hunt) {
    const { bossId, raid } = hunt;
    const isKilled = healthOf(world, bossId, raid) === 0;
    for (const [at, hunter] of huntersOf(world, bossId, raid).entries()) {
      world.edit(hunter.player.id);
      hunter.hunt.isPaid = true;
      rewardHunter(hunter.player, bossId, at + 1, isKilled);
    }
  }
}
