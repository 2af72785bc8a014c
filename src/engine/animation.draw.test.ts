/*
 * Checks frame animations by reading pixels from the canvas while time is stepped by hand. A small
 * atlas with a red and a blue square and a timeline of four frames serve both tests. They cover
 * waiting for files, the end of a play, looping, missing files and textures that stay visible
 * after the loader has dropped them.
 */
import { beforeAll, expect, test } from 'vitest';
import { Animation } from './animation';
import type { AtlasFile, TimelineFile } from './formats';
import { loader } from './loader';
import { players } from './players';
import { stage } from './stage';
import { pixelOf, serveFiles, testPicture } from './testFiles';
import { frames } from './time';

const atlas: AtlasFile = {
  pictures: ['flag.png'],
  frames: { 'red.png': { x: 0, y: 0, w: 20, h: 20 }, 'blue.png': { x: 20, y: 0, w: 20, h: 20 } },
};
/**
 * At 10 frames per second each entry lasts 100 ms and the whole timeline 400 ms. `null` is a frame
 * without a picture.
 */
const timeline: TimelineFile = { rate: 10, frames: ['red.png', 'blue.png', null, 'red.png'] };
const red = '255,0,0';
const blue = '0,0,255';

const filesArrive = () =>
  new Promise<void>((done) => loader.load(['res/ani/flag.ani', 'res/atlas/ani/flag.atlas'], { done }));

beforeAll(async () => {
  frames.manual();
  await stage.start();
  serveFiles({
    'res/ani/flag.ani': timeline,
    'res/atlas/ani/flag.atlas': atlas,
    'res/atlas/ani/flag.png': testPicture(40, 20, 'red', 'blue'),
  });
});

/**
 * Centred on 50, 50, a square of 20 covers 40 to 60, so the pixels at 41 and 59 lie just inside
 * opposite corners.
 */
function flag(source: string): Animation {
  const animation = stage.addChild(new Animation());
  animation.x = animation.y = 50;
  animation.source = source;
  return animation;
}

test('an animation waits for its files, is centred on its origin, ends once and keeps the last frame', async () => {
  const animation = flag('res/ani/flag.ani');
  let ends = 0;
  animation.on('end', animation, () => ends++);
  const colours: string[] = [];
  const look = (ms: number) => {
    frames.step(ms);
    colours.push(pixelOf(stage.canvas, 41, 41), pixelOf(stage.canvas, 59, 59));
  };
  animation.play();
  frames.step(1000);
  // A full second has passed, but without files the position doesn't move and no end is sent.
  expect([animation.playing, ends]).toEqual([true, 0]);
  await filesArrive();
  look(0);
  look(100);
  look(100);
  look(100);
  // Two pixels for each look, at positions 0, 1, 2 and 3: red, blue, empty, red.
  expect(colours).toEqual([red, red, blue, blue, '0,0,0', '0,0,0', red, red]);
  expect(ends).toBe(0);
  // Moves the position to 4, the number of frames, which ends the play. The next 500 ms must not
  // send a second end.
  look(100);
  look(500);
  expect([ends, animation.playing, ...colours.slice(-2)]).toEqual([1, false, red, red]);

  // Shows the blue frame without playing. It has to stay on the canvas after its atlas and picture
  // are dropped from the loader.
  animation.goTo(1);
  loader.dropAtlas('res/atlas/ani/flag.atlas');
  loader.drop('ani/flag/blue.png');
  look(300);
  expect(colours.at(-1)).toBe(blue);
  animation.destroy();
});

test('animations without files end on the next frame, loops never end, and autoPlay starts them', async () => {
  const missing = flag('res/ani/nothing.ani');
  const looped = flag('res/ani/flag.ani');
  looped.autoPlay = true;
  const ends: string[] = [];
  missing.on('end', missing, () => {
    ends.push('missing');
    // Destroying the animation inside its own `end` listener must not disturb the players that are
    // still running.
    missing.destroy();
  });
  looped.on('end', looped, () => ends.push('looped'));
  missing.play();
  await new Promise<void>((done) => loader.load(['res/ani/nothing.ani', 'res/atlas/ani/nothing.atlas'], { done }));
  await filesArrive();
  // The failed load alone sends no end; the next frame does, since a timeline without frames is
  // over at once.
  expect(ends).toEqual([]);
  frames.step(16);
  frames.step(1000);
  expect(ends).toEqual(['missing']);
  expect(looped.playing).toBe(true);
  looped.destroy();
  // Destroying an animation also has to take it off the list of players.
  expect(players.count).toBe(0);
});
