/*
 * Checks the coin total of released dragons against tables loaded from disk, and the order of the
 * filtered list with made-up dragons.
 */
import { beforeAll, expect, test } from 'vitest';
import { tablesFromDisk } from '../../tables/fromDisk';
import { friendshipOf, type ReleasableDragon, sortByFilter } from './releases';

beforeAll(() => void tablesFromDisk());

// The second case shows that only the sum is rounded down: one dragon of class 0 at level 1 brings
// 50, but two bring 101, so each is worth at least 50.5.
test.each([
  // quality class and level of each dragon, and their total
  [[[0, 1]], 50],
  [
    [
      [0, 1],
      [0, 1],
    ],
    101,
  ],
  [[[2, 10]], 442],
  [[[4, 1]], 5074],
  [[[7, 60]], 13_300_000],
])('releasing dragons %j brings %i friendship coins', (dragons, friendship) => {
  expect(friendshipOf(dragons.map(([qualityInd = 0, lv = 0]) => ({ qualityInd, lv })))).toBe(friendship);
});

test('dragons that match the filter come first, each group sorted by quality', () => {
  const dragon = (
    configId: number,
    qualityInd: number,
    mating = 0,
    professionTypeKey = configId,
  ): ReleasableDragon => ({
    ...{ configId, qualityInd, mating, matingLimit: 1, lv: 1 },
    getHeroTypeConfig: () => ({ professionTypeKey }),
  });
  // By quality the indexes run 1, 2, 0, 3. The last two dragons have used up their single mating.
  const all = [dragon(1, 2), dragon(2, 5), dragon(1, 4, 1), dragon(2, 1, 1)];
  const order = (type: number, kind: number, breeding: number) =>
    sortByFilter(all, { type, kind, breeding }).map((one) => all.indexOf(one));
  expect(order(0, 0, 0)).toEqual([1, 2, 0, 3]);
  expect(order(1, 0, 0)).toEqual([2, 0, 1, 3]);
  // Only index 3 is of kind 2 and unable to breed, so it leads in spite of the lowest quality.
  expect(order(0, 2, 2)).toEqual([3, 1, 2, 0]);
  // Kind 2 has type 2 here, so nothing matches and the plain order by quality remains.
  expect(order(1, 2, 0)).toEqual([1, 2, 0, 3]);
});
