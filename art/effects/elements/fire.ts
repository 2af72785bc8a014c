/*
 * Draws the fire element's effects as groups of flames whose position, size and lean are computed
 * from the time. Tables hold the flames that differ from each other, while evenly spread ones are
 * computed from their index. The flames of a group go through one `blaze` call, with smoke, light
 * and sparks stacked around them. Conditions on the time drop layers outside their phase, and
 * their limits have to agree with the spans used for the shapes.
 */
import { stack } from '../../kit/svg.ts';
import { range } from '../../scenery/shapes.ts';
import { around, bit, bits, rising, smoke } from '../debris.ts';
import { type ElementPlays, FLOOR, lying } from '../effect.ts';
import { form } from '../forms.ts';
import { blaze, flash, ring, shine } from '../paint.ts';
import { beat, into, out, over, polar, span, wave } from '../timing.ts';

/** Flames of the comet's tail: angle, width, length. */
const tail = [
  [-58, 51, 96],
  [-30, 39, 78],
  [-86, 39, 76],
  [-45, 69, 112],
] as const;
/** Flames out of the ground: x, width, length. */
const tongues = [
  [0, 115, 146],
  [-86, 70, 104],
  [88, 70, 112],
  [-48, 65, 58],
  [50, 65, 62],
  [0, 70, 40],
] as const;

export const fire: ElementPlays = {
  /** A comet bursts on its mark. */
  strike(t) {
    const fly = span(t, 0, 0.34) ** 1.6;
    const after = span(t, 0.34, 1);
    // The comet approaches: it starts at 0.35 of its size and reaches full size on the mark at (0,
    // 0), having come from (-96, -92).
    const near = 0.35 + 0.65 * fly;
    const trail = ([angle, width, length]: (typeof tail)[number]) =>
      form('flame', -96 * (1 - fly), -92 * (1 - fly), width * near, {
        angle: angle + 14 * wave(t * 6, width),
        length: length * near,
      });
    const tongue = (i: number) => {
      const size = beat(after, -0.1, 0.16, 0.75);
      // `after` is the time since the impact at 0.34, so the flames start at the centre. Direction
      // -82 and angle 8 differ by 90, which makes each flame point away from it.
      const [x, y] = polar(i * 40 - 82, 130 * into(after));
      const [width, length] = i % 2 ? [44, 60] : [58, 80];
      return form('flame', x, y, width * size, { angle: i * 40 + 8, length: length * size, flip: i % 2 ? 1 : -1 });
    };
    // The comet goes and the flames come at the same 0.34. They are left out again from `after` =
    // 0.75, about t = 0.84, where their beat ends.
    return stack(
      t < 0.34 && blaze('fire', tail.map(trail)),
      smoke('stone', span(after, 0.1, 1), [
        [-60, -36, 30],
        [48, -62, 36],
        [70, 4, 26],
        [-14, -84, 28],
      ]),
      after > 0 && after < 0.75 && blaze('fire', range(9, tongue)),
      flash('fire', t, 0.34, 92),
      bits('fire', 'spike', after),
    );
  },

  /** The ground draws breath and throws up flames; the one in the middle lasts only for the blow. */
  burst(t) {
    const end = span(t, 0.6, 1);
    const tongue = ([x, width, length]: (typeof tongues)[number], i: number) => {
      const up = over(span(t, 0.17 + 0.02 * i, 0.36 + 0.02 * i));
      // The middle flame is gone by 0.5, before `end` even starts. The others follow one by one:
      // the last shrinks from 0.4 to 0.9 of `end`, which is t = 0.76 to 0.96.
      const gone = into(i === 0 ? span(t, 0.32, 0.5) : span(end, 0.08 * i, 0.5 + 0.08 * i));
      // The flames come off the ground as they die, later ones higher: the second by up to 65
      // pixels, the last by up to 117.
      const y = FLOOR - 130 * out(end) * (0.4 + i * 0.1);
      // The root makes the width run ahead of the length: at a quarter of the length a flame is
      // already half as wide as it will be. The outer ones lean towards the middle, by 8.6 degrees
      // at x = -86.
      return form('flame', x + 6 * wave(t * 3, i * 0.3), y, width * Math.sqrt(up) * (1 - gone), {
        length: length * up * (1 - 0.7 * gone),
        angle: -x * 0.1 + 7 * wave(t * 3, i * 0.27),
        flip: x < 0 ? 1 : -1,
      });
    };
    return stack(
      t < 0.26 && ring('fire', 100 * (1 - 0.7 * into(span(t, 0, 0.26))), 14 * span(t, 0, 0.08), lying),
      shine('fire', 170 * beat(t, 0.2, 0.3, 0.56)),
      smoke('stone', end, [
        [-60, -40, 34],
        [64, -80, 40],
        [4, 10, 28],
      ]),
      t > 0.18 && end < 1 && blaze('fire', tongues.map(tongue)),
      bits('fire', 'spike', span(t, 0.2, 0.66), { reach: 150, width: 26, fall: 0.2 }),
    );
  },

  /** A crown of flames around the feet. */
  aura(t) {
    const flame = ([x, y, i]: readonly [number, number, number]) =>
      form('flame', x, FLOOR + y, 52, {
        length: 46 + 16 * wave(t * 2, i * 0.37),
        angle: 9 * wave(t, i * 0.2),
        flip: i % 2 ? 1 : -1,
      });
    // Sparks shrink as they rise, and `bit` omits them at a width of 2 or less, so they are gone
    // for the last ninth of the way and start again below unnoticed.
    return stack(
      blaze('fire', around(9, 84).map(flame)),
      rising(6, t, 80, (x, up) => bit('fire', 'spike', x + 10 * wave(up), FLOOR - 40 - 120 * up, 18 * (1 - up))),
    );
  },
};
