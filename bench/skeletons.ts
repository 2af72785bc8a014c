/*
 * Compares the engine's skeletons with bare Pixi sprites that show the same pictures at the same
 * places. Both sides are built once and then take turns on the stage, where they are timed over
 * the same number of frames. A frame includes frames.step on both sides, so the difference lies
 * mainly in how the parts are moved. The result is the median of all rounds.
 */
import { Container, Sprite as PixiSprite } from 'pixi.js';
import { Box } from '../src/engine/controls/boxes.ts';
import type { SkeletonData } from '../src/engine/formats.ts';
import { loader } from '../src/engine/loader.ts';
import { SkeletonFile } from '../src/engine/skeleton.ts';
import { stage } from '../src/engine/stage.ts';
import { pixelOf, serveFiles, testPicture } from '../src/engine/testFiles.ts';
import type { Texture } from '../src/engine/textures.ts';
import { frames } from '../src/engine/time.ts';
import type { Times } from './measurements.ts';
import { startSmall } from './page.ts';

const FIGURES = 30;
const PARTS = 12;
const FRAMES = 50;
/**
 * An odd number, so that the median is a measured round: the 21st of 41 sorted times.
 */
const ROUNDS = 41;

const names = Array.from({ length: PARTS }, (_, i) => `part${i}`);
/**
 * Builds an object with an entry for each part, keyed by its name.
 */
const each = <T>(value: (name: string, i: number) => T) =>
  Object.fromEntries(names.map((name, i) => [name, value(name, i)]));

/** A chain of twelve parts that all turn and move. Every second one lags behind. */
const snake: SkeletonData = {
  atlas: 'snake.png',
  zoom: 1,
  bones: names.map((name, i) => ({ name, parent: names[i - 1] ?? null, x: i * 8, y: 0, lag: (i % 2) * 0.05 })),
  slots: names.map((name) => ({ name, bone: name, part: name })),
  parts: each((_, i) => ({ u: i * 16, v: 0, w: 16, h: 16, x: i * 8 - 8, y: -8 })),
  animations: {
    crawl: {
      duration: 1,
      loop: true,
      keys: [
        { time: 0, bones: {} },
        { time: 0.3, ease: 'soft', bones: each((_, i) => ({ turn: i, x: 2 })) },
        { time: 0.7, ease: 'out', bones: each((_, i) => ({ turn: -i, sx: 1.1 })) },
        { time: 1, ease: 'in', bones: {} },
      ],
    },
  },
};

/**
 * Rows of six figures: number 7 stands in the second column of the second row, at x 160 and y 300.
 */
const places = Array.from({ length: FIGURES }, (_, i) => ({ x: 50 + (i % 6) * 110, y: 100 + Math.floor(i / 6) * 200 }));

function crawlers(file: SkeletonFile): Box {
  const box = new Box();
  for (const { x, y } of places) {
    const figure = box.addChild(file.create());
    figure.x = x;
    figure.y = y;
    figure.play('crawl', true);
  }
  return box;
}

/** The same pictures as plain sprites, and the function that moves them. */
function plainSprites(texture: Texture): [Container, (time: number) => void] {
  const sprites: PixiSprite[] = [];
  const groups = places.map((place) => {
    // The cuts match `parts` of the skeleton, 16 pixels for each part from left to right.
    const parts = names.map((_, i) => new PixiSprite({ texture: texture.cut(i * 16, 0, 16, 16), anchor: 0.5 }));
    sprites.push(...parts);
    const group = new Container({ children: parts });
    group.position.copyFrom(place);
    return group;
  });
  const move = (time: number) => {
    for (const [i, sprite] of sprites.entries()) {
      // Sprites were added figure by figure, so the remainder is the part: sprite 25 is part 1 of
      // the third figure.
      const part = i % PARTS;
      // Swings by at most 0.2 radians, and the parts are shifted against each other in time.
      const angle = Math.sin(time + part) * 0.2;
      sprite.position.set(part * 8, part * angle * 4);
      sprite.rotation = angle;
    }
  };
  return [new Container({ children: groups }), move];
}

/** CPU milliseconds per frame. */
function timeOf(work: (frame: number) => void): number {
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame++) work(frame);
  // Taken before the pixel is read, so waiting for the graphics isn't counted.
  const time = performance.now() - start;
  pixelOf(stage.canvas, 0, 0); // Waits for the GPU.
  return time / FRAMES;
}

/**
 * Sorts the given array in place, and returns 0 for an empty one.
 */
const median = (times: number[]): number => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

/** Thirty skeletons of twelve parts against the same sprites moved by hand: milliseconds per frame. */
export async function skeletons(): Promise<Times> {
  await startSmall();
  // The files must be served before they are loaded below. The picture is 192 pixels wide, one
  // coloured square for each part.
  serveFiles({
    'snake.sk': snake,
    'snake.png': testPicture(PARTS * 16, 16, ...names.map((_, i) => `hsl(${i * 30} 80% 50%)`)),
  });
  const file = new SkeletonFile();
  await new Promise<void>((done) => file.load('snake.sk', done));
  await new Promise<void>((done) => loader.load('snake.png', { done }));
  const texture = loader.texture('snake.png');
  if (!texture) throw new Error('the picture is missing');

  const ours = crawlers(file);
  const [plain, move] = plainSprites(texture);
  const times: { ours: number[]; plain: number[] } = { ours: [], plain: [] };
  for (let round = 0; round < ROUNDS; round++) {
    // Only one side is on the stage at a time, otherwise its frames would include the other's
    // work.
    stage.addChild(ours);
    times.ours.push(timeOf(() => frames.step(16)));
    stage.removeChild(ours);
    // The sprites are bare Pixi objects, so they go into the stage's Pixi container instead of
    // through stage.addChild.
    stage.container.addChild(plain);
    times.plain.push(
      timeOf((frame) => {
        // Frame numbers restart at 0 in every round, so the sprites repeat the same movement from
        // time 0 to 4.9.
        move(frame / 10);
        frames.step(16);
      }),
    );
    stage.container.removeChild(plain);
  }
  return { ours: median(times.ours), plain: median(times.plain) };
}
