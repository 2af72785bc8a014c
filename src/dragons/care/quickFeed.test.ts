/*
 * Runs `quickFeed` on small bags and compares the pieces taken from each food.
 */
import { expect, test } from 'vitest';
import { quickFeed } from './quickFeed';

/** Foods as [experience, count], richest first. */
test.each([
  [
    'the smallest food that is left covers the rest of each round',
    [
      [200, 5],
      [100, 1],
      [30, 1],
    ],
    150,
    { 100: 1, 30: 1, 200: 1 },
  ],
  [
    'a second round takes more of the first food',
    [
      [100, 5],
      [10, 2],
    ],
    250,
    { 100: 3, 10: 2 },
  ],
  [
    'a food that gives more than is missing is skipped',
    [
      [43200, 99],
      [21600, 99],
      [5400, 99],
      [1800, 99],
      [600, 99],
      [150, 99],
    ],
    100_000,
    { 43200: 2, 5400: 2, 1800: 1, 600: 1, 150: 3 },
  ],
  [
    'the last food is rounded up',
    [
      [1800, 1],
      [150, 10],
    ],
    1000,
    { 150: 7 },
  ],
  ['all food is used if it is not enough', [[150, 3]], 1000, { 150: 3 }],
  ['a food with a count of 0 is skipped', [[150, 0]], 1000, {}],
] as const)('%s', (_, foods, missing, eaten) => {
  // The experience doubles as item id, so the results are keyed by it. In the first case 150 is
  // missing: 200 does not fit, 100 and 30 leave 20, and in the second round 200 is the last food
  // left and is rounded up to one piece.
  const bag = foods.map(([exp, num]) => ({ propId: BigInt(exp), exp, num }));
  expect(Object.fromEntries(quickFeed(bag, missing).map(({ propId, num }) => [propId, num]))).toEqual(eaten);
});
