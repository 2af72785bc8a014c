// Audio samples and their processing. All sounds are mono.

/** Samples per second. */
export const RATE = 32000;

export type Wave = Float32Array;

export const silence = (seconds: number): Wave => new Float32Array(Math.ceil(seconds * RATE));

/** Creates a wave from a function of the time in seconds. */
export function wave(seconds: number, at: (t: number) => number): Wave {
  const result = silence(seconds);
  for (let i = 0; i < result.length; i++) result[i] = at(i / RATE);
  return result;
}

/** Mixes a sound into another from `start` on. The part past the end is cut off. */
export function lay(onto: Wave, sound: Wave, start: number, gain = 1): void {
  const from = Math.round(start * RATE);
  const end = Math.min(sound.length, onto.length - from);
  for (let i = 0; i < end; i++) onto[from + i] = (onto[from + i] ?? 0) + (sound[i] ?? 0) * gain;
}

/** Combines several sounds, each [start, sound, gain]. */
export function together(...parts: readonly (readonly [start: number, sound: Wave, gain?: number])[]): Wave {
  const result = silence(Math.max(...parts.map(([start, sound]) => start + sound.length / RATE)));
  for (const [start, sound, gain] of parts) lay(result, sound, start, gain);
  return result;
}

/** Repeatable noise. */
export function noise(seed: number): () => number {
  let state = seed * 7919 + 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return state / 2147483648;
  };
}

/** Rises in `attack` seconds, then decays with a half-life of `half` seconds. */
export const fading = (attack: number, half: number) => (t: number) =>
  Math.min(1, t / attack) * 0.5 ** (Math.max(0, t - attack) / half);

/** Rises, holds and falls to zero at `length`. */
export const swell = (length: number, attack: number, release: number) => (t: number) =>
  Math.max(0, Math.min(1, t / attack, (length - t) / release));

/**
 * A filter around a frequency, which may vary over time. A `width` of 0.1 rings, 1 hardly changes the sound. "low" is a
 * low-pass filter, "high" a high-pass filter.
 */
export function filtered(
  sound: Wave,
  kind: 'low' | 'band' | 'high',
  frequency: number | ((t: number) => number),
  width = 0.7,
): Wave {
  let [low, band] = [0, 0];
  return sound.map((value, i) => {
    const hertz = typeof frequency === 'number' ? frequency : frequency(i / RATE);
    const step = 2 * Math.sin((Math.PI * Math.min(hertz, RATE / 6)) / RATE);
    low += step * band;
    const high = value - low - width * 2 * band;
    band += step * high;
    return kind === 'low' ? low : kind === 'band' ? band : high;
  });
}

const combs = [0.0297, 0.0371, 0.0411, 0.0437];
const passes = [0.005, 0.0017];

/** Adds reverb, which extends the sound by `tail` seconds. */
export function inRoom(sound: Wave, share = 0.2, tail = 1.2): Wave {
  const dry = new Float32Array(sound.length + Math.round(tail * RATE));
  dry.set(sound);
  const wet = new Float32Array(dry.length);
  for (const delay of combs) {
    const [gap, keep] = [Math.round(delay * RATE), 0.001 ** (delay / tail)];
    const line = new Float32Array(dry.length);
    for (let i = gap; i < line.length; i++) {
      line[i] = (dry[i - gap] ?? 0) + keep * (0.7 * (line[i - gap] ?? 0) + 0.3 * (line[i - gap - 1] ?? 0));
      wet[i] = (wet[i] ?? 0) + (line[i] ?? 0) / combs.length;
    }
  }
  for (const delay of passes) {
    const gap = Math.round(delay * RATE);
    for (let i = wet.length - 1; i >= gap; i--) wet[i] = (wet[i] ?? 0) * 0.7 + (wet[i - gap] ?? 0) * 0.5;
  }
  return dry.map((value, i) => value * (1 - share * 0.5) + (wet[i] ?? 0) * share * 1.6);
}

/** Normalises the average loudness, so that all pieces sound equally loud. */
export function levelled(sound: Wave, loudness = 0.08): Wave {
  const mean = Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length);
  const ends = swell(sound.length / RATE, 0.03, 0.4);
  return sound.map((value, i) => Math.tanh((value / mean) * loudness) * ends(i / RATE));
}

/** Normalises the peak, rounds off clipped samples, and trims silence at the end. */
export function finished(sound: Wave, peak: number): Wave {
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 1e-6);
  const heard = sound.findLastIndex((value) => Math.abs(value) > loudest * 0.004);
  const ends = swell(heard / RATE, 0.002, 0.03);
  return sound
    .subarray(0, heard)
    .map((value, i) => Math.tanh((value / loudest) * 1.2) * (peak / Math.tanh(1.2)) * ends(i / RATE));
}
