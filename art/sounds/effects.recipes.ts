// Short interface sounds. Players hear them thousands of times, so they are soft, brief and never shrill.
import { file } from '../pipeline/recipe.ts';
import { encodeEffect } from './encode.ts';
import { bass, bells, drum, flute, harp, horn, kalimba, marimba, type Voice } from './voices.ts';
import { fading, filtered, finished, inRoom, noise, swell, together, type Wave, wave } from './wave.ts';

/** Frequency of a note, in semitones from middle C. */
const note = (half: number) => 261.63 * 2 ** (half / 12);

/** Tones in sequence, `gap` seconds apart. */
const run = (voice: Voice, gap: number, halves: readonly number[], seconds = 0.2): Wave =>
  together(...halves.map((half, i) => [i * gap, voice(note(half), seconds), 0.8 + (0.2 * i) / halves.length] as const));

/** Simultaneous tones. */
const chord = (voice: Voice, halves: readonly number[], seconds = 0.5): Wave =>
  together(...halves.map((half) => [0, voice(note(half), seconds), 1 / halves.length] as const));

/** A rush of air that shifts from one frequency to another. */
const rush = (seconds: number, from: number, to: number, width = 0.35): Wave => {
  // The noise is one running source, read once per sample. The band moves by equal ratios in equal
  // times, as the ear hears pitch: from 500 to 1500 it passes 866 halfway, not 1000. With `to`
  // below `from` it falls, so 2400 to 600 passes 1200.
  const [air, body] = [noise(3), swell(seconds, seconds * 0.35, seconds * 0.6)];
  return filtered(
    wave(seconds, (t) => body(t) * air()),
    'band',
    (t) => from * (to / from) ** (t / seconds),
    width,
  );
};

/** A small wooden knock. */
const knock = (hertz: number, half = 0.018): Wave =>
  wave(
    half * 8,
    (t) => fading(0.001, half)(t) * (Math.sin(2 * Math.PI * hertz * t) + 0.3 * Math.sin(2 * Math.PI * hertz * 2.7 * t)),
  );

/** Rustling paper or cloth. */
const rustle = (seconds: number, seed = 9): Wave => {
  // Two sources with neighbouring seeds: one is the sound itself, the other makes its loudness
  // tremble.
  const [sheet, grain] = [noise(seed), noise(seed + 1)];
  let flutter = 0;
  return filtered(
    wave(seconds, (t) => {
      // Follows the strength of the second noise slowly, by 2 percent of the difference per
      // sample. It starts at 0 and carries over from one sample to the next, so the samples have
      // to be computed in order and once.
      flutter += 0.02 * (Math.abs(grain()) - flutter);
      return swell(seconds, 0.02, seconds * 0.6)(t) * sheet() * flutter;
    }),
    'band',
    2600,
    0.6,
  );
};

/** Metal on metal. */
const clang = (half: number, gain = 1): Wave => {
  // The ratios above 1 aren't whole numbers, so the partials don't blend into one clear tone and
  // sound like metal. Higher partials fade sooner, with 0.13, 0.065, 0.043 and 0.033. These values
  // are prepared once, outside the function that runs for every sample.
  const parts = [1, 2.76, 5.4, 8.93].map((ratio, i) => ({
    turn: 2 * Math.PI * note(half) * ratio,
    body: fading(0.001, 0.13 / (i + 1)),
  }));
  // Higher partials are also weaker: the divisors 1.4 to 4.4 give weights of about 0.71, 0.42,
  // 0.29 and 0.23.
  return wave(
    0.7,
    (t) => gain * parts.reduce((sum, { turn, body }, i) => sum + (body(t) * Math.sin(turn * t)) / (i + 1.4), 0),
  );
};

/**
 * Callers choose just the pitch, from 60 to 120 in the table below.
 */
const thud = (hertz = 80): Wave => drum(hertz, 0.08);

/**
 * A key is both the name of the file and what `loudness` looks at, so renaming a sound can change
 * its level. The values are functions, and nothing is computed until a file is written. Parts of
 * `together` give their start in seconds, the wave and, if needed, a gain: the second knock of the
 * first click starts after 0.012 at half strength.
 */
const effects: Record<string, () => Wave> = {
  // taps
  common_click_1: () => together([0, knock(720)], [0.012, knock(1080, 0.012), 0.5]),
  common_click_2: () => together([0, knock(560)], [0.02, knock(840), 0.7]),
  common_click_3: () => together([0, knock(640)], [0.04, knock(960), 0.6]),
  close_click: () => together([0, knock(620)], [0.04, knock(430), 0.8]),
  determine_click: () => run(kalimba, 0.06, [7, 12]),
  // Mirrors the sound above: both start at 7, confirming rises by five semitones and cancelling
  // falls by five. Adding and lowering form such a pair too, four semitones up or down from 12.
  cancel_click: () => run(kalimba, 0.06, [7, 2]),
  select_click: () => together([0, knock(880)], [0.01, kalimba(note(12), 0), 0.35]),
  select_cancel: () => together([0, knock(660)], [0.01, kalimba(note(5), 0), 0.3]),
  add_click: () => run(kalimba, 0.045, [12, 16]),
  lower_click: () => run(kalimba, 0.045, [12, 8]),
  cutover_click: () => together([0, rustle(0.14), 0.9], [0.05, knock(760), 0.5]),
  lock_click: () => together([0, knock(1250, 0.01), 0.6], [0.05, knock(700), 0.9], [0.055, clang(24, 0.12)]),
  refresh_click: () => together([0, rush(0.3, 700, 2200, 0.25), 1.4], [0.16, kalimba(note(14), 0), 0.4]),
  formation_click: () => together([0, thud(110), 0.9], [0.03, knock(900), 0.4]),
  list_expansion: () => together([0, rustle(0.2), 1], [0.02, run(kalimba, 0.05, [5, 9, 12]), 0.45]),
  window_popup: () => together([0, rush(0.22, 500, 1500, 0.3), 0.8], [0.06, run(harp, 0.05, [7, 12]), 0.6]),
  delete: () => together([0, rustle(0.24), 1.2], [0.12, thud(120), 0.4]),
  ui_dl: () => run(marimba, 0.08, [9, 5]),
  // Four starts at uneven distances, so the coins don't sound like a beat. Pitches are looked up
  // by index, so both lists need the same length; a start without a pitch would get 24.
  ui_gold: () =>
    together(...[0, 0.05, 0.09, 0.15].map((at, i) => [at, clang([26, 29, 24, 31][i] ?? 24, 0.4)] as const)),

  // gains
  item_get: () => run(bells, 0.07, [12, 16, 19]),
  // The bell takes the next step of the harp: four notes 0.07 apart end with the one at 0.21, and
  // 0.28 follows. Notes within a run also grow louder, here from 0.8 to 0.95.
  egg_get: () => together([0, run(harp, 0.07, [5, 9, 12, 17])], [0.28, bells(note(24), 0), 0.4]),
  dragon_get: () =>
    together(
      [0, run(harp, 0.06, [0, 4, 7, 12, 16])],
      [0.3, chord(horn, [0, 4, 7, 12], 0.8), 0.9],
      [0.34, chord(bells, [16, 19, 24]), 0.5],
    ),
  treasure_open: () =>
    together(
      [0, knock(300, 0.04)],
      [0.08, rush(0.5, 400, 2600, 0.3), 0.5],
      [0.2, run(bells, 0.06, [7, 12, 16, 19, 24]), 0.7],
    ),
  task_complete: () => run(bells, 0.09, [7, 12, 16, 12, 19]),
  // Three horn notes 0.11 apart lead to the chord at 0.34, just after a fourth step would fall. A
  // longer run or another gap means moving the chord and the bells.
  level_up: () =>
    together(
      [0, run(horn, 0.11, [0, 4, 7], 0.14)],
      [0.34, chord(horn, [4, 7, 12], 0.7), 1.1],
      [0.36, run(bells, 0.05, [16, 19, 24]), 0.4],
    ),
  gacha: () =>
    together([0, rush(0.9, 300, 3000, 0.2), 0.6], [0.1, run(harp, 0.07, [0, 2, 4, 7, 9, 12, 14, 16, 19]), 0.8]),
  fit: () => together([0, clang(14, 0.5)], [0.05, knock(420, 0.03), 0.8]),

  // equipment
  equipment_equip: () => together([0, rustle(0.12)], [0.07, clang(12, 0.5)], [0.08, knock(380, 0.03)]),
  equipment_unload: () => together([0, clang(9, 0.35)], [0.06, rustle(0.18), 1.1]),
  equipment_breakdown: () =>
    together(
      [0, clang(7, 0.8)],
      [0.08, rush(0.3, 2400, 600, 0.5), 0.7],
      [0.14, clang(19, 0.3)],
      [0.2, clang(15, 0.25)],
    ),
  // Success and failure open with the same blow. The second blow tells them apart at 0.16: it
  // repeats the pitch here and is a semitone lower in the failure. Then bells rise or a marimba
  // falls.
  equipment_strengthen_success: () =>
    together([0, clang(12, 0.8)], [0.16, clang(12, 0.7)], [0.32, run(bells, 0.06, [12, 16, 19, 24]), 0.8]),
  equipment_strengthen_fail: () =>
    together([0, clang(12, 0.8)], [0.16, clang(11, 0.6)], [0.34, run(marimba, 0.13, [3, 0]), 0.8]),

  // dragons and skills
  dragon_feeding: () =>
    together(
      ...[0, 0.13, 0.27].map(
        (at, i) => [at, together([0, rustle(0.08, i + 20), 1.4], [0, knock(240 - i * 20, 0.02), 0.7])] as const,
      ),
    ),
  dragon_release: () => together([0, rush(0.8, 500, 1700, 0.25), 0.7], [0.1, run(flute, 0.16, [12, 9, 5], 0.14), 0.5]),
  skill_learning: () => together([0, rustle(0.2)], [0.1, run(harp, 0.08, [0, 5, 7, 12])]),
  skill_learning_success: () => run(bells, 0.08, [7, 12, 14, 19]),
  // Falls where the success rises, on a duller voice and with slower steps of 0.14 against 0.08.
  skill_learning_fail: () => run(marimba, 0.14, [5, 3, 0]),
  heroskill_learning: () => together([0, rush(0.5, 400, 1800, 0.25), 0.5], [0.1, run(harp, 0.07, [2, 7, 9, 14]), 0.9]),
  heroskill_levelup: () => together([0, run(harp, 0.06, [2, 7, 9, 14, 19])], [0.28, bells(note(21), 0), 0.5]),

  // fights
  battle_fast: () => together([0, rush(0.16, 900, 2400, 0.3)], [0.1, rush(0.18, 1000, 2800, 0.3)]),
  // Three short horn notes at 0, 0.15 and 0.3 lead to the first chord at 0.45. The thuds stand
  // last in the list but sound with the chords at 0.45 and 1.24, since the start counts and not
  // the position.
  battle_victory: () =>
    together(
      [0, run(horn, 0.15, [0, 0, 0], 0.1)],
      [0.45, chord(horn, [0, 4, 7], 0.4), 1.1],
      [0.9, chord(horn, [5, 9, 12], 0.3), 1.1],
      [1.24, chord(horn, [4, 7, 12, 16], 1.1), 1.3],
      [1.24, run(bells, 0.07, [12, 16, 19, 24]), 0.5],
      [0.45, thud(75), 0.8],
      [1.24, thud(65), 0.9],
    ),
  // Three chords at even steps of 0.55. Their top notes sink from 7 to 5 to 3, and the bass falls
  // from -12 to -17 under the last, longest chord.
  battle_fail: () =>
    together(
      [0, chord(horn, [0, 3, 7], 0.5)],
      [0.55, chord(horn, [-2, 2, 5], 0.5)],
      [1.1, chord(horn, [-5, 0, 3], 1.1), 1.1],
      [1.1, thud(60), 0.7],
      [0, bass(note(-12), 0), 0.6],
      [1.1, bass(note(-17), 0), 0.8],
    ),
};

/** Taps are frequent and stay in the background. */
const loudness = (name: string) => (/click|select/.test(name) ? 0.28 : 0.5);

/**
 * The room is added before the final step, so the level applies to the sound together with its
 * echo. The whole chain runs inside the callback, and listing the files costs nothing.
 */
export default Object.entries(effects).map(([name, sound]) =>
  file(`res/outside/sound/effect/${name}.ogg`, () =>
    encodeEffect(finished(inRoom(sound(), 0.14, 0.5), loudness(name))),
  ),
);
