/*
 * Checks the wrapping and centring of flow() in rows 730 wide. The measurer provided here makes
 * each character 20 wide and 24 high, so the expected positions don't depend on a font.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { provideMeasurer } from '../../../engine';
import { flow, type Run } from './flow';

// Array.from counts code points, so the dragon emoji is one character of 20, not two.
beforeAll(() => provideMeasurer((text) => ({ width: Array.from(text).length * 20, height: 24 })));
afterAll(() => provideMeasurer());

const words = (text: string): Run => ({ text, color: '#ffffff' });
const face: Run = { face: 'face1.png' };

/** Text (empty for a face), x and y of each piece. */
const set = (...runs: Run[]) => flow(runs, 730).pieces.map(({ text, x, y }) => [text, x, y]);

test('text fills the rest of a row, then whole rows', () => {
  const long = '字'.repeat(40);
  // After 80 for the first run, 650 are left: 32 characters fill 640 and the other 8 go to the
  // next row.
  expect(set(words('我说说：'), words(long))).toEqual([
    ['我说说：', 0, 0],
    ['字'.repeat(32), 80, 0],
    ['字'.repeat(8), 0, 29],
  ]);
  expect(set(words('字'.repeat(36)), words('🐲龙'))).toEqual([
    ['字'.repeat(36), 0, 0],
    ['🐲龙', 0, 29],
  ]);
});

test('faces wrap, and text is centred beside them', () => {
  const pieces = set(words('我：'), ...Array(14).fill(face), words('好'));
  expect(pieces[0]).toEqual(['我：', 0, 13]);
  // Faces are 50 wide. The 13th starts at 40 + 12 * 50 = 640 and ends at 690, so the 14th would
  // end at 740 and wraps.
  expect(pieces[13]).toEqual(['', 640, 0]);
  expect(pieces[14]).toEqual(['', 0, 55]);
  expect(pieces[15]).toEqual(['好', 50, 68]);
  expect(flow([words('我：'), face], 730).height).toBe(50);
});

test('masked text is laid out with its new width', () => {
  const mask = (text: string) => text.replace('坏话', '***');
  // The mask makes three characters four, so the next run starts at 80 instead of 60.
  expect(set({ text: '说坏话', color: '', mask }, words('了'))).toEqual([
    ['说***', 0, 0],
    ['了', 80, 0],
  ]);
});
