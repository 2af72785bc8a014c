/*
 * Builds a recipe that plans a painting as SVG text, rasterizes it once and then crops and encodes
 * one file per area, under the area's key.
 */
import { type Area, crop, type Encoding, encode, rasterize } from '../pipeline/raster.ts';
import type { Recipe } from '../pipeline/recipe.ts';

/** Several pictures cut out of one painting, which is rendered only once. */
export function pieces(painting: () => string, areas: Record<string, Area>, encoding: Encoding = {}): Recipe<string[]> {
  return {
    files: Object.keys(areas),
    // Only the first string is used for drawing; the second makes the plan differ when areas or
    // encoding do.
    plan: () => [painting(), JSON.stringify([areas, encoding])],
    async make([svg = '']) {
      const whole = rasterize(svg);
      const cut = async ([address, area]: [string, Area]) => [address, await encode(crop(whole, area), encoding)];
      return Object.fromEntries(await Promise.all(Object.entries(areas).map(cut)));
    },
  };
}
