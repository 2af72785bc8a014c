/*
 * Draws the dark element's effects from the time alone, with no state kept between frames. Shapes
 * are computed first and then stacked from back to front, mostly as black `night` forms over a
 * `dark` glow. Steps that follow each other use nested time spans, so moving an outer span moves
 * everything timed within it. The aura is built so that its moons can go round in a loop.
 */
import { at, path, stack, turned } from '../../kit/svg.ts';
import { tones } from '../../kit/tones.ts';
import { range } from '../../scenery/shapes.ts';
import { around, bits } from '../debris.ts';
import { type ElementPlays, FLOOR } from '../effect.ts';
import { form, star, sweep } from '../forms.ts';
import { blaze, flash, night, ring, shine } from '../paint.ts';
import { beat, into, out, over, polar, span, wave } from '../timing.ts';

export const dark: ElementPlays = {
  /** Claws tear the air open. */
  strike(t) {
    const rent = (i: number) => {
      const torn = over(span(t, 0.14 + 0.07 * i, 0.26 + 0.07 * i));
      // `open` sets the width fully but the length only in part: at 0 a rent still has 0.3 of its
      // length, and from 0.7 on all of it. So it opens and closes like a slit.
      const open = torn * (1 - into(span(t, 0.6 + 0.05 * i, 0.86 + 0.05 * i)));
      return form('rent', -50 + i * 50, -22 + 12 * i, 92 * open, { length: 72 * Math.min(1, 0.3 + open), angle: 24 });
    };
    return stack(
      shine('dark', 150 * beat(t, 0.1, 0.3, 0.7)),
      night(range(3, rent)),
      flash('dark', t, 0.36, 60),
      bits('dark', 'spike', span(t, 0.3, 1), { fall: -0.2 }),
    );
  },

  /** Everything is drawn into a black star, which looks up and breaks into thorns. */
  burst(t) {
    const pull = span(t, 0, 0.42);
    const bang = span(t, 0.42, 1);
    // These times are relative to `bang`, which lasts 0.58 of the run: the star is full at about t
    // = 0.51 and shrinks from 0.54 to 0.66.
    const size = over(span(bang, 0, 0.16)) * (1 - into(span(bang, 0.2, 0.42)));
    const apart = span(bang, 0.24, 0.95);
    const drawn = (i: number) => {
      const start = i * 60 + 240 * pull;
      return sweep(140 - 110 * into(pull), start, start + 62, 24 * (1 - into(pull)), { head: 0.8 });
    };
    const thorn = (i: number) => {
      const angle = i * 40 + 30 * t;
      const [x, y] = polar(angle - 90, 46 + 40 * out(apart));
      // The beat starts at -0.1, before the thorns are first drawn, so they appear with some size
      // already.
      return form('spike', x, y, 46 * beat(apart, -0.1, 0.1, 1), { length: 32, angle });
    };
    const eye = (side: number) =>
      path(`M${side * 8} -4Q${side * 20} -18 ${side * 34} -12Q${side * 22} 3 ${side * 8} -4Z`, {
        fill: tones.lamp.light,
      });
    // The small star stays until 0.46 although the big one starts at 0.42. The overlap avoids a
    // gap while the big one is still tiny.
    return stack(
      shine('dark', 160 * beat(t, 0.05, 0.42, 0.7)),
      blaze('dark', range(6, drawn)),
      t < 0.46 && night([star(0, 0, 50 * out(pull), 20, 0.97, 90 * t)]),
      bang > 0 && ring('dark', 40 + 90 * out(bang), 20 * (1 - bang) ** 2),
      apart > 0 && night(range(9, thorn)),
      bang > 0 && night([star(0, 0, 140 * size, 9, 0.36, 20 * t)]),
      bang > 0.06 && size > 0.3 && [eye(-1), eye(1)],
    );
  },

  /** Shadows grow like grass, with moons above them. */
  aura(t) {
    const shade = ([x, y, i]: readonly [number, number, number]) =>
      form('flame', x, FLOOR + y, 40, {
        length: 50 + 12 * wave(t, i * 0.3),
        angle: 16 * wave(t, i * 0.23),
        flip: i % 2 ? 1 : -1,
      });
    const moon = blaze('dark', [sweep(15, 60, 300, 17, { head: 0.5 })], { rim: 3, heat: [0.6, 0] });
    // Three moons stand 120 degrees apart and move 120 degrees per run, so each ends where the
    // next one began and the loop has no jump.
    return stack(
      night(around(8, 84).map(shade)),
      around(3, 92, 120 * t).map(([x, y]) => at(x, y - 60, turned(-30, moon))),
    );
  },
};
