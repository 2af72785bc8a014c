import { beforeAll, beforeEach, expect, test } from 'vitest';
import { frames, Sprite, stage } from '../../../engine';
import { type Line, LineColumn } from './LineColumn';

const MAX = 70;

beforeAll(async () => {
  frames.manual();
  await stage.start();
});

let column: LineColumn;
let drawn: number[];

/** Every third line has two rows. */
const line = (number: number): Line => ({
  height: number % 3 ? 26 : 53,
  draw() {
    drawn.push(number);
    return Object.assign(new Sprite(), { name: number });
  },
});

const lines = (count: number): Line[] => Array.from({ length: count }, (_, i) => line(i));

/** y of a line on the stage, if it is drawn. */
function placeOf(number: number): number | undefined {
  return column.childAt(0)?.childNamed(number)?.toStage(0, 0).y;
}

beforeEach(() => {
  column?.destroy();
  drawn = [];
  column = stage.addChild(Object.assign(new LineColumn(), { width: 730, height: 260, vScrollBarSkin: '' }));
});

test('of thousands of lines only the visible ones are drawn', () => {
  column.fill(lines(5000));
  expect(Math.min(...drawn)).toBeGreaterThan(4985);
  expect(placeOf(4999)).toBe(260 - 9 - 26);
  Object.assign(column.scrollBar ?? {}, { scrollValue: 1000 });
  expect(column.childAt(0)?.childCount).toBeLessThan(12);
});

test('the note of an empty column disappears with the first line', () => {
  column.fill([]);
  expect(column.note.visible).toBe(true);
  column.add(line(0), MAX);
  expect(column.note.visible).toBe(false);
  expect(drawn).toEqual([0]);
});

test('the column follows the newest line, but keeps its position while the player reads older ones', () => {
  column.fill(lines(MAX));
  column.add(line(MAX), MAX);
  expect(placeOf(MAX)).toBe(260 - 9 - 26);
  if (!column.scrollBar) throw new Error('it does not scroll');
  column.scrollBar.scrollValue = 500;
  const read = drawn.at(-1) ?? 0;
  const before = placeOf(read);
  for (let i = 1; i <= 30; i++) column.add(line(MAX + i), MAX);
  expect(placeOf(read)).toBe(before);
  column.growUp(100);
  expect(placeOf(read)).toBe((before ?? 0) + 100);
  column.growUp(-100);
  expect(placeOf(read)).toBe(before);
});

test('the player’s own line scrolls into view, and the oldest lines are removed', () => {
  column.fill(lines(MAX));
  if (!column.scrollBar) throw new Error('it does not scroll');
  column.scrollBar.scrollValue = 0;
  for (let i = 0; i < 30; i++) column.add(line(1000 + i), MAX);
  column.add(line(2000), MAX, true);
  expect(placeOf(2000)).toBe(260 - 9 - 26);
  column.scrollBar.scrollValue = 0;
  expect(placeOf(31)).toBe(9);
});
