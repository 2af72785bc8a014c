import { Sprite as PixiSprite } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { loader } from './loader';
import { pictures } from './pictures';
import { stage } from './stage';
import { pixelOf, serveFiles, testPicture } from './testFiles';
import { frames } from './time';

beforeAll(async () => {
  frames.manual();
  await stage.start();
});

test('a picture stays on the screen when it is unloaded and dropped', async () => {
  const frame = { x: 0, y: 0, w: 20, h: 20 };
  serveFiles({
    'res/atlas/a.atlas': { pictures: ['a.png'], frames: { 'red.png': frame, 'blue.png': { ...frame, x: 20 } } },
    'res/atlas/a.png': testPicture(40, 20, 'red', 'blue'),
  });
  await new Promise<void>((done) => loader.load('res/atlas/a.atlas', { done }));
  const [red, blue] = ['a/red.png', 'a/blue.png'].map((path) => pictures.get(path));
  if (!red || !blue) throw new Error('no pictures');
  stage.container.addChild(new PixiSprite(red.raw), new PixiSprite({ texture: blue.cut(0, 0, 10, 10), x: 50 }));
  const look = () => {
    frames.step(16);
    return [pixelOf(stage.canvas, 5, 5), pixelOf(stage.canvas, 55, 5)];
  };
  expect(look()).toEqual(['255,0,0', '0,0,255']);
  red.unload();
  loader.drop('a/blue.png');
  loader.dropAtlas('res/atlas/a.atlas');
  expect(look()).toEqual(['255,0,0', '0,0,255']);
});
