/*
 * Starts real stages on page elements of a chosen size and checks the canvas by its position and
 * its pixels. Most tests switch frames to manual after the start, so that time passes only through
 * `frames.step` and a picture can be read right after it was drawn. Mocks force the rare cases: no
 * WebGL, textures that aren't ready, a failing draw and a hidden page.
 */
import { RenderTexture } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { Quads } from './quads';
import { Sprite } from './sprite';
import { Stage } from './stage';
import { pixelOf } from './testFiles';
import { Label } from './text/label';
import { textureMemory } from './textureMemory';
import { frames } from './time';

afterEach(() => {
  // The last test lets frames run by themselves; without this they would go on after it.
  frames.manual();
  vi.restoreAllMocks();
  document.body.replaceChildren();
});

function page(width: number, height: number): HTMLElement {
  const parent = document.createElement('div');
  parent.style.cssText = `position: relative; width: ${width}px; height: ${height}px`;
  document.body.append(parent);
  return parent;
}

// The stage keeps its proportions, fits the tighter side and splits the rest evenly: (1000 - 667)
// / 2 = 166.5 above it, or (1000 - 375) / 2 = 312.5 beside it.
test.each([
  [375, 1000, { left: 0, top: 166.5, width: 375, height: 667 }],
  [1000, 667, { left: 312.5, top: 0, width: 375, height: 667 }],
])('on a page of %i × %i the whole stage is visible and centred', async (width, height, place) => {
  const stage = new Stage();
  const parent = page(width, height);
  await stage.start({ parent });
  const { left, top } = parent.getBoundingClientRect();
  const shown = stage.canvas.getBoundingClientRect();
  expect({ left: shown.left - left, top: shown.top - top, width: shown.width, height: shown.height }).toEqual(place);
});

test('without WebGL the stage uses the 2D canvas', async () => {
  // Taken before the spy is installed; otherwise the replacement would call itself.
  const { getContext } = HTMLCanvasElement.prototype;
  const onlyPlain = function (this: HTMLCanvasElement, kind: string, options?: unknown) {
    return kind === '2d' ? Reflect.apply(getContext, this, [kind, options]) : null;
  };
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockImplementation(onlyPlain);
  const stage = new Stage();
  await stage.start();
  // A canvas keeps the type of its first context and returns null for others, so this would fail
  // if the stage had obtained one of another type.
  expect(stage.canvas.getContext('2d')).not.toBeNull();
});

test('a picture of a removed node fades out, and then its memory is free', async () => {
  const stage = new Stage();
  await stage.start({ parent: page(75, 133) });
  const window = new Sprite();
  Object.assign(window, { x: 100, y: 100 });
  window.draw.rect(0, 0, 300, 300, '#ffffff');
  // Advances one frame and returns the red part of a pixel inside the white square: 255 when fully
  // shown, 0 when only the background is left.
  const brightness = (ms: number) => {
    frames.step(ms);
    return Number(pixelOf(stage.canvas, 20, 20).split(',')[0]);
  };
  frames.manual();
  stage.addChild(new Sprite()).addChild(window);
  // No frame has drawn the window yet, so there is no picture of it to fade and the pixel must
  // stay dark.
  stage.fadeOut(window, 100);
  window.removeSelf();
  expect(brightness(16), 'a node that was never seen').toBe(0);
  stage.children[0]?.addChild(window);
  expect(brightness(16)).toBe(255);
  const freed = vi.spyOn(RenderTexture.prototype, 'destroy');
  stage.fadeOut(window, 100);
  // The fading picture has to outlast the node it shows, even though the node is destroyed before
  // the next frame.
  window.destroy();
  // The steps add up: after 50 of 100 ms about half of the white is left, and after 110 ms the
  // fade is over and its texture must have been destroyed exactly once.
  const [half, gone] = [brightness(50), brightness(60)];
  expect(half).toBeGreaterThan(100);
  expect(half).toBeLessThan(160);
  expect([gone, freed.mock.calls]).toEqual([0, [[true]]]);
});

test('a resized stage is rendered at once, because its canvas is blank until then', async () => {
  const stage = new Stage();
  const parent = page(75, 133);
  await stage.start({ parent });
  frames.manual();
  stage.addChild(new Sprite()).draw.rect(0, 0, 750, 1334, '#ffffff');
  frames.step(16);
  // Set only after a first normal frame. From here on textures report that they aren't ready, and
  // the resized canvas must be filled regardless.
  vi.spyOn(textureMemory, 'isReady').mockReturnValue(false);
  parent.style.width = '60px';
  dispatchEvent(new Event('resize'));
  frames.step(16);
  expect(pixelOf(stage.canvas, 20, 20)).toBe('255,255,255');
});

test.each(['built', 'drawn'])('an error while a clipped, grey node is %s affects only one frame', async (phase) => {
  const stage = new Stage();
  await stage.start({ parent: page(75, 133) });
  frames.manual();
  const layer = stage.addChild(new Sprite());
  const list = layer.addChild(new Sprite());
  Object.assign(list, { gray: true, scrollRect: { x: 0, y: 0, width: 200, height: 200 } });
  // One label is inside the clipped, grey list and one beside it, so clipping or grey left over
  // from the aborted frame would change the second label too.
  for (const [parent, x] of [[list, 0] as const, [layer, 300] as const])
    parent.addChild(Object.assign(new Label(), { text: '█', fontSize: 400, color: '#ff0000', x }));
  const picture = () => {
    // Reads the canvas in the same task as the drawing, because a WebGL canvas may be cleared once
    // the browser has shown it.
    frames.step(16);
    return stage.canvas.toDataURL();
  };
  const before = picture();
  const fail = () => {
    throw new Error('broken');
  };
  vi.spyOn(console, 'error').mockReturnValue();
  if (phase === 'built') vi.spyOn(Quads.prototype, 'build').mockImplementationOnce(fail);
  else
    vi.spyOn(stage.canvas.getContext('webgl2') as WebGL2RenderingContext, 'drawElements').mockImplementationOnce(fail);
  // An empty sprite changes the scene but not its look, so the frame after the failed one must
  // equal the first picture exactly.
  layer.addChild(new Sprite());
  expect(picture()).not.toBe(before);
  expect(picture()).toBe(before);
});

test('no frames run while the page is hidden, and engine time continues afterwards', async () => {
  const isHidden = vi.spyOn(document, 'hidden', 'get');
  const turn = (hidden: boolean) => {
    isHidden.mockReturnValue(hidden);
    // Replacing the getter fires no event, so the change is announced by hand.
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));
  await new Stage().start();
  frames.automatic();
  await vi.waitUntil(() => frames.time > 0, 30_000);
  turn(true);
  const before = frames.time;
  await wait(300);
  expect(frames.time).toBe(before);
  const lengths: number[] = [];
  // Added while the page is still hidden, so that the first frame after the return is recorded.
  // Its length must be 0, which keeps the 300 ms pause out of engine time.
  frames.add('lists', (ms) => lengths.push(ms));
  turn(false);
  await vi.waitUntil(() => lengths.length > 0, 30_000);
  expect(lengths[0]).toBe(0);
});
