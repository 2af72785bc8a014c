/*
 * Carries out the effects of a skill and judges whether using it now makes sense. applySkill()
 * sends each effect to the attack code, to its entry in EFFECTS, or to the plain buff and debuff
 * functions. Fighters are changed at once, while the action collects who was touched, dodged or
 * resisted. The order of effects matters: a debuff skips targets already marked as dodging.
 * isUseful() only reads the field.
 */
import { HeroAttributeType as Attribute, SkillEffect } from '../../src/core/enums';
import type { Action } from './Action';
import { attackOf, attackTargets, isAttack, startAttack, strength } from './attacks';
import type { Effect, Skill } from './effects';
import { type Buff, type Fighter, poisonOf } from './Fighter';

const { TYPE18: BLEED, TYPE19: POISON, TYPE23: FORGET, TYPE25: STUN, TYPE26: TAUNT, TYPE29: SHIELD } = SkillEffect;

/** Limits poison damage to this many times the attacker's strength, so that bosses do not lose too much. */
const POISON_LIMIT = 1.5;

/** Debuffs are removed by cleansing, buffs by dispelling. */
const isDebuff = (type: number): boolean =>
  type === BLEED || type === POISON || (type >= FORGET && type <= STUN) || type > SkillEffect.TYPE50;
const isControl = (type: number): boolean => type >= FORGET && type <= STUN;

type EffectFunction = (action: Action, effect: Effect) => void;

/** Effects that do more than add a buff. */
const EFFECTS: Partial<Record<number, EffectFunction>> = {
  // Buff values are rounded to whole numbers, so the fraction is stored in ten-thousandths: 0.25
  // becomes 2500.
  [SkillEffect.TYPE20]: (action, effect) => applyBuff(action, effect, effect.share * 10000),
  [SkillEffect.TYPE22]: (action, effect) => {
    for (const target of action.targets(effect))
      addBuff(action, target, effect, healing(action, effect, target, target.maxHp));
  },
  [SkillEffect.TYPE27]: (action, effect) => removeBuffs(action, effect, (type) => !isDebuff(type)),
  [SkillEffect.TYPE28]: (action, effect) => removeBuffs(action, effect, isDebuff),
  [SkillEffect.TYPE30]: revive,
  [SkillEffect.TYPE31]: (action, effect) => applyBuff(action, effect, effect.share * 10000),
  [SkillEffect.TYPE34]: (action, effect) => {
    // Assigned, not added: a second effect of this type replaces the first.
    action.ignoredDefence = effect.share;
  },
  [SkillEffect.TYPE35]: (action, effect) => {
    action.hasExtraTurn = action.field.chance.next() < effect.chance;
  },
  [SkillEffect.TYPE64]: (action, effect) => heal(action, effect, () => attackOf(action)),
  [SkillEffect.TYPE65]: (action, effect) => heal(action, effect, ({ maxHp }) => maxHp),
  [BLEED]: (action, effect) => {
    // Computed once, so all targets bleed alike: attack 1000, share 0.3 and value 50 give 350.
    const wound = attackOf(action) * effect.share + effect.value;
    applyDebuff(action, effect, () => wound);
  },
  [POISON]: (action, effect) => {
    // With attack 2000 the limit is 3000. At share 0.1, a target with 50000 hit points gets 3000
    // and one with 8000 gets 800. The buff keeps this object so that its strength can be worked
    // out again from the current hit points.
    const poison = { share: effect.share, most: POISON_LIMIT * attackOf(action) };
    applyDebuff(action, effect, (target) => poisonOf(target, poison), { poison });
  },
};

/** Applies all effects of a skill, in the order of its columns. */
export function applySkill(action: Action, skill: Skill): void {
  // Only the first attack effect calls startAttack(), even if the skill has several.
  const attack = skill.effects.find(({ type }) => isAttack(type));
  for (const effect of skill.effects) {
    if (effect === attack) startAttack(action, action.targets(effect));
    const applyEffect = EFFECTS[effect.type];
    // EFFECTS must be checked before isDebuff(): bleeding and poison are debuffs too, and would
    // otherwise get the plain effect.value.
    if (isAttack(effect.type)) attackTargets(action, effect, action.targets(effect));
    else if (applyEffect) applyEffect(action, effect);
    else if (isDebuff(effect.type)) applyDebuff(action, effect, () => effect.value);
    else applyBuff(action, effect, effect.value);
  }
}

/**
 * Each target needs a buff object of its own, because fighters count down num and use up a
 * shield's value in place.
 */
function addBuff(action: Action, target: Fighter, { type, rounds }: Effect, value: number, more?: Partial<Buff>): void {
  action.touch(target);
  target.add({ type, value: Math.round(value), num: rounds, ...more });
}

function applyBuff(action: Action, effect: Effect, value: number): void {
  for (const target of action.targets(effect)) addBuff(action, target, effect, value);
}

/** Debuffs can miss, and are resisted by chance. Targets that dodged the attack are not affected. */
function applyDebuff(
  action: Action,
  effect: Effect,
  valueFor: (target: Fighter) => number,
  more?: Partial<Buff>,
): void {
  const hit = strength(action, (one) => one.rate(Attribute.HITBUFF_BFB));
  for (const target of action.targets(effect)) {
    // A failed roll here leaves no trace in the log, unlike a resisted effect.
    if (action.hasDodged(target) || action.field.chance.next() >= effect.chance) continue;
    // A rate of 0.3 against a hit of 0.1 leaves 0.2. The limits keep at least a 2% and at most a
    // 75% chance to resist.
    const resistance = Math.min(0.75, Math.max(0.02, target.rate(Attribute.DODGEBUFF_BFB) - hit));
    const isImmune = isControl(effect.type) && target.has(SkillEffect.TYPE33);
    if (isImmune || action.field.chance.next() < resistance) action.mark(target, SkillEffect.TYPE67);
    else addBuff(action, target, effect, valueFor(target), more);
  }
}

function heal(action: Action, effect: Effect, of: (target: Fighter) => number): void {
  for (const target of action.targets(effect)) {
    action.touch(target);
    target.recover(healing(action, effect, target, of(target)));
  }
}

/** The healing bonuses of both fighters count. `amount` is the attribute of which the effect heals a share. */
function healing(action: Action, { share, value }: Effect, target: Fighter, amount: number): number {
  const bonus = strength(action, (one) => one.rate(Attribute.HP_ADD_BFB)) + target.rate(Attribute.HP_ADD_BFB);
  // Attack 1000, share 0.5, value 100 and a bonus of 0.2 give 600 * 1.2 = 720. Even a large
  // penalty leaves a tenth.
  return (amount * share + value) * Math.max(0.1, 1 + bonus);
}

function removeBuffs(action: Action, effect: Effect, isGone: (type: number) => boolean): void {
  for (const target of action.targets(effect)) {
    action.touch(target);
    // Weaker buffs waiting behind the active ones are dropped as well, but not counted.
    const count = target.drop(({ type }) => isGone(type));
    if (effect.extra) action.field.avatarOf(action.actor.side)?.gain(count * effect.extra);
  }
}

/**
 * Fighters killed by bleeding or poison are left out. Taking only field and actor lets isUseful()
 * ask without a whole Action.
 */
const fallen = (action: Pick<Action, 'field' | 'actor'>): Fighter[] =>
  action.field.sides[action.actor.side].filter(({ isAlive, isLost }) => !isAlive && !isLost);

function revive(action: Action, { share }: Effect): void {
  const friend = action.field.chance.pick(fallen(action));
  if (!friend) return;
  action.touch(friend);
  // The friend returns without buffs, since dying dropped them all.
  friend.recover(friend.maxHp * share);
}

/** Whether the skill would help now. Otherwise it is saved for later. */
export function isUseful(action: Pick<Action, 'field' | 'actor'>, { effects }: Skill): boolean {
  const own = action.field.living(action.actor.side);
  const needs = effects.map(({ type }) => {
    if (type === SkillEffect.TYPE30) return fallen(action).length > 0;
    // Exactly 75% does not count as wounded.
    if (type === SkillEffect.TYPE64 || type === SkillEffect.TYPE65) return own.some(({ health }) => health < 0.75);
    if (type === SkillEffect.TYPE22) return own.some(({ health }) => health < 0.9);
    if (type === SkillEffect.TYPE28) return own.some(({ buffs }) => buffs.some((buff) => isDebuff(buff.type)));
    // Protecting others needs at least one more living fighter on the side.
    if (type === TAUNT || type === SHIELD) return own.length > 1;
    return true;
  });
  // One useful effect is enough, so a skill that also attacks passes even if nobody needs its
  // healing. A skill without effects is never useful.
  return needs.some(Boolean);
}
