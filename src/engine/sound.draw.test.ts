/*
 * Plays generated WAV files through real audio nodes and checks when `done` is called and at what
 * offset nodes start. Only the context's state and `resume` are replaced, so a test can block
 * audio through `isAllowed`. The device, the music and the set of effects are module state that
 * outlives a test, hence the cleanup after each one. Frames are stepped by hand, because a sound
 * that can't be played reports its end through a frame timer.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { sound } from './sound';
import { serveFiles } from './testFiles';
import { frames } from './time';

/** A WAV file with a tone of 50 ms after optional silence. */
function tone(silentMs = 0): Blob {
  const rate = 8000;
  const samples = rate / 20;
  // In 8-bit WAV data 128 is silence. The length stays 400 samples, so `tone(20)` has 160 silent
  // samples (8 per ms) and 240 audible ones.
  const bytes = new Uint8Array(44 + samples).map((_, i) => 128 + (i < 44 + silentMs * 8 ? 0 : 60 * Math.sin(i)));
  const view = new DataView(bytes.buffer);
  const words: [at: number, word: string][] = [
    [0, 'RIFF'],
    [8, 'WAVEfmt '],
    [36, 'data'],
  ];
  for (const [at, word] of words) bytes.set(new TextEncoder().encode(word), at);
  const sizes: [at: number, value: number][] = [
    [4, 36 + samples],
    [16, 16],
    [20, 0x10001],
    [24, rate],
    [28, rate],
    [32, 0x80001],
    [40, samples],
  ];
  for (const [at, value] of sizes) view.setUint32(at, value, true);
  return new Blob([bytes]);
}

/** Whether the simulated page allows audio. */
let isAllowed = true;
vi.stubGlobal(
  'AudioContext',
  class extends AudioContext {
    override get state() {
      return isAllowed ? 'running' : 'suspended';
    }
    /**
     * Calls the handler itself, since changing `isAllowed` fires no event and blocked music is
     * started only from there.
     */
    override async resume() {
      isAllowed = true;
      this.onstatechange?.(new Event('statechange'));
    }
  },
);

const started = vi.spyOn(AudioBufferSourceNode.prototype, 'start');
serveFiles({ 'tone.wav': tone(), 'music.wav': tone(), 'late.wav': tone(20), 'broken.wav': 'no sound' });
frames.manual();

afterEach(() => {
  sound.stopMusic();
  sound.stopEffects();
});

test('overlapping effects call done once after the last play, stopped ones never', async () => {
  const ends: string[] = [];
  sound.removeChannel(sound.playEffect('tone.wav', 1, () => ends.push('removed')));
  sound.playEffect('tone.wav', 0, () => ends.push('endless'));
  sound.playEffect('tone.wav', 4, () => ends.push('four'));
  sound.playEffect('tone.wav', 1, () => ends.push('one'));
  // One play lasts 50 ms and four last 200 ms, which gives this order. The removed effect was
  // stopped before decoding finished, so its node never starts.
  await expect.poll(() => ends).toEqual(['one', 'four']);
  sound.stopEffects();
});

test("sounds that can't be played end on the next frame", async () => {
  const done = vi.fn();
  sound.playEffect('broken.wav', 1, done);
  sound.playEffect('missing.wav', 1, done);
  await expect
    .poll(() => {
      // Loading takes an unknown time and the timer is set only after it fails, so every poll
      // steps another frame.
      frames.step(16);
      return done.mock.calls.length;
    })
    .toBe(2);
});

test('while audio is blocked, effects are dropped and the latest music waits for a tap', async () => {
  isAllowed = false;
  started.mockClear();
  const dropped = vi.fn();
  sound.playEffect('tone.wav', 1, dropped);
  sound.playMusic('tone.wav');
  sound.playMusic('music.wav');
  await expect
    .poll(() => {
      frames.step(16);
      return dropped.mock.calls.length;
    })
    .toBe(1);
  expect(started).not.toHaveBeenCalled();
  // The tap listener calls `resume`, whose state change starts the current music. The first music
  // was replaced before it had a node, so one start is expected.
  window.dispatchEvent(new Event('pointerdown'));
  await expect.poll(() => started.mock.calls.length).toBe(1);
});

test('leading silence of an effect is skipped', async () => {
  started.mockClear();
  sound.playEffect('late.wav');
  // 160 silent samples at 8000 per second are 0.02 s. Two digits allow a deviation of 0.005 s, as
  // decoding resamples the file.
  await vi.waitFor(() => expect(started.mock.calls).toEqual([[0, expect.closeTo(0.02, 2)]]), 30_000);
});
