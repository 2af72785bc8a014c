// Negative effects on a fighter, shown in the speech bubble above it: about 130 × 110 around (0, 0).
import { face, inked, outline } from '../kit/fills.ts';
import { at, circle, path, stack, turned, zoom } from '../kit/svg.ts';
import { ink, tones } from '../kit/tones.ts';
import { range } from '../scenery/shapes.ts';
import type { Play } from './effect.ts';
import { form } from './forms.ts';
import { blaze } from './paint.ts';
import { dizziness, venom } from './spells.ts';
import { into, wave } from './timing.ts';

/** A great red drop that goes on dripping. */
const bleeding: Play = (t) => {
  const swell = 1 + 0.07 * wave(t * 2);
  const drip = (i: number) => {
    // The drips are half a run apart: at t = 0.6 one is at 0.6 and the other at 0.1. Their width
    // follows a sine that is 0 at both ends, which hides the jump back to the top.
    const fall = (t + i / 2) % 1;
    return form('drop', -26 + i * 52, 12 + 44 * into(fall), 26 * Math.sin(Math.PI * fall), { length: 32 });
  };
  // Width is multiplied by `swell` and length divided by it, so the drop gets flatter as it
  // widens: at 1.07 it is 85.6 wide and 63.6 long.
  return stack(
    blaze('coral', [form('drop', 0, 36, 80 * swell, { length: 68 / swell }), drip(0), drip(1)], { heat: [0.62, 0] }),
    path('M-20 8C-22 18 -16 26 -8 28', outline('#fff6ee', 6)),
  );
};

/** A book whose letters fly away. */
const forgetting: Play = (t) => {
  const letter = (i: number) => {
    // The letters are a quarter of a run apart, so the page is never without one. Each is zoomed
    // from 0 up and back to 0, and restarts unseen.
    const up = (t + i / 4) % 1;
    const mark = ['M-6 7L0 -8L6 7M-4 2H4', 'M-5 -8V7H5', 'M-6 -6H6L-6 7H6', 'M5 -6H-5V0H5V7H-5'][i] ?? '';
    return at(
      -30 + i * 20 + 10 * wave(up, i / 4),
      4 - 62 * up,
      zoom(1.3 * Math.sin(Math.PI * up), path(mark, outline(ink, 4))),
    );
  };
  const page = (side: number) =>
    path(`M0 44C${side * 16} 30 ${side * 40} 30 ${side * 58} 38V4C${side * 40} -6 ${side * 16} -6 0 8Z`, {
      fill: face('parchment'),
      ...inked,
    });
  // The order matters: the cover lies under the pages, the lines of text on them, and the letters
  // fly in front of everything.
  return stack(
    path('M-62 44V8H62V44C30 38 10 46 0 52C-10 46 -30 38 -62 44Z', { fill: face('dark'), ...inked }),
    page(-1),
    page(1),
    path('M-46 14H-16M-46 24H-16M16 14H46M16 24H46', outline(tones.parchment.edge, 3, { opacity: 0.6 })),
    range(4, letter),
  );
};

/** A spiral that turns and turns. */
const confusion: Play = (t) => {
  // The 44 points run from radius 4 to about 51 in steps of 0.36 radians, nearly two and a half
  // turns. Joined by "L", they need only the leading "M" to become a path.
  const coil = range(44, (i) => {
    const [a, r] = [i * 0.36, 4 + i * 1.1];
    return `${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)}`;
  }).join('L');
  const tone = tones.dark;
  // One full turn per run, so the end matches the start. The same line is drawn three times, the
  // widest first, which leaves a dark rim and a light core.
  return turned(
    360 * t,
    path(`M${coil}`, outline(tone.edge, 15)),
    path(`M${coil}`, outline(tone.base, 9)),
    path(`M${coil}`, outline(tone.light, 3.5)),
  );
};

/** The throbbing vein of an angry dragon. */
const fury: Play = (t) => {
  // Negative halves of the wave are cut off, so the vein rests at its normal size between throbs
  // and never gets smaller. Squaring makes the throbs more pointed.
  const beat = 1 + 0.14 * Math.max(0, wave(t * 2)) ** 2;
  const corner = 'M12 50V24Q12 12 24 12H50V26H32Q26 26 26 32V50Z';
  // `strokeWidth` has to follow the spread of `inked` to take precedence over a width set there.
  const vein = (turn: number) => turned(turn, path(corner, { fill: face('fire'), ...inked, strokeWidth: 4 }));
  return zoom(beat, [0, 90, 180, 270].map(vein), circle(0, 0, 4, { fill: tones.fire.deep }));
};

export const BUBBLES = {
  bleeding,
  poison: (t) => zoom(0.62, at(0, 4, venom(t))),
  forgetting,
  confusion,
  stun: (t) => zoom(0.82, dizziness(t)),
  fury,
} satisfies Record<string, Play>;
