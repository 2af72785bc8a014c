/*
 * Checks that tabs open and close their pages in the right order, and that countdowns show the
 * right texts. Pages write to the shared list `seen` when they are built and closed, which makes
 * the order visible. Countdowns run on a test clock that is moved by hand, and it is created in
 * the setup after the stage has started.
 */
import { beforeAll, expect, test } from 'vitest';
import { TimerManager } from '../core';
import { Label, layout, type Sprite, stage } from '../engine';
import { TestClock } from '../engine/testClock';
import { serveFiles } from '../engine/testFiles';
import { tap } from '../engine/testPointer';
import { countDown } from './countDown';
import { LayerManager } from './LayerManager';
import { Page } from './Page';
import { page, tab } from './parts';
import { Screen } from './Screen';

let clock: TestClock;

beforeAll(async () => {
  await stage.start();
  LayerManager.ins.init();
  serveFiles({});
  clock = new TestClock();
});

const seen: string[] = [];

class Leaf extends Page {
  constructor(
    host: Sprite,
    readonly name: string,
  ) {
    super(host);
  }
  protected initView(): void {
    seen.push(`+${this.name}`);
    this.show(new PlainUI());
  }
  protected override closing(): void {
    seen.push(`-${this.name}`);
  }
}

const PlainUI = layout({ type: 'View', props: { width: 100, height: 100 } });

const size = { width: 168, height: 100 } as const;
/**
 * The tabs are 100 high and the sheet starts at 75, so they overlap by 25. In that strip the
 * stacking order decides which of them is seen.
 */
class BookUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    tab('btn_a', 'A', 0, 0, size),
    tab('btn_b', 'B', 200, 0, size),
    { type: 'View', var: 'sheet', props: { y: 75, width: 750, height: 900 }, child: [page(0, 0, 750, 900)] },
    { type: 'Sprite', var: 'host' },
  ],
}) {}

class Book extends Screen<BookUI> {
  protected initView(): void {
    const { btn_a, btn_b, host } = this.show(new BookUI());
    // Pages are given as functions, so a page is created only when its tab is chosen.
    this.bindPages([btn_a, btn_b], [() => new Leaf(host, 'a'), () => new Leaf(host, 'b')]);
  }
}

test('tabs switch pages; the selected tab is in front of the page', () => {
  const book = new Book().open();
  const view = book.getView();
  const { btn_a, btn_b, sheet, host } = view;
  // The host is left out because it only holds the pages; the order of tabs and sheet is what
  // counts.
  const stack = () => view.children.filter((child) => child !== host);
  const turn = (control: Sprite) => {
    // Taps at a height of 30, above the sheet, so that a tab lying behind the sheet can be hit
    // too.
    tap(control.x + 80, control.y + 30);
    expect(host.children.filter(({ visible }) => visible)).toHaveLength(1);
  };
  expect(stack()).toEqual([btn_b, sheet, btn_a]);
  turn(btn_b);
  // Index 0 is the look of the selected tab, and 1 that of the other.
  expect([btn_a.index, btn_b.index]).toEqual([1, 0]);
  expect(stack()).toEqual([btn_a, sheet, btn_b]);
  // Tapping the selected tab again must change nothing, so `seen` has a single `+b`. The list also
  // shows that the old page closes before the new one is built.
  turn(btn_b);
  turn(btn_a);
  book.dispose();
  expect(seen).toEqual(['+a', '-a', '+b', '-b', '+a', '-a']);
});

/** Texts of a label at the start and after each second. */
function read(seconds: number, until: number, how?: Parameters<typeof countDown>[2]) {
  const label = new Label();
  countDown(label, until, how);
  return Array.from({ length: seconds + 1 }, (_, i) => {
    if (i > 0) clock.step(1000);
    return label.text;
  });
}

test("a countdown shows its last second before its final text, follows the server's clock, and ends once", () => {
  const words = (left: number) => `${left}s`;
  // Zero is shown for a whole second before the final text, so a count from 2 ends after three
  // steps.
  expect(read(4, 2, { words, over: 'over' })).toEqual(['2s', '1s', '0s', 'over', 'over']);
  expect(read(1, 3600)).toEqual(['01:00:00', '00:59:59']);
  expect(read(1, -1, { endless: 'always' })).toEqual(['always', 'always']);

  let ends = 0;
  const label = new Label();
  countDown(label, 9, { words, over: 'dropped by the next count' });
  // A number is the seconds left, while a bigint is a moment of the server's clock in
  // milliseconds, here 9 seconds ahead. Starting it on the same label ends the first count, whose
  // final text must never appear.
  countDown(label, TimerManager.getServerMillisecond() + 9000n, { words, over: () => ends++ });
  clock.step(7000);
  expect([label.text, ends]).toEqual(['2s', 0]);
  for (let i = 0; i < 5; i++) clock.step(1000);
  // With a function as `over`, the label keeps its last text, and the steps after the end must not
  // call the function again.
  expect([label.text, ends]).toEqual(['0s', 1]);
});
