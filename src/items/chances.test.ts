/*
 * Checks item rules against the config tables: mutation chance, mastery progress, use of luck
 * stones, intensify steps and the text of attributes. The tables are loaded once before the tests,
 * and the expected values are literals, so a change in the table data can fail a test without any
 * change in the code.
 */
import { beforeAll, expect, test } from 'vitest';
import { ConfigManager } from '../tables/ConfigManager';
import { tablesFromDisk } from '../tables/fromDisk';
import { amountOf } from './attributes';
import { canAddStone, stepOf } from './intensify/steps';
import { masteryOf, mutationOf } from './smithy/mastery';

// `void` drops the return value, because Vitest takes a function returned here as a cleanup. A
// promise would not be awaited either, so loading has to be done when the call returns.
beforeAll(() => void tablesFromDisk());

/**
 * Call this inside a test body: the rows of `test.each` are evaluated before `beforeAll` has
 * loaded the tables.
 */
const mastery = (level: number) => ConfigManager.ins.getEquipCreateLevelConfig(level);

const [COTTON, MYTH] = [414100011, 414100511];

test.each([
  [1, COTTON, '3.0%'],
  [4, COTTON, '3.1%'],
  // Just below 3.15.
  [10, COTTON, '3.1%'],
  [11, COTTON, '3.2%'],
  [29, COTTON, '3.4%'],
  [30, COTTON, '0.0%'],
  // It has no mutated form.
  [29, MYTH, '0.0%'],
])('at mastery level %i, the chance that piece %i is mutated reads %s', (level, piece, chance) => {
  expect(mutationOf(ConfigManager.ins.getEquipConfig(piece), mastery(level))).toBe(chance);
});

// Experience above the requirement is capped, so 250 of 200 reads as full. A requirement of 0 also
// counts as full instead of dividing 0 by 0, and level 30 has no progress to show.
test.each([
  [1, 250, '200/200', 1],
  [4, 300, '300/1200', 0.25],
  [29, 0, '0/0', 1],
  [30, 0, '', 0],
])('at mastery level %i, %i experience reads %s', (level, gathered, text, share) => {
  expect(masteryOf(gathered, mastery(level))).toEqual({ text, share });
});

// Rates are in hundredths of a percent, so 10,000 is certain and takes no stone. At 9500 one stone
// is enough, and at 4500 the sixth is the last, although eight are owned.
test.each([
  // success rate of the step, stones chosen and owned
  [10_000, 0, 8, false],
  [9500, 0, 8, true],
  [9500, 1, 8, false],
  [8500, 2, 8, true],
  [4500, 5, 8, true],
  [4500, 6, 8, false],
  [4500, 0, 0, false],
])(
  'at a success rate of %i, with %i stones chosen and %i owned, another one can be added: %s',
  (chance, chosen, owned, takes) => {
    expect(canAddStone(chance, chosen, owned)).toBe(takes);
  },
);

test('the cost of intensifying a mutated piece depends on its series, not on its quality', () => {
  expect(stepOf(414100412, 3)?.sid).toBe(5003);
  expect(stepOf(414100412, 10)?.lvLimit).toBe(10);
  expect(stepOf(414100511, 19)?.sid).toBe(6019);
});

// Type 12 is a percentage stored in hundredths, type 14 a plain number. Rounding follows the
// division: 225 becomes 2.25 and then 2.
test.each([
  [{ type: 12, value: 225 }, '2.25%', '2%'],
  [{ type: 12, value: 250 }, '2.5%', '3%'],
  [{ type: 14, value: 48 }, '48', '48'],
])('%o reads %s, rounded %s', (attribute, exact, short) => {
  expect([amountOf(attribute), amountOf(attribute, Math.round)]).toEqual([exact, short]);
});
