// Timing functions of effects. Arguments and results run from 0 to 1 unless noted otherwise.

/** Progress between `from` and `to`. */
export const span = (t: number, from: number, to: number) => Math.min(1, Math.max(0, (t - from) / (to - from)));
/** Ease out. */
export const out = (x: number) => 1 - (1 - x) ** 3;
/** Ease in. */
export const into = (x: number) => x ** 2.6;
/** Overshoots the target and returns. */
export const over = (x: number) => 1 + 2.9 * (x - 1) ** 3 + 1.9 * (x - 1) ** 2;
/** Grows from `from` to `peak` and is gone at `to`. */
export const beat = (t: number, from: number, peak: number, to: number) =>
  out(span(t, from, peak)) * (1 - into(span(t, peak, to)));
/** From −1 to 1 and back in one play, for loops. */
export const wave = (t: number, shift = 0) => Math.sin(2 * Math.PI * (t + shift));

/** The point at an angle (0 is right, 90 is down) and a distance. `flat` squashes the circle for the ground. */
export const polar = (degrees: number, r: number, flat = 1): readonly [x: number, y: number] => {
  const angle = (degrees * Math.PI) / 180;
  return [r * Math.cos(angle), r * flat * Math.sin(angle)];
};
/** Vertical scale of a circle on the ground. */
export const FLAT = 0.28;
