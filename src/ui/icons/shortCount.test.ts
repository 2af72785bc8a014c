/*
 * Checks both sides of the rounding: 999,999 stays whole, and 1,059,999 is cut to 105万.
 */
import { expect, test } from 'vitest';
import { shortCount } from './shortCount';

test.each([
  [999_999, '999999'],
  [1_059_999n, '105万'],
  [20_000_000, '2000万'],
  [99_999_999, '9999万'],
  [1_290_000_000n, '12.9亿'],
])('an icon shows %s as %s', (count, text) => expect(shortCount(count)).toBe(text));
