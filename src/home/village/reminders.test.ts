/*
 * Checks the village reminders against the shared game data, with the altar table replaced by a
 * single row. Bags are emptied before each test, while the player is replaced only by tests that
 * call the helper for it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameDataManager } from '../../state/GameDataManager';
import { PlayerData } from '../../state/PlayerData';
import { EggInfoVo } from '../../state/values/EggInfoVo';
import { PropVo } from '../../state/values/PropVo';
import { ConfigManager } from '../../tables/ConfigManager';
import { AltarCoinfig } from '../../tables/rows';
import { canRaiseAltar, hasEggs, hasSpecialDraw } from './reminders';

const WOOD = 401011001;
const state = GameDataManager.ins;

// The game data is a singleton, so eggs or goods left by one test would otherwise count in the
// next.
beforeEach(() => {
  state.bagEggDic.clear();
  state.bagGoodsDic.clear();
  // The next altar level costs 100 gold and 3 wood, and the player's level must exceed 5, so 6 is
  // the lowest that passes.
  const row = Object.assign(new AltarCoinfig(), { lv: 5, gold: 100, prop: `${WOOD},3` });
  vi.spyOn(ConfigManager.ins, 'getAltarConfig').mockImplementation((sid) => (sid === 1 ? row : undefined));
});

/**
 * Each number of wood becomes a stack of its own under its index: 1 and 2 are stored at keys 0 and
 * 1 and together make the 3 that the row asks for.
 */
const set = (player: Partial<PlayerData>, ...wood: number[]) => {
  state.selfPlayerData = Object.assign(new PlayerData(), player);
  for (const [i, num] of wood.entries()) state.bagGoodsDic.set(i, Object.assign(new PropVo(), { configId: WOOD, num }));
};

test('an egg in the bag is a reminder', () => {
  expect(hasEggs()).toBe(false);
  state.bagEggDic.set(1n, new EggInfoVo());
  expect(hasEggs()).toBe(true);
});

// A count of 1 or less is special. Counts of 3 and 2 give no reminder, and one count of 1 is
// enough even while the other is 3.
test.each([
  { name: 'the draws are unknown', player: {}, has: false },
  { name: 'both draws count down', player: { gachaGemsFreeNum: 3n, gachaGoldFreeNum: 2n }, has: false },
  { name: 'the draw for gold is special', player: { gachaGemsFreeNum: 3n, gachaGoldFreeNum: 1n }, has: true },
])('a special draw is available: $has while $name', ({ player, has }) => {
  set(player);
  expect(hasSpecialDraw()).toBe(has);
});

// Each failing case misses a single condition by the smallest step, such as 99 gold of 100 or
// level 5 where more than 5 is needed.
test.each([
  { name: 'gold and wood suffice, the wood in two stacks', player: { gold: 100n, level: 6n }, wood: [1, 2], can: true },
  { name: 'some wood is missing', player: { gold: 100n, level: 6n }, wood: [2], can: false },
  { name: 'some gold is missing', player: { gold: 99n, level: 6n }, wood: [3], can: false },
  { name: 'the player’s level is too low', player: { gold: 100n, level: 5n }, wood: [3], can: false },
  { name: 'the altar has no such level', player: { gold: 100n, level: 6n }, wood: [3], altar: 2, can: false },
])('the altar can be raised: $can when $name', ({ player, wood, altar = 1, can }) => {
  set(player, ...wood);
  expect(canRaiseAltar(altar)).toBe(can);
});
