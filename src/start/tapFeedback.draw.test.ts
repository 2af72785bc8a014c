/*
 * Taps real buttons on the stage at fixed points and checks the growth, the tap lock, the sound
 * and the effect. The feedback is added once for all tests; after each, the buttons are destroyed
 * and the call counts cleared.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { SoundEffectType, SoundsManager } from '../core';
import { Button, frames, stage } from '../engine';
import { tap } from '../engine/testPointer';
import { addTapFeedback } from './tapFeedback';

const sound = vi.spyOn(SoundsManager.ins, 'playerSoundByEnum').mockReturnValue();
const shown = vi.fn();

beforeAll(async () => {
  await stage.start();
  frames.manual();
  addTapFeedback(shown);
});

afterEach(() => {
  // Copied first, because destroying a button takes it out of `stage.children`.
  for (const button of [...stage.children]) button.destroy();
  vi.clearAllMocks();
});

const add = (props: object) =>
  stage.addChild(Object.assign(new Button(), { x: 300, y: 300, width: 100, height: 50, ...props }));
const place = ({ x, y, scaleX, scaleY }: Button) =>
  [x, y, scaleX, scaleY].map((value) => Math.round(value * 100) / 100);

// With a corner pivot, growing 100 × 50 by 0.2 adds 20 × 10, so half of it, 10 and 5, is taken off
// the position: 290 and 295. At scale 0.9 it is 9 and 4.5.
test.each([
  ['at its corner', {}, [290, 295, 1.2, 1.2]],
  ['at its corner, scaled down', { scaleX: 0.9, scaleY: 0.9 }, [291, 295.5, 1.08, 1.08]],
  ['at its centre, mirrored', { anchorX: 0.5, anchorY: 0.5, scaleX: -1 }, [300, 300, -1.2, 1.2]],
])('a button with its pivot %s is briefly enlarged about its centre, and takes one tap', (_, props, grown) => {
  const button = add(props);
  const before = place(button);
  const taps = vi.fn();
  button.on('click', button, taps);
  for (let i = 0; i < 3; i++) tap(310, 310);
  expect(place(button)).toEqual(before);
  frames.step(0);
  frames.step(80);
  expect(place(button)).toEqual(grown);
  frames.step(0);
  frames.step(120);
  expect(place(button)).toEqual(before);
  tap(310, 310);
  expect(taps).toHaveBeenCalledTimes(1);
  // 80 + 120 + 300 ms complete the lock of 500, so the next tap counts again.
  frames.step(300);
  tap(310, 310);
  expect(taps).toHaveBeenCalledTimes(2);
});

test('close buttons have their own sound, even if the tap destroys them; other taps only show the effect', () => {
  const close = add({ name: 'btnClose' });
  close.on('click', close, close.destroy);
  tap(310, 310);
  add({});
  tap(310, 310);
  tap(10, 10);
  // Runs the animation of the destroyed button too, which must not fail.
  frames.step(500);
  expect(sound.mock.calls.map(([kind]) => kind)).toEqual([SoundEffectType.CLOSE, SoundEffectType.CLICK]);
  expect(shown).toHaveBeenCalledTimes(3);
});
