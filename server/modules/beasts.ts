import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import {
  attack,
  fightsLeft,
  healthOf,
  huntersOf,
  huntOf,
  isOn,
  nextRaid,
  payHunters,
  tellRaid,
} from '../rules/raids.ts';

const SECOND = 1000;
const NOT_RANKED = -1;
const SHOWN = 50;
/** Seconds between two fights of a resident, on average. */
const REST = 600;

/** The giant beasts that everybody fights together. */
export const requests: Requests = {
  [Protocol.REQ_BOSS_LISTINFO](player) {
    const { world } = player;
    const raid = nextRaid(world.now());
    const isHere = isOn(raid, world.now());
    player.send(Protocol.RES_BOSS_LISTINFO, {
      startTime: isHere ? 0 : Math.ceil((raid.begin - world.now()) / SECOND),
      bossId: huntOf(player)?.bossId ?? 0,
      bossList: isHere
        ? world.tables.bossLocationDic.values.map(({ sid }) => ({ bossId: sid, hp: healthOf(world, sid) }))
        : [],
    });
  },

  [Protocol.REQ_BOSS_INFO](player, { bossId }) {
    need(player.world.tables.getBossLocationConfig(bossId), Reason.NO_BEAST);
    tellHunt(player, bossId, false);
  },

  [Protocol.REQ_BOSS_CHALLENGE](player, { bossId }) {
    attack(player, bossId);
  },

  [Protocol.REQ_BOSS_RANK](player, { bossId }) {
    const { rank, damage } = standing(player, bossId);
    const rankList = huntersOf(player.world, bossId)
      .slice(0, SHOWN)
      .map((hunter) => ({
        playerName: hunter.player.state.name,
        force: hunter.player.attribute(RoleAttributeType.FORCE),
        damage: hunter.hunt.damage,
      }));
    player.send(Protocol.RES_BOSS_RANK, { rank, damage: rank === NOT_RANKED ? NOT_RANKED : damage, rankList });
  },
};

function standing(player: Player, bossId: number): { rank: number; damage: number } {
  const hunters = huntersOf(player.world, bossId);
  const at = hunters.findIndex((hunter) => hunter.player === player);
  return { rank: at < 0 ? NOT_RANKED : at + 1, damage: hunters[at]?.hunt.damage ?? 0 };
}

function tellHunt(player: Player, bossId: number, isFightEnd: boolean): void {
  const { world } = player;
  const raid = nextRaid(world.now());
  player.send(Protocol.RES_BOSS_INFO, {
    bossId,
    ...standing(player, bossId),
    num: fightsLeft(player),
    endTime: isOn(raid, world.now()) ? Math.ceil((raid.end - world.now()) / SECOND) : 0,
    hp: healthOf(world, bossId),
    isFightEnd,
  });
}

export const endings: ServerModule['endings'] = {
  [BattleType.PVE_GAINT]: (player, { about }) => tellHunt(player, about, true),
};

export const turn = payHunters;
export const pass = tellRaid;

/** Residents hunt one of the beasts they can reach; whoever has fought enough is refused like any player. */
export function live(resident: Player): void {
  const { state, world } = resident;
  if (!isOn(nextRaid(world.now()), world.now()) || !world.chance.onceIn(REST)) return;
  const farthest = resident.attribute(RoleAttributeType.MAP_MAX_ID);
  const reached = world.tables.bossLocationDic.values.filter(({ mapId }) => mapId <= farthest);
  attack(resident, state.hunt?.bossId ?? world.chance.pick(reached)?.sid ?? 0);
}
