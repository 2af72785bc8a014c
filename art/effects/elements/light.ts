/*
 * Draws the strike, burst and aura of the light element, each as a function of the time t that
 * stacks its layers around (0, 0). Shapes are built as forms and handed to blaze, which merges
 * them into one glowing body. Nothing here keeps state between frames. The wings are used by the
 * aura and also by the portrait of a revived fighter.
 */
import { at, type Drawing, stack } from '../../kit/svg.ts';
import { range } from '../../scenery/shapes.ts';
import { bit, bits, rising } from '../debris.ts';
import { type ElementPlays, FLOOR, lying } from '../effect.ts';
import { form, star } from '../forms.ts';
import { blaze, flash, ring, shine } from '../paint.ts';
import { beat, into, out, over, polar, span, wave } from '../timing.ts';

/** Feathers of light to both sides; `size` 0 to 1, `lift` 0 (folded) to 1 (spread). */
export function wings(size: number, lift: number, count = 4): Drawing {
  // The index is stretched by 4 / count, so k stays below 4 and more feathers fill the same fan
  // instead of widening it. With count 4, the right side runs 112, 95, 78, 61 degrees when folded
  // and 98, 72, 46, 20 when spread.
  const feather = (side: number) => (i: number) => {
    const k = (i * 4) / count;
    const angle = side * (112 - 14 * lift - k * (17 + 9 * lift));
    return form('feather', side * 24, 10 - k * 4, (44 - k * 5) * size, {
      angle,
      length: (78 - k * 5) * size,
      flip: side,
    });
  };
  return (
    size > 0.03 && blaze('lamp', [...range(count, feather(-1)), ...range(count, feather(1))], { heat: [0.7, 0.34] })
  );
}

/** Drawn in the tone of lamps: pale yellow would be lost on sand. */
export const light: ElementPlays = {
  /** A ring takes aim, a spear of light falls through it. */
  strike(t) {
    // The spear thins on the clock of `after`, so its 0.1 to 0.7 means t from 0.424 to 0.808.
    const aim = span(t, 0, 0.3);
    const away = 1 - into(span(t, 0.2, 0.36));
    const after = span(t, 0.36, 1);
    const spear = 84 * (1 - into(span(after, 0.1, 0.7)));
    // The aiming ring closes to radius 96 - 66 = 30, where the outgoing ring takes over at t 0.36.
    return stack(
      t < 0.36 && ring('lamp', 96 - 66 * out(aim), 6 + 8 * aim),
      shine('light', 160 * beat(t, 0.3, 0.4, 0.8)),
      after > 0 && ring('lamp', 30 + 100 * out(after), 18 * (1 - after) ** 2),
      away < 1 && blaze('lamp', [form('spike', 32 * away, 40 - 80 * away, spear, { length: 92, angle: 22 })]),
      after > 0 && blaze('lamp', [star(0, 0, 150 * beat(after, -0.1, 0.1, 0.7), 4, 0.2, 22)], { heat: [0.8, 0.55] }),
      flash('lamp', t, 0.37, 80),
      bits('lamp', 'spark', after, { width: 30, fall: 0 }),
    );
  },

  /** A small sun opens its rays and lets them go. */
  burst(t) {
    // The disc has shrunk to nothing at 0.58, just when `go` starts to drive the rays outwards.
    // The rays lose all their width but keep 0.6 of their length, so they end as thin needles.
    const open = over(span(t, 0.14, 0.4));
    const go = span(t, 0.58, 1);
    const disc = 54 * out(span(t, 0, 0.24)) * (1 - into(span(t, 0.4, 0.58)));
    const ray = (i: number) => {
      const angle = i * 36 + 40 * t;
      const [x, y] = polar(angle - 90, 54 * open + 26 * into(go));
      const [width, length] = i % 2 ? [38, 30] : [54, 50];
      return form('spike', x, y, width * open * (1 - go), { length: length * open * (1 - 0.4 * go), angle });
    };
    // Inner 0.97 puts the star's corners at 1, 0.97, 0.72 and 0.97 of the radius in turn, a disc
    // with ten notches. It shares one blaze with the rays so that no dark rim separates them.
    return stack(
      shine('light', 170 * beat(t, 0.1, 0.4, 0.8)),
      go > 0 && ring('lamp', 50 + 70 * out(go), 20 * (1 - go) ** 2),
      blaze('lamp', [...range(10, ray), star(0, 0, disc, 20, 0.97)], { heat: [0.74, 0.5] }),
    );
  },

  /** Wings of light beat slowly under a halo. */
  aura: (t) =>
    stack(
      ring('lamp', 88, 9, lying),
      wings(1, 0.5 + 0.5 * wave(t)),
      at(0, -112 + 4 * wave(t), ring('lamp', 44, 11, { flat: 0.3 })),
      rising(4, t, 84, (x, up) => bit('lamp', 'spark', x, FLOOR - 10 - 130 * up, 26 * Math.sin(Math.PI * up))),
    ),
};
