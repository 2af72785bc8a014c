/*
 * Drags the farm's field with simulated pointer events and checks where it rests, first after a
 * drag and then after a mere tap.
 */
import { beforeAll, expect, test } from 'vitest';
import { frames, loader, stage } from '../../engine';
import { point } from '../../engine/testPointer';
import { LayerManager } from '../../ui';
import { FarmMediator } from './FarmMediator';

beforeAll(async () => {
  // Otherwise the loading view could still cover the field.
  frames.manual();
  await stage.start();
  await new Promise<void>((done) => loader.load('res/atlas/farm.atlas', { done }));
  LayerManager.ins.init();
});

// The field may lie between 750 - 1383 = -633 and 0. From -300, a drag of -20 leads to -320 and
// the glide of 50 to -370; the tap repeats the glide to -420. From -600, the step to -660 is
// refused and clears the direction, so nothing follows.
test.each([
  // start position, movements of the finger, and positions after them and after a mere tap
  ['keeps moving after a drag, and again after a tap', -300, [-20], [-370, -420]],
  ['stays where it is after a step beyond its end', -600, [-20, -40], [-620, -620]],
  ['does not move on beyond its end', -600, [-20], [-620, -620]],
  ['does not move on exactly to its left end', -70, [20], [-50, -50]],
])('the field %s', async (_, from, steps, rests) => {
  const farm = new FarmMediator().open();
  await expect.poll(() => farm.getView()?.panlePlant).toBeDefined();
  frames.step(1000);
  const { panlePlant } = farm.getView();
  panlePlant.x = from;
  const restAfter = (moves: readonly number[]) => {
    let x = 375;
    point('down', x, 500);
    for (const step of moves) {
      x += step;
      point('move', x, 500);
    }
    point('up', x, 500);
    // Longer than the glide of 200 ms, so the position read next is final.
    frames.step(300);
    return Math.round(panlePlant.x);
  };
  expect([restAfter(steps), restAfter([])]).toEqual(rests);
  farm.dispose();
});
