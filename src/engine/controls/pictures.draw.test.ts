/*
 * Renders image controls at the top left of a real stage and reads single pixels back, so each
 * check depends on which coloured band lies at a given x. Most pictures are loaded before the
 * tests, which gives the controls their texture as soon as the skin is set. Each test leaves its
 * controls on the shared stage, and they are destroyed before the next one.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { loader } from '../loader';
import type { Sprite } from '../sprite';
import { stage } from '../stage';
import { pixelOf, serveFiles, testPicture } from '../testFiles';
import { point } from '../testPointer';
import { frames } from '../time';
import { Button } from './button';
import { Clip } from './clip';
import { FontClip } from './fontclip';
import { Image } from './image';
import { ProgressBar } from './progress';

const red = '255,0,0';
const lime = '0,255,0';
const blue = '0,0,255';
const none = '0,0,0';

/** An image with three horizontal bands. */
function upright(width: number, height: number, ...colours: string[]): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  // Swaps x and y, so bands that run from left to right in the source are stacked from top to
  // bottom.
  pen?.transform(0, 1, 1, 0, 0, 0);
  pen?.drawImage(testPicture(height, width, ...colours), 0, 0);
  return canvas;
}

beforeAll(async () => {
  frames.manual();
  await stage.start();
  serveFiles({
    'res/bands.png': testPicture(30, 10, 'red', 'lime', 'blue'),
    'res/states.png': upright(10, 30, 'red', 'lime', 'blue'),
    'res/bar.png': testPicture(100, 10, 'blue'),
    'res/bar_bar.png': testPicture(100, 10, 'red', 'lime'),
    'res/late.png': testPicture(10, 10, 'red'),
  });
  // The late picture is left out on purpose, because the first test needs one that still has to
  // load.
  const urls = ['res/bands.png', 'res/states.png', 'res/bar.png', 'res/bar_bar.png'];
  await new Promise<void>((done) => loader.load(urls, { done }));
});
afterEach(() => {
  for (const child of [...stage.children]) child.destroy();
});

const show = <T extends Sprite>(node: T, look: Partial<T>): T => stage.addChild(Object.assign(node, look));

/** The colours at the top edge of the stage. */
function colours(...places: number[]): string[] {
  // Property changes reach the canvas only with a frame, so one is stepped before the pixels are
  // read.
  frames.step(16);
  return places.map((x) => pixelOf(stage.canvas, x, 3));
}

test('only the latest skin is shown and sends events', async () => {
  const icon = show(new Image(), {});
  const events: string[] = [];
  for (const type of ['loaded', 'failed']) icon.on(type, icon, (path: string) => events.push(`${type} ${path}`));
  icon.skin = 'res/missing.png';
  icon.skin = 'res/late.png';
  icon.skin = 'res/bands.png';
  // The size is known at once because the picture is cached, but its event waits for a microtask.
  expect([icon.width, icon.height, events.length]).toEqual([30, 10, 0]);
  // Once the replaced picture has loaded too, an event from it would show up in the list below.
  await expect.poll(() => loader.texture('res/late.png')).toBeDefined();
  await expect.poll(() => events).toEqual(['loaded res/bands.png']);
  expect(icon.skin).toBe('res/bands.png');
  icon.skin = 'res/missing.png';
  expect(icon.width).toBe(0);
  await expect.poll(() => events.at(-1)).toBe('failed res/missing.png');
});

test('nine-slice borders keep their size while there is room, then shrink in proportion', () => {
  // The side borders are 10 wide each, so the lime middle is stretched from 10 to 90.
  const frame = show(new Image(), { skin: 'res/bands.png', sizeGrid: '0,10,0,10', width: 100 });
  expect(colours(5, 15, 85, 95, 105)).toEqual([red, lime, lime, blue, none]);
  // Two borders of 10 don't fit into 10, so each shrinks to 5.
  frame.width = 10;
  expect(colours(2, 7, 12)).toEqual([red, blue, none]);
  frame.width = 0;
  expect(colours(0)).toEqual([none]);
});

test('a clip shows one frame, and nothing for an index outside', () => {
  const mark = show(new Clip(), { index: 2, skin: 'res/bands.png', clipX: 3 });
  expect([mark.width, mark.height, ...colours(5, 15)]).toEqual([10, 10, blue, none]);
  mark.index = 1;
  expect(colours(5)).toEqual([lime]);
  // The valid indices are 0 to 2, so these are the nearest ones outside at either end.
  for (const index of [3, -1]) {
    mark.index = index;
    expect(colours(5)).toEqual([none]);
  }
});

test('characters missing in the sheet are omitted', () => {
  // Each character of the sheet has a cell of 10: "0" is red, "+" lime and "5" blue. The "x" takes
  // no space, so the width is 20.
  const power = show(new FontClip(), { skin: 'res/bands.png', sheet: '0+5', value: 'x50' });
  expect([power.width, ...colours(5, 15, 25)]).toEqual([20, blue, red, none]);
  // Three characters of 10 with two gaps of -2 are 26 wide. Aligned right in 100, they start at
  // 74, between the first two places checked.
  Object.assign(power, { spaceX: -2, value: 555n, width: 100, align: 'right' });
  expect(colours(72, 75, 95)).toEqual([none, blue, blue]);
  power.width = undefined;
  power.value = '';
  expect([power.width, power.height]).toEqual([0, 0]);
});

test('the fill of a progress bar is cut off, not squeezed', () => {
  const bar = show(new ProgressBar(), { skin: 'res/bar.png', value: 0.3 });
  // The fill ends at 30. If it were squeezed, its lime half would start at 15 and show at 25.
  expect(colours(25, 35)).toEqual([red, blue]);
  bar.value = 7;
  expect([bar.value, ...colours(45, 55, 95)]).toEqual([1, red, lime, lime]);
});

test('a button shows its last image while it is pressed', () => {
  const button = show(new Button(), { skin: 'res/states.png', stateNum: 3 });
  expect([button.height, ...colours(5)]).toEqual([10, red]);
  point('down', 5, 5);
  expect(colours(5)).toEqual([blue]);
  // The pointer leaves the button while still down, which is enough to end the pressed look.
  point('move', 50, 50);
  expect(colours(5)).toEqual([red]);
  point('up', 50, 50);
});
