// The forest of the draw animation, with a dragon in a cage.
import { glow, outline } from '../../kit/fills.ts';
import { at, ellipse, path, stack, turned } from '../../kit/svg.ts';
import { type ToneName, tones } from '../../kit/tones.ts';
import { chance, range } from '../../scenery/shapes.ts';
import { bit, puff } from '../debris.ts';
import type { Play } from '../effect.ts';
import { form } from '../forms.ts';
import { blaze } from '../paint.ts';
import { into, out, over, span, wave } from '../timing.ts';

/** Two eyes that open in the dark. Their colour shows the quality. */
export const eyes =
  (tone: ToneName): Play =>
  (t) => {
    // The eyes blink between 0.5 and 0.58, when `open` falls to a tenth. That is below the 0.4 the
    // pupils need, so they vanish with it.
    const open = over(span(t, 0.05, 0.3)) * (t > 0.5 && t < 0.58 ? 0.1 : 1);
    // Every height of the lid is a multiple of `open`, so a closed eye is a flat line. Scaling by
    // `side` mirrors the left eye, which keeps both outer corners raised.
    const eye = (side: number) => {
      const lid = `M-40 ${6 * open}Q-14 ${-34 * open} 40 ${-12 * open}Q16 ${26 * open} -40 ${6 * open}Z`;
      const pupil = { fill: '#1d0f1c' };
      return at(
        side * 62,
        0,
        ellipse(0, 0, 66, 46, { fill: glow(tone), opacity: 0.75 * Math.min(1, open) }),
        `<g transform="scale(${side} 1)">${stack(path(lid, { fill: tones[tone].base, stroke: tones[tone].edge, strokeWidth: 5 }), open > 0.4 && ellipse(0, -4, 6, 17 * open, pupil), open > 0.4 && ellipse(-8, -12, 5, 4, { fill: '#fff' }))}</g>`,
      );
    };
    return [eye(-1), eye(1)];
  };

/** Dust where the cage has knocked against the ground. */
export const dust: Play = (t) =>
  range(9, (i) => {
    // Puffs alternate between left and right, each starting 24 further out: -40, 64, -88 at full
    // spread. They climb at one of three speeds, and the outer ones are smaller and dissolve
    // later.
    const side = i % 2 ? 1 : -1;
    const far = (40 + i * 24) * out(t);
    return puff('sand', side * far, 20 - 34 * t * (1 + (i % 3)), 34 - i * 2, into(span(t, 0.2 + 0.03 * i, 1)), i + 2);
  });

/** Grass and ferns sway at the lower edge of the forest, 750 wide. */
export const grass: Play = (t) => {
  // The 41 blades reach from -380 to 380, a little past both edges. Sines of the index give each
  // blade a fixed height and lean that look irregular; only the wave term depends on t.
  const blade = (i: number) => {
    const x = -380 + i * 19;
    const tall = 70 + 46 * Math.abs(Math.sin(i * 2.4));
    const lean = 20 * Math.sin(i * 1.7) + 10 * wave(t, i * 0.06);
    return path(
      `M${x - 9} 96Q${x - 4} ${96 - tall * 0.6} ${x + lean} ${96 - tall}Q${x + 9} ${96 - tall * 0.5} ${x + 9} 96Z`,
      {
        fill: i % 3 ? tones.moss.deep : tones.jade.edge,
      },
    );
  };
  return range(41, blade);
};

/** Leaves blow across the picture before anything happens. */
export const leaves: Play = (t) => {
  // The generator is made anew with the same seed in each frame, so a leaf keeps its path; one
  // shared between frames would make the leaves jump. Each leaf draws five numbers in a fixed
  // order, the last one even while it is hidden, or the leaves after it would get other values.
  const random = chance(3);
  return range(22, (i) => {
    const [late, top, sink, size] = [0.36 * random(), -240 + 300 * random(), 60 + 150 * random(), 26 + 20 * random()];
    const go = span(t, late, late + 0.62);
    const y = top + sink * go + 34 * wave(go, random());
    return go > 0 && go < 1 && bit(i % 3 ? 'leaf' : 'ginkgo', 'leaf', -400 + 800 * go, y, size, 420 * go + i * 47);
  });
};

/** The chain shivers and sheds sparks. */
export const chain: Play = (t) => {
  // Ten links hang 34 apart, wide and narrow in turn as if seen from the front and the side. The
  // factor 1 - t calms the shiver to rest at the end.
  const link = (i: number) => {
    const x = 9 * wave(t * 3, i * 0.08) * (1 - t);
    return at(
      x,
      -150 + i * 34,
      turned(
        i % 2 ? 0 : 12 * wave(t * 3, i * 0.1) * (1 - t),
        ellipse(0, 0, i % 2 ? 6 : 13, 20, outline(tones.stone.edge, 11)),
        ellipse(0, 0, i % 2 ? 6 : 13, 20, outline(tones.stone.base, 5)),
      ),
    );
  };
  // Sparks scatter sideways by a sine of their index and fall with the square of t.
  const spark = (i: number) =>
    form('spike', 30 * Math.sin(i * 2.1) * out(t) * 2, -120 + i * 44 + 60 * t * t, 16 * (1 - into(t)), {
      angle: i * 60,
      length: 24,
    });
  return stack(range(10, link), blaze('lamp', range(7, spark), { rim: 2 }));
};
