import { HeroAttributeType as Attribute, SkillEffect } from '../../src/core/enums';
import type { BuffInfo, FighterPetInfo, SpriteInfo } from '../../src/net/messages';
import type { Attributes } from './attributes';
import type { Effect, Skill } from './effects';

export interface Combatant {
  readonly info: FighterPetInfo;
  readonly attributes: Attributes;
  readonly skills: readonly Skill[];
}

export interface Buff extends BuffInfo {
  /** Poison takes a share of the remaining hit points, limited by the attacker's strength. */
  poison?: { readonly share: number; readonly most: number };
}

/** Bleeding and poison damage their bearer at the start of its turn. */
export const isWound = ({ type }: BuffInfo): boolean => type === SkillEffect.TYPE18 || type === SkillEffect.TYPE19;

/** The damage of the next poison tick. */
export const poisonOf = ({ hp }: Fighter, { share, most }: NonNullable<Buff['poison']>): number =>
  Math.max(1, Math.round(Math.min(most, hp * share)));

/** Effects that reduce an attribute have the type of the attribute + 50. */
const LOWERED = 50;

/** A dragon, monster or boss in a fight. */
export class Fighter {
  readonly id: bigint;
  readonly element: number;
  readonly maxHp: number;
  hp: number;
  /** The buffs that have an effect. */
  buffs: Buff[] = [];
  /** Weaker buffs of the same types. They take effect when the stronger ones have expired. */
  private weakerBuffs: Buff[] = [];
  /** Attack gained for the next action that attacks. */
  firstStep = 0;
  /** Passive effects with a trigger, by type. */
  readonly passives = new Map<number, Effect>();
  /** Remaining cooldown of each skill, in rounds. */
  private readonly cooldowns = new Map<number, number>();
  private readonly attributes: Attributes;
  /** The hit points in the log: without damage by bleeding and poison, which the client adds by itself. */
  private loggedHp: number;
  /** Set if the fighter was killed by bleeding or poison. It cannot be revived. */
  isLost = false;

  constructor(
    readonly side: 0 | 1,
    { info, attributes, skills }: Combatant,
    passives: readonly Effect[],
  ) {
    this.id = info.petId;
    this.element = info.sourceType;
    this.attributes = { ...attributes };
    for (const passive of [
      ...passives,
      ...skills.filter(({ cooldown }) => cooldown === 0).flatMap(({ effects }) => effects),
    ]) {
      if (passive.type <= Attribute.SOURCE_DAMAGE_BFB) this.grow(passive.type, passive.value);
      else this.passives.set(passive.type, passive);
    }
    this.maxHp = Math.max(1, Math.round((this.attributes[Attribute.HP] ?? 0) * (1 + this.rate(Attribute.HP_BFB))));
    const share = info.maxHp > 0 ? Math.min(1, info.hp / info.maxHp) : 1;
    this.hp = share > 0 ? Math.max(1, Math.round(this.maxHp * share)) : 0;
    this.loggedHp = this.hp;
    this.skills = skills.filter(({ cooldown }) => cooldown > 0);
    // Skills start with staggered cooldowns, so that not all of them are used in the first round.
    for (const [index, { id }] of this.skills.entries()) this.cooldowns.set(id, index);
  }

  readonly skills: readonly Skill[];

  get isAlive(): boolean {
    return this.hp > 0;
  }

  get health(): number {
    return this.hp / this.maxHp;
  }

  /** A percentage attribute including buffs and debuffs, as a fraction. */
  rate(type: Attribute): number {
    const buffs = this.buffs.reduce(
      (sum, buff) => sum + (buff.type === type ? buff.value : buff.type === type + LOWERED ? -buff.value : 0),
      0,
    );
    return ((this.attributes[type] ?? 0) + buffs) / 10000;
  }

  get attack(): number {
    return this.amount(Attribute.ATT, Attribute.ATT_BFB);
  }
  get defence(): number {
    const stubborn = this.passives.get(SkillEffect.TYPE40)?.value ?? 0;
    const lost = (1 - this.health) * 100;
    return this.amount(Attribute.DEFENSE, Attribute.DEFENSE_BFB) * (1 + (stubborn * lost) / 10000);
  }
  get speed(): number {
    return this.amount(Attribute.SPEED, Attribute.SPEED_BFB);
  }

  private amount(fixed: Attribute, percent: Attribute): number {
    return (this.attributes[fixed] ?? 0) * Math.max(0.2, 1 + this.rate(percent));
  }

  grow(type: number, value: number): void {
    this.attributes[type] = (this.attributes[type] ?? 0) + value;
  }

  has(type: SkillEffect): boolean {
    return this.buffs.some((buff) => buff.type === type);
  }

  // ---- skills

  isReady(skill: Skill): boolean {
    return (this.cooldowns.get(skill.id) ?? 0) <= 0;
  }

  use(skill: Skill): void {
    this.cooldowns.set(skill.id, skill.cooldown + 1);
  }

  // ---- hit points

  /** Applies damage, first to a shield. Returns the hit points lost and whether the shield broke. */
  takeDamage(damage: number): { taken: number; hasBroken: boolean } {
    const shield = this.buffs.find(({ type }) => type === SkillEffect.TYPE29);
    const held = Math.min(damage, shield?.value ?? 0);
    if (shield) shield.value -= held;
    const hasBroken = shield?.value === 0;
    if (hasBroken) this.drop(({ type }) => type === SkillEffect.TYPE29);
    const taken = Math.min(this.hp, damage - held);
    if (taken > 0) {
      this.hp -= taken;
      this.loggedHp -= taken;
    }
    if (!this.isAlive) this.die();
    return { taken, hasBroken };
  }

  /** Bleeding and poison ignore shields. */
  takeDamageOverTime(damage: number): void {
    this.hp = Math.max(0, this.hp - damage);
    if (this.isAlive) return;
    this.isLost = true;
    this.die();
  }

  private die(): void {
    this.loggedHp = 0;
    this.drop(() => true);
  }

  recover(amount: number): void {
    const gained = Math.min(this.maxHp - this.hp, Math.round(amount));
    this.hp += gained;
    this.loggedHp += gained;
  }

  // ---- buffs

  /** Bleeding accumulates. Of every other type only the strongest buff has an effect. */
  add(buff: Buff): void {
    const other = buff.type === SkillEffect.TYPE18 ? undefined : this.buffs.find(({ type }) => type === buff.type);
    if (!other) this.buffs.push(buff);
    else if (this.isStronger(buff, other)) {
      this.buffs[this.buffs.indexOf(other)] = buff;
      this.weakerBuffs.push(other);
    } else this.weakerBuffs.push(buff);
  }

  /** Of two equal buffs, the longer one is the stronger. */
  private isStronger(buff: Buff, other: Buff): boolean {
    const valueOf = ({ value, poison }: Buff) => (poison ? poisonOf(this, poison) : value);
    const lead = valueOf(buff) - valueOf(other);
    return lead > 0 || (lead === 0 && buff.num > other.num);
  }

  drop(isGone: (buff: Buff) => boolean): number {
    const before = this.buffs.length;
    this.buffs = this.buffs.filter((buff) => !isGone(buff));
    this.weakerBuffs = this.weakerBuffs.filter((buff) => !isGone(buff));
    return before - this.buffs.length;
  }

  /** Ends the fighter's turn. */
  endTurn(): void {
    const buffs = [...this.buffs, ...this.weakerBuffs];
    this.drop(() => true);
    for (const buff of buffs) if (--buff.num > 0) this.add(buff);
    for (const [id, cooldown] of this.cooldowns) this.cooldowns.set(id, cooldown - 1);
  }

  /** The state of the fighter for the log. `marks` apply to this action only. */
  sprite(skillId = 0, marks: readonly BuffInfo[] = [], buffs: readonly Buff[] = this.buffs): SpriteInfo {
    const buffList = [...buffs, ...marks].map(({ type, value, num }) => ({ type, value, num }));
    return { fighterId: this.id, skillId, hp: this.loggedHp, mp: 0, buffList };
  }
}
