/*
 * Exercises tabs, view stacks, combo boxes and text fields in a real browser, on one shared stage
 * that is started once and emptied after each test. Controls are put on it with `show`, then
 * driven by taps, by property changes or, for text, by keyboard and input-method events. Frames
 * are stepped by hand, so checks that depend on a frame come after `frames.step`. Listeners
 * collect events in arrays, so an unwanted event fails a test just as a missing one does.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { Sprite } from '../sprite';
import { stage } from '../stage';
import { tap } from '../testPointer';
import { frames } from '../time';
import { ComboBox } from './combobox';
import { TextInput } from './input';
import { List } from './list';
import { Tab } from './tab';
import { ViewStack } from './viewstack';

beforeAll(async () => {
  frames.manual();
  await stage.start();
});
afterEach(() => {
  // Iterates over a copy, because destroying a child takes it out of `stage.children`.
  for (const child of [...stage.children]) child.destroy();
});

const show = <T extends Sprite>(node: T, look: Partial<T>): T => stage.addChild(Object.assign(node, look));

/** Collects the indexes of all `change` events. */
function changesOf(control: Sprite): number[] {
  const changes: number[] = [];
  // The array is also the caller that `on` expects. It is returned empty and fills as events
  // arrive.
  control.on('change', changes, (index: number) => changes.push(index));
  return changes;
}

test('tabs send change only when the index changes, by tap or code', () => {
  const tab = show(new Tab(), { labels: '世界,部落,公告', labelSize: 20, space: 10 });
  const changes = changesOf(tab);
  tap(60, 10);
  tap(60, 10);
  tab.selectedIndex = 2;
  tab.selectedIndex = 2;
  tab.setIndexSilently(0);
  // The silent change moved the index to 0, so 2 is a change again. With two labels left, index 2
  // is then cut to 1, which sends the last event.
  tab.selectedIndex = 2;
  tab.labels = '世界,部落';
  expect([changes, tab.selectedIndex, tab.childCount]).toEqual([[1, 2, 2, 1], 1, 2]);
});

test('a view stack shows one page at a time', () => {
  // The index is set before there are any pages, so pages added later must follow it too.
  const pages = show(new ViewStack(), { selectedIndex: 1 });
  for (const name of ['item0', 'item1', 'frame']) pages.addChild(Object.assign(new Sprite(), { name }));
  const seen = () => pages.children.filter(({ visible }) => visible).map(({ name }) => name);
  expect(seen()).toEqual(['item1', 'frame']);
  pages.selectedIndex = -1;
  expect(seen()).toEqual(['frame']);
});

test('a combo box opens its list above everything, and closes it on a selection or a press elsewhere', () => {
  const box = show(new ComboBox(), { width: 100, height: 40, labels: '全部,攻,防,速,血', visibleNum: 3, itemSize: 20 });
  // Covers the stage below the box, so the list gets the tap only if it lies above this sprite.
  const above = show(new Sprite(), { width: 750, height: 1334, mouseEnabled: true, y: 40 });
  const changes = changesOf(box);
  const list = () => stage.children.at(-1)?.children.find((child) => child instanceof List);
  expect(box.label).toBe('全部');
  tap(50, 20);
  frames.step(16);
  // Rows are twice the font size, so three visible rows of 40 give 120, although there are five
  // options.
  expect([list()?.cells.length, list()?.height]).toEqual([3, 120]);
  // The list starts at the box's bottom edge, 40, with 8 of padding. 68 - 8 = 60 falls into the
  // second row, 40 to 80, which is index 1.
  tap(50, 40 + 68);
  expect([changes, box.label, stage.children.at(-1)]).toEqual([[1], '攻', above]);
  tap(50, 20);
  tap(600, 600);
  expect([changes.length, stage.children.at(-1)]).toEqual([1, above]);
  // If the second press closed the list, the click after it would open a new one.
  tap(50, 20);
  tap(50, 20);
  expect(stage.children.at(-1)).toBe(above);
});

/** Types pinyin and replaces it by the characters, as an input method does. Without characters it stays composed. */
async function compose(steps: string[], text?: string): Promise<void> {
  for (const part of steps)
    await cdp().send('Input.imeSetComposition', { text: part, selectionStart: part.length, selectionEnd: part.length });
  if (text) await cdp().send('Input.insertText', { text });
}

test('text is typed through the HTML input, and composed text arrives when it is complete', async () => {
  const input = show(new TextInput(), { width: 300, height: 40, fontSize: 20, maxChars: 6 });
  const changes: string[] = [];
  input.on('input', changes, () => changes.push(input.text));
  tap(100, 20);
  expect(input.focused).toBe(true);
  await compose(['l', 'lo', 'long'], '龙');
  await userEvent.keyboard('a1');
  expect(changes).toEqual(['龙', '龙a', '龙a1']);
  // Each dragon takes two UTF-16 units: 3 + 2 = 5 fits into 6, but 7 doesn't, and half a character
  // must not remain.
  await compose([], '🐉🐉');
  expect(input.text).toBe('龙a1🐉');
  input.text = '3';
  input.restrict = '0-9';
  changes.length = 0;
  await userEvent.keyboard('x7');
  expect([changes, input.text]).toEqual([['37'], '37']);
  input.disabled = true;
  frames.step(16);
  expect([input.focused, document.querySelector('input')]).toEqual([false, null]);
  input.disabled = false;
  // With the digits-only rule still set, the composed letters below would be rejected.
  input.restrict = undefined;
  input.focus();
  await compose(['long']);
  tap(600, 600);
  expect([input.focused, input.text]).toEqual([false, '37long']);
});

test('a field that something covers closes', () => {
  const input = show(new TextInput(), { width: 300, height: 40 });
  input.focus();
  frames.step(16);
  expect(input.focused).toBe(true);
  show(new Sprite(), { width: 750, height: 1334, mouseEnabled: true });
  frames.step(16);
  expect(input.focused).toBe(false);
});

test("with a phone's keyboard open, the stage keeps its scale and the field stays visible; Enter closes it", async () => {
  const input = show(new TextInput(), { y: 1200, width: 300, height: 40, fontSize: 20 });
  const entered = vi.fn();
  input.on('enter', entered, entered);
  // `toJSON` gives a plain object, whose values `toEqual` can compare.
  const place = () => stage.canvas.getBoundingClientRect().toJSON();
  const before = place();
  tap(100, 1220);
  await page.viewport(750, 700);
  await vi.waitFor(() => expect(innerHeight).toBe(700), 30_000);
  frames.step(16);
  expect(place().height).toBe(before.height);
  const { bottom } = (document.querySelector('input') as Element).getBoundingClientRect();
  // At y 1200 the field would be below the shortened window, so the canvas has to move up without
  // shrinking.
  expect(bottom).toBeGreaterThan(600);
  expect(bottom).toBeLessThan(700);
  const next = show(new TextInput(), { y: 1250, width: 300, height: 40 });
  input.on('tab', next, next.focus);
  await userEvent.keyboard('{Tab}');
  frames.step(500);
  expect([next.focused, place().height]).toEqual([true, before.height]);
  input.focus();
  await compose(['long'], '龙');
  await userEvent.keyboard('{Enter}');
  expect([input.text, input.focused, entered.mock.calls.length]).toEqual(['龙', false, 1]);
  // The window size outlasts the test, so it is restored here, and the canvas must return to its
  // exact place.
  await page.viewport(750, 1334);
  await vi.waitFor(() => expect(innerHeight).toBe(1334), 30_000);
  frames.step(500);
  expect(place()).toEqual(before);
});
