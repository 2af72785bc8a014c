/*
 * Checks by the pixels of the stage's canvas that textures are loaded, unloaded, prepared in
 * advance and restored. Engine time moves only when a test steps it, while decoding takes real
 * time, so the tests look repeatedly until a picture appears, and each look runs another frame.
 * Spies on `postMessage` of workers count decodings, which tells a texture that was kept from one
 * that was decoded again. All tests share one stage and one loader.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Image } from './controls/image';
import { loader } from './loader';
import { picturesIn, picturesOn, prepare } from './prepare';
import { Sprite } from './sprite';
import { stage } from './stage';
import { pixelOf, serveFiles, testPicture } from './testFiles';
import { Label } from './text/label';
import { frames } from './time';

const red = '255,0,0';
const blue = '0,0,255';
const none = '0,0,0';

beforeAll(async () => {
  // Comes before the stage starts, so that no animation frame advances engine time between the
  // steps of a test.
  frames.manual();
  await stage.start();
  const frame = { x: 0, y: 0, w: 20, h: 20 };
  serveFiles({
    'res/atlas/a.atlas': { pictures: ['a.png'], frames: { 'red.png': frame, 'blue.png': { ...frame, x: 20 } } },
    'res/atlas/a.png': testPicture(40, 20, 'red', 'blue'),
    'unpack/b.png': testPicture(20, 20, 'blue'),
    'unpack/pale.png': testPicture(700, 800, '#ff804080', '#40ff8010'),
    'unpack/late.png': testPicture(20, 20, 'blue'),
    'res/atlas/c.atlas': { pictures: ['c.png'], scale: 0.72, frames: { 'wide.png': { x: 0, y: 0, w: 512, h: 20 } } },
    'res/atlas/c.png': testPicture(512, 20, 'red'),
  });
});

// Needed before each test, because the first one drops the atlas and its red picture from the
// loader.
beforeEach(() => new Promise<void>((done) => loader.load(['res/atlas/a.atlas', 'unpack/b.png'], { done })));

afterEach(() => {
  vi.restoreAllMocks();
  // Iterates over a copy, since destroying a node removes it from `stage.children`.
  for (const node of [...stage.children]) node.destroy();
});

/** Workers can start slowly on a busy machine. */
const TIMEOUT = { timeout: 50_000 };

const show = (skin: string, x: number): Image => stage.addChild(Object.assign(new Image(), { skin, x }));

function look(...places: number[]): string[] {
  frames.step(16);
  return places.map((x) => pixelOf(stage.canvas, x, 5));
}

/**
 * 80 seconds exceed the 60 that an unused texture stays, plus the 5 between cleanups. Short steps
 * let the cleanup run many times on the way.
 */
const minutePasses = () => {
  for (let second = 0; second < 80; second++) frames.step(1000);
};

test('visible textures stay loaded; unused ones are unloaded, and load again when they are shown', async () => {
  show('a/red.png', 0);
  const unseen = show('unpack/b.png', 50);
  expect(look(5, 55)).toEqual([red, blue]);
  // Leaves the red texture 10 more seconds, but each cleanup first renews `lastShown` of all
  // visible textures, so it must survive.
  loader.texture('a/red.png')?.unload();
  loader.dropAtlas('res/atlas/a.atlas');
  loader.drop('a/red.png');
  unseen.visible = false;
  const bitmaps = vi.spyOn(Worker.prototype, 'postMessage');
  minutePasses();
  expect(look(5, 55)).toEqual([red, none]);
  expect(bitmaps).not.toHaveBeenCalled();
  unseen.visible = true;
  await vi.waitFor(() => expect(look(5, 55)).toEqual([red, blue]), TIMEOUT);
  expect(bitmaps).toHaveBeenCalledTimes(1);
});

test('a transparent picture of several strips looks the same when it comes back', async () => {
  await new Promise<void>((done) => loader.load('unpack/pale.png', { done }));
  stage.addChild(new Sprite()).draw.rect(0, 0, 700, 800, '#204060');
  const pale = show('unpack/pale.png', 0);
  const lookAll = () => {
    frames.step(16);
    // The rows spread over the whole height to reach different strips. Each column has one colour,
    // hence the two distinct values below.
    return [5, 400, 795].flatMap((y) => [pixelOf(stage.canvas, 5, y), pixelOf(stage.canvas, 600, y)]);
  };
  const before = lookAll();
  expect(new Set(before).size).toBe(2);
  pale.visible = false;
  minutePasses();
  pale.visible = true;
  // Proves that the texture was really gone; otherwise the final comparison would show nothing
  // about decoding it again.
  expect(lookAll()).not.toEqual(before);
  await vi.waitFor(() => expect(lookAll()).toEqual(before), TIMEOUT);
});

test('textures still load after a worker has failed', async () => {
  const bitmaps = vi.spyOn(Worker.prototype, 'postMessage');
  const image = show('unpack/b.png', 0);
  for (const decodings of [1, 2]) {
    image.visible = false;
    minutePasses();
    image.visible = true;
    await vi.waitFor(() => expect(look(5)).toEqual([blue]), TIMEOUT);
    expect(bitmaps).toHaveBeenCalledTimes(decodings);
    const worker = bitmaps.mock.contexts.at(-1) as Worker;
    // `terminate` fires no event, so the error is dispatched by hand. The second round then has to
    // decode without this worker.
    worker.terminate();
    worker.dispatchEvent(new Event('error'));
  }
});

test('prepared textures are ready in the first frame that shows them', async () => {
  const expected = picturesIn({ type: 'Image', props: { skin: 'unpack/b.png' } });
  minutePasses();
  const bitmaps = vi.spyOn(Worker.prototype, 'postMessage');
  prepare(expected);
  await vi.waitFor(() => expect(expected.every((picture) => picture.isDecoded)).toBe(true), TIMEOUT);
  // Repeated calls keep moving `lastShown` to at least 50 seconds ago, so the texture outlives the
  // minute without being shown.
  for (let second = 0; second < 80; second++) {
    prepare(expected);
    frames.step(1000);
  }
  show('unpack/b.png', 0);
  expect(look(5)).toEqual([blue]);
  expect(bitmaps).toHaveBeenCalledTimes(1);
});

test('a texture far outside the screen does not delay a frame, and is ready when it moves in', async () => {
  minutePasses();
  show('a/red.png', 0);
  await vi.waitFor(() => expect(look(5)).toEqual([red]), TIMEOUT);
  const far = show('unpack/b.png', 5000);
  show('a/red.png', 50);
  // A single look suffices: if the frame waited for the picture at 5000, the previous one would
  // stay and 55 would not be red yet.
  expect(look(55)).toEqual([red]);
  const [texture] = picturesOn(far);
  await vi.waitFor(() => expect(texture?.isDecoded).toBe(true), TIMEOUT);
  far.x = 100;
  expect(look(105)).toEqual([blue]);
});

test('a late image fades in without blocking frames', async () => {
  show('unpack/late.png', 0);
  show('a/red.png', 50);
  const seen = new Set<string>();
  await vi.waitFor(() => {
    const [late = '', present] = look(5, 55);
    // Recorded before the expectations, because these throw on each attempt until the fade is
    // over.
    seen.add(late);
    expect(present).toBe(red);
    expect(late).toBe(blue);
  }, TIMEOUT);
  expect(seen.size).toBeGreaterThan(3);
});

test('an image is shown even if dividing and multiplying its width by the scale gives a rounding error', async () => {
  await new Promise<void>((done) => loader.load('res/atlas/c.atlas', { done }));
  // 512 / 0.72 is 711.11…, which is rounded, so multiplying it by 0.72 need not give exactly 512
  // again.
  show('c/wide.png', 0);
  await vi.waitFor(() => expect(look(5)).toEqual([red]), TIMEOUT);
});

test('all images, texts, filters and cutouts are restored after a context loss', async () => {
  show('unpack/b.png', 0);
  show('unpack/b.png', 50).gray = true;
  stage.addChild(Object.assign(new Label(), { text: '龙', fontSize: 60, color: '#ff0000', x: 100, y: -20 }));
  const veil = stage.addChild(Object.assign(new Sprite(), { x: 200, cacheAs: 'bitmap' as const }));
  veil.draw.rect(0, 0, 60, 20, '#ff0000');
  const hole = veil.addChild(new Sprite());
  hole.draw.rect(0, 0, 20, 20, '#ffffff');
  hole.blendMode = 'destination-out';
  // Every second pixel from 100 to 158 crosses the glyph; 210 lies in the cutout and 230 in the
  // rest of the veil.
  const places = [5, 55, ...Array.from({ length: 30 }, (_, i) => 100 + 2 * i), 210, 230];
  const before = look(...places);
  expect(new Set(before).size).toBeGreaterThan(3);

  // Fetched in advance, because a lost context returns null for its extensions.
  const context = stage.canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  // The timeout lets the other listeners of the event finish before the test goes on.
  const fired = (type: string) =>
    new Promise((next) => stage.canvas.addEventListener(type, () => setTimeout(next), { once: true }));
  const [lost, restored] = [fired('webglcontextlost'), fired('webglcontextrestored')];
  context?.loseContext();
  await lost;
  expect(look(5, 55)).toEqual([none, none]);
  context?.restoreContext();
  await restored;
  await vi.waitFor(() => expect(look(...places)).toEqual(before), TIMEOUT);
});
