/** Easing functions map elapsed time (0 to 1) to progress. */
export type Ease = 'linear' | 'expoOut' | 'backIn' | 'backOut' | 'backInOut' | 'bounceOut' | 'elasticOut';

/** The overshoot of the "back" functions: about 10 %. */
const swing = 1.70158;
const wideSwing = swing * 1.525;

const backIn = (t: number, s = swing): number => t * t * ((s + 1) * t - s);
const backOut = (t: number, s = swing): number => 1 - backIn(1 - t, s);

/** The parabolas of a bounce: start, vertex and height. */
const bounces = [
  [2.5, 2.625, 0.984375],
  [2, 2.25, 0.9375],
  [1, 1.5, 0.75],
  [0, 0, 0],
] as const;

function bounceOut(t: number): number {
  const [, middle, height] = bounces.find(([begin]) => t * 2.75 >= begin) ?? bounces[3];
  return 7.5625 * (t - middle / 2.75) ** 2 + height;
}

export const easings: Readonly<Record<Ease, (t: number) => number>> = {
  linear: (t) => t,
  expoOut: (t) => (t < 1 ? 1 - 2 ** (-10 * t) : 1),
  backIn,
  backOut,
  backInOut: (t) => (t < 0.5 ? backIn(t * 2, wideSwing) / 2 : (1 + backOut(t * 2 - 1, wideSwing)) / 2),
  bounceOut,
  elasticOut: (t) => (t > 0 && t < 1 ? 1 + 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) : t),
};
