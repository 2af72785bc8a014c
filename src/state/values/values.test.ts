/*
 * Checks the calculations in the value classes: grid placement, new buffs, power change events,
 * mating locks and equipment power. Most cases fill an empty value by hand and compare one result.
 * The equipment case also reads the real tables, so its figures depend on their rows.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { EventManager } from '../../core/EventManager';
import { BattleType } from '../../core/enums';
import { provideHost } from '../../engine/clock';
import type { AttAllInfo } from '../../net/messages';
import { tablesFromDisk } from '../../tables/fromDisk';
import { BaseRoleVo } from './BaseRoleVo';
import { BuffInfo } from './BuffInfo';
import { EquipVo } from './EquipVo';
import { HeroVo } from './HeroVo';

afterEach(() => provideHost());

// `isEnemy` picks the side's grid and `lineupGrid` the cell in it. The last case has no such cell
// and lands on the center of cell 0, 0.
test.each([
  ['a dragon of the idle fight', BattleType.PVE_FALSE, 3, false, [160, 620]],
  ['the player in the idle fight', BattleType.PVE_FALSE, 5, false, [80, 675]],
  ['a gate boss', BattleType.PVE_BOSS, 3, true, [640, 620]],
  ['a rival in the arena', BattleType.PVP_AREAM, 5, true, [687.5, 690]],
  ['the giant beast', BattleType.PVE_GAINT, 0, true, [687.5, 690]],
  ['a crusade enemy', BattleType.PVE_CRUSADE, 4, true, [562.5, 1090]],
  ['a slot without a cell', BattleType.PVE_GAINT, 1, true, [62.5, 190]],
])('%s is placed on its cell', (_, fight, lineupGrid, isEnemy, [x, y]) => {
  const role = Object.assign(new BaseRoleVo(), { lineupGrid, isEnemy });
  role.initRowColPos(fight);
  expect(role.posPoint).toEqual({ x, y });
});

test('only buffs added by the last hit are new', () => {
  const buff = (type: number) => Object.assign(new BuffInfo(), { type });
  const [stun, shield, dodge] = [buff(25), buff(29), buff(66)];
  const role = new BaseRoleVo();
  // The calls share one memory, so order matters. The first returns even the momentary type 66;
  // the third drops it and reports only 29; by the fourth, 29 is known.
  expect(
    [[stun, dodge], [stun], [stun, shield, dodge], [stun, shield]].map((buffs) => role.getNewBuffs(buffs)),
  ).toEqual([[stun, dodge], [], [shield], []]);
});

test('listeners of a power change still see the old attributes', () => {
  const hero = new HeroVo();
  const heard: unknown[] = [];
  const listener = {};
  EventManager.ins.addEvent(EventManager.HERO_FORCE_CHANGE, listener, (change) =>
    heard.push(change, hero.attInfo?.atk),
  );
  const attributes = (atk: number, force: number) => ({ atk, force, crit_Bfb: 1500 }) as AttAllInfo;
  // No event here, as there is no earlier power, nor for the next call, where power stays 100. The
  // third fires while `atk` is still 20.
  hero.setAttInfo(attributes(10, 100));
  hero.setAttInfo(attributes(20, 100));
  hero.setAttInfo(attributes(30, 150));
  EventManager.ins.removeEvent(EventManager.HERO_FORCE_CHANGE, listener);
  expect(heard).toEqual([[0n, 100, 150], 20]);
  expect([hero.attInfo?.atk, hero.attInfo?.crit_Bfb]).toEqual([30, 0.15]);
});

test.each([
  [0n, 0n, false],
  [10_900n, 0n, false],
  [0n, 11_000n, true],
])('a dragon on the market until %i, applying until %i, is busy: %s', (nextRegisterTime, nextReqTime, isBusy) => {
  // Both sides are compared in whole seconds: 10,900 ms counts as 10, which is not after 10, while
  // 11,000 ms is.
  provideHost({ now: () => 10_100 });
  expect(Object.assign(new HeroVo(), { nextRegisterTime, nextReqTime }).isMatingTimeLock()).toBe(isBusy);
});

test('the power of equipment is the sum of its attributes including the intensify bonus', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  tablesFromDisk();
  const piece = new EquipVo().parseBaseData({ configId: 414100011, att: { type: 14, value: 10 } });
  expect(piece.CalEquipFight()).toBe(60);
  // Type 2 is a percentage: 300 × 150 / 100 = 450, added to the 60 from before. Type 0 has no
  // weight and adds nothing.
  piece.attList = [
    { type: 2, value: 300 },
    { type: 0, value: 9 },
  ];
  expect(piece.CalEquipFight()).toBe(510);
  piece.attList = [];
  // Only the given fields are overwritten, so `configId` stays and still leads to the intensify
  // row. Level 1 adds 4 to the 100, at weight 1.
  piece.parseBaseData({ addLv: 1, att: { type: 17, value: 100 } });
  expect(piece.CalEquipFight()).toBe(104);
});
