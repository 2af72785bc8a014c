/*
 * Draws a small two-bone figure on the real stage and checks it through pixel colours, joint
 * positions and `pass` events. The setup serves the files from memory and loads one
 * `SkeletonFile`, from which the tests create their figures. Time advances in explicit steps, so
 * each expected position follows from the keys of `wave`. The stage and the list of running
 * players are shared too, so a test destroys the figures it creates.
 */
import { beforeAll, expect, test } from 'vitest';
import type { SkeletonData } from './formats';
import { loader } from './loader';
import { players } from './players';
import { type Skeleton, SkeletonFile } from './skeleton';
import { stage } from './stage';
import { pixelOf, serveFiles, testPicture } from './testFiles';
import { frames } from './time';

/** A red block of 10 × 10 on the ground, and a blue one 20 above it for the raised hand. Two image pixels per unit. */
const robot: SkeletonData = {
  atlas: 'robot.png',
  zoom: 2,
  bones: [
    { name: 'root', parent: null, x: 0, y: 0 },
    { name: 'hand', parent: 'root', x: 0, y: -20 },
  ],
  slots: [
    { name: 'body', bone: 'root', part: 'red' },
    { name: 'hand', bone: 'hand', part: null },
  ],
  parts: {
    red: { u: 0, v: 0, w: 20, h: 20, x: -5, y: -10 },
    blue: { u: 20, v: 0, w: 20, h: 20, x: -5, y: -30 },
  },
  animations: {
    wave: {
      duration: 1,
      keys: [
        { time: 0, bones: {} },
        { time: 0.5, show: { hand: 'blue' }, bones: { root: { x: 100 } } },
        { time: 1, bones: { root: { x: 200, turn: 90 } } },
      ],
    },
  },
};

const file = new SkeletonFile();
const red = '255,0,0';
const blue = '0,0,255';
const none = '0,0,0';
const at = (x: number, y: number) => pixelOf(stage.canvas, x, y);

beforeAll(async () => {
  frames.manual();
  await stage.start();
  const { animations, ...twin } = robot;
  // The twin has no animations of its own, so `wave` can only reach it through the shared file.
  const files = { 'res/twin.sk': { ...twin, animations: {}, shared: 'moves.json' }, 'res/moves.json': animations };
  serveFiles({ ...files, 'res/robot.sk': robot, 'res/robot.png': testPicture(40, 20, 'red', 'blue') });
  await new Promise<void>((done) => file.load('res/robot.sk', done));
});

function stand(x: number): Skeleton {
  const figure = stage.addChild(file.create());
  figure.x = x;
  figure.y = 100;
  return figure;
}

test('a figure interpolates between keys, and continues after its file is dropped', () => {
  const figure = stand(50);
  figure.play('wave');
  frames.step(0);
  expect([at(50, 95), at(50, 75)]).toEqual([red, none]);

  loader.drop('res/robot.sk');
  // Halfway, root is at x = 100, so the red block is around 50 + 100 = 150. The key at 0.5 s is
  // reached exactly, which already shows the blue part.
  frames.step(500);
  expect([at(50, 95), at(150, 95), at(150, 75)]).toEqual([none, red, blue]);
  frames.step(500);
  // Turned by 90° clockwise around (250, 100), the red block covers x from 250 to 260. The hand,
  // formerly 20 above, is now 20 to the right, so blue covers 270 to 280.
  expect([at(255, 100), at(275, 100)]).toEqual([red, blue]);
  expect(figure.bones()).toEqual([
    { name: 'root', x: 200, y: expect.closeTo(0) },
    { name: 'hand', x: 220, y: expect.closeTo(0) },
  ]);
  figure.destroy();
});

test('shared animations are loaded from a separate file', async () => {
  const twins = new SkeletonFile();
  await new Promise<void>((done) => twins.load('res/twin.sk', done));
  expect(twins.animations).toEqual(['wave']);
});

test('every pass ends once, even if the figure is hidden, off the stage, sped up or lacks the animation', () => {
  const passes: string[] = [];
  const start = (name: string, prepare: (figure: Skeleton) => void, animation = 'wave', loop = false) => {
    const figure = stand(0);
    prepare(figure);
    figure.on('pass', figure, () => passes.push(name));
    figure.play(animation, loop);
    return figure;
  };
  const all = [
    start('hidden', (figure) => Object.assign(figure, { visible: false, rate: 2 })),
    start('detached', (figure) => figure.removeSelf()),
    start('missing', () => {}, 'unheard of', true),
    start('looped', () => {}, 'wave', true),
    start('stopped', (figure) => figure.on('pass', figure, figure.stop), 'wave', true),
  ];
  expect(passes).toEqual([]);
  // Without a motion the duration is 0, so the first advance ends the pass, and `loop` has no
  // effect.
  frames.step(10);
  expect(passes).toEqual(['missing']);
  // At double rate, 510 ms count as 1.02 s, past the duration of 1 s.
  frames.step(500);
  expect(passes).toEqual(['missing', 'hidden']);
  frames.step(500);
  // One long advance sends `pass` once, however many rounds it covers: `looped` goes from 0.01 s
  // to 2.51 s and adds a single entry.
  frames.step(2500);
  expect(passes.slice(2).sort()).toEqual(['detached', 'looped', 'looped', 'stopped']);
  expect(players.count).toBe(1);
  for (const figure of all) figure.destroy();
  expect(players.count).toBe(0);
});

test('pause keeps the pose, and stop right after play keeps the first frame', () => {
  const figure = stand(50);
  figure.play('wave');
  frames.step(500);
  figure.pause();
  frames.step(500);
  expect(at(150, 95)).toBe(red);
  figure.resume();
  frames.step(250);
  // At 0.75 s, root is halfway between x = 100 and x = 200.
  expect(figure.bones()[0]?.x).toBeCloseTo(150);
  figure.play('wave');
  figure.stop();
  // `stop` clears the paused state, so this must not restart the figure.
  figure.resume();
  frames.step(500);
  expect(at(50, 95)).toBe(red);
  figure.destroy();
});
