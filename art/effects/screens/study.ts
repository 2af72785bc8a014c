// The smithy's fire and the magic that shuffles skill cards.
import { glow } from '../../kit/fills.ts';
import { circle, stack } from '../../kit/svg.ts';
import { range } from '../../scenery/shapes.ts';
import { bits, smoke } from '../debris.ts';
import type { Play } from '../effect.ts';
import { form, star, sweep } from '../forms.ts';
import { blaze, flash, ring } from '../paint.ts';
import { beat, into, out, polar, span, wave } from '../timing.ts';

/** Ribbons of magic wind around a bright heart. */
export const whirl: Play = (t) => {
  // Six ribbons start 60 degrees apart and each spans 120, so neighbours overlap by half. Their
  // first argument cycles through 42, 57 and 72. The whole turn of 360 * t makes the last frame
  // meet the first.
  const ribbon = (i: number) => sweep(42 + 15 * (i % 3), 360 * t + i * 60, 360 * t + i * 60 + 120, 20, { head: 0.8 });
  const mote = (i: number) => {
    // Minus 360 * t sends the motes round against the ribbons. The shift of i / 5 spreads one wave
    // over the five of them, so they swing between 88 and 104 in turn.
    const [x, y] = polar(i * 72 - 360 * t, 96 + 8 * wave(t, i / 5));
    return star(x, y, 9 + 3 * wave(t, i / 5), 4, 0.35, 45 * t);
  };
  return stack(
    circle(0, 0, 100, { fill: glow('dark'), opacity: 0.7 }),
    blaze('dark', range(6, ribbon), { heat: [0.6, 0.3] }),
    blaze('lamp', [star(0, 0, 26 + 4 * wave(t * 2), 8, 0.6, 45 * t), ...range(5, mote)], { rim: 2.5 }),
  );
};

/** The magic lets go: cards fly out of it. */
export const release: Play = (t) =>
  stack(
    circle(0, 0, 84 * beat(t, 0, 0.3, 1), { fill: glow('dark') }),
    ring('dark', 12 + 56 * out(span(t, 0.1, 1)), 16 * (1 - span(t, 0.15, 1))),
    blaze(
      'dark',
      range(10, (i) => {
        const [x, y] = polar(i * 36 + 40 * t, 14 + 50 * out(span(t, 0.1, 0.9)));
        // Forms point up at angle 0 while polar counts from the right, hence the extra 90 that
        // makes each spike point away from the centre.
        return form('spike', x, y, 20 * beat(t, 0.08, 0.3, 1), { angle: i * 36 + 40 * t + 90, length: 24 });
      }),
    ),
    flash('lamp', t, 0.2, 46),
  );

/** A ball of melting metal with a tail of fire. */
export const ember: Play = (t) => {
  // i - 1 gives -1, 0 and 1: the middle tongue has size 30, the outer two 22 and a lean of 14
  // degrees to their own side. Different shifts keep them from flickering together.
  const tongue = (i: number) =>
    form('flame', (i - 1) * 9, 14, 30 - 8 * Math.abs(i - 1), {
      length: 34 + 8 * wave(t, i * 0.4),
      angle: (i - 1) * 14 + 8 * wave(t, i * 0.3),
    });
  return blaze('fire', [...range(3, tongue), star(0, 8, 17, 14, 0.94)], { rim: 3, heat: [0.7, 0.46] });
};

/** All flames meet in the furnace. */
export const melt: Play = (t) => {
  const flame = (i: number) => {
    // Flames rise from left to right, the first from 0.05 to 0.3 and the last from 0.23 to 0.48.
    // They begin to die in the same order, but all are gone at 0.95.
    const [up, gone] = [out(span(t, 0.05 + 0.03 * i, 0.3 + 0.03 * i)), into(span(t, 0.55 + 0.02 * i, 0.95))];
    return form('flame', (i - 3) * 28, 70, (52 - 7 * Math.abs(i - 3)) * (1 - gone), {
      length: (110 - 18 * Math.abs(i - 3)) * up * (1 - 0.6 * gone),
      angle: (i - 3) * 4 + 9 * wave(t * 3, i * 0.3),
    });
  };
  return stack(
    circle(0, 20, 130 * beat(t, 0, 0.3, 1), { fill: glow('fire'), opacity: 0.8 }),
    smoke('stone', span(t, 0.5, 1), [
      [-50, -20, 26],
      [46, -44, 30],
      [4, -70, 24],
    ]),
    blaze('fire', range(7, flame)),
    flash('fire', t, 0.3, 80),
    bits('lamp', 'spark', span(t, 0.25, 0.95), { count: 10, reach: 130, width: 30, fall: 0.4 }),
  );
};
