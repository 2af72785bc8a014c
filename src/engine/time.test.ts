/*
 * Tests the frame clock, timers and tweens without a browser's animation frames: `run` steps the
 * clock by given durations. Callbacks push words to the shared `heard`, which `run` empties after
 * each frame, so every string in its result is what one frame recorded. Engine time carries on
 * from test to test, so only durations since a start matter.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { frames, timers } from './time';
import { stopTweens, tween } from './tweens';

const owner = {};
const heard: string[] = [];
const note = (text: string) => heard.push(text);
/**
 * Same body as `note` but a different function, because a timer replaces an earlier one with the
 * same owner and function.
 */
const other = (text: string) => heard.push(text);
/** Runs frames of these durations and returns what each has recorded. */
const run = (...lengths: number[]) =>
  lengths.map((ms) => {
    frames.step(ms);
    return heard.splice(0).join(' ');
  });

afterEach(() => {
  timers.stopOwner(owner);
  expect(timers.count).toBe(0);
});

test('a repeating timer does not drift, runs at most once per frame and drops missed intervals', () => {
  timers.every(100, owner, note, ['tick']);
  // The frames end at 0, 90, 110, 190, 200, 550, 599 and 600. At 550 the timer was due at 300, so
  // it ticks once, drops 400 and 500, and is next due at 600.
  expect(run(0, 90, 20, 80, 10, 350, 49, 1)).toEqual(['', '', 'tick', '', 'tick', 'tick', '', 'tick']);
});

test('timers run by due time, then by start order, and never in the frame that starts them', () => {
  timers.once(30, owner, note, ['late']);
  timers.once(10, owner, other, ['early']);
  timers.once(10, owner, (text: string) => heard.push(text), ['second']);
  // The new timer is due at once, but waits for the next frame because it started in this one.
  timers.onceFrames(2, owner, () => timers.once(0, owner, note, ['next']));
  expect(run(5, 30, 1)).toEqual(['', 'early second late', 'next']);
});

test('starting the same owner and function again replaces the timer, except with apart; stop ends both', () => {
  timers.once(10, owner, note, ['old']);
  timers.once(20, owner, note, ['new']);
  timers.once(10, owner, note, ['separate'], { apart: true });
  expect(run(10, 10)).toEqual(['separate', 'new']);
  timers.every(10, owner, note, ['a']);
  timers.every(10, owner, note, ['b'], { apart: true });
  timers.onceFrames(1, owner, () => timers.stop(owner, note));
  expect(run(5, 100)).toEqual(['', '']);
});

test('the phases of a frame run in order, even if callbacks fail', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Added in reverse, so the expected order can't come from the order of adding.
  const steps = (['picture', 'lists', 'players'] as const).map((phase) => [phase, () => heard.push(phase)] as const);
  for (const [phase, step] of steps) frames.add(phase, step);
  timers.onceFrames(1, owner, () => {
    heard.push('timer');
    throw new Error('a fault in a timer');
  });
  tween({ x: 0 }, { x: 1 }, 0, { done: () => heard.push('tween') });
  expect(run(16)).toEqual(['tween timer players lists picture']);
  expect(log).toHaveBeenCalledOnce();
  // The clock is shared, so steps left behind would write into `heard` in later tests.
  for (const [phase, step] of steps) frames.remove(phase, step);
  log.mockRestore();
});

test('a yoyo tween plays forwards and backwards until it is stopped', () => {
  const leaf = { x: 0 };
  tween(leaf, { x: 10 }, 100, { yoyo: true });
  // The total times are 40, 100, 140, 200, 240 and 400; a round trip takes 200, so 240 equals 40.
  const places = [40, 60, 40, 60, 40, 160].map((ms) => {
    frames.step(ms);
    return Math.round(leaf.x);
  });
  stopTweens(leaf);
  expect(places).toEqual([4, 10, 6, 0, 4, 0]);
});

test('a tween reads its start values after the delay, and sets exact end values before calling done', () => {
  const ball = { x: 0, y: 5 };
  tween(ball, { x: 0.3 }, 100, { delay: 50, done: () => heard.push(`done at ${ball.x}`) });
  ball.x = 0.1;
  expect(run(49)).toEqual(['']);
  ball.x = 0.2;
  expect(run(51)).toEqual(['']);
  // Halfway from 0.2, the value when the delay ended, to 0.3.
  expect(ball.x).toBeCloseTo(0.25);
  expect(run(50, 50)).toEqual(['done at 0.3', '']);
});

test('the later of two tweens takes over a property, and both call done unless stopped', () => {
  const ball = { x: 0, y: 0 };
  tween(ball, { x: 100, y: 100 }, 100, { done: () => heard.push('glide') });
  run(50);
  tween(ball, { x: 0 }, 100, { done: () => heard.push('rebound') });
  run(50);
  // `x` has turned back from 50 and is halfway to 0, while the first tween still brings `y` to
  // 100.
  expect(ball).toEqual({ x: 25, y: 100 });
  expect(run(50)).toEqual(['rebound']);
  tween(ball, { x: 9 }, 1, { done: () => heard.push('never') });
  stopTweens(ball);
  expect(run(50)).toEqual(['']);
});

test.each([
  ['expoOut', [0, 0.82322, 0.96875, 0.99448, 1]],
  ['backIn', [0, -0.06414, -0.0877, 0.18259, 1]],
  ['backOut', [0, 0.81741, 1.0877, 1.06414, 1]],
  ['backInOut', [0, -0.09968, 0.5, 1.09968, 1]],
  ['bounceOut', [0, 0.47266, 0.76563, 0.97266, 1]],
  ['elasticOut', [0, 0.91161, 1.01563, 1.00552, 1]],
] as const)('easing %s', (ease, progress) => {
  const ball = { x: 0 };
  tween(ball, { x: 1 }, 4, { ease });
  const seen = progress.map((_, i) => {
    // The first step lasts 0 ms and the others 1 ms of 4, which samples progress at 0, 0.25, 0.5,
    // 0.75 and 1.
    frames.step(i && 1);
    return Number(ball.x.toFixed(5));
  });
  expect(seen).toEqual(progress);
});
