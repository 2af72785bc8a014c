// Dragons' cries and the sounds of their skills.
import { ROARS, type SKILL_SOUNDS, SPECIES } from '../../scripts/tables/names.ts';
import { file } from '../pipeline/recipe.ts';
import { encodeEffect } from './encode.ts';
import { bells, drum, harp, horn } from './voices.ts';
import { fading, filtered, finished, inRoom, noise, RATE, swell, together, type Wave, wave } from './wave.ts';

/**
 * Shapes noise with `body` first and then filters it around `colour`, the centre frequency at time
 * t. The same seed gives the same samples; sounds that overlap take different seeds so that they
 * don't just add up to a louder copy.
 */
const air = (
  seconds: number,
  colour: (t: number) => number,
  body: (t: number) => number,
  width = 0.4,
  seed = 1,
): Wave => {
  const breath = noise(seed);
  return filtered(
    wave(seconds, (t) => body(t) * breath()),
    'band',
    colour,
    width,
  );
};

/**
 * Moves by equal ratios, as pitch is heard, and stays at `to` afterwards. From 300 to 900 in 0.5
 * s, it passes 520 at 0.25 s, not 600. `from` must not be zero.
 */
const glide = (from: number, to: number, seconds: number) => (t: number) =>
  from * (to / from) ** Math.min(1, t / seconds);

/**
 * A young dragon's cry: a rough tone that rises and falls, filtered by an opening and closing mouth. `hertz` is the
 * pitch; `rough` ranges from 0 (chirp) to 1 (growl).
 */
function cry(hertz: number, seconds: number, rough: number, seed: number): Wave {
  // `grain` is drawn twice per sample, first for the slow wobble and then for the hiss, so another
  // draw or another order changes the cry.
  const [body, grain] = [swell(seconds, 0.05, seconds * 0.55), noise(seed)];
  let [phase, shake] = [0, 0];
  const throat = wave(seconds, (t) => {
    const at = t / seconds;
    shake += 0.004 * (grain() - shake);
    // The pitch factor climbs from 0.8 to 1.3 at 40% of the cry, is back at 0.8 at 80% and stays
    // there. `shake`, heavily smoothed noise, makes rough voices waver around this curve.
    const bend = 0.8 + 0.5 * Math.sin(Math.PI * Math.min(1, at * 1.25)) + rough * 2.4 * shake;
    // The phase counts turns and is summed up sample by sample. Computing it as pitch times t
    // would make it jump whenever the pitch bends.
    phase += (hertz * bend) / RATE;
    const saw = 2 * (phase % 1) - 1;
    // Dips the volume 27 times a second, down to 1 - `rough`: a chirp with 0 stays even, a growl
    // with 0.9 falls to a tenth.
    const growl = 1 - rough * 0.5 * (1 + Math.sin(2 * Math.PI * 27 * t));
    return body(t) * (saw * growl + 0.5 * rough * grain());
  });
  const mouth = (t: number) => hertz * (2.2 + 2.6 * Math.sin(Math.PI * Math.min(1, t / seconds)));
  const low = filtered(throat, 'low', (t) => mouth(t) * 1.6, 0.5);
  const vowel = filtered(throat, 'band', mouth, 0.18);
  return together([0, low, 0.55], [0, vowel, 1]);
}

/** Rare and heavy dragons sound deeper and rougher. Quick ones chirp twice. */
function roar(index: number): Wave {
  // A missing species counts as a common wyrmling: weight 0 and a cry of 0.5 s.
  const kind = SPECIES[index];
  const weight =
    { wyrmling: 0, serpent: 0.35, biped: 0.6, quadruped: 0.8 }[kind?.build ?? 'wyrmling'] + (kind?.rarity ?? 0) * 0.08;
  // A weight of 0.8 gives about 152 Hz. The last factor sets neighbours apart: indices 0 to 4 get
  // 1, 1.08, 1.16, 1.04 and 1.12, then the row repeats. Weights above 1 don't lower the pitch
  // further, but still lengthen the call.
  const hertz = 330 * 0.38 ** Math.min(1, weight) * (1 + ((index * 7) % 5) * 0.04);
  const call = cry(hertz, 0.5 + weight * 0.55, Math.min(0.9, weight), index + 11);
  return kind?.role === 'speed'
    ? together([0, cry(hertz * 1.2, 0.2, weight * 0.6, index + 3), 0.7], [0.22, call])
    : call;
}

/**
 * The key type demands a sound for every name in SKILL_SOUNDS. The values are functions, so
 * nothing is computed until a recipe calls them.
 */
const skills: Record<keyof typeof SKILL_SOUNDS, () => Wave> = {
  skill_claw: () =>
    together(
      ...[0, 0.13].map(
        (at, i) => [at, air(0.16, glide(3200, 900, 0.16), swell(0.16, 0.02, 0.12), 0.3, i + 2)] as const,
      ),
    ),
  // The rising rush of air lasts exactly 0.12 s, and the drum and the snap start where it ends.
  // Change these times together.
  skill_bite: () =>
    together(
      [0, air(0.12, glide(700, 2000, 0.12), swell(0.12, 0.08, 0.03), 0.4)],
      [0.12, drum(190, 0.03), 1],
      [0.12, air(0.05, () => 2600, fading(0.001, 0.01), 0.5), 0.8],
    ),
  // The volume of the flames flickers between 0.7 and 1.3 times its value. `i` counts samples, so
  // the sine swells about 11 times a second.
  skill_fire: () => {
    const crackle = noise(8);
    const flames = air(0.9, glide(300, 900, 0.5), swell(0.9, 0.08, 0.6), 0.7, 4);
    return together(
      [0, flames.map((value, i) => value * (0.7 + 0.6 * Math.abs(Math.sin(i / 900)) * Math.abs(crackle())))],
      [0.02, drum(70, 0.1), 0.6],
    );
  },
  // Starts, pitches and volumes are matched by position. A fifth start without its own entries
  // would get a 60 Hz drum at full volume.
  skill_land: () =>
    together(
      ...[0, 0.12, 0.2, 0.33].map(
        (at, i) => [at, drum([62, 95, 80, 54][i] ?? 60, 0.07), [0.7, 0.5, 0.5, 1][i]] as const,
      ),
      [0.05, air(0.5, () => 420, swell(0.5, 0.05, 0.4), 0.5), 0.5],
    ),
  skill_wind: () =>
    air(0.6, (t) => 700 + 1500 * Math.sin(Math.PI * Math.min(1, t / 0.6)), swell(0.6, 0.2, 0.35), 0.22, 6),
  skill_water: () =>
    together(
      [0, air(0.8, glide(1800, 420, 0.7), swell(0.8, 0.15, 0.5), 0.6, 7)],
      [0.2, air(0.5, () => 3000, swell(0.5, 0.05, 0.4), 0.5, 8), 0.3],
    ),
  skill_dark: () =>
    together([0, cry(70, 0.8, 0.8, 5), 0.9], [0.1, air(0.7, () => 3400, swell(0.7, 0.3, 0.4), 0.5, 9), 0.25]),
  // The 0 has no effect on bells or harps: struck instruments ring for seven half-lives, which is
  // 2.52 s for bells.
  skill_light: () => together(...[523, 659, 784, 1047].map((hertz, i) => [i * 0.03, bells(hertz, 0), 0.5] as const)),
  skill_heal: () =>
    together(...[523, 587, 784, 880, 1047].map((hertz, i) => [i * 0.09, bells(hertz, 0), 0.4] as const)),
  skill_shield: () => together([0, bells(392, 0), 0.8], [0.01, bells(587, 0), 0.5], [0, drum(140, 0.04), 0.4]),
  // A horn sounds 0.12 s longer than asked, so the first tone lasts until 0.32 s and overlaps the
  // second, which starts at 0.22 s.
  skill_blessing: () => together([0, horn(262, 0.2), 0.7], [0.22, horn(392, 0.5), 0.8]),
  skill_curse: () =>
    together(...[415, 392, 330, 294].map((hertz, i) => [i * 0.12, harp(hertz, 0), 0.7] as const), [
      0.1,
      harp(277, 0),
      0.5,
    ]),
  skill_roar: () => filtered(cry(92, 1.1, 0.75, 31), 'low', 900),
};

/**
 * Reverb comes before `finished`, which has to measure the peak and trim the end with the echo
 * included. As the peak is set to 0.5 here, the gains inside a sound only balance its parts
 * against each other.
 */
const effect = (path: string, sound: () => Wave) =>
  file(`res/outside/sound/effect/${path}.ogg`, () => encodeEffect(finished(inRoom(sound(), 0.18, 0.6), 0.5)));

/**
 * The position in ROARS also picks the entry in SPECIES, so both lists must keep the same order.
 */
export default [
  ...ROARS.map((name, i) => effect(name, () => roar(i))),
  ...Object.entries(skills).map(([name, sound]) => effect(`skill/${name}`, sound)),
];
