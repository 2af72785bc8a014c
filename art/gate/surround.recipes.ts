// The background beside the stage on screens with another aspect ratio.

import { at, document, ellipse, mix, path, rect, tones } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';

/** A scale of the dragon's back. Each row overlaps the one below, shifted by half a scale. */
const WIDTH = 72;
const ROW = 36;

const { teal } = tones;
const shape = `M-36 -30V4C-36 26 -16 40 0 46C16 40 36 26 36 4V-30Z`;

const scale = (x: number, y: number, light: number) => {
  const fill = mix(teal.deep, teal.base, light);
  const gleam = { fill: 'none', stroke: mix(fill, teal.light, 0.4), strokeWidth: 3, strokeLinecap: 'round' };
  return at(
    x,
    y,
    path(shape, { fill, stroke: teal.edge, strokeWidth: 3, strokeLinejoin: 'round' }),
    path('M-28 2C-27 20 -13 31 0 37', gleam),
    ellipse(0, 8, 5, 11, { fill: mix(fill, teal.edge, 0.25) }),
  );
};

/** Two rows that tile in both directions, the lower ones first. */
const scales = () =>
  document(
    WIDTH,
    2 * ROW,
    rect(0, 0, WIDTH, 2 * ROW, 0, { fill: teal.deep }),
    [3, 2, 1, 0, -1].map((row) =>
      [-1, 0, 1, 2].map((column) => scale((column + (row & 1 ? 0.5 : 0)) * WIDTH, row * ROW, row & 1 ? 0.25 : 0.45)),
    ),
  );

export default [picture('res/outside/page/scales.png', scales, { scale: 2 })];
