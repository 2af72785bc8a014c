/*
 * Holds the two sides of a fight and works out whom an effect reaches. targets() first narrows
 * both sides to the living, then widens the foes for a confused actor, and leaves random choices
 * to the shared Chance. Health and buffs are read at each call, so the same question can have
 * another answer after a hit.
 */
import { SkillEffect, SkillTarget } from '../../src/core/enums';
import type { Chance } from '../Chance';
import type { Avatar } from './Avatar';
import type { Effect } from './effects';
import type { Fighter } from './Fighter';

/** The acting fighter or player. A player attacks with the average strength of their dragons. */
export interface Actor {
  readonly side: 0 | 1;
  readonly fighter?: Fighter;
  readonly avatar?: Avatar;
}

/** Both sides of a fight, and the selection of targets. */
export class Field {
  constructor(
    readonly sides: readonly [readonly Fighter[], readonly Fighter[]],
    readonly avatars: readonly Avatar[],
    readonly chance: Chance,
  ) {}

  get everyone(): Fighter[] {
    return [...this.sides[0], ...this.sides[1]];
  }

  living(side: 0 | 1): Fighter[] {
    return this.sides[side].filter(({ isAlive }) => isAlive);
  }

  isOver(): boolean {
    // A side that starts without fighters also ends the fight.
    return this.living(0).length === 0 || this.living(1).length === 0;
  }

  avatarOf(side: 0 | 1): Avatar | undefined {
    return this.avatars.find((avatar) => avatar.side === side);
  }

  /** Returns the targets of an effect. Confused fighters can attack anyone except themselves. */
  targets(actor: Actor, { target, count }: Pick<Effect, 'target' | 'count'>): Fighter[] {
    const own = this.living(actor.side);
    const others = own.filter((fighter) => fighter !== actor.fighter);
    const isConfused = actor.fighter?.has(SkillEffect.TYPE24) ?? false;
    // With three living fighters on each side, a confused one chooses among 2 + 3 = 5.
    const foes = isConfused ? [...others, ...this.living(other(actor.side))] : this.living(other(actor.side));
    switch (target) {
      case SkillTarget.SELF:
        // A player has no fighter of their own, so the effect goes to their whole living side.
        return actor.fighter ? [actor.fighter] : own;
      case SkillTarget.WE_ONE:
        return this.chance.some(others, count);
      case SkillTarget.WE_ALL:
        return own;
      case SkillTarget.ENEMY_ALL:
        return foes;
      case SkillTarget.WE_LEAST_PERCENT_BLOOD:
        return weakest(own);
      case SkillTarget.ENEMY_LEAST_PERCENT_BLOOD:
        return isConfused || foes.some(isTaunting) ? this.foes(foes, 1, isConfused) : weakest(foes);
      case SkillTarget.ENEMY_ONE:
        return this.foes(foes, count, isConfused);
      default:
        return [];
    }
  }

  /** A taunting enemy is always the first target. */
  private foes(foes: readonly Fighter[], count: number, isConfused: boolean): Fighter[] {
    const taunting = isConfused ? undefined : foes.find(isTaunting);
    const rest = foes.filter((foe) => foe !== taunting);
    // The taunting foe uses up one place: a count of 3 leaves two to chance.
    return taunting ? [taunting, ...this.chance.some(rest, count - 1)] : this.chance.some(rest, count);
  }
}

export const other = (side: 0 | 1): 0 | 1 => (side === 0 ? 1 : 0);

const isTaunting = (fighter: Fighter): boolean => fighter.has(SkillEffect.TYPE26);

/**
 * Compares shares, not points: 300 of 1000 is weaker than 50 of 100. An empty list gives an empty
 * result.
 */
const weakest = (list: readonly Fighter[]): Fighter[] => [...list].sort((a, b) => a.health - b.health).slice(0, 1);
