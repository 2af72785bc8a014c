/*
 * Plays one round on the field and returns its record. Each turn picks a skill, wraps it in an
 * action, applies it and appends the action's record to the list, so the list has the order in
 * which things happened. The field and its fighters are changed in place and carry their state
 * into the next round. Before each turn, the fight is checked for its end.
 */
import { SkillEffect, SkillTarget } from '../../src/core/enums';
import type { VsInfo } from '../../src/net/messages';
import { Action } from './Action';
import type { Avatar } from './Avatar';
import { applySkill, isUseful } from './applySkill';
import type { Skill } from './effects';
import type { Actor, Field } from './Field';
import { type Buff, type Fighter, isWound, poisonOf } from './Fighter';

/** Skill id in the log for a fighter that cannot act. */
const NOTHING = 0;
/**
 * A share of 1 means the full attack value. The id matters: only skills with an id above 1 are
 * reflected, so normal attacks are not.
 */
const PLAIN_ATTACK: Skill = {
  id: 1,
  cooldown: 1,
  energy: 0,
  effects: [
    {
      type: SkillEffect.TYPE14,
      value: 0,
      share: 1,
      rounds: 0,
      chance: 1,
      target: SkillTarget.ENEMY_ONE,
      count: 1,
      extra: 0,
    },
  ],
};

/** Simulates a round: first the players, then all living fighters by speed. */
export function round(field: Field): VsInfo {
  for (const avatar of field.avatars) avatar.nextRound();
  // The sprites are taken before anyone acts, so they show the state at the start of the round.
  const vs: VsInfo = {
    atkList: [],
    spriteList: [
      ...field.avatars.map((avatar) => avatar.sprite()),
      ...field.everyone.filter(({ isAlive }) => isAlive).map((fighter) => fighter.sprite()),
    ],
  };
  for (const avatar of field.avatars) if (!field.isOver()) avatarTurn(field, avatar, vs);
  // The order is drawn once, after the players have acted, and later changes of speed don't affect
  // it. The factor runs from 0.95 to 1.05, so a fighter with speed 95 can reach 99.75 and act
  // before one with 100 that drew 95. Fighters that have died since are skipped.
  for (const fighter of inOrder(field)) if (fighter.isAlive && !field.isOver()) turn(field, fighter, vs);
  return vs;
}

/** Speed varies slightly, so that equally fast fighters act in random order. */
const inOrder = (field: Field): Fighter[] =>
  field.everyone
    .filter(({ isAlive }) => isAlive)
    .map((fighter) => ({ fighter, speed: fighter.speed * (0.95 + 0.1 * field.chance.next()) }))
    .sort((a, b) => b.speed - a.speed)
    .map(({ fighter }) => fighter);

function avatarTurn(field: Field, avatar: Avatar, vs: VsInfo): void {
  const actor: Actor = { side: avatar.side, avatar };
  // Without a useful skill the player does nothing, and the log gets no entry.
  const skill = avatar.ready().find((one) => isUseful({ field, actor }, one));
  if (!skill) return;
  avatar.use(skill);
  act(new Action(field, actor, skill.id), skill, vs);
}

function turn(field: Field, fighter: Fighter, vs: VsInfo): void {
  // Wounds come first because they can kill the fighter, which then no longer acts. The log still
  // gets an entry with the buffs that ticked.
  const tickedBuffs = applyDamageOverTime(fighter);
  const actor: Actor = { side: fighter.side, fighter };
  if (!fighter.isAlive || fighter.has(SkillEffect.TYPE25)) {
    vs.atkList.push(new Action(field, actor, NOTHING, tickedBuffs).record());
  } else {
    // Only fighters that can act recover here.
    refresh(fighter);
    const hasExtraTurn = fight(field, actor, fighter, vs, tickedBuffs);
    // The result of the second action is ignored, so there is at most one extra turn. The ticked
    // buffs are left out, as the first action has already reported them.
    if (hasExtraTurn && fighter.isAlive && !field.isOver()) fight(field, actor, fighter, vs);
  }
  // Also runs for fighters that have died or couldn't act.
  fighter.endTurn();
}

/** Applies bleeding and poison at the start of the turn. */
function applyDamageOverTime(fighter: Fighter): Buff[] {
  const tickedBuffs = fighter.buffs.filter(isWound);
  // Poison is calculated anew each turn, and must be before the sum below. The buff itself is
  // changed, so the log shows the new value.
  for (const buff of tickedBuffs) if (buff.poison) buff.value = poisonOf(fighter, buff.poison);
  const damage = tickedBuffs.reduce((sum, { value }) => sum + value, 0);
  if (damage > 0) fighter.takeDamageOverTime(damage);
  return tickedBuffs;
}

function refresh(fighter: Fighter): void {
  for (const { type, value } of fighter.buffs) if (type === SkillEffect.TYPE22) fighter.recover(value);
}

/**
 * Uses the first skill that is ready and useful, otherwise a normal attack. Returns whether the fighter can act again.
 */
function fight(field: Field, actor: Actor, fighter: Fighter, vs: VsInfo, tickedBuffs: readonly Buff[] = []): boolean {
  // This effect blocks all skills and leaves the normal attack.
  const isForgetful = fighter.has(SkillEffect.TYPE23);
  const usable = isForgetful ? [] : fighter.skills.filter((skill) => fighter.isReady(skill));
  const skill = usable.find((one) => isUseful({ field, actor }, one));
  if (skill) fighter.use(skill);
  const action = new Action(field, actor, (skill ?? PLAIN_ATTACK).id, tickedBuffs);
  act(action, skill ?? PLAIN_ATTACK, vs);
  return action.hasExtraTurn;
}

/**
 * The record is made last because the action gathers its hits and marks while the skill is
 * applied.
 */
function act(action: Action, skill: Skill, vs: VsInfo): void {
  applySkill(action, skill);
  vs.atkList.push(action.record());
}
