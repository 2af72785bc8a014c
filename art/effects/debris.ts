// Particles: smoke, sparks, leaves and splinters.
import { type Drawing, path, stack } from '../kit/svg.ts';
import { type ToneName, tones } from '../kit/tones.ts';
import { chance, lobes, range } from '../scenery/shapes.ts';
import { type FormName, form } from './forms.ts';
import { FLAT, out, polar, span } from './timing.ts';

/** A round cloud; it shrinks away as `gone` runs from 0 to 1. */
export function puff(name: ToneName, x: number, y: number, r: number, gone = 0, seed = 1): Drawing {
  const size = r * (1 - gone ** 2);
  const lump = (shift: number, k: number, n: number) =>
    lobes(x - shift * size, y - shift * size, size * k, size * k * 0.84, 7, chance(seed + n));
  return (
    size > 3 &&
    stack(
      path(lump(0, 1, 0), { fill: tones[name].base, stroke: tones[name].edge, strokeWidth: 3 }),
      path(lump(0.17, 0.66, 1), { fill: tones[name].light }),
    )
  );
}

type Cloud = readonly [x: number, y: number, r: number];

/** Clouds that swell, drift apart and rise. */
export const smoke = (name: ToneName, t: number, clouds: readonly Cloud[], { drift = 0.4, rise = 40 } = {}): Drawing =>
  t > 0 &&
  clouds.map(([x, y, r], i) =>
    puff(name, x * (1 + drift * t), y - rise * t, r * out(span(t, 0, 0.2)), span(t, 0.25 + 0.05 * i, 1), i + 1),
  );

/** A small bright thing: spark, leaf or feather. */
export const bit = (name: ToneName, kind: FormName, x: number, y: number, width: number, angle = 0): Drawing =>
  width > 2 &&
  path(form(kind, x, y, width, { angle })(), {
    fill: tones[name].light,
    stroke: tones[name].deep,
    strokeWidth: 2.4,
    strokeLinejoin: 'round',
    paintOrder: 'stroke',
  });

/** Objects thrown upwards that fall again. `draw` paints each at its position at time t. */
export function fling(
  count: number,
  t: number,
  reach: number,
  draw: (x: number, y: number, turn: number, i: number) => Drawing,
  { y = 0, fall = 1 } = {},
): Drawing {
  const random = chance(count + reach);
  return (
    t > 0 &&
    t < 1 &&
    range(count, (i) => {
      const [dx, dy] = polar(-170 + (160 * (i + random())) / count, reach * (0.6 + 0.6 * random()) * out(t));
      return draw(dx, y + dy + fall * reach * 1.3 * t * t, 1080 * t * (random() - 0.5), i);
    })
  );
}

/** Many small bright particles. */
export const bits = (
  name: ToneName,
  kind: FormName,
  t: number,
  {
    count = 8,
    reach = 130,
    width = 20,
    ...way
  }: { count?: number; reach?: number; width?: number; y?: number; fall?: number } = {},
): Drawing => fling(count, t, reach, (x, y, turn) => bit(name, kind, x, y, width * (1 - t), turn), way);

/** Positions around the feet, the ones behind the body first. */
export const around = (count: number, r: number, shift = 0) =>
  range(count, (i) => [...polar((i * 360) / count + shift, r, FLAT), i] as const).sort((a, b) => a[1] - b[1]);

/** Objects that keep rising around the body. `up` runs from 0 to 1. */
export const rising = <T>(count: number, t: number, r: number, draw: (x: number, up: number, i: number) => T): T[] =>
  range(count, (i) => draw(polar(i * 137, r)[0], (t + i / count) % 1, i));
