// The game's music: a short piece for each place.
import { file } from '../pipeline/recipe.ts';
import { encodeMusic } from './encode.ts';
import { perform, type Score } from './score.ts';
import { bells, flute, harp, horn, kalimba, marimba, strings } from './voices.ts';

/**
 * The keys become file names. Each chord needs eight melody steps, or `perform` throws: the 16
 * chords of `ui_dl` need 128 steps, which at tempo 80 take 0.375 s each, 48 s in all before the
 * echo. Bar lines count as spaces, but chords must be parted by exactly one space, since a second
 * one would add an empty chord. In `beat`, each character is one step and a dot is silent. The
 * lead plays an octave up: "5" in `ui_dl` is 7 semitones plus root 5 plus 12, so 24 above 130.81
 * Hz, or about 523 Hz.
 */
const pieces: Record<string, Score> = {
  /** Login: sunrise over the valley. */
  ui_dl: {
    scale: 'major',
    root: 5,
    tempo: 80,
    lead: flute,
    figure: harp,
    pad: strings,
    chords: '1 5 6 3 4 1 4 5 6 3 4 1 2 6 4 5',
    melody: `5 - 3 - 5 - 6 - | 5 - 2 - - - . 2 | 3 - 1 - 3 - 5 - | 3 - - - - - . .
      | 6 - 4 - 6 - 1' - | 5 - 3 - - - . 1 | 6 - 5 - 4 - 2 - | 5 - - - - - . .
      | 1' - 7 - 6 - 3 - | 5 - - - 3 - . . | 6 - 5 - 4 - 1 - | 3 - - - - - . .
      | 4 - 6 - 2' - 1' - | 6 - - - 3 - . . | 4 - 5 - 6 - 4 - | 5 - - - - - . .`,
  },
  /** The village on a market day. */
  MAIN: {
    scale: 'major',
    root: 7,
    tempo: 104,
    lead: marimba,
    figure: harp,
    beat: 'x.s.o.s.',
    chords: '1 4 1 5 1 4 5 1 6 3 4 1 2 5 4 5 1 4 1 5 1 4 5 1',
    melody: `3 . 5 . 6 5 3 . | 4 . 6 . 1' - 6 . | 5 . 3 . 1 2 3 . | 2 - - - . . 5, . | 3 . 5 . 6 5 3 5 | 1' . 6 . 4 - 6 . | 5 . 4 . 2 . 7, . | 1 - - - . . . .
      | 3 . 3 . 1' 7 6 . | 5 . 5 . 3 - . . | 6 . 6 . 4 5 6 . | 5 - 3 - . . . . | 4 . 4 . 2 4 6 . | 5 . 7 . 2' - . . | 1' . 6 . 4 . 6 . | 5 - - - . . . .
      | 3 . 5 . 6 5 3 . | 4 . 6 . 1' - 6 . | 5 . 3 . 1 2 3 . | 2 - - - . . 5, . | 3 . 5 . 1' 7 6 5 | 4 . 6 . 1' - 6 . | 5 . 4 . 3 . 2 . | 1 - - - . . . .`,
  },
  /** The world map: far views from the air. */
  'ui-map': {
    scale: 'mixolydian',
    root: 2,
    tempo: 88,
    lead: horn,
    figure: harp,
    pad: strings,
    beat: 'x...o...',
    chords: '1 7 4 1 1 7 4 5 4 1 7 4 1 7 5 1',
    melody: `1 - 5 - - - 4 3 | 4 - 2 - - - . . | 1 - 4 - - - 5 6 | 5 - - - - - . . | 1' - 7 - 5 - 3 - | 4 - 5 - 4 - 2 - | 6 - 5 - 4 - 1 - | 2 - - - - - . .
      | 4 - 6 - - - 1' 7 | 5 - - - 3 - . . | 4 - 2 - 4 - 7 - | 6 - - - - - . . | 1' - 5 - 3 - 5 - | 7 - 4 - 2 - 4 - | 5 - - - 2 - 3 - | 1 - - - - - . .`,
  },
  /** Quiet background for screens with a lot to read. */
  'ui-bjyy': {
    scale: 'major',
    root: 0,
    tempo: 72,
    lead: kalimba,
    figure: harp,
    chords: '1 6 4 5 1 6 2 5 4 1 4 5 6 4 2 5',
    melody: `5 . . 3 . . 1' . | . . 6 . . 5 . . | 4 . . 6 . . 1' . | . . 7 . 5 . . . | 3 . . 5 . . 1' . | . . 3' . . 1' . . | 2' . . 6 . . 4 . | 5 . . . . . . .
      | 6 . . 1' . . 4 . | . . 5 . . 3 . . | 6 . . 4 . . 1' . | . . 2' . 7 . . . | 3' . . 1' . . 6 . | . . 4 . . 6 . . | 2 . . 4 . . 6 . | 5 . . . . . . .`,
  },
  /** Fights against monsters. */
  PVE: {
    scale: 'minor',
    root: 2,
    tempo: 126,
    lead: horn,
    figure: marimba,
    pad: strings,
    beat: 'x.oxo.xo',
    chords: '1 1 6 7 1 1 4 5 6 7 1 1 4 6 7 5 1 1 6 7 4 5 1 1',
    melody: `1 - 1 3 5 - 4 3 | 1 - - - . . 5, . | 6, - 1 3 4 - 3 1 | 2 - - - - - . . | 1 - 1 3 5 - 7 5 | 3 - - - . . 1 . | 4 - 6 4 1' - 6 4 | 5 - - - - - . .
      | 1' - 6 - 4 - 6 - | 7 - 5 - 2 - 5 - | 5 - 3 - 1 - 3 - | 5 - - - . . . . | 4 - 4 6 1' - 6 4 | 3 - 1 - 6, - 1 - | 2 - 4 - 7 - 4 - | 5 - - - - - . .
      | 1 - 1 3 5 - 4 3 | 1 - - - . . 5, . | 6, - 1 3 4 - 3 1 | 2 - - - - - . . | 4 - 6 - 4 - 1 - | 5 - 4 - 2 - 7, - | 1 - - - 5, - 1 - | 1 - - - . . . .`,
  },
  /** Fights against players. */
  PVP: {
    scale: 'minor',
    root: 4,
    tempo: 134,
    lead: strings,
    figure: marimba,
    pad: horn,
    beat: 'xsoxxso.',
    chords: '1 7 6 7 1 7 6 5 4 1 4 5 6 7 1 5 1 7 6 7 4 5 1 1',
    melody: `5 - 3 1 5 - 3 1 | 4 - 2 7, 4 - 2 . | 3 - 1 6, 3 - 1 . | 2 - - - 4 - 2 - | 5 - 3 1 5 - 1' - | 7 - 5 - 4 - 2 - | 3 - 1 - 6, - 1 - | 2 - - - 5, - . .
      | 4 - 6 - 1' - 6 - | 5 - 3 - 1 - . . | 4 - 6 - 1' - 2' - | 2' - 7 - 5 - . . | 1' - 6 - 3 - 6 - | 2' - 7 - 4 - 7 - | 3' - 1' - 5 - 3 - | 2 - - - 5 - . .
      | 5 - 3 1 5 - 3 1 | 4 - 2 7, 4 - 2 . | 3 - 1 6, 3 - 1 . | 2 - - - 4 - 2 - | 6 - 4 - 1 - 4 - | 5 - 2 - 7, - 2 - | 1 - - - - - . . | 1 - - - . . . .`,
  },
  /** The opening story. */
  opening_cinematic: {
    scale: 'minor',
    root: 9,
    tempo: 70,
    lead: strings,
    figure: harp,
    pad: horn,
    chords: '1 6 3 7 1 6 4 5 6 7 1 3 4 6 5 5',
    melody: `1 - - - 5 - 3 - | 1 - - - 6, - 1 - | 3 - - - 5 - 7 - | 2 - - - - - . . | 3 - - - 5 - 1' - | 6 - - - 3 - 1 - | 4 - - - 6 - 4 - | 5 - - - - - . .
      | 1' - - - 6 - 3 - | 2' - - - 7 - 4 - | 3' - - - 1' - 5 - | 7 - - - 5 - 3 - | 6 - - - 4 - 1 - | 3 - - - 1 - 6, - | 2 - - - 5 - 2 - | 5, - - - - - . .`,
  },
  map_flatland: {
    scale: 'major',
    root: 9,
    tempo: 92,
    lead: flute,
    figure: kalimba,
    beat: '..s...s.',
    chords: '1 1 4 1 6 4 5 5 1 3 4 1 2 5 1 1',
    melody: `3 - 5 - 6 - 5 - | 3 - 2 - 1 - . . | 4 - 6 - 1' - 6 - | 5 - - - 3 - . . | 1' - 6 - 3 - 6 - | 4 - 3 - 2 - 1 - | 2 - - - 5 - 2 - | 5, - - - - - . .
      | 3 - 5 - 1' - 5 - | 7 - 5 - 3 - . . | 6 - 4 - 1 - 4 - | 3 - - - 5 - . . | 4 - 2 - 6 - 4 - | 2 - 5 - 7 - 2' - | 1' - - - 5 - 3 - | 1 - - - - - . .`,
  },
  map_forest: {
    scale: 'dorian',
    root: 4,
    tempo: 78,
    lead: flute,
    figure: harp,
    pad: strings,
    chords: '1 4 1 7 1 4 3 1 4 1 7 4 1 3 4 1',
    melody: `5 - - 4 3 - 1 - | 2 - 4 - 6 - - - | 5 - 3 - 1 - . . | 2 - - - - - . . | 5 - - 6 7 - 5 - | 6 - 4 - 2 - 4 - | 3 - - - 5 - 3 - | 1 - - - - - . .
      | 6 - - 1' 2' - 6 - | 5 - 3 - 1' - . . | 7 - - 4 2 - 4 - | 6 - - - - - . . | 5 - 3 - 1 - 3 - | 5 - 7 - 3 - 5 - | 4 - 2 - 6, - 2 - | 1 - - - - - . .`,
  },
  map_hills: {
    scale: 'major',
    root: 2,
    tempo: 90,
    lead: horn,
    figure: harp,
    beat: 'x...s.s.',
    chords: '1 5 4 1 6 3 4 5 4 5 3 6 2 5 1 1',
    melody: `1 - 3 - 5 - - 3 | 2 - 5 - - - . . | 4 - 6 - 1' - - 6 | 5 - - - - - . . | 6 - 1' - 3 - 6 - | 5 - 3 - 7, - 3 - | 4 - 3 - 1 - 4 - | 5 - - - - - . .
      | 6 - 4 - 1' - 6 - | 7 - 5 - 2' - . . | 5 - 3 - 7 - 5 - | 6 - - - 3 - . . | 4 - 2 - 4 - 6 - | 5 - 2 - 7, - 2 - | 1 - - - 3 - 5 - | 1 - - - - - . .`,
  },
  map_desert: {
    scale: 'desert',
    root: 2,
    tempo: 86,
    lead: flute,
    figure: kalimba,
    beat: 'x..xo.s.',
    chords: '1 1 2 1 1 4 2 1 4 1 2 2 1 7 2 1',
    melody: `1 - 2 3 - 2 1 . | 5 - - 4 3 - 2 . | 4 - 3 2 - 1 7, . | 1 - - - - - . . | 3 - 4 5 - 4 3 . | 6 - - 5 4 - 1 . | 2 - 4 3 - 2 4 . | 3 - 2 - 1 - . .
      | 1' - 7 6 - 5 4 . | 5 - - 3 1 - 3 . | 4 - 2 - 6 - 4 . | 2 - - - - - . . | 5 - 4 3 - 2 1 . | 2 - 7, - 4 - 2 . | 4 - 3 2 - 1 2 . | 1 - - - - - . .`,
  },
  map_mountain: {
    scale: 'minor',
    root: 11,
    tempo: 74,
    lead: horn,
    figure: bells,
    pad: strings,
    chords: '1 6 7 5 1 4 6 5 6 3 7 1 4 1 5 1',
    melody: `1 - - - 5 - - - | 3 - 1 - 6, - . . | 2 - - - 4 - 7 - | 5 - - - - - . . | 5 - - - 1' - - - | 6 - 4 - 1 - . . | 3 - - - 1 - 6, - | 2 - - - - - . .
      | 1' - - - 3 - 6 - | 5 - - - 7 - . . | 4 - - - 2 - 7, - | 1 - - - - - . . | 6 - - - 4 - 1 - | 5 - - - 3 - . . | 2 - - - 5, - 7, - | 1 - - - - - . .`,
  },
  map_swamp: {
    scale: 'dorian',
    root: 1,
    tempo: 66,
    lead: kalimba,
    figure: harp,
    pad: strings,
    beat: '....o...',
    chords: '1 2 1 7 4 1 2 1 4 3 2 1 7 4 1 1',
    melody: `1 . . 3 . . 5 . | 4 . . 2 . . 6, . | 1 . 3 . . 5 . . | 7 - . . 4 . . . | 6 . . 4 . . 1 . | 5 . . 3 . . 1 . | 2 . 4 . . 6 . . | 5 - . . 1 . . .
      | 1' . . 6 . . 4 . | 7 . . 5 . . 3 . | 6 . 4 . . 2 . . | 3 - . . 1 . . . | 4 . . 2 . . 7, . | 6 . . 4 . . 2 . | 3 . 5 . . 3 . . | 1 - . . . . . .`,
  },
};

/**
 * Composing happens inside the callback, so a melody with a wrong number of steps raises its error
 * when that callback runs, not when this list is built.
 */
export default Object.entries(pieces).map(([name, score]) =>
  file(`res/outside/sound/bg/${name}.mp3`, () => encodeMusic(perform(score))),
);
