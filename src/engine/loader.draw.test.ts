/*
 * Runs the loader and the picture store against files from serveFiles, whose returned list records
 * the URLs that were asked for. Cached files outlive a test, so the tests use different URLs; the
 * version map of the fourth test also stays in force, but names none of the files of the fifth.
 * Most waiting goes through a promise that resolves with the `done` callback of a request.
 */
import { expect, test } from 'vitest';
import { loader } from './loader';
import { pictures } from './pictures';
import { serveFiles, testPicture } from './testFiles';

/**
 * Resolves for failing files too, because `done` doesn't tell success from failure.
 */
const loaded = (entries: Parameters<typeof loader.load>[0]) =>
  new Promise<void>((done) => loader.load(entries, { done: () => done() }));

test('a request reports progress and its end in order, even if files fail', async () => {
  const asked = serveFiles({
    'res/a.txt': 'A',
    'res/b.json': { b: 1 },
    'res/broken.atlas': { pictures: ['no.png'], frames: {} },
  });
  const events: unknown[] = [];
  // The repeated URL joins one job but counts twice in the progress: the weights add up to 1 + 1 +
  // 7 + 1 = 10, so the first text file brings the share to 0.1 and then 0.2.
  const list = ['res/a.txt', 'res/a.txt', { url: 'res/b.json', weight: 7 }, 'res/broken.atlas'];
  await new Promise<void>((done) => {
    loader.load(list, { progress: (share) => events.push(share), done: () => done(void events.push('done')) });
    expect(events).toEqual([]);
  });
  const shares = events.filter((entry) => typeof entry === 'number');
  // The default sort compares strings, which for shares such as 0.1, 0.2, 0.9 and 1 is also their
  // numeric order.
  expect(shares).toEqual([...shares].sort());
  expect(events.slice(-2)).toEqual([1, 'done']);
  expect(asked.filter((url) => url === 'res/a.txt')).toHaveLength(1);
  expect(loader.cached('res/a.txt')).toBe('A');

  let calls = 0;
  loader.load('res/a.txt', { done: () => calls++ });
  loader.load([], { done: () => calls++ });
  // Cached files and empty lists finish in a microtask, so nothing has been called yet. The
  // request in the next line queues its microtask last and therefore ends after both.
  expect(calls).toBe(0);
  await loaded([]);
  expect(calls).toBe(2);

  // `fetch` takes the cached value when it is called and only delivers it later, so dropping the
  // file in between doesn't matter.
  const handed = new Promise((hand) => loader.fetch('res/a.txt', hand));
  loader.drop('res/a.txt');
  expect(await handed).toBe('A');
});

test('frames of an atlas are delivered to all that wait for them, and stay usable after being dropped', async () => {
  const frames = {
    'whole.png': { x: 0, y: 0, w: 40, h: 20 },
    'trimmed.png': { x: 0, y: 0, w: 20, h: 20, width: 30, height: 40, left: 10, top: 5 },
  };
  serveFiles({
    'res/atlas/kit/a.atlas': { pictures: ['a.png'], scale: 2, frames },
    'res/atlas/kit/a.png': testPicture(40, 20, 'red', 'blue'),
  });
  const sizes: unknown[] = [];
  const owner = {};
  pictures.watch('res/atlas/kit/a/whole.png', owner, (texture) => sizes.push(texture?.width, texture?.height));
  await loaded('res/atlas/kit/a.atlas');
  expect(sizes).toEqual([20, 10]);
  expect(loader.atlasFrames('res/atlas/kit/a.atlas')).toEqual(['kit/a/whole.png', 'kit/a/trimmed.png']);

  const trimmed = pictures.get('kit/a/trimmed.png');
  expect([trimmed?.width, trimmed?.height]).toEqual([30, 40]);
  // At scale 2 the pixels of this frame cover x 10 to 20 and y 5 to 15 of the whole image. The cut
  // covers x 5 to 15 and y 0 to 10, so 5 × 5 pixels remain, 5 to the right and 5 down. The second
  // cut holds no pixels but keeps its size.
  const corner = trimmed?.cut(5, 0, 10, 10);
  expect(corner?.frame).toMatchObject({ x: 0, y: 0, width: 5, height: 5 });
  expect(corner?.trim).toMatchObject({ x: 5, y: 5 });
  expect(trimmed?.cut(0, 0, 5, 5)).toMatchObject({ width: 5, height: 5 });

  loader.dropAtlas('res/atlas/kit/a.atlas');
  expect(pictures.get('kit/a/whole.png')).toBeDefined();
  loader.drop('kit/a/trimmed.png');
  expect(pictures.get('kit/a/trimmed.png')).toBeUndefined();
  // Nothing is served any more, so the atlas can only come from the weak reference of its reader,
  // which yields the same texture object.
  serveFiles({});
  await loaded('res/atlas/kit/a.atlas');
  expect(pictures.get('kit/a/trimmed.png')).toBe(trimmed);
});

test('single images load on demand and report failures', async () => {
  serveFiles({ 'unpack/a b.png': testPicture(8, 6, 'red') });
  const watch = (path: string) =>
    new Promise((resolve) => pictures.watch(path, {}, (texture) => resolve(texture?.height)));
  expect(await watch('unpack/a b.png')).toBe(6);
  expect(await watch('unpack/a b.png')).toBe(6);
  expect(await watch('unpack/none.png')).toBeUndefined();
});

test('the version map changes only the requested URLs, including those requested before it has loaded', async () => {
  const map = { 'res/': { 'c.txt': '17', 'e.ani': '5' }, '': { 'list.json': '3' } };
  const files = { 'res/c.17.txt': 'new', 'list.3.json': [1], 'res/d.txt': 'same', 'res/e.5.ani.json': { rate: 2 } };
  const asked = serveFiles({ 'version.json': map, ...files });
  // Not awaited, so that the four requests are made while the map is still loading.
  void loader.provideVersions('version.json');
  await Promise.all(['res/c.txt', 'list.json', 'res/d.txt', 'res/e.ani'].map(loaded));
  expect(loader.cached('res/c.txt')).toBe('new');
  expect(loader.cached('res/e.ani')).toEqual({ rate: 2 });
  await loader.provideVersions('missing.json');
  expect(asked).toEqual(['version.json', ...Object.keys(files), 'missing.json']);
});

test('background files leave connections free, and files that are needed overtake them', async () => {
  const files = Array.from({ length: 20 }, (_, i) => `res/passing${i}.txt`);
  const atlas = 'res/atlas/late/b.atlas';
  const asked = serveFiles({
    ...Object.fromEntries(files.map((url) => [url, url])),
    [atlas]: { pictures: [], frames: {} },
  });
  loader.load([...files, atlas].map((url) => ({ url, priority: 3 })));
  await Promise.resolve();
  expect(asked.length).toBeLessThan(6);
  pictures.watch('late/b/gem.png', {}, () => {});
  await loaded([...files, atlas]);
  // Five background files may run at once, so the atlas comes sixth at the latest although it was
  // listed last. The count of 21 shows that overtaking causes no second download.
  expect(asked.indexOf(atlas)).toBeLessThan(6);
  expect(asked).toHaveLength(21);
});
