/*
 * Compares what the WebGL and the canvas renderer really draw, by reading pixels back from the
 * stage. Both stages start once and serve all tests, so their children are destroyed after each
 * test. Time is manual: changes to nodes become visible when `coloursAt` steps a frame.
 */
import { CanvasSource, Texture as PixiTexture, Rectangle } from 'pixi.js';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Image } from './controls/image';
import { loader } from './loader';
import { Sprite } from './sprite';
import { Stage } from './stage';
import { serveFiles, testPicture } from './testFiles';
import { Texture } from './textures';
import { frames } from './time';

const stages = { webgl: new Stage(), canvas: new Stage() };

beforeAll(async () => {
  frames.manual();
  for (const renderer of ['webgl', 'canvas'] as const) await stages[renderer].start({ renderer });
});
afterEach(() => {
  // The children are copied first, so that the loop still reaches all of them if destroying one
  // changes the list.
  for (const stage of Object.values(stages)) for (const child of [...stage.children]) child.destroy();
});

/** The colours of stage points as "r,g,b". */
function coloursAt(stage: Stage, ...points: [x: number, y: number][]): string[] {
  // The canvas is copied right after the frame, in the same task, because a WebGL canvas may lose
  // its content once the browser has shown it.
  frames.step(16);
  const copy = document.createElement('canvas');
  copy.width = stage.width;
  copy.height = stage.height;
  const context = copy.getContext('2d', { willReadFrequently: true });
  // Scaling to the stage size keeps the points in stage units, whatever the resolution of the
  // canvas.
  context?.drawImage(stage.canvas, 0, 0, stage.width, stage.height);
  return points.map(([x, y]) => [...(context?.getImageData(x, y, 1, 1).data ?? [])].slice(0, 3).join());
}

const square = (colour: string, x = 0, y = 0, size = 100): Sprite => {
  const node = new Sprite();
  node.draw.rect(0, 0, size, size, colour);
  return Object.assign(node, { x, y });
};

test.each(['webgl', 'canvas'] as const)('nodes are drawn correctly by %s', (renderer) => {
  const stage = stages[renderer];

  const grey = stage.addChild(square('#ff0000'));
  grey.gray = true;
  grey.addChild(square('#0000ff', 50)).disabled = true;
  // Red becomes 255 × 0.3086 ≈ 79 and blue 255 × 0.082 ≈ 21. The weights of the grey matrix add up
  // to 1, so the disabled child inside the grey parent isn't changed by a second pass.
  expect(coloursAt(stage, [25, 50], [75, 50])).toEqual(['79,79,79', '21,21,21']);
  grey.gray = false;
  expect(coloursAt(stage, [25, 50], [75, 50])).toEqual(['255,0,0', '21,21,21']);

  const window = stage.addChild(new Sprite());
  window.y = 200;
  const strip = window.addChild(square('#00ff00'));
  strip.addChild(square('#0000ff', 100));
  window.scrollRect = { x: 50, y: 0, width: 100, height: 40 };
  // The content moves left by 50: green shows from x 0 to 50 and blue from 50 to 100. The last two
  // points lie right of and below the clipped area.
  expect(coloursAt(stage, [25, 220], [75, 220], [110, 220], [25, 250])).toEqual([
    '0,255,0',
    '0,0,255',
    '0,0,0',
    '0,0,0',
  ]);

  const game = stage.addChild(square('#ffffff', 0, 400, 200));
  const veil = game.addChild(new Sprite());
  const dark = veil.addChild(square('#000000', 0, 0, 200));
  const hole = dark.addChild(square('#ff0000', 50, 50, 50));
  hole.blendMode = 'destination-out';
  // Without a bitmap of its own, the hole erases everything drawn below it, even the white square.
  // With `cacheAs` it only cuts through the veil.
  expect(coloursAt(stage, [75, 475], [25, 475])).toEqual(['0,0,0', '0,0,0']);
  veil.cacheAs = 'bitmap';
  expect(coloursAt(stage, [75, 475], [25, 475])).toEqual(['255,255,255', '0,0,0']);
  hole.x = 0;
  veil.alpha = 0.4;
  // The moved hole shows that the bitmap is redrawn. Black with an alpha of 0.4 over white gives
  // 255 × 0.6 = 153.
  expect(coloursAt(stage, [75, 475], [25, 475])).toEqual(['153,153,153', '255,255,255']);
});

test.each(['webgl', 'canvas'] as const)('drawings by %s accumulate below the children', (renderer) => {
  const stage = stages[renderer];
  const source = new CanvasSource({ resource: testPicture(40, 20, '#ff0000', '#00ff00') });
  // An image of 60 × 20 whose right third was trimmed.
  const trim = new Rectangle(0, 0, 40, 20);
  const frame = new Rectangle(0, 0, 40, 20);
  const picture = new Texture('a.png', new PixiTexture({ source, frame, trim, orig: new Rectangle(0, 0, 60, 20) }));

  const node = stage.addChild(new Sprite());
  node.addChild(square('#0000ff', 90, 90, 10));
  // Angles run clockwise from the right, so 90 to 180 is the lower left quarter. The second sector
  // spans 361 degrees and must appear as a full circle. The blue child stays on top although it
  // was added before the drawing.
  node.draw.sector(100, 100, 80, 90, 180, '#ffffff').sector(100, 100, 40, 90, 451, '#808080');
  expect(coloursAt(stage, [60, 140], [140, 140], [60, 60], [120, 80], [95, 95])).toEqual([
    ...['255,255,255', '0,0,0', '0,0,0', '128,128,128', '0,0,255'],
  ]);
  // The area starts at the green half, 20 pixels in, and is 30 wide: green fills x 300 to 320, and
  // the remaining 10 fall into the trimmed part.
  node.draw.clear().picture(picture, 200, 0).pictureArea(picture, { x: 20, y: 0, width: 30, height: 20 }, 300, 0);
  expect(coloursAt(stage, [60, 140], [210, 10], [230, 10], [250, 10], [310, 10], [325, 10])).toEqual([
    ...['0,0,0', '255,0,0', '0,255,0', '0,0,0', '0,255,0', '0,0,0'],
  ]);
});

test.each(['webgl', 'canvas'] as const)('the slices of a stretched image have no gaps by %s', async (renderer) => {
  serveFiles({ 'frame.png': testPicture(30, 30, 'white') });
  await new Promise<void>((done) => loader.load('frame.png', { done }));
  // Fractional positions put the slice edges between pixels, where a gap would let the black
  // background through. The diagonal below crosses the edges near 20.3 and 81.
  const look = { skin: 'frame.png', sizeGrid: '10,10,10,10', x: 10.3, y: 10.3, width: 100.4, height: 80.7 };
  stages[renderer].addChild(Object.assign(new Image(), look));
  const line = Array.from({ length: 70 }, (_, i): [number, number] => [15 + i, 15 + i]);
  expect(new Set(coloursAt(stages[renderer], ...line))).toEqual(new Set(['255,255,255']));
});
