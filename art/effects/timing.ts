// Effects are functions of time. All these take and give 0 to 1 where nothing else is said.

/** The share of the time from `from` to `to` that has passed. */
export const span = (t: number, from: number, to: number) => Math.min(1, Math.max(0, (t - from) / (to - from)));
/** Quick, then settling. */
export const out = (x: number) => 1 - (1 - x) ** 3;
/** Slow, then quick. */
export const into = (x: number) => x ** 2.6;
/** Beyond the goal and back. */
export const over = (x: number) => 1 + 2.9 * (x - 1) ** 3 + 1.9 * (x - 1) ** 2;
/** Grows from `from` to `peak` and is gone at `to`. */
export const beat = (t: number, from: number, peak: number, to: number) =>
  out(span(t, from, peak)) * (1 - into(span(t, peak, to)));
/** From −1 to 1 and back in one play, for loops. */
export const wave = (t: number, shift = 0) => Math.sin(2 * Math.PI * (t + shift));

/** The point at an angle (0 is right, 90 is down) and a distance; `flat` lays the circle on the ground. */
export const polar = (degrees: number, r: number, flat = 1): readonly [x: number, y: number] => {
  const angle = (degrees * Math.PI) / 180;
  return [r * Math.cos(angle), r * flat * Math.sin(angle)];
};
/** How flat a circle on the ground looks. */
export const FLAT = 0.28;
