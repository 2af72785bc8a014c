/*
 * Serves the lists, fights and rankings of world bosses and clan bosses. Both kinds share the same
 * helpers, which take `worldBeasts` or `clanBeasts` as their `Prey`, so paired handlers differ
 * mainly in that object and in the message they send. A challenge goes to `attack`; the entry in
 * `endings` for the battle type later sends the boss page again, marked as the end of a fight. The
 * time of the raid decides whether bosses are listed and whether residents fight.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { clanOf } from '../rules/clans.ts';
import {
  attack,
  clanBeasts,
  fightsLeft,
  healthOf,
  huntersOf,
  huntOf,
  type Prey,
  payHunters,
  quarryOf,
  worldBeasts,
} from '../rules/hunts.ts';
import { isOn, nextRaid, tellRaid } from '../rules/raids.ts';
import type { World } from '../World.ts';

const SECOND = 1000;
/**
 * Stands in for both the rank and the damage of a player who is not among the hunters.
 */
const NOT_RANKED = -1;
const SHOWN = 50;
/** Average seconds between two fights of a resident. */
const REST = 600;

/** World bosses and clan bosses. */
export const requests: Requests = {
  [Protocol.REQ_BOSS_LISTINFO](player) {
    player.send(Protocol.RES_BOSS_LISTINFO, listOf(player, worldBeasts, worldBeasts.idsOf(player.world)));
  },
  [Protocol.REQ_CLANS_BOSS_LISTINFO](player) {
    need(clanOf(player), Reason.NO_CLAN);
    // Clan bosses are narrowed down to those within the player's reach, whereas the world list
    // above passes on all ids.
    const called = clanBeasts.idsOf(player.world).filter((bossId) => clanBeasts.isInReach(player, bossId));
    player.send(Protocol.RES_CLANS_BOSS_LISTINFO, listOf(player, clanBeasts, called));
  },

  [Protocol.REQ_BOSS_INFO]: (player, { bossId }) => tellHunt(player, worldBeasts, bossId),
  [Protocol.REQ_CLANS_BOSS_INFO]: (player, { bossId }) => tellHunt(player, clanBeasts, bossId),

  [Protocol.REQ_BOSS_CHALLENGE]: (player, { bossId }) => attack(player, worldBeasts, bossId),
  [Protocol.REQ_CLANS_BOSS_CHALLENGE]: (player, { bossId }) => attack(player, clanBeasts, bossId),

  [Protocol.REQ_BOSS_RANK](player, { bossId }) {
    player.send(Protocol.RES_BOSS_RANK, rankingOf(player, worldBeasts, bossId));
  },
  [Protocol.REQ_CLANS_BOSS_RANK](player, { bossId }) {
    player.send(Protocol.RES_CLANS_BOSS_RANK, rankingOf(player, clanBeasts, bossId));
  },
};

/** Seconds until the bosses appear, or until they leave. */
function clock({ world }: Player): { startTime: number; endTime: number } {
  const now = world.now();
  const raid = nextRaid(now);
  // Rounds up, so 1 ms left still counts as 1 second. `listOf` takes a `startTime` above 0 to mean
  // that the bosses are away; rounding down would show them up to a second early.
  const until = (time: number) => Math.ceil((time - now) / SECOND);
  return isOn(raid, now) ? { startTime: 0, endTime: until(raid.end) } : { startTime: until(raid.begin), endTime: 0 };
}

/**
 * Before the raid begins, the list is empty whatever ids are passed in. A `bossId` of 0 tells the
 * client that the player has no current hunt.
 */
function listOf(player: Player, prey: Prey, ids: readonly number[]) {
  const { startTime } = clock(player);
  const here = startTime > 0 ? [] : ids;
  return {
    startTime,
    bossId: huntOf(player, prey)?.bossId ?? 0,
    bossList: here.map((bossId) => ({ bossId, hp: healthOf(player.world, quarryOf(player, prey, bossId)) })),
  };
}

function rankingOf(player: Player, prey: Prey, bossId: number) {
  const hunters = huntersOf(player.world, quarryOf(player, prey, bossId));
  // The search covers the whole list, so a player at place 70 learns that rank although the list
  // sent stops at 50. For a player who is not found, index -1 yields undefined, and the damage
  // falls back to NOT_RANKED as well.
  const at = hunters.findIndex((hunter) => hunter.player === player);
  return {
    rank: at < 0 ? NOT_RANKED : at + 1,
    damage: hunters[at]?.hunt.damage ?? NOT_RANKED,
    rankList: hunters.slice(0, SHOWN).map((hunter) => ({
      playerName: hunter.player.state.name,
      force: hunter.player.attribute(RoleAttributeType.FORCE),
      damage: hunter.hunt.damage,
    })),
  };
}

/**
 * Sends the page of one boss. A damage of -1 from `rankingOf` is raised to 0 here, while a rank of
 * -1 goes out unchanged. The message type depends on the identity of `prey`, so callers must pass
 * one of the two shared objects and not a copy.
 */
function tellHunt(player: Player, prey: Prey, bossId: number, isFightEnd = false): void {
  const { rank, damage } = rankingOf(player, prey, bossId);
  player.send(prey === worldBeasts ? Protocol.RES_BOSS_INFO : Protocol.RES_CLANS_BOSS_INFO, {
    bossId,
    rank,
    damage: Math.max(0, damage),
    num: fightsLeft(player, prey),
    endTime: clock(player).endTime,
    hp: healthOf(player.world, quarryOf(player, prey, bossId)),
    isFightEnd,
  });
}

/**
 * `about` carries the id of the boss that was fought.
 */
const endOf =
  (prey: Prey) =>
  (player: Player, { about }: { about: number }): void =>
    tellHunt(player, prey, about, true);

export const endings: ServerModule['endings'] = {
  [worldBeasts.type]: endOf(worldBeasts),
  [clanBeasts.type]: endOf(clanBeasts),
};

/**
 * The time span matters to `tellRaid` alone; `payHunters` gets nothing but the world.
 */
export function turn(world: World, from: number, to: number): void {
  payHunters(world);
  tellRaid(world, from, to);
}

/** Residents attack one of the available bosses, within the same limits as players. */
export function live(resident: Player): void {
  const { world } = resident;
  // The chance is drawn only during a raid, since `||` stops at the first condition that holds.
  if (!isOn(nextRaid(world.now()), world.now()) || !world.chance.onceIn(REST)) return;
  const reached = worldBeasts.idsOf(world).filter((bossId) => worldBeasts.isInReach(resident, bossId));
  // A resident stays with the boss it is already hunting and picks at random among those in reach
  // only when it has none.
  attack(resident, worldBeasts, huntOf(resident, worldBeasts)?.bossId ?? world.chance.pick(reached) ?? 0);
}
