import { rasterize, visibleArea } from '../pipeline/raster.ts';

export type Area = Record<'left' | 'top' | 'width' | 'height', number>;

/** The area in which figures are drawn. */
export const PLANE: Area = { left: -330, top: -480, width: 660, height: 560 };

/** Units per pixel when searching for a drawing's bounds. */
const COARSE = 8;

/** A drawing as a picture of one area. `side` −1 mirrors it; `bleed` is how far it extends past the area. */
export const picture = (svg: string, side: number, { left, top, width, height }: Area, bleed = 0) =>
  `<svg data-bleed="${bleed}" xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
  `<g transform="translate(${-left} ${-top}) scale(${side} 1)">${svg}</g></svg>`;

/** Bounds of a drawing, found at low resolution. Most parts fill only a corner of the plane. */
export function areaOf(svg: string, side = 1, plane = PLANE, bleed = 0): Area {
  const { x, y, w, h } = visibleArea(rasterize(picture(svg, side, plane, bleed), 1 / COARSE));
  return {
    left: plane.left + (x - 1) * COARSE,
    top: plane.top + (y - 1) * COARSE,
    width: (w + 2) * COARSE,
    height: (h + 2) * COARSE,
  };
}
