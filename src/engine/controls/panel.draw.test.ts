/*
 * Drags panels and a label on a real stage with simulated pointer events and compares their scroll
 * positions with exact numbers. The stage is started once and shared, so each test builds its own
 * tree, which is destroyed afterwards. Frames are stepped by hand where a result depends on time.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import type { Sprite } from '../sprite';
import { stage } from '../stage';
import { point } from '../testPointer';
import { Label } from '../text/label';
import { frames } from '../time';
import { Box } from './boxes';
import { Panel } from './panel';

beforeAll(async () => {
  frames.manual();
  await stage.start();
});
afterEach(() => {
  for (const child of [...stage.children]) child.destroy();
});

function panel(parent: Sprite, look: Partial<Panel>, content: Partial<Box>): Panel {
  const made = parent.addChild(Object.assign(new Panel(), { width: 200, height: 200 }, look));
  made.addChild(Object.assign(new Box(), content));
  return made;
}

function swipe(x: number, y: number, toX: number, toY: number): void {
  point('down', x, y);
  // The expected positions count only the part of a swipe after this midpoint: a drag of 100
  // scrolls by 50.
  point('move', (x + toX) / 2, (y + toY) / 2);
  point('move', toX, toY);
  point('up', toX, toY);
}

test('the scroll range is always up to date, and the position survives rebuilt content', () => {
  const chat = panel(stage, { vScrollBarSkin: '' }, { height: 100 });
  const [content] = chat.children;
  const bar = chat.scrollBar;
  if (!content || !bar) throw new Error('no bar');
  expect(bar.max).toBe(0);
  content.height = 1000;
  bar.scrollValue = bar.max;
  expect(bar.scrollValue).toBe(800);
  chat.height = 300;
  // The range shrinks from 800 to 700, and the stored 800 is clamped when it is read.
  expect([bar.max, bar.scrollValue]).toEqual([700, 700]);
  // Hidden children don't count towards the length. Reading clamps without changing the stored
  // position, so it comes back with the content.
  content.visible = false;
  expect(bar.max).toBe(0);
  content.visible = true;
  expect(bar.scrollValue).toBe(700);
  expect(content.toStage(0, 0).y).toBe(-700);
  content.height = 400;
  frames.step(16);
  expect(content.toStage(0, 0).y).toBe(-100);
});

test('the drag direction selects between nested horizontal and vertical panels', () => {
  const outer = panel(stage, { vScrollBarSkin: '' }, { height: 1000 });
  const inner = panel(outer, { hScrollBarSkin: '', height: 100 }, { width: 500, height: 100 });
  const places = () => [inner.scrollBar?.scrollValue, outer.scrollBar?.scrollValue];
  swipe(150, 50, 50, 40);
  expect(places()).toEqual([50, 0]);
  swipe(150, 90, 140, 10);
  expect(places()).toEqual([50, 40]);
  const [content] = inner.children;
  // Content as wide as its panel leaves no range, so the earlier 50 reads as 0 and the next swipe
  // moves only the outer panel, from 40 to 60.
  if (content) content.width = 200;
  swipe(150, 50, 130, 10);
  expect(places()).toEqual([0, 60]);
});

test('a scrolling panel can also be dragged by its empty parts', () => {
  const still = panel(stage, {}, { width: 200, height: 1000 });
  swipe(100, 150, 100, 50);
  // Without a skin there is no scroller, so the panel doesn't catch the pointer.
  expect([still.scrollBar, still.toStage(0, 0).y]).toEqual([undefined, 0]);
  still.vScrollBarSkin = '';
  for (const place of [50, 100, 150]) {
    swipe(100, 150, 100, 50);
    expect(still.scrollBar?.scrollValue).toBe(place);
    frames.step(1000);
  }
});

test('long text can be dragged inside its label', () => {
  const rules = stage.addChild(new Label());
  Object.assign(rules, { width: 200, height: 100, fontSize: 20, wordWrap: true, overflow: 'scroll' });
  rules.text = '一行\n'.repeat(10);
  swipe(50, 90, 50, 10);
  expect(rules.scrollRect).toMatchObject({ y: 40, height: 100 });
  // Ten line breaks make eleven lines, the last one empty.
  expect(rules.textHeight).toBe(11 * 24);
  rules.text = '短';
  expect(rules.scrollRect).toMatchObject({ y: 0 });
});
