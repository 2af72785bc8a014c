/*
 * Pins down how `readRows` treats regular, incomplete and malformed lines. Rows pass through a
 * small table with a fixed type line, and the resulting objects are compared column by column.
 */
import { expect, test } from 'vitest';
import { readRows } from './reader';

/**
 * The defaults stay visible in a result when a line leaves the column out.
 */
class Row {
  sid = 0;
  name = '';
  [column: string]: unknown;
}

const read = (...lines: string[]) =>
  readRows(["<?xml version='1.0' encoding='utf-8'?>", '<root>', ...lines, '</root>', ''].join('\r\n'), Row).map(
    (row) => ({ ...row }),
  );

/**
 * Codes 0 and 3 make a column numeric, so sid, hp and id become numbers while name and begin stay
 * text.
 */
const types = "\t<datatype sid='0' name='1' hp='0' begin='2' id='3' />";

test.each([
  [
    'numbers, texts, lists and longs',
    "sid='7' name='abc' hp='2.5' begin='2,2019,6' id='12'",
    { sid: 7, name: 'abc', hp: 2.5, begin: '2,2019,6', id: 12 },
  ],
  ['empty values', "sid='7' name='' hp='' begin='' id='0'", { sid: 7, name: '', hp: 0, begin: '', id: 0 }],
  [
    'text in a numeric column',
    "sid='7' name='a' hp='x' begin='0' id='0'",
    { sid: 7, name: 'a', hp: Number.NaN, begin: '0', id: 0 },
  ],
  ['columns in another order, some missing', "name='a' sid='7'", { sid: 7, name: 'a' }],
  ['a column without a type', "sid='7' more='5'", { sid: 7, name: '', more: '5' }],
  ['a column named twice', "sid='7' name='a' name='b'", { sid: 7, name: 'b' }],
  [
    'a value is cut at its "="',
    "sid='7' name='a=b' hp='1' begin='0' id='0'",
    { sid: 7, name: 'a', hp: 1, begin: '0', id: 0 },
  ],
  [
    'a line feed inside a value',
    "sid='7' name='a\nb' hp='1' begin='0' id='0'",
    { sid: 7, name: 'a\nb', hp: 1, begin: '0', id: 0 },
  ],
  ["a line break written as '\\n'", "sid='7' name='a\\nb'", { sid: 7, name: 'a\nb' }],
  ['invalid attributes are skipped', "sid='7'  name hp=3 id='1'", { sid: 7, name: '', id: 1 }],
])('reads %s', (_, attributes, row) => {
  expect(read(types, `\t<element ${attributes} />`)).toEqual([row]);
});

test('skips an attribute directly before the closing "/>"', () => {
  // The token `name='abc'/>` contains the closing mark and is skipped whole, so the name keeps its
  // default.
  expect(read(types, "\t<element sid='7' name='abc'/>")).toEqual([{ sid: 7, name: '' }]);
});

test('continues after a line with a different column order', () => {
  const line = (sid: number) => `\t<element sid='${sid}' name='a' hp='1' begin='0' id='0' />`;
  // Row 2 fails the regular expression and is read attribute by attribute; row 3 must match it
  // again after the empty line.
  expect(read(types, line(1), "\t<element name='b' sid='2' />", '', line(3)).map(({ sid }) => sid)).toEqual([1, 2, 3]);
});
