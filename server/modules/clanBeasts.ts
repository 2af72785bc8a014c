/*
 * Serves the fights of a clan against its shared beasts: the list, the state of one beast, the
 * ranking and the start of a fight. Ranks and damage are derived from the hunters on every request
 * and not stored here. A challenge gets no direct answer from its handler; when the fight ends,
 * the `endings` entry sends the same message as the info request, marked as the end of a fight.
 */
import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import { attack, beastsOf, fightsLeft, healthOf, huntersOf, huntOf, payHunters } from '../rules/clanBeasts.ts';
import { clanOf } from '../rules/clans.ts';
import { isOn, nextRaid } from '../rules/raids.ts';

const SECOND = 1000;
/**
 * Stands for both the rank and the damage of a player who is not among a beast's hunters.
 */
const NOT_RANKED = -1;

const ownClan = (player: Player) => need(clanOf(player), Reason.NO_CLAN);

/** Seconds until the beasts come, or until they leave. */
function clock({ world }: Player): { startTime: number; endTime: number } {
  const now = world.now();
  const raid = nextRaid(now);
  // Rounds up, so 1500 ms become 2 seconds and any remaining wait is at least 1. That keeps a
  // start time of 0 reserved for a raid in progress.
  const until = (time: number) => Math.ceil((time - now) / SECOND);
  return isOn(raid, now) ? { startTime: 0, endTime: until(raid.end) } : { startTime: until(raid.begin), endTime: 0 };
}

function standing(player: Player, bossId: number): { rank: number; damage: number } {
  // The place in the hunter list gives the rank, so index 0 becomes rank 1. The search compares
  // player objects, not ids.
  const at = huntersOf(player.world, ownClan(player).id, bossId).indexOf(player);
  return at < 0 ? { rank: NOT_RANKED, damage: NOT_RANKED } : { rank: at + 1, damage: huntOf(player).damage };
}

/** The beasts that the members of a clan fight together. */
export const requests: Requests = {
  [Protocol.REQ_CLANS_BOSS_LISTINFO](player) {
    const { world } = player;
    const clan = ownClan(player);
    const { startTime } = clock(player);
    // Before the raid begins the list is empty and only the waiting time is sent.
    const beasts = startTime > 0 ? [] : beastsOf(world, clan);
    const bossList = beasts.map(({ sid }) => ({ bossId: sid, hp: healthOf(world, clan.id, sid) }));
    // Tells the client which beast the player already hunts: the first one with a rank, or 0 if
    // there is none.
    const bossId = bossList.find((beast) => standing(player, beast.bossId).rank > 0)?.bossId ?? 0;
    player.send(Protocol.RES_CLANS_BOSS_LISTINFO, { startTime, bossId, bossList });
  },

  [Protocol.REQ_CLANS_BOSS_INFO](player, { bossId }) {
    // Only tests that the beast exists; the row itself is not needed.
    need(player.world.tables.getClanBossLocationConfig(bossId), Reason.NO_CLAN_BEAST);
    tellHunt(player, bossId, false);
  },

  [Protocol.REQ_CLANS_BOSS_CHALLENGE](player, { bossId }) {
    attack(player, bossId);
  },

  [Protocol.REQ_CLANS_BOSS_RANK](player, { bossId }) {
    const rankList = huntersOf(player.world, ownClan(player).id, bossId).map((hunter) => ({
      playerName: hunter.state.name,
      force: hunter.attribute(RoleAttributeType.FORCE),
      damage: huntOf(hunter).damage,
    }));
    player.send(Protocol.RES_CLANS_BOSS_RANK, { ...standing(player, bossId), rankList });
  },
};

/**
 * Unranked players are shown 0 damage instead of -1, while their rank stays -1. The ranking reply
 * passes both values on unchanged.
 */
function tellHunt(player: Player, bossId: number, isFightEnd: boolean): void {
  const { rank, damage } = standing(player, bossId);
  player.send(Protocol.RES_CLANS_BOSS_INFO, {
    bossId,
    rank,
    damage: Math.max(0, damage),
    num: fightsLeft(player),
    endTime: clock(player).endTime,
    hp: healthOf(player.world, ownClan(player).id, bossId),
    isFightEnd,
  });
}

export const endings: ServerModule['endings'] = {
  /** Who was dismissed meanwhile has nothing to be told. */
  [BattleType.PVE_CLAN_GAINT](player, { about }) {
    // Without this test `standing` would refuse for lack of a clan.
    if (clanOf(player)) tellHunt(player, about, true);
  },
};

export { payHunters as turn };
