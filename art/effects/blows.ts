// Hits without an element.
import { at, clipped, type Drawing, path, stack } from '../kit/svg.ts';
import { range } from '../scenery/shapes.ts';
import { bit } from './debris.ts';
import type { Play } from './effect.ts';
import { form, slash, star } from './forms.ts';
import { blaze, flash, shine } from './paint.ts';
import { beat, into, out, over, polar, span } from './timing.ts';

/** Three claws, one after the other: every plain blow. */
export const claws: Play = (t) => {
  // Every claw has its own window, offset by its index: claw 0 is drawn from 0.05 to 0.3 and claw
  // 2 from 0.25 to 0.5. They begin to vanish at 0.4, 0.48 and 0.56, but share the end at 0.95.
  const mark = (i: number) => {
    const [done, gone] = [out(span(t, 0.05 + 0.1 * i, 0.3 + 0.1 * i)), into(span(t, 0.4 + 0.08 * i, 0.95))];
    return slash(118, 250, 42 - 4 * Math.abs(i - 1), { bow: 14, done, gone });
  };
  return stack(
    range(3, (i) => at(i * 62 - 62, i * 10 - 10, blaze('coral', [mark(i)], { heat: [0.62, 0.34] }))),
    range(5, (i) => {
      const [x, y] = polar(i * 72 + 20, 50 + 90 * out(span(t, 0.3, 1)));
      // The angle is the direction from line `polar` plus 90, because a form at angle 0 points up
      // while direction 0 points right. So the spikes point outwards.
      return bit('gold', 'spike', x, y, 24 * beat(t, 0.3, 0.45, 1), i * 72 + 110);
    }),
  );
};

/** Fangs snap shut between each other, and sparks fly. */
export const bite: Play = (t) => {
  const open = 70 * (1 - into(span(t, 0, 0.28)));
  const left = 1 - into(span(t, 0.34, 0.5));
  const fangs = (side: number, count: number) =>
    range(count, (i) => {
      // Places are counted from the middle of the row: five fangs get -2 to 2, four get -1.5 to
      // 1.5. With 38 pixels per place, the lower fangs stand at ±19 and ±57, in the gaps of the
      // upper ones at 0, ±38 and ±76.
      const place = i - (count - 1) / 2;
      const size = (56 - 9 * Math.abs(place)) * left;
      return form('spike', place * 38, side * (open + 22 - 5 * Math.abs(place)), size, {
        angle: side < 0 ? 180 : 0,
        length: 40,
      });
    });
  const spark = (i: number) => {
    // Sparks start at 0.28, the moment `open` reaches 0 and the jaws meet.
    const [x, y] = polar(i * 60 + 30, 48 + 70 * out(span(t, 0.28, 1)));
    return bit('gold', 'spike', x, y, 26 * beat(t, 0.28, 0.45, 1), i * 60 + 120);
  };
  return stack(
    blaze('coral', [...fangs(-1, 5), ...fangs(1, 4)], { heat: [0.66, 0.5] }),
    flash('gold', t, 0.34, 78),
    range(6, spark),
  );
};

/** A star slams down and is cut in two. */
export const critical: Play = (t) => {
  const size = over(span(t, 0.1, 0.26)) * (1 - span(t, 0.75, 1));
  const apart = into(span(t, 0.45, 1));
  // Nine spikes close in from a distance of 150 to 60. Adding 270 to their direction, instead of
  // 90, makes them point at the centre.
  const aim = (i: number) => {
    const [x, y] = polar(i * 40 - 90, 150 - 90 * into(span(t, 0, 0.24)));
    return form('spike', x, y, 16, { length: 34, angle: i * 40 + 180 });
  };
  // Both clip paths share the slanted edge from (-120, 200) to (120, -200), so the halves form one
  // whole star while `apart` is 0. The clip is inside `at` and therefore moves along with its
  // half.
  const half = (side: number): Drawing =>
    at(
      side * 50 * apart,
      side * 34 * apart,
      clipped(
        path(`M${side * 200} ${side * 200}H${-side * 120}L${side * 120} ${-side * 200}H${side * 200}Z`),
        blaze('coral', [star(0, 0, 140 * size, 11, 0.58, 8)], { rim: 5, heat: [0.8, 0] }),
        blaze('gold', [star(0, 0, 104 * size, 11, 0.5, 24)], { heat: [0.72, 0.5] }),
      ),
    );
  // The angle must match the edge of the clip paths: a slope of -400 / 240 is about -59 degrees.
  // Change both together, or the cut no longer runs along the gap.
  const cut = slash(-59, 300, 26, { done: out(span(t, 0.44, 0.54)), gone: out(span(t, 0.52, 0.8)), bow: 6 });
  return stack(
    shine('coral', 170 * beat(t, 0, 0.25, 0.7)),
    t < 0.3 && blaze('gold', range(9, aim)),
    size > 0.05 && [half(-1), half(1)],
    blaze('light', [cut]),
  );
};

/** Red drops fly from the victim to the attacker. */
export const drain: Play = (t) => {
  const drop = (i: number) => {
    // The seven drops leave one after the other: the first flies from 0.16 to 0.6, the last from
    // 0.46 to 0.9.
    const fly = span(t, 0.16 + 0.05 * i, 0.6 + 0.05 * i);
    const [x, y] = polar(i * 51 + 15, 30 + 22 * Math.sin(Math.PI * fly));
    const back = into(fly) * 150;
    return form('drop', x - back, y - 34 * Math.sin(Math.PI * fly), 34 * beat(fly, 0, 0.3, 1), {
      angle: 90 + 20 * (i % 3),
      length: 40,
    });
  };
  // Only absolute commands with plain coordinates are used, since `scaled` multiplies every number
  // in the text. The flags of an arc would be spoilt by that.
  const heart = 'M0 34C-44 4 -46 -34 -20 -38C-8 -39 -2 -30 0 -22C2 -30 8 -39 20 -38C46 -34 44 4 0 34Z';
  const pulse = 1.5 * beat(t, 0, 0.14, 0.42);
  return stack(
    shine('coral', 130 * beat(t, 0, 0.2, 0.6)),
    pulse > 0.1 && blaze('coral', [(k = 1) => scaled(heart, pulse * k)], { heat: [0.7, 0.3] }),
    blaze('coral', range(7, drop), { heat: [0.66, 0.3] }),
  );
};

/** Path text with all its numbers multiplied. */
const scaled = (d: string, k: number) => d.replace(/-?\d+(\.\d+)?/g, (number) => (Number(number) * k).toFixed(1));
