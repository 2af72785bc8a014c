/*
 * Checks which dragons are chosen for a lineup of three, by comparing their powers in the order of
 * choice.
 */
import { expect, test } from 'vitest';
import type { HeroVo } from '../../state';
import { strongestLineup } from './strongestLineup';

/**
 * Builds only the fields that the selection reads, hence the cast. By default one dragon of a kind
 * is allowed and it is not in training.
 */
const dragon = (configId: number, force: number, more: { most?: number; isTraining?: boolean } = {}) =>
  ({
    configId,
    attInfo: { force },
    isTraining: more.isTraining ?? false,
    getHeroTypeConfig: () => ({ restriction: more.most ?? 1 }),
  }) as unknown as HeroVo;

/** All dragons as (kind, power), and the powers of the chosen lineup of three. */
test.each([
  ['the strongest come first', [dragon(1, 10), dragon(2, 30), dragon(3, 20), dragon(4, 5)], [30, 20, 10]],
  ['a second dragon of the same kind is left out', [dragon(1, 30), dragon(1, 20), dragon(2, 10)], [30, 10]],
  [
    'some kinds are allowed twice',
    [dragon(1, 30, { most: 2 }), dragon(1, 20, { most: 2 }), dragon(2, 10)],
    [30, 20, 10],
  ],
  ['dragons in training are left out', [dragon(1, 30, { isTraining: true }), dragon(2, 10)], [10]],
] as const)('%s', (_, all, powers) => {
  // The lineup may stay shorter than three when too few dragons qualify.
  expect(strongestLineup(all, 3).map(({ attInfo }) => attInfo?.force)).toEqual(powers);
});
