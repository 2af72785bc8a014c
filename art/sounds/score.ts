// Music is written as scale degrees with eight steps per bar: "1" to "7", "'" an octave higher, "," lower, "-" holds
// the tone, "." is a rest. Chords have one degree per bar.
import { bass, drum, shaker, type Voice } from './voices.ts';
import { inRoom, lay, levelled, silence, type Wave } from './wave.ts';

const scales = {
  major: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
  desert: [0, 1, 4, 5, 7, 8, 10],
} as const;

export interface Score {
  scale: keyof typeof scales;
  /** Semitones above the C below middle C. */
  root: number;
  /** Beats per minute. */
  tempo: number;
  chords: string;
  melody: string;
  lead: Voice;
  /** The instrument that plays the chord as an arpeggio. */
  figure: Voice;
  /** The instrument that holds the chord. */
  pad?: Voice;
  /** Drum pattern of a bar: "x" low drum, "o" high drum, "s" shaker. */
  beat?: string;
}

const STEPS = 8;
const louder = (sound: Wave, gain: number) => sound.map((value) => value * gain);
const hits: Record<string, Wave> = {
  x: louder(drum(72, 0.09), 0.55),
  o: louder(drum(150, 0.05), 0.3),
  s: louder(shaker(), 0.1),
};

/** Arpeggio order of the chord's tones. */
const FIGURE = [0, 2, 4, 7, 4, 2, 4, 2];

/** Degree 0 is the root; seven degrees are an octave. */
const pitch = ({ scale, root }: Score, degree: number, octave = 0) => {
  const tones = scales[scale];
  const half = (tones[((degree % 7) + 7) % 7] ?? 0) + 12 * (Math.floor(degree / 7) + octave);
  return 130.81 * 2 ** ((root + half) / 12);
};

interface Tone {
  degree: number;
  step: number;
  steps: number;
}

const stepsOf = (melody: string) => melody.replaceAll('|', ' ').trim().split(/\s+/);

function tonesOf(melody: string): Tone[] {
  const tones: Tone[] = [];
  for (const [step, sign] of stepsOf(melody).entries()) {
    const last = tones.at(-1);
    if (sign === '-' && last) last.steps++;
    if (!/^\d/.test(sign)) continue;
    const octave = (sign.match(/'/g)?.length ?? 0) - (sign.match(/,/g)?.length ?? 0);
    tones.push({ degree: Number.parseInt(sign, 10) - 1 + 7 * octave, step, steps: 1 });
  }
  return tones;
}

/** Caches the tones of an instrument. */
function remembered(voice: Voice): Voice {
  const made = new Map<string, Wave>();
  return (hertz, seconds) => {
    const key = `${hertz.toFixed(2)} ${seconds.toFixed(3)}`;
    const tone = made.get(key) ?? voice(hertz, seconds);
    made.set(key, tone);
    return tone;
  };
}

export function perform(score: Score): Wave {
  const step = 30 / score.tempo;
  const chords = score.chords.split(' ').map((degree) => Number(degree) - 1);
  const missing = chords.length * STEPS - stepsOf(score.melody).length;
  if (missing) throw new Error(`The melody lacks ${missing} of its steps: ${score.melody.slice(0, 40)}`);
  const result = silence(chords.length * STEPS * step + 1.5);
  const [lead, figure, pad, low] = [score.lead, score.figure, score.pad, bass].map(
    (voice) => voice && remembered(voice),
  );
  const put = (voice: Voice | undefined, hertz: number, at: number, steps: number, gain: number) => {
    if (voice) lay(result, voice(hertz, steps * step), at * step, gain);
  };
  for (const { degree, step: at, steps } of tonesOf(score.melody)) {
    // Accents the first tone of each bar slightly.
    put(lead, pitch(score, degree, 1), at, steps, at % STEPS === 0 ? 0.5 : 0.43);
  }
  for (const [bar, chord] of chords.entries()) {
    const at = bar * STEPS;
    for (const [i, tone] of FIGURE.entries()) put(figure, pitch(score, chord + tone), at + i, 1, i ? 0.2 : 0.28);
    for (const tone of [0, 2, 4]) put(pad, pitch(score, chord + tone), at, STEPS, 0.09);
    put(low, pitch(score, chord, -1), at, 4, 0.42);
    put(low, pitch(score, chord + 4, -1), at + 5, 2, 0.2);
    for (const [i, hit] of [...(score.beat ?? '')].entries()) {
      const sound = hits[hit];
      if (sound) lay(result, sound, (at + i) * step);
    }
  }
  return levelled(inRoom(result, 0.22, 1.4));
}
