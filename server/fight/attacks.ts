import { HeroAttributeType as Attribute, isOriginAttrRestraint, SkillEffect } from '../../src/core/enums';
import type { Action } from './Action';
import type { Effect } from './effects';
import { other } from './Field';
import type { Fighter } from './Fighter';

/** Factor on all damage, chosen so that fights last four to eight rounds. */
const FORCE = 1.8;
/** Base damage factor of a critical hit. */
const CRITICAL = 1.5;
/** Damage bonus against a weaker element, and reduction against a stronger one. */
const RESTRAINT = 0.25;
const RESISTANCE = 0.15;

/** The client marks strong and resisted damage by the same rules. */
function elementFactor(action: Action, target: Fighter): number {
  const { fighter } = action.actor;
  if (!fighter) return 1;
  if (isOriginAttrRestraint(fighter.element, target.element))
    return 1 + RESTRAINT + fighter.rate(Attribute.SOURCE_DAMAGE_BFB);
  return isOriginAttrRestraint(target.element, fighter.element, true) ? 1 - RESISTANCE : 1;
}

/** Returns a value of the acting dragon, or the average of all living dragons if the player acts. */
export function strength(action: Action, of: (fighter: Fighter) => number): number {
  const { fighter, side } = action.actor;
  const strikers = fighter ? [fighter] : action.field.living(side);
  return strikers.reduce((sum, one) => sum + of(one), 0) / Math.max(1, strikers.length);
}

export const attackOf = (action: Action): number => strength(action, ({ attack }) => attack) + action.addedAttack;

const STATS: Partial<Record<number, (action: Action) => number>> = {
  [SkillEffect.TYPE14]: attackOf,
  [SkillEffect.TYPE15]: (action) => strength(action, ({ defence }) => defence),
  [SkillEffect.TYPE16]: (action) => strength(action, ({ speed }) => speed),
  [SkillEffect.TYPE17]: (action) => strength(action, ({ maxHp }) => maxHp),
};

export const isAttack = (type: number): boolean => type in STATS;

/** Uses what the fighter has gained for its next attack, and rolls whether all hits of the action are critical. */
export function startAttack(action: Action, targets: readonly Fighter[]): void {
  const { fighter } = action.actor;
  if (fighter) {
    action.addedAttack = fighter.firstStep;
    fighter.firstStep = 0;
  }
  const tenacity = targets[0]?.rate(Attribute.TENACITY_BFB) ?? 0;
  const chance = (fighter?.rate(Attribute.CRIT_BFB) ?? 0) - tenacity;
  action.isCritical = action.field.chance.next() < chance;
}

/** Attacks all targets of an effect. */
export function attackTargets(action: Action, effect: Effect, targets: readonly Fighter[]): void {
  const power = (STATS[effect.type] ?? attackOf)(action) * effect.share + effect.value;
  for (const target of targets) {
    action.touch(target);
    if (dodges(action, target)) action.mark(target, SkillEffect.TYPE66);
    else applyDamage(action, target, damageTo(action, target, power));
  }
}

/** A target that has dodged one effect of a skill dodges the others too. */
function dodges(action: Action, target: Fighter): boolean {
  return action.hasDodged(target) || action.field.chance.next() < Math.min(0.5, target.rate(Attribute.DODGE_BFB));
}

function damageTo(action: Action, target: Fighter, power: number): number {
  const attack = attackOf(action);
  const held = attack / (attack + (target.defence * (1 - action.ignoredDefence)) / 3);
  const critical = action.isCritical ? CRITICAL + strength(action, (one) => one.rate(Attribute.CRIT_DAMAGE_BFB)) : 1;
  const spared = 1 - Math.min(0.8, Math.max(-0.5, target.rate(Attribute.REDUCEDAMAGE_BFB)));
  const luck = 0.92 + 0.16 * action.field.chance.next();
  return Math.max(1, Math.round(power * FORCE * held * critical * spared * elementFactor(action, target) * luck));
}

/** Applies the damage, then all passive effects that it triggers. */
function applyDamage(action: Action, target: Fighter, damage: number): void {
  const { fighter } = action.actor;
  const { taken, hasBroken } = target.takeDamage(damage);
  if (fighter && taken > 0) {
    fighter.recover(taken * shareOf(fighter, SkillEffect.TYPE20));
    if (!target.isAlive) healByPassive(fighter, SkillEffect.TYPE48);
  }
  if (target.isAlive && taken > 0) healByPassive(target, SkillEffect.TYPE47);
  if (fighter && fighter !== target && action.skillId > 1) reflectDamage(action, fighter, target, taken);
  if (hasBroken) explodeShield(action, target);
}

/** Lifesteal and reflection can come from a passive effect and from a buff. */
const shareOf = ({ passives, buffs }: Fighter, type: SkillEffect): number =>
  (passives.get(type)?.share ?? 0) + (buffs.find((buff) => buff.type === type)?.value ?? 0) / 10000;

function healByPassive(fighter: Fighter, type: SkillEffect.TYPE47 | SkillEffect.TYPE48): void {
  const passive = fighter.passives.get(type);
  if (passive && fighter.isAlive) fighter.recover(fighter.maxHp * passive.share + passive.value);
}

/** Reflects part of the damage done by skills. */
function reflectDamage(action: Action, fighter: Fighter, target: Fighter, taken: number): void {
  const returned = Math.round(taken * shareOf(target, SkillEffect.TYPE31));
  if (returned > 0 && fighter.isAlive) applyIndirectDamage(action, fighter, returned);
}

/** Reflected damage and exploding shields can break shields too. */
function applyIndirectDamage(action: Action, target: Fighter, damage: number): void {
  action.touch(target);
  if (target.takeDamage(damage).hasBroken) explodeShield(action, target);
}

/** A broken shield can damage all enemies. */
function explodeShield(action: Action, target: Fighter): void {
  const passive = target.passives.get(SkillEffect.TYPE49);
  if (!passive) return;
  for (const foe of action.field.living(other(target.side))) {
    applyIndirectDamage(action, foe, Math.max(1, Math.round(target.attack * passive.share)));
  }
}
