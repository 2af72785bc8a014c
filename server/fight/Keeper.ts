/*
 * Manages a player's energy, which starts at 2 and grows by 2 a round, and the waits of their
 * talents. Both change in nextRound() and use(), and ready() reads both.
 */
import type { FighterPlayerInfo, SpriteInfo } from '../../src/net/messages';
import type { Skill } from './effects';

const MOST_ENERGY = 6;
const FIRST_ENERGY = 2;
const ENERGY_A_ROUND = 2;

/** A player in a fight. They cannot be attacked, and spend energy on talents. */
export class Keeper {
  energy = FIRST_ENERGY;
  private readonly waits = new Map<number, number>();

  constructor(
    readonly side: 0 | 1,
    readonly info: FighterPlayerInfo,
    private readonly talents: readonly Skill[],
  ) {
    this.info = { ...info, maxMp: MOST_ENERGY };
  }

  get id(): bigint {
    return this.info.playerId;
  }

  gain(energy: number): void {
    // Energy above the limit is lost: 5 + 2 gives 6.
    this.energy = Math.min(MOST_ENERGY, this.energy + energy);
  }

  nextRound(): void {
    this.gain(ENERGY_A_ROUND);
    for (const [id, wait] of this.waits) this.waits.set(id, wait - 1);
  }

  /** Talents that can be used now, the most expensive first. */
  ready(): Skill[] {
    // filter() returns a new array, so sorting it leaves the order of the talents alone.
    return this.talents
      .filter(({ id, wait, energy }) => wait > 0 && energy <= this.energy && (this.waits.get(id) ?? 0) <= 0)
      .sort((a, b) => b.energy - a.energy);
  }

  use(skill: Skill): void {
    this.energy -= skill.energy;
    this.waits.set(skill.id, skill.wait);
  }

  /**
   * Hit points are 0 because a player has none to lose; mp carries the current energy.
   */
  sprite(skillId = 0): SpriteInfo {
    return { fighterId: this.id, skillId, hp: 0, mp: this.energy, buffList: [] };
  }
}
