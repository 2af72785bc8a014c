// Woods, light and islands far away.
import { glow, outline } from '../kit/fills.ts';
import { at, ellipse, path, stack, turned, zoom } from '../kit/svg.ts';
import type { ToneName } from '../kit/tones.ts';
import { heightAt } from './land.ts';
import { leaves } from './plants.ts';
import { chance, lobes, type Point, range } from './shapes.ts';

/** Points of a line, `step` apart. */
const walk = (line: readonly Point[], step: number): Point[] => {
  const [left, right] = [line[0]?.[0] ?? 0, line.at(-1)?.[0] ?? 0];
  return range(Math.floor((right - left) / step) + 1, (i) => [left + i * step, heightAt(line, left + i * step)]);
};

/** A closed belt of tree crowns along a line, two rows deep. */
export function forest(line: readonly Point[], r: number, names: readonly [ToneName, ...ToneName[]], seed = 1): string {
  const random = chance(seed);
  const crown = ([x, y]: Point, dy: number, light: number) =>
    leaves(
      Math.round(x + (random() - 0.5) * r * 0.7),
      Math.round(y + dy - random() * r * 0.5),
      r * (0.8 + 0.4 * random()),
      names[Math.floor(random() * names.length)] ?? names[0],
      seed + Math.round(x),
      light,
    );
  const rows = [
    [-r * 0.7, 0.12],
    [0, 0],
  ] as const;
  return stack(rows.map(([dy, light]) => walk(line, r * 1.1).map((spot) => crown(spot, dy, light))));
}

/** Beams of light that spread from (0, 0), each `half` wide to both sides at its end. */
export const beams = (count: number, length: number, half: number, fills: readonly string[], opacity: number) =>
  range(count, (i) =>
    turned((i * 360) / count, path(`M0 0L${-half} ${-length}H${half}Z`, { fill: fills[i % fills.length], opacity })),
  );

/** A four-pointed spark. */
export const twinkle = (x: number, y: number, r: number) =>
  at(x, y, zoom(r / 9, path('M0 -9L3 -3L9 0L3 3L0 9L-3 3L-9 0L-3 -3Z', { fill: '#fffbe0' })));

/** Shade of a passing cloud, or with "cream" a patch of sun. */
export const wash = (x: number, y: number, rx: number, ry: number, name: ToneName = 'teal', opacity = 0.3) =>
  ellipse(x, y, rx, ry, {
    fill: glow(name),
    opacity,
    style: `mix-blend-mode:${name === 'cream' ? 'soft-light' : 'multiply'}`,
  });

/** A floating island with a little wood, far away in the sky. */
export const islet = () =>
  stack(
    path('M-60 0C-50 26 -28 34 -18 58C-12 74 -4 84 2 92C8 76 18 66 24 50C34 34 56 24 62 0Z', { fill: '#8fb7c4' }),
    path('M14 0C20 30 8 60 2 92C8 76 18 66 24 50C34 34 56 24 62 0Z', { fill: '#5f93a8', opacity: 0.6 }),
    path('M-66 2C-64 -12 -30 -16 0 -16C32 -16 64 -12 66 2C40 10 -40 10 -66 2Z', { fill: '#9fd3a0' }),
    path(lobes(-22, -26, 20, 15, 8, chance(3)), { fill: '#6fb89a' }),
    path(lobes(10, -34, 24, 20, 9, chance(5)), { fill: '#7cc4a0' }),
    path('M40 6q4 30 0 62', outline('#e8fbff', 6, { opacity: 0.8 })),
  );
