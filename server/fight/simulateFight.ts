import { BattleType, SkillEffect } from '../../src/core/enums';
import type { FighterPlayerInfo, FightLogInfo, VsInfo } from '../../src/net/messages';
import type { Chance } from '../Chance';
import { Avatar } from './Avatar';
import type { Effect, Skill } from './effects';
import { Field, other } from './Field';
import { type Combatant, Fighter } from './Fighter';
import { round } from './round';

export interface Side {
  /** The player who owns the dragons; undefined for monsters. */
  readonly player?: FighterPlayerInfo;
  /** Active talents in the player's slots, and all passive ones. */
  readonly talents?: readonly Skill[];
  readonly fighters: readonly Combatant[];
}

/** Remaining share of hit points, by fighter id. */
export type Health = Readonly<Record<string, number>>;

export interface FightResult {
  readonly log: FightLogInfo;
  /** Needed by modes in which damage persists between fights. */
  readonly health: Health;
  /** Hit points lost by the challenged side. */
  readonly damage: number;
}

/** Maximum number of rounds. Fights against bosses are shorter. */
const LAST_ROUND = 15;
const LAST_ROUND_OF_BEASTS = 8;

/**
 * Simulates a complete fight and writes its log. If the rounds run out, the side with the larger share of its hit points has
 * won; giant beasts must be killed. The same random numbers produce the same fight.
 */
export function simulateFight(sides: readonly [Side, Side], kind: BattleType, chance: Chance): FightResult {
  const logId = BigInt(Math.floor(chance.next() * 2 ** 48)) + 1n;
  const field = fieldOf(sides, chance);
  const start = sides.map((side, index) =>
    side.fighters.map(({ info }, place) => entry(info, field.sides[index]?.[place])),
  );
  const before = total(field.sides[1], 'hp');
  const isBeast = kind === BattleType.PVE_GAINT || kind === BattleType.PVE_CLAN_GAINT;
  const last = isBeast ? LAST_ROUND_OF_BEASTS : LAST_ROUND;
  const vsList: VsInfo[] = [];
  while (!field.isOver() && vsList.length < last) vsList.push(round(field));
  const [ownShare, foeShare] = [shareLeft(field.sides[0]), shareLeft(field.sides[1])];
  const [challenge, toChallenge] = sides.map(({ player }) =>
    field.avatars.find(({ info }) => info.playerId === player?.playerId),
  );
  const log: FightLogInfo = {
    logId,
    isWin: ownShare > foeShare && (foeShare === 0 || !isBeast),
    fightType: kind,
    ...(challenge && { challenge: challenge.info }),
    challengePetList: start[0] ?? [],
    ...(toChallenge && { toChallenge: toChallenge.info }),
    toChallengePetList: start[1] ?? [],
    vsList,
  };
  return {
    log,
    health: Object.fromEntries(field.everyone.map(({ id, health }) => [String(id), health])),
    damage: Math.max(0, before - total(field.sides[1], 'hp')),
  };
}

const total = (side: readonly Fighter[], of: 'hp' | 'maxHp'): number => side.reduce((sum, one) => sum + one[of], 0);

const shareLeft = (side: readonly Fighter[]): number => total(side, 'hp') / Math.max(1, total(side, 'maxHp'));

/** The log needs the hit points after passive effects and talents. */
const entry = (info: Combatant['info'], fighter: Fighter | undefined) =>
  fighter ? { ...info, maxHp: fighter.maxHp, hp: fighter.hp } : info;

function fieldOf(sides: readonly [Side, Side], chance: Chance): Field {
  const fighters = (side: 0 | 1) => {
    const { fighters, talents = [] } = sides[side];
    return fighters.map((combatant) => new Fighter(side, combatant, passiveEffects(talents)));
  };
  const avatars = ([0, 1] as const).flatMap((side) => {
    const { player, talents = [] } = sides[side];
    return player ? [new Avatar(side, player, talents)] : [];
  });
  const field = new Field([fighters(0), fighters(1)], avatars, chance);
  for (const side of [0, 1] as const) applyFirstStep(field, side);
  return field;
}

/** Passive talents strengthen all dragons from the start. */
const passiveEffects = (talents: readonly Skill[]): Effect[] =>
  talents.filter(({ cooldown }) => cooldown === 0).flatMap(({ effects }) => effects);

/** On the faster side, a passive effect converts part of the speed advantage into attack for the first attack. */
function applyFirstStep(field: Field, side: 0 | 1): void {
  const mean = (list: readonly Fighter[]) => list.reduce((sum, { speed }) => sum + speed, 0) / Math.max(1, list.length);
  const lead = mean(field.sides[side]) - mean(field.sides[other(side)]);
  if (lead <= 0) return;
  for (const fighter of field.sides[side]) {
    fighter.firstStep = lead * (fighter.passives.get(SkillEffect.TYPE43)?.share ?? 0);
  }
}
