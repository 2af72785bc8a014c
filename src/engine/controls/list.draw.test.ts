/*
 * Exercises `List` on the real stage with simulated pointer events: which entries are rendered and
 * when, how cells are laid out and reused, and how taps and drags are handled. Frames advance only
 * when a test steps them, so pending renders and scrolling can be checked between steps. The tests
 * share one stage, which is emptied after each of them. Most use a list 100 × 200 with rows 40
 * high, so five rows fit exactly.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { sceneChanges } from '../sceneChanges';
import { Sprite } from '../sprite';
import { stage } from '../stage';
import { point, quickTap, tap } from '../testPointer';
import { Label } from '../text/label';
import { frames } from '../time';
import { Button } from './button';
import { List } from './list';

/** 100 × 40, with a label and a button. */
class Row extends Sprite {
  readonly words = this.addChild(new Label());
  /**
   * Covers the right part of the row, so a tap at x = 80 hits the button and one at x = 20 hits
   * the row itself.
   */
  readonly button = this.addChild(Object.assign(new Button(), { x: 60, width: 40, height: 40 }));

  constructor() {
    super();
    Object.assign(this, { width: 100, height: 40 });
  }
}

type Rows = List<string, Row>;

const entries = (count: number): string[] => Array.from({ length: count }, (_, i) => `entry ${i}`);

/** A vertically scrolling list that records which entries it renders. */
function rows(look: Partial<Rows> = {}): { list: Rows; drawn: number[] } {
  const drawn: number[] = [];
  const list: Rows = new List();
  // `look` comes last so that a test can replace the defaults.
  Object.assign(list, { width: 100, height: 200, vScrollBarSkin: '', template: () => new Row() }, look);
  list.renderHandler = (row, index) => {
    drawn.push(index);
    row.words.text = row.dataSource;
  };
  return { list: stage.addChild(list), drawn };
}

/** Renders pending cells and clears the record. */
function picture(drawn: number[]): void {
  frames.step(0);
  drawn.length = 0;
}

/**
 * Reading `cells` renders pending changes first, so this needs no frame step.
 */
const shown = (list: Rows): string[] => list.cells.map((row) => row.words.text);

/**
 * Leaves the pointer down, so the caller decides when to release it. From 180 to 80, the moves
 * arrive at 155, 130, 105 and 80, one per frame.
 */
function drag(fromY: number, toY: number, steps = 4): void {
  point('down', 50, fromY);
  for (let i = 1; i <= steps; i++) {
    frames.step(16);
    point('move', 50, fromY + ((toY - fromY) * i) / steps);
  }
}

beforeAll(async () => {
  frames.manual();
  await stage.start();
});
afterEach(() => {
  for (const child of [...stage.children]) child.destroy();
});

test('a long list uses few cells, and renders them only when their entry changes', () => {
  const { list, drawn } = rows();
  // Five rows fill the window, and a sixth is needed when the first and last are partly visible:
  // (200 + 40) / 40 = 6.
  expect(list.cells).toHaveLength(6);
  expect(list.cells[1]).toMatchObject({ visible: false, y: 40 });
  list.array = entries(10_000);
  list.array = entries(10_000);
  expect(drawn).toEqual([]);
  frames.step(16);
  // At offset 0 only five rows are in view; the sixth cell stays unused.
  expect(drawn).toEqual([0, 1, 2, 3, 4]);
  expect(list.scrollBar?.max).toBe(10_000 * 40 - 200);

  picture(drawn);
  const first = list.cellAt(3);
  if (list.scrollBar) list.scrollBar.scrollValue = 90;
  frames.step(16);
  // At offset 90 the window covers 90 to 290, which is entries 2 to 7. Entries 2 to 4 keep their
  // cells and aren't rendered again.
  expect(drawn).toEqual([5, 6, 7]);
  expect(list.cellAt(3)).toBe(first);
  expect(shown(list)).toEqual(entries(8).slice(2));
  // The target lies far beyond the range, so the scroll bar stops at its maximum.
  list.scrollTo(20_000);
  expect(shown(list).at(-1)).toBe('entry 9999');
  list.array = entries(3);
  expect(shown(list)).toEqual(entries(3));
  expect(list.childCount).toBe(6);
});

test('reading cells renders pending changes once, and later changes to the cells stay', () => {
  const { list, drawn } = rows();
  list.array = entries(3);
  expect(shown(list)).toEqual(entries(3));
  const [cell] = list.cells;
  if (cell) cell.words.text = 'marked';
  // Reading the cells has already removed the list from the pending set, so this frame must not
  // render again and overwrite the mark.
  frames.step(16);
  expect(drawn).toEqual([0, 1, 2]);
  expect(shown(list)[0]).toBe('marked');
  list.array = list.array.slice(0, 1);
  expect(shown(list)).toEqual(['entry 0']);
  expect(list.cellAt(1)).toBeUndefined();
});

test('a tap calls listeners of the control, then mouseHandler, then selectHandler, with cells up to date', () => {
  const { list, drawn } = rows({ selectEnable: true });
  const heard: string[] = [];
  list.array = entries(50);
  list.cellAt(1)?.button.on('click', heard, () => heard.push('button'));
  list.mouseHandler = ({ type, target }, index) =>
    type === 'click' && heard.push(`mouse ${index} ${target instanceof Button ? 'button' : 'cell'}`);
  list.selectHandler = (index) => {
    picture(drawn);
    heard.push(`select ${index} ${list.array[index]}`);
  };
  // y = 60 lies in the second row, which covers 40 to 80.
  tap(80, 60);
  expect(heard.splice(0)).toEqual(['button', 'mouse 1 button', 'select 1 entry 1']);
  // Entry 1 is already selected, so `selectHandler` isn't called again.
  tap(20, 60);
  expect(heard.splice(0)).toEqual(['mouse 1 cell']);

  list.selectedIndex = -1;
  list.selectedIndex = 0;
  // New data resets the selection to −1, so selecting 0 once more counts as a change. Setting −1
  // itself calls nothing.
  list.array = entries(50);
  list.selectedIndex = 0;
  expect(heard.splice(0)).toEqual(['select 0 entry 0', 'select 0 entry 0']);

  list.mouseHandler = () => {
    // Replacing the data during the click cancels the selection that would follow, because the
    // index may now mean another entry.
    list.array = entries(2);
  };
  tap(20, 60);
  expect([list.selectedIndex, ...heard]).toEqual([-1]);
});

test('cells take taps only if the list has a handler', () => {
  const { list } = rows();
  const below = stage.addChildAt(Object.assign(new Button(), { width: 100, height: 200 }), 0);
  let taps = 0;
  below.on('click', below, () => taps++);
  list.vScrollBarSkin = undefined;
  // Without the scroll bar and the row buttons, only the handler decides whether a tap stops at
  // the list. The first and third taps reach the button below, the second doesn't.
  for (const { button } of list.cells) button.destroy();
  list.array = entries(3);
  frames.step(16);
  tap(20, 20);
  list.mouseHandler = () => {};
  tap(20, 20);
  list.mouseHandler = undefined;
  tap(20, 20);
  expect(taps).toBe(2);
});

test('content scrolls after ten pixels, continues after the release and stops at its end, without a click', () => {
  const { list } = rows();
  let clicks = 0;
  list.array = entries(100);
  frames.step(16);
  list.mouseHandler = ({ type }) => type === 'click' && clicks++;
  const at = () => Math.round(list.scrollBar?.scrollValue ?? Number.NaN);

  // Nine pixels are still a tap, so the row gets its click.
  drag(150, 141);
  point('up', 50, 141);
  expect([at(), clicks]).toEqual([0, 1]);

  drag(180, 140, 1);
  point('move', 50, 80);
  // The move that starts the scrolling doesn't shift the content itself: only the way from 140 to
  // 80 counts.
  expect(at()).toBe(60);
  // A rest before the release prevents gliding, so the offset stays at 60.
  frames.step(200);
  point('up', 50, 80);
  frames.step(16);
  expect([at(), clicks]).toEqual([60, 1]);

  drag(180, 80);
  point('up', 50, 80);
  const released = at();
  for (let i = 0; i < 10; i++) frames.step(1000 / 60);
  const gliding = at();
  expect(gliding).toBeGreaterThan(released + 50);
  // Pressing stops the gliding content at once.
  point('down', 50, 100);
  frames.step(100);
  expect(at()).toBe(gliding);
  point('up', 50, 100);

  drag(20, 190);
  point('up', 50, 190);
  for (let i = 0; i < 25; i++) frames.step(16);
  expect([at(), list.scrollRect?.y]).toEqual([0, 0]);
});

test('an elastic list can be pulled past its end and returns', () => {
  const { list } = rows({ elastic: true });
  list.array = entries(20);
  drag(20, 190);
  const pulled = list.scrollRect?.y ?? 0;
  expect(pulled).toBeLessThan(-20);
  expect(pulled).toBeGreaterThanOrEqual(-50);
  // The pull shows only in `scrollRect`; the value of the scroll bar stays within its range.
  expect(list.scrollBar?.scrollValue).toBe(0);
  // The content stays pulled while the pointer is held, and returns within 13 × 16 = 208 ms of the
  // release.
  frames.step(200);
  expect(list.scrollRect?.y).toBe(pulled);
  point('up', 50, 190);
  for (let i = 0; i < 13; i++) frames.step(16);
  expect(list.scrollRect?.y).toBe(0);
});

// Steps include the gaps, but the size leaves out the last one: two columns with a gap of −10 take
// 2 × 90 + 10 = 190. A scrolling list gets an extra line, so three columns of two rows need (3 +
// 1) × 2 = 8 cells.
test.each<[string, Partial<List>, { cells: number; places: number[][]; size: number[] }]>([
  [
    'by its declared columns and rows',
    { repeatX: 2, repeatY: 3, spaceX: -10, spaceY: 5 },
    {
      cells: 6,
      places: [
        [0, 0],
        [90, 0],
        [0, 45],
      ],
      size: [190, 130],
    },
  ],
  [
    'by its size',
    { width: 250, height: 130 },
    {
      cells: 6,
      places: [
        [0, 0],
        [100, 0],
        [0, 40],
      ],
      size: [250, 130],
    },
  ],
  [
    'by its size, if more rows are declared',
    { repeatX: 1, repeatY: 17, width: 100, height: 80 },
    {
      cells: 2,
      places: [
        [0, 0],
        [0, 40],
      ],
      size: [100, 80],
    },
  ],
  [
    'column by column if it scrolls horizontally',
    { repeatX: 3, repeatY: 2, hScrollBarSkin: '' },
    {
      cells: 8,
      places: [
        [0, 0],
        [0, 40],
        [100, 0],
      ],
      size: [300, 80],
    },
  ],
])('a list lays out its cells %s', (_, look, { cells, places, size }) => {
  const list = stage.addChild(Object.assign(new List(), look, { template: () => new Row() }));
  // Before the first data, `cells` also contains the cells without an entry.
  expect(list.cells).toHaveLength(cells);
  expect([list.width, list.height]).toEqual(size);
  list.array = entries(100);
  expect(list.cells.slice(0, 3).map(({ x, y }) => [x, y])).toEqual(places);
});

test('cells are laid out again when the list gets another size or a scroll bar', () => {
  const list = stage.addChild(Object.assign(new List(), { width: 200, height: 80, template: () => new Row() }));
  list.array = entries(9);
  expect(list.cells).toHaveLength(4);
  list.width = 300;
  expect([list.cells.length, list.cellAt(2).x, list.cellAt(3).y]).toEqual([6, 200, 40]);
  list.vScrollBarSkin = '';
  list.scrollTo(8);
  // Entry 8 is in the third line, at 80, but three lines of 40 in a window of 80 scroll by 40 at
  // most. Lines two and three are then visible.
  expect(list.cells.map(({ y }: Sprite) => y)).toEqual([40, 40, 40, 80, 80, 80]);
});

test('later cells are above earlier ones, also after scrolling', () => {
  const { list } = rows({ spaceY: -10 });
  list.array = entries(50);
  // Goes forwards and back, so that reused cells have to change their order among the children.
  // With a gap of −10 the rows overlap, which makes this order visible.
  for (const place of [0, 95, 400, 30]) {
    Object.assign(list.scrollBar ?? {}, { scrollValue: place });
    const { cells } = list;
    expect(cells.map((cell) => list.childIndex(cell))).toEqual(cells.map((_, i) => i));
  }
});

test('after a row is removed, a double tap does not hit the row that moved into its place', () => {
  const { list } = rows();
  let data = entries(4);
  const removed: string[] = [];
  list.mouseHandler = ({ type }, index) => {
    if (type !== 'click') return;
    removed.push(data[index] ?? '');
    data = data.filter((_, i) => i !== index);
    list.array = data;
  };
  list.array = data;
  const touch = () => quickTap(20, 60);
  const rest = () => {
    for (let i = 0; i < 25; i++) frames.step(16);
  };
  rest();
  touch();
  touch();
  // Rendering the moved row doesn't make it tappable yet; the 400 ms of `rest` do.
  frames.step(16);
  touch();
  expect(removed).toEqual(['entry 1']);
  rest();
  touch();
  expect(removed).toEqual(['entry 1', 'entry 2']);
});

test('a row that is rendered again with the same entry takes quick taps', () => {
  const { list } = rows();
  let count = 0;
  list.mouseHandler = ({ type }) => {
    // Every text is new but the number of entries stays the same, so the list treats each row as
    // the same entry and doesn't block it.
    if (type === 'click') list.array = entries(4).map((text) => `${text}, ${++count}`);
  };
  list.array = entries(4);
  frames.step(16);
  // Drops changes recorded during the setup, which could otherwise block the first tap.
  sceneChanges.clear();
  for (let i = 0; i < 3; i++) {
    quickTap(20, 60);
    frames.step(16);
  }
  // Each accepted tap counts four entries, so 12 means that all three taps arrived.
  expect(count).toBe(12);
});
