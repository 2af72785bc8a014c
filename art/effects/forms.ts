// Basic shapes of effects, as functions of a scale k from 1 (full size) down to their core.
import { curve, type Line, type Point, path, place, points } from '../figures/outline.ts';
import { range } from '../scenery/shapes.ts';
import { polar } from './timing.ts';

/** Path text of the shape, shrunk to k. */
export type Form = (k?: number) => string;

/** Each form has its base at (0, 0), is about 1 wide and points up. */
const FORMS = {
  flame:
    '-0.42 -0.12, -0.5 -0.5, -0.22 -0.86, -0.16 -1.1, 0.1 -1.62 0, 0.16 -1.1, 0.46 -0.72, 0.5 -0.34, 0.3 0, 0 0.1, -0.26 0.04',
  drop: '0 -1.5 0, 0.2 -0.9, 0.46 -0.4, 0.3 0, 0 0.1, -0.3 0, -0.46 -0.4, -0.2 -0.9',
  spike: '0 -1.8 0, 0.34 -0.2 0, 0 0.16 0, -0.34 -0.2 0',
  spark: '0 -0.9 0, 0.15 -0.15 0, 0.6 0 0, 0.15 0.15 0, 0 0.9 0, -0.15 0.15 0, -0.6 0 0, -0.15 -0.15 0',
  rent: `0 -1.5 0, 0.16 -0.8 0.5, 0.1 -0.5 0, 0.26 0 0.6, 0.08 0.6 0, 0.12 0.9 0.5, 0 1.5 0, -0.16 0.7 0.5, -0.12 0.3 0,
    -0.26 -0.1 0.6, -0.1 -0.7 0`,
  rock: '-0.5 -0.1 0.2, -0.42 -0.6 0.2, -0.08 -0.92 0.2, 0.34 -0.78 0.2, 0.52 -0.3 0.2, 0.3 0.06 0.2, -0.24 0.1 0.2',
  wave: `-1.1 0 0.3, -0.84 -0.36, -0.6 -0.86, -0.16 -1.26, 0.36 -1.22, 0.66 -0.88, 0.68 -0.56 0.1, 0.44 -0.8, 0.14 -0.78,
    0 -0.5, 0.1 -0.2, 0.44 0 0.3, -0.3 0.1`,
  leaf: '0 -1.2 0, 0.34 -0.7, 0.26 -0.2, 0 0 0, -0.26 -0.2, -0.34 -0.7',
  feather: '0 -1.7 0.3, 0.26 -1.3, 0.3 -0.7, 0.12 -0.1, 0 0.1, -0.12 -0.1, -0.24 -0.7, -0.2 -1.3',
  plus: `-0.17 -0.17 0, -0.17 -0.5 0.4, 0.17 -0.5 0.4, 0.17 -0.17 0, 0.5 -0.17 0.4, 0.5 0.17 0.4, 0.17 0.17 0, 0.17 0.5 0.4,
    -0.17 0.5 0.4, -0.17 0.17 0, -0.5 0.17 0.4, -0.5 -0.17 0.4`,
  arrow: '0 -0.6 0, 0.6 0 0, 0.26 0 0, 0.26 0.5 0.3, -0.26 0.5 0.3, -0.26 0 0, -0.6 0 0',
} satisfies Record<string, Line>;

export type FormName = keyof typeof FORMS;

/** A form at (x, y), rotated by `angle` degrees. By default it is as long as wide. */
export const form =
  (name: FormName, x: number, y: number, width: number, { angle = 0, length = width, flip = 1 } = {}): Form =>
  (k = 1) => {
    if (width * k < 0.5) return '';
    const grown = points(FORMS[name]).map(
      ([px, py, bend]): Point => [px * width * k, py * length * (0.25 + 0.75 * k), bend],
    );
    return path(curve(place(x, y, 1, angle, flip)(grown)));
  };

/** A star of uneven points. */
export const star =
  (x: number, y: number, r: number, spikes = 8, inner = 0.45, turn = 0): Form =>
  (k = 1) => {
    if (r < 1) return '';
    const corner = (i: number) => {
      const [px, py] = polar(turn - 90 + (i * 180) / spikes, r * k * (i % 2 ? inner : i % 4 ? 0.72 : 1));
      return `${(x + px).toFixed(1)} ${(y + py).toFixed(1)}`;
    };
    return `M${range(spikes * 2, corner).join('L')}Z`;
  };

/** An arc that is thickest at `head` and pointed at both ends. */
export const sweep =
  (r: number, from: number, to: number, width: number, { x = 0, y = 0, flat = 1, head = 0.6 } = {}): Form =>
  (k = 1) => {
    if (Math.abs(to - from) < 2 || width * k < 0.4) return '';
    const swell = (u: number) =>
      Math.sin((Math.PI * (u < head ? u / head : 1 + (u - head) / (1 - head))) / 2) ** 0.8 || 0;
    const edge = (side: number) =>
      range(21, (i) => {
        const angle = from + ((to - from) * i) / 20;
        const [px, py] = polar(angle, r, flat);
        const [nx, ny] = polar(angle, (side * width * k * swell(i / 20)) / 2);
        return `${(x + px + nx).toFixed(1)} ${(y + py + ny).toFixed(1)}`;
      });
    return `M${edge(1).join('L')}L${edge(-1).reverse().join('L')}Z`;
  };

/** A cut through (0, y) in the direction `angle`. `done` draws it, `gone` erases it from its start. */
export function slash(
  angle: number,
  length: number,
  width: number,
  { y = 0, bow = 40, done = 1, gone = 0 } = {},
): Form {
  const r = (length * 90) / Math.PI / bow;
  const [cx, cy] = polar(angle + 90, r);
  const start = angle - 90 - bow;
  return sweep(r, start + 1.4 * bow * gone, start + 2 * bow * done, width * (1 - gone), {
    x: cx,
    y: y + cy,
    head: 0.62,
  });
}
