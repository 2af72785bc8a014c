/*
 * Draws a die seen from a corner and rolls it. A single time value drives height, turn, visible
 * numbers and shadow together, so their break points at 0.62, 0.7 and 0.86 have to be changed as a
 * set.
 */
import { face, inked, outline } from '../../kit/fills.ts';
import { at, circle, type Drawing, ellipse, path, stack, turned, zoom } from '../../kit/svg.ts';
import { dusk, ink, tones } from '../../kit/tones.ts';
import type { Play } from '../effect.ts';
import { span, wave } from '../timing.ts';

type Pips = readonly (readonly [x: number, y: number])[];

/** Pips by number on a face from −1 to 1. */
const PIPS: Record<number, Pips> = {
  1: [[0, 0]],
  2: [
    [-0.5, -0.5],
    [0.5, 0.5],
  ],
  3: [
    [-0.55, -0.55],
    [0, 0],
    [0.55, 0.55],
  ],
  4: [
    [-0.5, -0.5],
    [0.5, -0.5],
    [-0.5, 0.5],
    [0.5, 0.5],
  ],
  5: [
    [-0.55, -0.55],
    [0.55, -0.55],
    [0, 0],
    [-0.55, 0.55],
    [0.55, 0.55],
  ],
  6: [
    [-0.5, -0.6],
    [0.5, -0.6],
    [-0.5, 0],
    [0.5, 0],
    [-0.5, 0.6],
    [0.5, 0.6],
  ],
};

/**
 * `place` maps the flat face onto a slanted side of the die, so one table of pips serves all three
 * sides. A number without an entry draws no pips.
 */
const pips = (number: number, r: number, place: (x: number, y: number) => readonly [number, number]): Drawing =>
  (PIPS[number] ?? []).map(([x, y]) => circle(...place(x, y), r, { fill: tones.coral.deep }));

/** A die, 104 high, with its upper, left and right side. */
const die = (top: number, left: number, right: number): Drawing =>
  stack(
    path('M0 -52L46 -28V24L0 52L-46 24V-28Z', { fill: face('cream'), ...inked, strokeWidth: 4 }),
    path('M0 -50L44 -28L0 -4L-44 -28Z', { fill: tones.cream.light }),
    path('M0 -4L44 -28V24L0 50Z', { fill: tones.cream.deep }),
    path('M-46 -28L0 -4L46 -28M0 -4V52', outline(ink, 3)),
    pips(top, 5, (x, y) => [(x - y) * 22, -28 + (x + y) * 11.5]),
    pips(left, 5.5, (x, y) => [-23 + x * 19, 10 + x * 10 + y * 22]),
    pips(right, 5.5, (x, y) => [23 + x * 19, 10 - x * 10 + y * 22]),
  );

/**
 * Top, left and right numbers for each step of the tumble. The first row is also the resting
 * position. No row holds two numbers that add up to 7, as those lie on opposite sides of a common
 * die.
 */
const sides = [
  [1, 3, 5],
  [4, 2, 6],
  [6, 5, 3],
  [2, 6, 4],
  [5, 4, 1],
  [3, 1, 2],
] as const;

/** The die hops up, tumbles, lands twice and lies as it lay before; on the first frame it is still at rest. */
export const roll: Play = (time) => {
  const t = span(time, 0.07, 1);
  // The first hop reaches 46 units, the second 0.28 of that, about 13. The second sine is back at
  // 0 at 0.62 + 0.24 = 0.86, where the die stays down.
  const hop =
    t < 0.62 ? Math.sin((Math.PI * t) / 0.62) : 0.28 * Math.sin((Math.PI * (t - 0.62)) / 0.24) * (t < 0.86 ? 1 : 0);
  const turn = t < 0.62 ? 360 * (t / 0.62) : 8 * wave(t * 4) * (t < 0.86 ? 1 : 0);
  // The numbers change twelve times per unit of t: 0.5 gives step 6 and so row 0, 0.6 gives step 7
  // and row 1. From 0.7 on the first row stays.
  const [top, left, right] = sides[t < 0.7 ? Math.floor(t * 12) % 6 : 0] ?? sides[0];
  return zoom(
    1.9,
    ellipse(6, 52, 52 - 20 * hop, 12 - 4 * hop, { fill: dusk, opacity: 0.25 }),
    at(0, -46 * hop, turned(turn, die(top, left, right))),
  );
};
