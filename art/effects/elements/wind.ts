/*
 * Draws three cuts, a whirlwind and climbing ribbons for the wind element. All are arcs made by
 * sweep, directly or through slash, and merged by blaze, while leaves are added as separate pieces
 * in their own tone. Each piece gets its delay from its index.
 */
import { stack } from '../../kit/svg.ts';
import { range } from '../../scenery/shapes.ts';
import { bit, bits, rising } from '../debris.ts';
import { type ElementPlays, FLOOR } from '../effect.ts';
import { slash, sweep } from '../forms.ts';
import { blaze, flash, shine } from '../paint.ts';
import { beat, FLAT, into, out, polar, span, wave } from '../timing.ts';

/**
 * Both shares are below blaze's defaults of 0.68 and 0.36, so more of the base colour shows.
 */
const breeze = { heat: [0.56, 0.2] };

export const wind: ElementPlays = {
  /** Three cuts from three sides. */
  strike(t) {
    // The cuts start at 0.05, 0.22 and 0.39. Each is drawn within 0.12 but begins to vanish after
    // 0.1, and the last is gone at 0.94.
    const cut = (angle: number, y: number, i: number) => {
      const start = 0.05 + 0.17 * i;
      const done = out(span(t, start, start + 0.12));
      return slash(angle, 280, 62, { y, done, gone: into(span(t, start + 0.1, start + 0.55)) });
    };
    return stack(
      shine('wind', 130 * beat(t, 0.05, 0.3, 0.6)),
      blaze('wind', [cut(-32, -4, 0), cut(212, 6, 1), cut(-4, 0, 2)], breeze),
      flash('wind', t, 0.5, 74),
      bits('leaf', 'leaf', span(t, 0.2, 1), { width: 34, fall: 0.4 }),
    );
  },

  /** A whirlwind lifts everything. */
  burst(t) {
    // Six bands widen from radius 20 at the floor to 100 at the top, 150 higher. Upper bands
    // appear and leave later, and `on` drives both radius and width.
    const band = (i: number) => {
      const grown = out(span(t, 0.05 + 0.04 * i, 0.25 + 0.04 * i));
      const on = grown * (1 - into(span(t, 0.62 + 0.03 * i, 0.9 + 0.015 * i)));
      const angle = 900 * t + i * 70;
      const place = { x: 10 * wave(t * 1.5, i * 0.12), y: FLOOR - i * 30, flat: 0.24, head: 0.75 };
      return sweep((20 + i * 16) * (0.4 + 0.6 * on), angle, angle + 250, (20 + 3 * i) * on, place);
    };
    const leaf = (i: number) => {
      const [x, y] = polar(700 * t + i * 80, 60 + 9 * i, FLAT);
      return bit('leaf', 'leaf', x, FLOOR - 20 - i * 24 + y, 26 * beat(t, 0.15, 0.4, 1), 500 * t + i * 60);
    };
    return stack(shine('wind', 150 * beat(t, 0.1, 0.3, 0.7)), blaze('wind', range(6, band), breeze), range(7, leaf));
  },

  /** Ribbons of air climb around the body. */
  aura(t) {
    // The width is 0 at both ends of the climb, where sweep returns no path, so ribbons restart
    // unseen.
    const ribbon = (_: number, up: number, i: number) => {
      const start = 360 * up + i * 120;
      const place = { y: FLOOR - 130 * up, flat: 0.26, head: 0.7 };
      return sweep(88 - 16 * up, start, start + 230, 26 * Math.sin(Math.PI * up), place);
    };
    return blaze('wind', rising(3, t, 0, ribbon), breeze);
  },
};
