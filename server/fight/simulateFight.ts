import { BattleType, SkillEffect } from '../../src/core/enums';
import type { FighterPlayerInfo, FightLogInfo, VsInfo } from '../../src/net/messages';
import type { Effect, Skill } from './effects';
import { Field, type Random } from './Field';
import { type Combatant, Fighter } from './Fighter';
import { Keeper } from './Keeper';
import { round } from './round';

export interface Side {
  /** The player whose dragons these are; monsters have none. */
  readonly player?: FighterPlayerInfo;
  /** What the player has put into the battle slots, and what strengthens all dragons. */
  readonly talents?: readonly Skill[];
  readonly fighters: readonly Combatant[];
}

/** The share of hit points that a fighter has, by its id as text. */
export type Health = Readonly<Record<string, number>>;

export interface FightResult {
  readonly log: FightLogInfo;
  /** What is left of everybody, for fights that go on another time. */
  readonly health: Health;
  /** What the challenger's side took from the other. */
  readonly damage: number;
}

/** Rounds after which nobody has won; beasts leave sooner. */
const LAST_ROUND = 15;
const LAST_ROUND_OF_BEASTS = 8;

/**
 * Fights a whole fight and writes its log. Whoever challenges has to win in time. The same chance gives the same fight.
 */
export function simulateFight(sides: readonly [Side, Side], kind: BattleType, random: Random): FightResult {
  const logId = BigInt(Math.floor(random() * 2 ** 48)) + 1n;
  const field = fieldOf(sides, random);
  const start = sides.map((side, index) =>
    side.fighters.map(({ info }, place) => entry(info, field.sides[index]?.[place])),
  );
  const before = strengthOf(field.sides[1]);
  const isBeast = kind === BattleType.PVE_GAINT || kind === BattleType.PVE_CLAN_GAINT;
  const last = isBeast ? LAST_ROUND_OF_BEASTS : LAST_ROUND;
  const vsList: VsInfo[] = [];
  while (!field.isOver() && vsList.length < last) vsList.push(round(field));
  const [challenge, toChallenge] = sides.map(({ player }) =>
    field.keepers.find(({ info }) => info.playerId === player?.playerId),
  );
  const log: FightLogInfo = {
    logId,
    isWin: field.living(1).length === 0 && field.living(0).length > 0,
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
    damage: Math.max(0, before - strengthOf(field.sides[1])),
  };
}

const strengthOf = (side: readonly Fighter[]): number => side.reduce((sum, { hp }) => sum + hp, 0);

/** The log tells hit points as gifts and talents have made them. */
const entry = (info: Combatant['info'], fighter: Fighter | undefined) =>
  fighter ? { ...info, maxHp: fighter.maxHp, hp: fighter.hp } : info;

function fieldOf(sides: readonly [Side, Side], random: Random): Field {
  const fighters = (side: 0 | 1) => {
    const { fighters, talents = [] } = sides[side];
    return fighters.map((combatant) => new Fighter(side, combatant, auras(talents)));
  };
  const keepers = ([0, 1] as const).flatMap((side) => {
    const { player, talents = [] } = sides[side];
    return player ? [new Keeper(side, player, talents)] : [];
  });
  const field = new Field([fighters(0), fighters(1)], keepers, random);
  for (const side of [0, 1] as const) giveFirstStep(field, side);
  return field;
}

/** Talents without a wait strengthen all dragons from the start. */
const auras = (talents: readonly Skill[]): Effect[] =>
  talents.filter(({ wait }) => wait === 0).flatMap(({ effects }) => effects);

/** The faster side turns a part of its lead into strength, for those who have the gift. */
function giveFirstStep(field: Field, side: 0 | 1): void {
  const mean = (list: readonly Fighter[]) => list.reduce((sum, { speed }) => sum + speed, 0) / Math.max(1, list.length);
  const lead = mean(field.sides[side]) - mean(field.sides[side === 0 ? 1 : 0]);
  if (lead <= 0) return;
  for (const fighter of field.sides[side]) {
    const gift = fighter.gifts.get(SkillEffect.TYPE43);
    if (gift && fighter.attack > 0) {
      const value = Math.round((10000 * lead * gift.share) / fighter.attack);
      fighter.add({ type: SkillEffect.TYPE1, value, num: 1 });
    }
  }
}
