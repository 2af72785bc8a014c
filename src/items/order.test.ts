/*
 * Checks how lists of pieces, fragments and blueprints are sorted and filtered, using the real
 * tables instead of mocks. Entries are built with just the fields a case needs, and results are
 * compared by configId, so the ids in a case must tell its entries apart.
 */
import { beforeAll, expect, test } from 'vitest';
import { EquipVo } from '../state/values/EquipVo';
import { PropVo } from '../state/values/PropVo';
import { tablesFromDisk } from '../tables/fromDisk';
import { DebrisSort, SortByQuality } from './bag/order';
import { fittingPieces } from './choice/fittingPieces';
import { blueprints } from './smithy/papers';
import { splittable } from './split/splittable';

// `void` drops the return value, because vitest would call a returned function as clean-up.
beforeAll(() => void tablesFromDisk());

const prop = (configId: number, num = 1, isNew = false) =>
  Object.assign(new PropVo({ propId: BigInt(configId), configId, num }), { isNew });
const piece = (configId: number, more: Partial<EquipVo> = {}) =>
  Object.assign(new EquipVo(), { configId, equipId: BigInt(configId) }, more);
const ids = (entries: readonly { configId: number }[]) => entries.map(({ configId }) => configId);

/**
 * These ids differ only in the hundreds digit, which runs from 0 to 4.
 */
const [WHITE, GREEN, BLUE, PURPLE, ORANGE] = [414100011, 414100111, 414100211, 414100311, 414100411];

test('new entries come first, then the best quality; equal ones keep their order', () => {
  const pieces = [piece(BLUE), piece(414100541), piece(BLUE + 10), piece(WHITE, { isNew: true })];
  // BLUE and BLUE + 10 tie, so their input order shows that the sort is stable.
  expect(ids(SortByQuality(pieces))).toEqual([WHITE, 414100541, BLUE, BLUE + 10]);
});

test('new fragments come first, then those that are enough for a dragon', () => {
  const fragments = [prop(401071001, 1), prop(401071002, 999), prop(401071003, 1, true)];
  expect(ids(DebrisSort(fragments))).toEqual([401071003, 401071002, 401071001]);
});

test('blueprints above the mastery level come last, whatever their quality', () => {
  const [cotton, iron, flame, yarn] = [401081001, 401081009, 401081021, 401021001];
  const goods = [prop(cotton), prop(flame), prop(yarn), prop(iron)];
  // At level 7 the flame blueprint drops to the end, while at 21 it leads. The yarn entry is
  // filtered out both times.
  expect(ids(blueprints(goods, 7))).toEqual([iron, cotton, flame]);
  expect(ids(blueprints(goods, 21))).toEqual([flame, iron, cotton]);
});

test('an equipment slot lists its pieces, strongest first', () => {
  const att = (value: number) => ({ att: { type: 14, value } });
  const pieces = [piece(WHITE, att(48)), piece(BLUE + 10, att(900)), piece(BLUE, att(79)), piece(GREEN, att(62))];
  // BLUE + 10 has the highest value but belongs to another slot, so it must be missing.
  expect(ids(fittingPieces(pieces, 1))).toEqual([BLUE, GREEN, WHITE]);
});

test('only plain pieces of the chosen qualities are split at once', () => {
  const pieces = [piece(WHITE), piece(WHITE, { lock: 1 }), piece(GREEN, { addLv: 1 }), piece(GREEN), piece(PURPLE)];
  // The locked piece, the strengthened one and the two of higher quality stay out.
  expect(ids(splittable([...pieces, piece(ORANGE)], new Set([0, 1])))).toEqual([WHITE, GREEN]);
  expect(splittable(pieces, new Set())).toEqual([]);
});
