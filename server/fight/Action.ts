import { SkillEffect } from '../../src/core/enums';
import type { AtkInfo, BuffInfo, SpriteInfo } from '../../src/net/messages';
import type { Effect } from './effects';
import type { Actor, Field } from './Field';
import { type Buff, type Fighter, isWound } from './Fighter';

/**
 * One action of a fight. Records which fighters it affects, and their dodged and resisted effects, for the fight log.
 */
export class Action {
  isCritical = false;
  /** Share of the defence that is ignored. */
  ignoredDefence = 0;
  /** Attack that the fighter has only in this action. */
  addedAttack = 0;
  /** Whether the fighter can act again. */
  hasExtraTurn = false;
  private readonly marks = new Map<Fighter, BuffInfo[]>();
  private readonly chosen = new Map<string, Fighter[]>();

  constructor(
    readonly field: Field,
    readonly actor: Actor,
    readonly skillId: number,
    /** Bleeding and poison that damaged the fighter before the action. They are logged even if they have expired. */
    private readonly tickedBuffs: readonly Buff[] = [],
  ) {}

  /** Effects of a skill with the same target type affect the same fighters. */
  targets(effect: Effect): Fighter[] {
    const key = `${effect.target},${effect.count}`;
    const found = this.chosen.get(key) ?? this.field.targets(this.actor, effect);
    this.chosen.set(key, found);
    return found.filter(({ isAlive }) => isAlive);
  }

  touch(fighter: Fighter): void {
    if (!this.marks.has(fighter)) this.marks.set(fighter, []);
  }

  /** Dodges (66) and resisted effects (67) are logged for this action only. */
  mark(fighter: Fighter, type: SkillEffect.TYPE66 | SkillEffect.TYPE67): void {
    this.touch(fighter);
    const marks = this.marks.get(fighter);
    if (!marks?.some((mark) => mark.type === type)) marks?.push({ type, value: 0, num: 0 });
  }

  hasDodged(fighter: Fighter): boolean {
    return this.marks.get(fighter)?.some(({ type }) => type === SkillEffect.TYPE66) ?? false;
  }

  record(): AtkInfo {
    const { fighter, avatar, side } = this.actor;
    const touched = [...this.marks].filter(([one]) => one !== fighter);
    const sprites = (isFriend: boolean) =>
      touched.filter(([one]) => (one.side === side) === isFriend).map(([one, marks]) => one.sprite(0, marks));
    const atk = fighter ? this.recordOwn(fighter) : avatar?.sprite(this.skillId);
    return { isCrit: this.isCritical, ...(atk && { atk }), friendList: sprites(true), enemyList: sprites(false) };
  }

  /** The client shows the damage of all bleeding and poison listed here. In an extra turn they do none. */
  private recordOwn(fighter: Fighter): SpriteInfo {
    const { tickedBuffs } = this;
    const gone = tickedBuffs.filter((buff) => !fighter.buffs.includes(buff));
    const buffs = fighter.buffs.filter((buff) => !isWound(buff) || tickedBuffs.includes(buff));
    return fighter.sprite(this.skillId, [...(this.marks.get(fighter) ?? []), ...gone], buffs);
  }
}
