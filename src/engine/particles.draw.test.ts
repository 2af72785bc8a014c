/*
 * Follows one emitter from loading to destruction. Fixed random numbers and manual frames make the
 * position of each particle predictable.
 */
import { expect, test } from 'vitest';
import { provideHost } from './clock';
import type { ParticleFile } from './formats';
import { loader } from './loader';
import { Particle2D } from './particles';
import { players } from './players';
import { stage } from './stage';
import { pixelOf, serveFiles, testPicture } from './testFiles';
import { frames } from './time';

const leaves: ParticleFile = {
  pictures: ['leaf.png'],
  rate: 10,
  most: 3,
  area: { x: 0, y: 0, width: 0, height: 0 },
  life: [1, 1],
  speed: [100, 100],
  direction: [90, 90],
  gravity: 0,
  spin: [0, 0],
  size: [1, 1],
  alpha: [1, 1],
};

test('an emitter starts when loaded, respects its maximum and stops with its node', async () => {
  frames.manual();
  await stage.start();
  provideHost({ random: () => 0 });
  serveFiles({ 'res/ani/leaves.part': leaves, 'res/ani/leaf.png': testPicture(8, 8, 'red') });
  const emitter = stage.addChild(new Particle2D());
  emitter.x = 100;
  emitter.url = 'res/ani/leaves.part';
  await expect.poll(() => loader.cached('res/ani/leaf.png')).toBeDefined();
  await expect.poll(() => players.count).toBe(1);

  // Each step emits one particle until there are three, and moves the older ones down by 10
  // pixels. After six steps they are at y 50, 40 and 30; each picture reaches 4 pixels around its
  // centre, so y 20 stays black.
  for (let i = 0; i < 6; i++) frames.step(100);
  const column = [10, 20, 30, 40, 50].map((y) => pixelOf(stage.canvas, 100, y));
  expect(column).toEqual(['0,0,0', '0,0,0', '255,0,0', '255,0,0', '255,0,0']);
  emitter.destroy();
  // Destroying the node must also end its player, or it would go on being advanced.
  expect(players.count).toBe(0);
  provideHost();
});
