import type { BattleType } from '../../src/core/enums/BattleType.ts';
import type { FighterPlayerInfo, PetInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import {
  dragonCombatant,
  enemyCombatants,
  type FightResult,
  type Health,
  type Side,
  simulateFight,
} from '../fight/index.ts';
import type { Player } from '../Player.ts';
import type { World } from '../World.ts';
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

/**
 * A player with the dragons of the lineup or another team. `health` is the share of hit points left by earlier fights.
 */
export const sideOf = (
  player: Player,
  set: TalentSet,
  team: readonly PetInfo[] = lineupDragons(player),
  health: Health = {},
): Side => ({
  player: fighterOf(player),
  talents: talentsFor(player, set),
  fighters: team.map((pet) => dragonCombatant(pet, health[String(pet.petId)])),
});

/** Monsters or a boss. `hp` is given for bosses that have already been damaged. */
export const monsters = ({ world }: Player, sids: readonly number[], hp?: number): Side => ({
  fighters: enemyCombatants(sids, world.chance, hp),
});

/** Simulates a fight. The first side is the challenger. */
export const decide = ({ chance }: World, type: BattleType, sides: readonly [Side, Side]): FightResult =>
  simulateFight(sides, type, chance);

/**
 * Sends the fight log to the player. Rewards are granted after the client has shown the fight, by the module's
 * `fightEndings`, which receive `about`.
 */
export function show(player: Player, { log }: FightResult, about?: unknown): void {
  if (!player.connection) return;
  const hasChallenged = log.challenge?.playerId === player.id;
  player.state.fights.push({ type: log.fightType, isWin: log.isWin === hasChallenged, about });
  player.send(Protocol.RES_TRUE_FIGHT_LOG_INFO, { logInfo: log });
}

/** Lets the player's lineup fight, and sends the log. */
export function fight(player: Player, type: BattleType, foes: Side, about?: unknown): FightResult {
  const set = foes.player ? TalentSet.PVP : TalentSet.PVE;
  const result = decide(player.world, type, [sideOf(player, set), foes]);
  show(player, result, about);
  return result;
}
