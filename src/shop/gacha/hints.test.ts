/*
 * Checks which results hintsOf picks and in what order, using tables read from disk.
 */
import { expect, test } from 'vitest';
import { GoodsVo } from '../../state/values/GoodsVo';
import { HeroVo } from '../../state/values/HeroVo';
import { tablesFromDisk } from '../../tables/fromDisk';
import { hintsOf } from './hints';

const tables = tablesFromDisk();

/** Dragons as the index of their quality, goods as their quality. */
const dragon = (quality: number) => {
  // A dragon holds the sid of its quality row, so the row is searched by its property number.
  const row = tables.heroQualityDic.values.find(({ property }) => property === quality);
  return Object.assign(new HeroVo(), { qualityId: row?.sid });
};
const goods = (quality: number) => {
  const row = tables.propDic.values.find((one) => one.quality === quality);
  return new GoodsVo({ id: row?.sid ?? 0, num: 1n });
};

test('the cages hint at the three results of lowest quality, dragons first', () => {
  // Two dragons share quality 2 and their order does not matter here, hence the comparison as
  // sets.
  const [five, two, seven, three, alsoTwo] = [5, 2, 7, 3, 2].map(dragon);
  expect(new Set(hintsOf([five, two, seven, three, alsoTwo].map((one) => one ?? dragon(1))))).toEqual(
    new Set([two, alsoTwo, three]),
  );
});

test('goods fill the remaining cages; fewer than three results give no hints', () => {
  // The dragon comes first despite its quality of 7; among the goods, quality 5 is the one left
  // out.
  const [hero, fine, plain, middling] = [dragon(7), goods(5), goods(1), goods(3)];
  expect(hintsOf([hero, fine, plain, middling])).toEqual([hero, plain, middling]);
  expect(hintsOf([hero, fine])).toEqual([]);
});
