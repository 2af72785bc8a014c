/*
 * Handles the boss pages, challenges and rankings for the whole world and for clans. The handlers
 * choose a `BossGroup`, and the shared helpers find the boss for that group, the player and the
 * id, so the logic exists once for both groups. After a fight, `fightEndings` leads back to
 * `sendBossInfo`, which sends the same page as a request would, but with `isFightEnd` set.
 * `tickWorld` and `tickResident` add what happens without a request: rewards, announcements and
 * the fights of residents.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import {
  attack,
  type BossGroup,
  clanBosses,
  fightersOf,
  fightsLeft,
  healthOf,
  huntOf,
  raidBossOf,
  sendRankRewards,
  worldBosses,
} from '../rules/bossFights.ts';
import { clanOf } from '../rules/clans.ts';
import { announceRaid, isOn, nextRaid } from '../rules/raids.ts';
import type { World } from '../World.ts';

const SECOND = 1000;
/**
 * Used for a missing rank and for missing damage alike, so `sendBossInfo` has to correct the
 * latter.
 */
const NOT_RANKED = -1;
const SHOWN = 50;
/** Average seconds between two fights of a resident. */
const FIGHT_SECONDS = 600;

/** World bosses and clan bosses. */
export const requests: Requests = {
  [Protocol.REQ_BOSS_LISTINFO](player) {
    player.send(Protocol.RES_BOSS_LISTINFO, listOf(player, worldBosses, worldBosses.idsOf(player.world)));
  },
  [Protocol.REQ_CLANS_BOSS_LISTINFO](player) {
    // Players without a clan are refused here, before any boss is looked up.
    need(clanOf(player), Reason.NO_CLAN);
    const called = clanBosses.idsOf(player.world).filter((bossId) => clanBosses.isInReach(player, bossId));
    player.send(Protocol.RES_CLANS_BOSS_LISTINFO, listOf(player, clanBosses, called));
  },

  [Protocol.REQ_BOSS_INFO]: (player, { bossId }) => sendBossInfo(player, worldBosses, bossId),
  [Protocol.REQ_CLANS_BOSS_INFO]: (player, { bossId }) => sendBossInfo(player, clanBosses, bossId),

  [Protocol.REQ_BOSS_CHALLENGE]: (player, { bossId }) => attack(player, worldBosses, bossId),
  [Protocol.REQ_CLANS_BOSS_CHALLENGE]: (player, { bossId }) => attack(player, clanBosses, bossId),

  [Protocol.REQ_BOSS_RANK](player, { bossId }) {
    player.send(Protocol.RES_BOSS_RANK, rankingOf(player, worldBosses, bossId));
  },
  [Protocol.REQ_CLANS_BOSS_RANK](player, { bossId }) {
    player.send(Protocol.RES_CLANS_BOSS_RANK, rankingOf(player, clanBosses, bossId));
  },
};

/** Seconds until the bosses appear, or until they leave. */
function clock({ world }: Player): { startTime: number; endTime: number } {
  const now = world.now();
  const raid = nextRaid(now);
  // Rounding up keeps the countdown above 0 while time remains: 1500 ms give 2 seconds and 1 ms
  // gives 1.
  const until = (time: number) => Math.ceil((time - now) / SECOND);
  return isOn(raid, now) ? { startTime: 0, endTime: until(raid.end) } : { startTime: until(raid.begin), endTime: 0 };
}

function listOf(player: Player, group: BossGroup, ids: readonly number[]) {
  const { startTime } = clock(player);
  // A positive `startTime` means that the raid has yet to begin, so no boss is listed, not even
  // with its health.
  const here = startTime > 0 ? [] : ids;
  return {
    startTime,
    bossId: huntOf(player, group)?.bossId ?? 0,
    bossList: here.map((bossId) => ({ bossId, hp: healthOf(player.world, raidBossOf(player, group, bossId)) })),
  };
}

/**
 * Ranks are positions in the order that `fightersOf` returns, so the function depends on that
 * order. The player's own entry is looked up before the list is cut to 50 rows, which gives
 * players further down their true rank.
 */
function rankingOf(player: Player, group: BossGroup, bossId: number) {
  const hunters = fightersOf(player.world, raidBossOf(player, group, bossId));
  // A player who has not fought gives -1. Reading the array at -1 yields undefined instead of
  // throwing, which the fallback for the damage relies on.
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
 * Used for requests and for the end of a fight. The damage shown never falls below 0, but the rank
 * may be -1. The group is compared by identity to choose the message, so it must be one of the two
 * imported objects.
 */
function sendBossInfo(player: Player, group: BossGroup, bossId: number, isFightEnd = false): void {
  const { rank, damage } = rankingOf(player, group, bossId);
  const raidBoss = raidBossOf(player, group, bossId);
  player.send(group === worldBosses ? Protocol.RES_BOSS_INFO : Protocol.RES_CLANS_BOSS_INFO, {
    bossId,
    rank,
    damage: Math.max(0, damage),
    num: fightsLeft(player, raidBoss),
    endTime: clock(player).endTime,
    hp: healthOf(player.world, raidBoss),
    isFightEnd,
  });
}

/**
 * Takes the group first and returns the handler for its fights, so that both groups can fill the
 * table below. The ending's `about` is the boss id.
 */
const endOf =
  (group: BossGroup) =>
  (player: Player, { about }: { about: number }): void =>
    sendBossInfo(player, group, about, true);

export const fightEndings: ServerModule['fightEndings'] = {
  [worldBosses.type]: endOf(worldBosses),
  [clanBosses.type]: endOf(clanBosses),
};

export function tickWorld(world: World, from: number, to: number): void {
  sendRankRewards(world);
  announceRaid(world, from, to);
}

/** Residents attack one of the available bosses, within the same limits as players. */
export function tickResident(resident: Player): void {
  const { world } = resident;
  // Outside a raid the function returns before any chance is drawn.
  if (!isOn(nextRaid(world.now()), world.now()) || !world.chance.onceIn(FIGHT_SECONDS)) return;
  const reached = worldBosses.idsOf(world).filter((bossId) => worldBosses.isInReach(resident, bossId));
  // The current hunt comes first; a random boss within reach is chosen only without one.
  attack(resident, worldBosses, huntOf(resident, worldBosses)?.bossId ?? world.chance.pick(reached) ?? 0);
}
