// Instruments. Each returns a tone of the given frequency.
import { fading, filtered, noise, swell, type Wave, wave } from './wave.ts';

export type Voice = (hertz: number, seconds: number) => Wave;

/** An overtone: frequency relative to the fundamental, volume, and relative speed of its decay. */
type Overtone = readonly [ratio: number, gain: number, haste?: number];

const TURN = 2 * Math.PI;

const struck =
  (half: number, attack: number, overtones: readonly Overtone[]): Voice =>
  (hertz) => {
    const life = half * 7;
    const parts = overtones.map(([ratio, gain, haste = 1]) => ({
      turn: TURN * hertz * ratio,
      gain,
      body: fading(attack, half / haste),
    }));
    return wave(life, (t) => parts.reduce((sum, { turn, gain, body }) => sum + gain * body(t) * Math.sin(turn * t), 0));
  };

/** Plucked strings, soft and round. */
export const harp = struck(0.32, 0.004, [
  [1, 1],
  [2, 0.45, 1.6],
  [3, 0.2, 2.4],
  [4, 0.12, 3.4],
  [5.02, 0.06, 5],
]);
/** A thumb piano: a dry knock and a warm tone. */
export const kalimba = struck(0.2, 0.002, [
  [1, 1],
  [2.01, 0.16, 2],
  [5.9, 0.13, 9],
  [9.1, 0.05, 16],
]);
/** Wooden bars. */
export const marimba = struck(0.13, 0.002, [
  [1, 1],
  [3.93, 0.28, 4],
  [9.2, 0.08, 9],
]);
/** Small bells. */
export const bells = struck(0.36, 0.002, [
  [1, 0.8],
  [2.02, 0.45, 1.2],
  [3.01, 0.3, 1.8],
  [4.23, 0.16, 2.6],
  [6.8, 0.06, 4],
]);
/** A low plucked string. */
export const bass = struck(0.34, 0.008, [
  [1, 1],
  [2, 0.5, 1.8],
  [3, 0.16, 3],
]);

/** A wooden flute with a little breath and a late, gentle vibrato. */
export const flute: Voice = (hertz, seconds) => {
  const [body, breath] = [swell(seconds + 0.08, 0.05, 0.1), noise(Math.round(hertz))];
  let phase = 0;
  let air = 0;
  return wave(seconds + 0.08, (t) => {
    const depth = 0.0045 * Math.min(1, Math.max(0, t - 0.25) * 3);
    phase += (TURN * hertz * (1 + depth * Math.sin(TURN * 5.2 * t))) / 32000;
    air += 0.18 * (breath() - air);
    return body(t) * (Math.sin(phase) + 0.22 * Math.sin(2 * phase) + 0.07 * Math.sin(3 * phase) + 0.1 * air);
  });
};

/** Bowed strings, several players in unison. */
export const strings: Voice = (hertz, seconds) => {
  const length = seconds + 0.5;
  const body = swell(length, 0.28, 0.5);
  const players = [0.997, 1, 1.0035].map((tuning, i) => ({ turn: TURN * hertz * tuning, from: i * 2.1 }));
  return wave(length, (t) => {
    const tone = players.reduce((sum, { turn, from }) => {
      const phase = turn * t + from;
      return (
        sum + Math.sin(phase) + 0.42 * Math.sin(2 * phase) + 0.24 * Math.sin(3 * phase) + 0.1 * Math.sin(4 * phase)
      );
    }, 0);
    return (body(t) * tone) / 3;
  });
};

/** A horn: firm and warm, with a slow attack. */
export const horn: Voice = (hertz, seconds) => {
  const [length, turn] = [seconds + 0.12, TURN * hertz];
  const body = swell(length, 0.07, 0.14);
  return wave(length, (t) => {
    const bright = 0.5 + 0.3 * Math.min(1, t * 6);
    return (
      body(t) *
      (Math.sin(turn * t) +
        bright * Math.sin(2 * turn * t) +
        bright ** 2 * 0.8 * Math.sin(3 * turn * t) +
        0.14 * Math.sin(4 * turn * t))
    );
  });
};

// ---------------------------------------------------------------- drums

/** A drum skin: the pitch drops as the tone fades. */
export const drum = (hertz: number, half = 0.07): Wave => {
  let phase = 0;
  const [body, hiss] = [fading(0.002, half), noise(Math.round(hertz))];
  return wave(half * 7, (t) => {
    phase += (TURN * hertz * (1 + 0.9 * 0.5 ** (t / 0.018))) / 32000;
    return body(t) * Math.sin(phase) + 0.25 * fading(0.001, 0.008)(t) * hiss();
  });
};

/** Seeds in a gourd. */
export const shaker = (length = 0.05): Wave => {
  const [body, seeds] = [swell(length, length * 0.4, length * 0.6), noise(5)];
  return filtered(
    wave(length, (t) => body(t) * seeds()),
    'high',
    4200,
  );
};
