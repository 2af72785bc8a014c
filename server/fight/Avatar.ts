/*
 * Keeps the energy and cooldowns that decide which talents a player can use. use() charges for a
 * talent without checking anything, so the skill has to come from ready() first.
 */
import type { FighterPlayerInfo, SpriteInfo } from '../../src/net/messages';
import type { Skill } from './effects';

const MAX_ENERGY = 6;
const FIRST_ENERGY = 2;
const ENERGY_PER_ROUND = 2;

/** A player in a fight. They cannot be attacked, and spend energy on talents. */
export class Avatar {
  energy = FIRST_ENERGY;
  private readonly cooldowns = new Map<number, number>();

  constructor(
    readonly side: 0 | 1,
    readonly info: FighterPlayerInfo,
    private readonly talents: readonly Skill[],
  ) {
    // Replaces the reference with a copy, so the caller's object keeps its own maxMp.
    this.info = { ...info, maxMp: MAX_ENERGY };
  }

  get id(): bigint {
    return this.info.playerId;
  }

  gain(energy: number): void {
    this.energy = Math.min(MAX_ENERGY, this.energy + energy);
  }

  nextRound(): void {
    this.gain(ENERGY_PER_ROUND);
    // Values may drop below zero; ready() treats those as free. A cooldown of 2 blocks the talent
    // until the second call.
    for (const [id, cooldown] of this.cooldowns) this.cooldowns.set(id, cooldown - 1);
  }

  /** Talents that can be used now, the most expensive first. */
  ready(): Skill[] {
    return this.talents
      .filter(({ id, cooldown, energy }) => cooldown > 0 && energy <= this.energy && (this.cooldowns.get(id) ?? 0) <= 0)
      .sort((a, b) => b.energy - a.energy);
  }

  use(skill: Skill): void {
    this.energy -= skill.energy;
    this.cooldowns.set(skill.id, skill.cooldown);
  }

  sprite(skillId = 0): SpriteInfo {
    return { fighterId: this.id, skillId, hp: 0, mp: this.energy, buffList: [] };
  }
}
