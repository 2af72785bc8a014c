/*
 * Checks on a stage which lines LineColumn draws, where they stand, and how filling, adding and
 * growing change the scroll position. Each test gets a new column 260 high. line() makes entries
 * that log their number in `drawn` and name their sprite after it, so that placeOf() can find that
 * sprite among the children of the content.
 */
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
    // Logging here also catches a line that is drawn and erased again before the test looks at the
    // children.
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

test('a new line removes the oldest and scrolls into view, unless the column keeps its position', () => {
  column.fill(lines(MAX));
  const { scrollBar } = column;
  if (!scrollBar) throw new Error('it does not scroll');
  scrollBar.scrollValue = 0;
  column.add(line(MAX), MAX, false);
  expect([scrollBar.scrollValue, placeOf(1)]).toEqual([0, 9]);
  column.add(line(MAX + 1), MAX);
  expect(placeOf(MAX + 1)).toBe(260 - 9 - 26);
});

test('lines keep their position on the stage when the column grows upwards', () => {
  column.fill(lines(MAX));
  const before = placeOf(MAX - 1) ?? 0;
  column.growUp(100);
  expect(placeOf(MAX - 1)).toBe(before + 100);
  column.growUp(-100);
  expect(placeOf(MAX - 1)).toBe(before);
});
