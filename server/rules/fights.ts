import type { BattleType } from '../../src/core/enums/BattleType.ts';
import type { FighterPlayerInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { dragonCombatant, enemyCombatants, type FightResult, type Side, simulateFight } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { lineupDragons } from './dragons.ts';
import { TalentSet, talentsFor } from './talents.ts';

export const fighterOf = ({ state }: Player): FighterPlayerInfo => ({
  playerId: state.id,
  playerName: state.name,
  fashionBody: state.gender,
  fashionHand: 0,
  maxMp: 0,
  gender: state.gender,
});

/** The player with the dragons of the lineup. */
export const sideOf = (player: Player, set: TalentSet): Side => ({
  player: fighterOf(player),
  talents: talentsFor(player, set),
  fighters: lineupDragons(player).map((pet) => dragonCombatant(pet)),
});

/** Monsters; `hp` for one that others have wounded before. */
export const monsters = ({ world }: Player, sids: readonly number[], hp?: number): Side => ({
  fighters: enemyCombatants(sids, world.chance.next, hp),
});

/**
 * Decides a fight and sends its log. What it brings comes when the client has shown it; `id` names what was fought for,
 * such as a gate.
 */
export function fight(player: Player, type: BattleType, foes: Side, id = 0): FightResult {
  const set = foes.player ? TalentSet.PVP : TalentSet.PVE;
  const result = simulateFight([sideOf(player, set), foes], type, player.world.chance.next);
  player.state.fight = { type, isWin: result.log.isWin, id };
  player.send(Protocol.RES_TRUE_FIGHT_LOG_INFO, { logInfo: result.log });
  return result;
}
