/*
 * Checks the shared helpers against the game tables, which are loaded once, while the blocked
 * words and the random draw are fixed so that results are exact. Helpers that show messages are
 * checked through spies on the tip manager. The jump test reads the state left behind and the tabs
 * received by its own listener.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager, OrignAttrType } from '../core';
import { provideHost } from '../engine';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { readTables } from '../tables/testTables';
import { CommonUtil } from './CommonUtil';
import { TipsManager } from './TipsManager';

const { FIRE, WIND, SOIL, WATER, DARK, LIGHT } = OrignAttrType;
const tables = ConfigManager.ins;

beforeAll(async () => {
  await readTables();
});

// The second word is part of the first, so the masked result depends on their order.
beforeEach(() => {
  vi.spyOn(tables, 'blockWords', 'get').mockReturnValue(['坏蛋', '蛋']);
});
afterEach(() => provideHost());

test('quality ids map to frames', () => {
  // 10029 is the last id with a frame: its place is 27, which gives 3 + 6 * 3 + 2 = 23.
  const frames = [10000, 10001, 10002, 10003, 10004, 10005, 10006, 10028, 10029, 10030].map(CommonUtil.quaIdToNum);
  expect(frames).toEqual([4, 1, 3, 4, 4, 5, 6, 22, 23, undefined]);
});

test('elements counter each other, seen from attacker and defender', () => {
  const all = [FIRE, WIND, SOIL, WATER, DARK, LIGHT];
  const countered = (isReverse: boolean) =>
    all.map((a) => all.filter((b) => CommonUtil.isOriginAttrRestraint(a, b, isReverse)));
  const cycle = [[WIND], [SOIL], [WATER], [FIRE]];
  expect(countered(false)).toEqual([...cycle, [FIRE, WIND, SOIL, WATER], [DARK]]);
  expect(countered(true)).toEqual([...cycle, [], [FIRE, WIND, SOIL, WATER, DARK]]);
});

// A draw of 0.7 stands for 7000, beyond the 5000 that two entries cover, so it gives 0. An entry
// without a weight also leads to 0 here, although 2000 + 9000 would reach 7000.
test.each([
  [0, '11,3333;21,3333;31,3334', 11],
  [0.99995, '11,3333;21,3333;31,3334', 31],
  [0.7, '11,2000;21,3000', 0],
  [0.7, '11,2000;21;31,9000', 0],
])('a draw of %d from "%s" gives %d', (draw, entries, id) => {
  provideHost({ random: () => draw });
  expect(CommonUtil.calWeightImage(entries)).toBe(id);
});

test('blocked words are masked once each, and the masked name is refused', () => {
  const tip = vi.spyOn(TipsManager.ins, 'showCenterFloatMsg').mockReturnValue();
  // The longer word goes first and leaves `***蛋蛋`; then one `蛋` is masked.
  expect(CommonUtil.checkBlockWord('坏蛋蛋蛋')).toBe('******蛋');
  // The last name becomes `大***`, and `*` is a forbidden character.
  const refused = ['a_b@c: d', '米娜', 'a：b', '[a', CommonUtil.checkBlockWord('大坏蛋')].map((name) =>
    CommonUtil.checkSpecialCharacter(name),
  );
  expect([refused, tip.mock.calls.length]).toEqual([[false, false, true, true, true], 3]);
});

test('received items of every kind are listed by name; unknown ids are left out', () => {
  const told = vi.spyOn(TipsManager.ins, 'showCenterFloatMsgsByDelTime').mockReturnValue();
  const [prop, equip] = [tables.propDic.values.at(-1), tables.equipDic.values[0]];
  // The unknown id stands last, so the indexes of the expected lines still match `ids`.
  const ids = [102, prop?.sid ?? 0, equip?.sid ?? 0, 5];
  CommonUtil.showGoodsTips(ids.map((id, i) => ({ id, num: i })));
  expect(told.mock.calls[0]?.[0]).toEqual(
    ['金贝*0', `${prop?.name}*1`, `${equip?.name}*2`].map((line, i) => ({ id: ids[i], text: `你获得了:${line}` })),
  );
});

test('a jump selects a tab and queues its modules', () => {
  const state = GameDataManager.ins;
  const tabs: number[] = [];
  EventManager.ins.addEvent(EventManager.BOTTOM_BTN_SELECT, tabs, (tab) => tabs.push(tab));
  // A jump without further modules must leave this index alone, hence a value other than 0.
  state.jumpSubModuleConfigsInd = 2;
  CommonUtil.jumpToMainModule('100001');
  expect([state.jumpSubModuleConfigs, state.jumpSubModuleConfigsInd]).toEqual([[], 2]);
  // No module has the id 7, so it is dropped from the queue.
  CommonUtil.jumpToMainModule('100001,7,100014');
  expect([state.jumpSubModuleConfigs.map(({ sid }) => sid), state.jumpSubModuleConfigsInd]).toEqual([[100014], 0]);
  expect(tabs).toEqual([100001, 100001]);
});
