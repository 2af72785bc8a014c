/*
 * Checks the month arithmetic and the cell states of the sign-in calendar against fixed results.
 */
import { expect, test } from 'vitest';
import { Day, daysOf, monthLength, monthOffset } from './signInDays';

// March starts at row 60, which is 31 + 29, even though monthLength gives February 28 days in a
// common year.
test('months begin at the same row every year, also after a February without its last day', () => {
  expect([1, 2, 3, 7, 12].map(monthOffset)).toEqual([0, 31, 60, 182, 335]);
  expect([monthLength(2, true), monthLength(2, false), monthLength(4, false)]).toEqual([29, 28, 30]);
});

test.each([
  ['nothing signed', 0, false, [Day.SIGNABLE, Day.TO_COME, Day.TO_COME]],
  ['signed today', 2, true, [Day.SIGNED, Day.SIGNED, Day.TO_COME]],
  ['a missed day leaves the next cell open', 2, false, [Day.SIGNED, Day.SIGNED, Day.SIGNABLE]],
  ['the whole month', 3, false, [Day.SIGNED, Day.SIGNED, Day.SIGNED]],
])('%s', (_, signed, isToday, days) => {
  expect(daysOf(3, signed, isToday)).toEqual(days);
});
