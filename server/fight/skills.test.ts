/*
 * Checks the rules of combat with skills that are looked up by name in the game tables, which are
 * loaded once before the tests. Most tests build bare fighters with equal attributes, apply a
 * skill directly through `use`, and then read buffs, health or the returned action. Others run a
 * whole fight with `simulateFight` and read its log. Random numbers are fixed for each test, so a
 * difference between two results comes from the skill, element or attribute that was varied.
 */
import { beforeAll, expect, test } from 'vitest';
import { HeroAttributeType as Attribute, BattleType, OrignAttrType, SkillEffect } from '../../src/core/enums';
import type { ConfigManager } from '../../src/tables/ConfigManager';
import { tablesFromDisk } from '../../src/tables/fromDisk';
import { Chance } from '../Chance';
import { Action } from './Action';
import { player } from './anyFight';
import { applySkill } from './applySkill';
import { dragonSkills } from './effects';
import { Field } from './Field';
import { type Combatant, Fighter } from './Fighter';
import { type Skill, simulateFight, talents } from './index';

/**
 * Filled only when the tests start. Tables of cases therefore hold names of skills, since `skill`
 * would fail while the cases are being collected.
 */
let tables: ConfigManager;
beforeAll(() => {
  tables = tablesFromDisk();
});

/** Skills of dragons and talents of players at their first level. */
function skill(name: string): Skill {
  const { heroSkillDic, roleSkillFireDic } = tables;
  // Dragon skills come first, so a name that is in both tables gives the dragon's skill.
  const [found] = [
    ...dragonSkills(heroSkillDic.values.filter((row) => row.name === name).map(({ sid }) => sid)),
    ...talents(roleSkillFireDic.values.filter((row) => row.skillName === name).map(({ sid }) => sid)),
  ];
  if (!found) throw new Error(`No skill ${name}`);
  return found;
}

/**
 * Gives each combatant its own `petId`, by which a test can find a fighter in the log.
 */
let fighters = 0n;
const combatant = (skills: readonly string[] = [], speed = 100): Combatant => ({
  info: { petId: ++fighters, configId: 0, suitId: 0, maxHp: 1, image: 0, hp: 1, sourceType: OrignAttrType.WATER },
  attributes: {
    [Attribute.ATT]: 1000,
    [Attribute.DEFENSE]: 1000,
    [Attribute.SPEED]: speed,
    [Attribute.HP]: 100_000,
  },
  skills: skills.map(skill),
});
const fighter = (side: 0 | 1, ...skills: string[]) => new Fighter(side, combatant(skills), []);

const fighterOf = (side: 0 | 1, sourceType: OrignAttrType) => {
  const { info, ...rest } = combatant();
  return new Fighter(side, { info: { ...info, sourceType }, ...rest }, []);
};

/** Random numbers at which no fighter dodges or resists. */
const average = new Chance(() => 0.5);

/**
 * Applies the skill at once, without turns or cooldowns. `all` must hold everyone whom the skill
 * may reach, as the field is built from it alone.
 */
function use(name: string, actor: Fighter, all: readonly Fighter[], chance = average): Action {
  const of = (side: 0 | 1) => all.filter((one) => one.side === side);
  const used = skill(name);
  const action = new Action(new Field([of(0), of(1)], [], chance), { side: actor.side, fighter: actor }, used.id);
  applySkill(action, used);
  return action;
}

test.each([
  ['背负山海', '潮汐护幕', SkillEffect.TYPE29, 520],
  ['踏风疾走', '战吼', SkillEffect.TYPE1, 1500],
])('%s is not weakened by %s', (strong, weak, type, value) => {
  // Both orders matter: a weaker buff must neither replace a stronger one nor be added beside it,
  // whichever comes first.
  for (const order of [
    [strong, weak],
    [weak, strong],
  ]) {
    const dragon = fighter(0);
    for (const name of order) use(name, dragon, [dragon]);
    expect(dragon.sprite().buffList.filter((buff) => buff.type === type)).toEqual([{ type, value, num: 3 }]);
  }
});

test('a weaker buff takes effect when the stronger one has expired', () => {
  const dragon = fighter(0);
  const attacks = ['踏风疾走', '', '战吼', '', ''].map((name) => {
    if (name) use(name, dragon, [dragon]);
    // Read before the turn ends, so the turn in which a buff is cast counts too.
    const { attack } = dragon;
    dragon.endTurn();
    return Math.round(attack);
  });
  // Turns 1 to 3 have the bonus of 15%. Turn 4 has the 14% of the skill cast in turn 3, so that
  // buff must be kept while the stronger one hides it. Turn 5 has neither.
  expect(attacks).toEqual([1150, 1150, 1150, 1140, 1000]);
});

test('先机 strengthens the first attack only, even after a supporting skill and another bonus', () => {
  const damages = (...skills: string[]) => {
    const own = {
      player: player(1n),
      talents: [skill('火环')],
      fighters: [combatant(skills, 900)],
    };
    const foe = combatant();
    const { log } = simulateFight([own, { fighters: [foe] }], BattleType.PVE_BOSS, average);
    // Takes the foe's entries from all attacks, in the order of the log.
    const left = log.vsList.flatMap(({ atkList }) =>
      atkList.flatMap(({ enemyList }) => enemyList.filter(({ fighterId }) => fighterId === foe.info.petId)),
    );
    // The log tells the health that is left, so a hit is the difference from the entry before. The
    // first one is taken from the full 100,000.
    return left.map(({ hp }, index) => (left[index - 1]?.hp ?? 100_000) - hp);
  };
  const [first = 0, ...others] = damages('云朵轻舞', '先机');
  const [usual, ...same] = damages('云朵轻舞');
  // `first` is 0 if no hit was logged, which makes this check fail instead of passing unnoticed.
  expect(first).toBeGreaterThan(usual ?? 0);
  expect(others).toEqual(same);
});

test('a skill that raises the critical chance uses it for its own attack', () => {
  const [dragon, foe] = [fighter(0), fighter(1)];
  expect(use('雷冠审判', dragon, [dragon, foe], new Chance(() => 0.2)).isCritical).toBe(true);
});

test('tenacity lowers the chance of a critical hit', () => {
  const isCritical = (tenacity: number) => {
    const [dragon, foe] = [fighter(0), fighter(1)];
    dragon.grow(Attribute.CRIT_BFB, 3000);
    foe.grow(Attribute.TENACITY_BFB, tenacity);
    return use('猛扑', dragon, [dragon, foe], new Chance(() => 0.2)).isCritical;
  };
  // A chance of 3000 is 30%, above the random number 0.2. Tenacity of 2000 must bring it below
  // that number.
  expect([isCritical(0), isCritical(2000)]).toEqual([true, false]);
});

test('lifesteal heals by its share of the damage', () => {
  const [dragon, foe] = [fighter(0), fighter(1)];
  // A dragon at full health would have no room for healing.
  dragon.takeDamage(50_000);
  dragon.add({ type: SkillEffect.TYPE20, value: 5000, num: 1 });
  use('猛扑', dragon, [dragon, foe]);
  // 5000 is a share of 50%. The dragon was left with 50,000, so anything above that was healed.
  expect(dragon.hp - 50_000).toBe(Math.round((foe.maxHp - foe.hp) / 2));
});

test('a skill is ready again after its cooldown', () => {
  const [dragon, used] = [fighter(0), skill('猛扑')];
  dragon.use(used);
  let turns = 0;
  // The first `endTurn` ends the turn in which the skill was used and is not counted. After it,
  // `turns` counts the turns in which the skill is still blocked.
  for (dragon.endTurn(); !dragon.isReady(used); dragon.endTurn()) turns++;
  expect(turns).toBe(used.cooldown);
});

test('only wounds that have done damage before an action are logged with it', () => {
  const dragon = fighter(0);
  const poison = { type: SkillEffect.TYPE19, value: 50, num: 2 };
  dragon.add(poison);
  const field = new Field([[dragon], []], [], average);
  // The dragon carries the poison in both calls. Only the list given to the action differs, so the
  // log must follow that list and not the dragon's buffs.
  const logged = (...ticked: (typeof poison)[]) =>
    new Action(field, { side: 0, fighter: dragon }, 1, ticked).record().atk?.buffList;
  expect([logged(poison), logged()]).toEqual([[poison], []]);
});

test.each([
  { kind: BattleType.PVP_PK, own: 1, foe: 0.5, isWin: true },
  { kind: BattleType.PVP_PK, own: 0.5, foe: 1, isWin: false },
  { kind: BattleType.PVE_GAINT, own: 1, foe: 0.5, isWin: false },
])('after the last round of kind $kind, $own against $foe: victory $isWin', ({ kind, own, foe, isWin }) => {
  // `hp` is a share of full health: 0.5 starts a fighter at half.
  const side = (hp: number) => {
    const { info, ...rest } = combatant();
    return { fighters: [{ info: { ...info, hp }, ...rest }] };
  };
  expect(simulateFight([side(own), side(foe)], kind, average).log.isWin).toBe(isWin);
});

test.each([
  [OrignAttrType.FIRE, OrignAttrType.WIND, 1.25],
  [OrignAttrType.FIRE, OrignAttrType.WATER, 0.85],
  [OrignAttrType.FIRE, OrignAttrType.LIGHT, 0.85],
  [OrignAttrType.FIRE, OrignAttrType.DARK, 1],
])('an attack of element %i on element %i has %f of its strength', (own, other, factor) => {
  const damageTo = (element: OrignAttrType) => {
    const [dragon, foe] = [fighterOf(0, own), fighterOf(1, element)];
    use('猛扑', dragon, [dragon, foe]);
    return foe.maxHp - foe.hp;
  };
  // Dividing by the damage to the attacker's own element cancels attack and defence. Two digits
  // leave room for rounded damage.
  expect(damageTo(other) / damageTo(own)).toBeCloseTo(factor, 2);
});

test('an attack on the weakest enemy hits the one that taunts', () => {
  const [dragon, taunting, weak] = [fighter(0), fighter(1), fighter(1)];
  weak.takeDamage(50_000);
  use('挑衅', taunting, [taunting, weak]);
  use('破土突袭', dragon, [dragon, taunting, weak]);
  expect([taunting.health < 1, weak.health]).toEqual([true, 0.5]);
});

test('a shield that is broken by reflected damage explodes', () => {
  const damageBy = (dragon: Fighter) => {
    const foe = fighter(1, '荆棘皮');
    dragon.add({ type: SkillEffect.TYPE29, value: 1, num: 2 });
    use('猛扑', dragon, [dragon, foe]);
    return foe.maxHp - foe.hp;
  };
  // The foe's skill reflects damage onto a shield of 1, which breaks in both runs. The run without
  // the exploding skill is the baseline, so 400 is the explosion alone.
  expect(damageBy(fighter(0, '爆裂甲壳'))).toBe(damageBy(fighter(0)) + 400);
});

test('regeneration grows with the healing bonus', () => {
  const regeneration = (...skills: string[]) => {
    const dragon = fighter(0, ...skills);
    use('炉心暖流', dragon, [dragon]);
    return dragon.buffs[0]?.value ?? 0;
  };
  expect(regeneration('温柔')).toBeGreaterThan(regeneration());
});
