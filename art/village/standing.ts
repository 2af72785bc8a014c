// Objects on painted landscapes. Distant ones are drawn first.
import { figure } from '../figures/stills.ts';
import { type Drawing, mirrored, zoom } from '../kit/svg.ts';
import { line } from '../lands/strokes.ts';

/** Base line of an object, and its picture. */
export type Thing = readonly [foot: number, drawing: string];

export const thing = (drawing: Drawing, x: number, y: number, size = 1, side = 1): Thing => [
  y,
  mirrored(x, y, side, zoom(size, drawing)),
];

export const byDepth = (...things: Thing[]): string[] =>
  things.toSorted(([a], [b]) => a - b).map(([, drawing]) => drawing);

/** The same plant at many positions, larger towards the front. `draw` gets a number to vary each plant. */
export const plants = (draw: (i: number) => Drawing, spots: string): Thing[] =>
  line(spots).map(([x, y], i) => thing(draw(i), x, y, Number((0.26 + y / 1250).toFixed(2))));

export const being = (who: string, x: number, y: number, size: number, side = 1, time = 0): Thing =>
  thing(figure(who, 'wait', time), x, y, size, side);
