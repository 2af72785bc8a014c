import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import type { ServerModule } from '../registry.ts';
import type { Requests } from '../requests.ts';
import {
  attacksOn,
  boughtBy,
  buyFight,
  challenge,
  drawRivals,
  enterArena,
  fightsLeft,
  payRanks,
  rankedPlayers,
  rankOf,
  rivalsOf,
} from '../rules/arena.ts';
import { add } from '../rules/currencies.ts';
import { faceOf } from '../rules/faces.ts';
import { boardOf } from '../rules/ranks.ts';

/** Average seconds between two fights of a resident. */
const FIGHT_SECONDS = 1200;

/** The arena, in which players fight for ranks. */
export const requests: Requests = {
  [Protocol.REQ_ARENA_INFO]: sendState,

  [Protocol.REQ_ARENA_MATCH](player) {
    drawRivals(player);
    sendState(player);
    player.send(Protocol.RES_ARENA_MATCH, { fighterList: rivalsOf(player).map(cardOf) });
  },

  [Protocol.REQ_ARENA_BUY_NUM](player) {
    buyFight(player);
    player.send(Protocol.RES_ARENA_BUY_NUM, { num: fightsLeft(player), buyNum: boughtBy(player) });
  },

  [Protocol.REQ_ARENA_FIGHT](player, { toPlayerId, toRank, rank }) {
    challenge(player, toPlayerId, toRank, rank);
  },

  [Protocol.REQ_ARENA_DEFLOG](player) {
    player.send(Protocol.RES_ARENA_DEFLOG, { logList: [...attacksOn(player)] });
  },

  [Protocol.REQ_ARENA_RANK](player) {
    const rankList = boardOf(rankedPlayers(player.world), (one) => one.attribute(Attribute.FORCE));
    player.send(Protocol.RES_ARENA_RANK, { selfRank: rankOf(player), rankList });
  },
};

/** The client selects the player's figure by `fashionBody`. */
const cardOf = (rival: Player) => ({ ...faceOf(rival), rank: rankOf(rival), fashionBody: rival.state.gender });

/**
 * Also sent without a request, as other players' fights change the ranks and a challenge must contain the current ones.
 */
function sendState(player: Player): void {
  player.send(Protocol.RES_ARENA_INFO, {
    rank: enterArena(player),
    num: fightsLeft(player),
    buyNum: boughtBy(player),
    fighterList: rivalsOf(player).map(cardOf),
  });
}

export const fightEndings: ServerModule['fightEndings'] = {
  [BattleType.PVP_AREAM](player, { isWin, about }) {
    add(player, Attribute.GEMS, about.gems);
    add(player, Attribute.GOLD, about.gold);
    player.send(Protocol.RES_ARENA_RESULT, { isWin, ...about });
    sendState(player);
  },
};

export const tickWorld = payRanks;

export function onMidnight(player: Player): void {
  if (rankOf(player) > 0) sendState(player);
}

/** Residents fight for ranks too, within the same daily limits as players. */
export function tickResident(resident: Player): void {
  if (!resident.world.chance.onceIn(FIGHT_SECONDS)) return;
  const rival = resident.world.chance.pick(rivalsOf(resident));
  if (rival) challenge(resident, rival.id, rankOf(rival), rankOf(resident));
}
