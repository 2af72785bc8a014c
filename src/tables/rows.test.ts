/*
 * Checks the row classes' calculations and parsing on hand-filled rows, then compares rows loaded
 * from disk with their classes. Random draws come from a queue of fixed numbers, and the hooks
 * read a shared `player` object at call time, so a test sets the player's state just before
 * calling a row. The texts and hooks are provided again before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LG } from '../core/LG';
import { provideHost } from '../engine/clock';
import { Dictionary } from '../engine/platform/dictionary';
import { tablesFromDisk } from './fromDisk';
import { provideTableHooks } from './hooks';
import {
  ArenaRankRewardConfig,
  BossAwardConfig,
  EnemyPropertyConfig,
  EquipIntensifyConfig,
  EquipSuitConfig,
  GateSceneConfig,
  HeroSkillGroupConfig,
  ModuleConfig,
  NewGuideConfig,
} from './rows';

/**
 * Once the queue is empty, further draws get 0.
 */
const draws = (...numbers: number[]) => provideHost({ random: () => numbers.shift() ?? 0 });
afterEach(() => provideHost());

const player = { level: 0, gate: 0, module: 100003 };
const showReason = vi.fn();
beforeEach(() => {
  showReason.mockClear();
  LG.parse('module.open.tip1:达到{0}等级解锁！\r\nmodule.open.tip2:到达{0}关卡解锁！');
  provideTableHooks({
    playerLevel: () => player.level,
    highestGate: () => player.gate,
    currentModule: () => player.module,
    gate: (sid) => (sid === 10005 ? Object.assign(new GateSceneConfig(), { gateName: '迷雾林' }) : undefined),
    showReason,
  });
});

// With both conditions unmet, only the gate's reason is shown: the gate is checked before the
// level.
test.each([
  [4, 10004, false, '到达迷雾林关卡解锁！'],
  [4, 10005, false, '达到5等级解锁！'],
  [5, 10005, true, undefined],
])('for a player of level %i at gate %i the module is open: %s', (level, gate, isOpen, reason) => {
  Object.assign(player, { level, gate });
  const module = Object.assign(new ModuleConfig(), { openScene: 10005, openLv: 5 });
  expect(module.isOpen()).toBe(isOpen);
  expect(showReason).not.toHaveBeenCalled();
  module.isOpen({});
  expect(showReason.mock.calls).toEqual(reason ? [[reason]] : []);
});

// Ids are compared whole, so 1000033 does not match module 100003. Trigger type 3 has no
// condition, so even 99999 passes.
test.each([
  [{ triggerModuleId: '100001,100003' }, true],
  [{ triggerModuleId: '1000033' }, false],
  [{ triggerModuleId: '0', triggerType: 1, triggerValue: 6 }, false],
  [{ triggerModuleId: '0', triggerType: 2, triggerValue: 10005 }, true],
  [{ triggerModuleId: '0', triggerType: 3, triggerValue: 99999 }, true],
])('the guide step %o can start: %s', (columns, canStart) => {
  Object.assign(player, { level: 5, gate: 10005 });
  expect(Object.assign(new NewGuideConfig(), columns).isTrigger()).toBe(canStart);
});

test('a gate draws each enemy once, by weight', () => {
  const gate = Object.assign(new GateSceneConfig(), { hangUpMasters: '1,100;2,0;3,300', masterCount: 3 });
  // The weights total 400, so 0.25 gives 100, just past the range of enemy 1, and enemy 3 is
  // drawn. Of the remaining 100, 0.99 gives enemy 1. Enemy 2 has weight 0 and is never drawn, so
  // three passes yield two enemies.
  draws(0.25, 0.99);
  expect(gate.getRandowHandUpMasters()).toEqual(['3', '1']);
  draws(0);
  expect(gate.getRandowHandUpMasters(1)).toEqual(['1']);
  expect(Object.assign(gate, { hangUpMasters: '1;2,100' }).getRandowHandUpMasters()).toEqual([]);
});

// 0.3333 of 10,000 is 3333, the first value beyond skin 11. With a single weight of 3333, a draw
// of 5000 hits nothing and gives 0.
test.each([
  ['11,3333;21,3333;31,3334', 0.3333, 21],
  ['11,3333;21,3333;31,3334', 0.99999, 31],
  ['11,3333', 0.5, 0],
  ['1', 0, 0],
])('an enemy with the skins %s and the random number %d gets skin %i', (image, draw, number) => {
  draws(draw);
  expect(Object.assign(new EnemyPropertyConfig(), { image }).getWeightImage()).toBe(number);
});

// Fractions round up: 100 + 400 × 0.0001 is 100.04, hence 101.
test.each([
  [0, 100],
  [0.0001, 101],
  [0.5, 300],
])('with the random number %d an attack does %i damage', (draw, attack) => {
  draws(draw);
  const gate = Object.assign(new GateSceneConfig(), { atkValues: '100,500' });
  expect(gate.getRandowAtk()).toBe(attack);
});

// At level 1 the factor is 0.071 + 0.186 + 0.04 = 0.297, and 48 × 0.297 = 14.256 rounds up to 15.
test.each([
  [0, 48, 2],
  [1, 48, 15],
  [0, 100, 4],
])('intensify level %i on a base of %i adds %i', (lv, base, bonus) => {
  const row = Object.assign(new EquipIntensifyConfig(), { lv, add1: 710, add2: 1860, add3: 400 });
  expect(row.getIntensifyVal(base)).toBe(bonus);
});

test('rows parse their list columns', () => {
  const set = Object.assign(new EquipSuitConfig(), { info: '2,17,450;3,5,270' });
  // The first call fills the cache, so the next one checks the cached result.
  set.GetSuitInfo();
  expect(set.GetSuitInfo()).toEqual([
    { type: 17, value: 450, IsPer: false },
    { type: 5, value: 270, IsPer: true },
  ]);
  expect(set.suitInfoCaseArr).toEqual([2, 3]);

  const pools = { mainPool: '131210911,1;131210211,1', subPool: '131210911,5' };
  expect(Object.assign(new HeroSkillGroupConfig(), pools).getStudySkillIds()).toEqual([131210911, 131210211]);

  const reward = Object.assign(new BossAwardConfig(), { groupId: 40107 });
  reward.getProp(500211001);
  // 40107 × 10000 plus the boss id's last four digits, 1001.
  expect(reward.BossProp).toBe(401071001);

  const rank = Object.assign(new ArenaRankRewardConfig(), { extraItem: '999,250;401079903,3' });
  rank.praseExtraItem();
  expect([rank.extraItemId, rank.extraItemCount]).toEqual([999, 250]);
});

test('all rows have exactly the columns and types of their classes', () => {
  const typesOf = (row: object) => Object.fromEntries(Object.entries(row).map(([name, value]) => [name, typeof value]));
  const tables = Object.values(tablesFromDisk()).filter((table) => table instanceof Dictionary);
  const rows = tables.map((table) => table.values[0]).filter((row) => row instanceof Object);
  // Keeps the loop below from passing on too few rows. Only the first row of each table is
  // compared.
  expect(rows.length).toBeGreaterThan(50);
  for (const row of rows) expect(typesOf(row)).toEqual(typesOf(new (row.constructor as new () => object)()));
});
