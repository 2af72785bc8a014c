/*
 * Draws the earth element's effects, in which heavy stone moves and dust follows. All positions
 * and sizes derive from the time, with `FLOOR` as the common ground level. Pieces that belong
 * together share their timing: dust rises with the stone that causes it, and the boulder gives way
 * to its shards at a fixed moment. When changing one time, look for its partners in the same
 * method.
 */
import { outline } from '../../kit/fills.ts';
import { at, group, path, stack, turned } from '../../kit/svg.ts';
import { tones } from '../../kit/tones.ts';
import { range } from '../../scenery/shapes.ts';
import { around, fling, smoke } from '../debris.ts';
import { type ElementPlays, FLOOR, lying } from '../effect.ts';
import { form } from '../forms.ts';
import { flash, matter, ring } from '../paint.ts';
import { beat, into, over, span, wave } from '../timing.ts';

/** x, width, length, angle. */
const teeth = [
  [-94, 62, 92, 12],
  [-54, 54, 48, 8],
  [0, 58, 34, 0],
  [56, 54, 50, -8],
  [96, 62, 96, -12],
] as const;

export const earth: ElementPlays = {
  /** A boulder comes down and breaks. */
  strike(t) {
    // Squared so that the boulder speeds up: halfway through its window it has covered only a
    // quarter of the 170 pixels.
    const fall = span(t, 0.06, 0.36) ** 2;
    const after = span(t, 0.36, 1);
    const flat = 0.3 * beat(t, 0.34, 0.38, 0.44);
    const shade = { fill: tones.earth.edge, opacity: 0.35 * fall * (1 - after) };
    const shard = (x: number, y: number, turn: number, i: number) =>
      at(x, y, turned(turn, matter('earth', [form('rock', 0, 14, (i % 2 ? 34 : 48) * (1 - into(after)))])));
    // The rotation is applied before the scaling, as SVG transforms work from right to left. So
    // the impact always squeezes the boulder vertically, however far it has turned.
    const boulder = group(
      { transform: `scale(${1 + flat} ${1 - flat}) rotate(${60 * fall})` },
      matter('earth', [form('rock', 0, 46, 124)], 4),
      path('M-26 -20L-6 -4L-14 16M20 -36L28 -16', outline(tones.earth.edge, 4)),
    );
    const dust = [
      [-50, 40, 34],
      [52, 42, 34],
      [-92, 50, 26],
      [94, 50, 28],
      [-20, 20, 30],
      [24, 20, 30],
    ] as const;
    // Shards replace the boulder at 0.44, when its squeeze has ended. They use `after`, which
    // began at 0.36, so they are already on their way when they first appear.
    return stack(
      path(`M-70 ${FLOOR}a70 18 0 1 0 140 0a70 18 0 1 0 -140 0`, shade),
      smoke('sand', after, dust, { rise: 30 }),
      t < 0.44 ? at(0, 40 - 170 * (1 - fall), boulder) : fling(6, after, 120, shard),
      flash('gold', t, 0.38, 84),
    );
  },

  /** Stone teeth close around the body, one after the other. */
  burst(t) {
    const tooth = ([x, width, length, angle]: (typeof teeth)[number], i: number) => {
      const up = over(span(t, 0.12 + 0.07 * i, 0.28 + 0.07 * i));
      // The end moves by only 0.02 per tooth and the start by 0.03, which lets the last tooth
      // vanish from 0.84 to exactly 1. With 0.03 it would still be visible in the end.
      const left = up * (1 - into(span(t, 0.72 + 0.03 * i, 0.92 + 0.02 * i)));
      // A tooth has its full width once an eighth of its length is out, so it seems to slide out
      // of the ground instead of growing.
      return form('spike', x, FLOOR, width * Math.min(1, left * 8), { length: length * left, angle });
    };
    const dust = (shift: number, y: number, r: number) =>
      range(5, (i) =>
        smoke('sand', span(t, 0.12 + 0.07 * i, 1), [[-90 + i * 46 + shift, y, r]], { drift: 0, rise: 24 }),
      );
    const chip = (x: number, y: number, turn: number) =>
      at(x, y, turned(turn, matter('earth', [form('rock', 0, 8, 22)], 2)));
    // Dust behind and in front of the teeth hides where they meet the ground.
    return stack(
      dust(0, FLOOR, 32),
      matter('earth', teeth.map(tooth), 4),
      dust(12, FLOOR + 14, 20),
      fling(6, span(t, 0.2, 0.8), 130, chip, { y: 20 }),
    );
  },

  /** Standing stones circle and keep watch. */
  aura(t) {
    // Stones with a smaller y are further back and are drawn smaller. At t = 1, stone 2 has angle
    // 216 and phase 3/5, just as stone 3 has at t = 0, so the circle closes after a fifth of a
    // turn.
    const stone = ([x, y, i]: readonly [number, number, number]) =>
      at(
        x,
        FLOOR - 14 + y + 6 * wave((t + i) / 5),
        matter('earth', [form('rock', 0, 8, 36 + y * 0.35, { length: 58 + y * 0.5 })]),
        path('M-5 -14L3 -20L-2 -28L6 -34', outline(tones.gold.light, 4)),
      );
    return stack(ring('earth', 92, 8, lying), around(5, 92, t * 72).map(stone));
  },
};
