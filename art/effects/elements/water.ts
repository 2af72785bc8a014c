/*
 * Draws a jet, a breaking wave and a ring with bubbles for the water element. Strike and burst run
 * on overlapping spans of t, and both hand the span after the impact to the same splash. The
 * wave's foam is placed by shares of the wave's current size, so it follows the wave as it rears
 * and falls. No state is carried from frame to frame.
 */
import { outline } from '../../kit/fills.ts';
import { at, circle, type Drawing, path, stack } from '../../kit/svg.ts';
import { tones } from '../../kit/tones.ts';
import { range } from '../../scenery/shapes.ts';
import { puff, rising, smoke } from '../debris.ts';
import { type ElementPlays, FLOOR, lying } from '../effect.ts';
import { form, sweep } from '../forms.ts';
import { blaze, flash, ring } from '../paint.ts';
import { into, out, over, polar, span, wave } from '../timing.ts';

/** Drops thrown up from the ground: thick in front, with a tail. */
function splash(t: number, reach: number, y = FLOOR): Drawing {
  // Nine drops fan out from -64 to 64 degrees, the odd ones smaller and slower. Adding 180 turns
  // the pointed tail back towards the ground, and the t * t term pulls the drops down again. The
  // length is capped by the distance flown, or long tails would reach below the source at the
  // start.
  const drop = (i: number) => {
    const angle = -64 + 16 * i;
    const far = reach * (i % 2 ? 0.78 : 1) * out(t);
    const [x, up] = polar(angle - 90, far);
    const size = (i % 2 ? 26 : 36) * (1 - into(t));
    const length = Math.min(size * (3.1 - 2.2 * t), 0.6 * far + 8);
    return form('drop', x, y + up + reach * 1.1 * t * t, size, { angle: angle * (1 - 1.2 * t) + 180, length });
  };
  // Both ends are excluded, so a caller may pass a span that has not begun or is already over.
  return t > 0 && t < 1 && blaze('water', range(9, drop));
}

/** Foam on the wave's crest, as shares of its size: x, y, radius. */
const crest = [
  [-0.62, -0.9, 13],
  [-0.3, -1.22, 17],
  [0.12, -1.32, 19],
  [0.52, -1.1, 18],
  [0.72, -0.7, 15],
  [0.66, -0.46, 9],
] as const;

export const water: ElementPlays = {
  /** A jet ends in a crown of drops. */
  strike(t) {
    // The jet is an arc of radius 190 around (0, 186), whose top lies at y -4, close to the
    // middle. Its front runs from 217 to 272 degrees, then `gone` draws its start after it while
    // the width falls to 0.
    const fly = span(t, 0, 0.3) ** 1.3;
    const after = span(t, 0.32, 1);
    const gone = out(span(t, 0.32, 0.56));
    return stack(
      after > 0 && ring('water', 30 + 84 * out(after), 14 * (1 - after), lying),
      blaze('water', [sweep(190, 217 + 45 * gone, 217 + 55 * fly, 66 * (1 - gone), { y: 186, head: 0.84 })]),
      splash(after, 120, 30),
      flash('water', t, 0.34, 80),
    );
  },

  /** A wave rears, curls over and breaks. */
  burst(t) {
    // The wave is still sinking until 0.62 when the crash starts at 0.46, so splash and wave
    // overlap.
    const rise = over(span(t, 0.04, 0.34));
    const crash = span(t, 0.46, 1);
    const gone = into(span(t, 0.44, 0.62));
    const x = -42 + 46 * span(t, 0.1, 0.6);
    const tall = rise * (1 - gone) * (92 + 30 * span(t, 0.2, 0.46));
    // Foam uses the wave's own units, 116 across and `tall` upwards. At a height of 100, the share
    // 0.12, -1.32 lies about 14 right of x and 132 above the floor.
    return stack(
      crash > 0 && ring('water', 50 + 80 * out(crash), 14 * (1 - crash), lying),
      tall > 4 &&
        blaze('water', [form('wave', x, FLOOR, 116 * (1 + 0.3 * gone), { length: tall })], { heat: [0.72, 0.4] }),
      crest.map(([px, py, r], i) => puff('cream', x + px * 116, FLOOR + py * tall, r * rise, gone, i)),
      splash(crash, 130),
      smoke(
        'cream',
        crash,
        range(6, (i) => [-90 + i * 36, FLOOR - 2, 30] as const),
        { rise: 6 },
      ),
    );
  },

  /** Bubbles rise from a ring of water. */
  aura(t) {
    // The sine makes a bubble swell from nothing to radius 18 halfway up and shrink again, so it
    // can start over without a jump. Below radius 2 it is left out.
    const bubble = (x: number, up: number, i: number) => {
      const r = 18 * Math.sin(Math.PI * up);
      const skin = { fill: tones.water.light, fillOpacity: 0.7, stroke: tones.water.deep, strokeWidth: 3.5 };
      const light = `M${-r * 0.5} ${-r * 0.1}Q${-r * 0.4} ${-r * 0.5} 0 ${-r * 0.55}`;
      return (
        r > 2 &&
        at(x + 8 * wave(up, i / 3), FLOOR - 14 - 130 * up, circle(0, 0, r, skin), path(light, outline('#fff', 3.5)))
      );
    };
    // Three arcs of 112 degrees start 120 apart, which leaves gaps of 8. One play turns them by
    // 120, exactly one place, so the last frame meets the first.
    return stack(
      blaze(
        'water',
        range(3, (i) => sweep(90, 120 * (t + i), 120 * (t + i) + 112, 24, lying)),
      ),
      rising(7, t, 76, bubble),
    );
  },
};
