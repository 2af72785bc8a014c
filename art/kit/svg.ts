// Building blocks of pictures. A drawing is SVG text with its origin at (0, 0); `document` turns it into a picture.
import { createHash } from 'node:crypto';
import { definitionsFor } from './fills.ts';

/** Drawings may be nested in lists. false and undefined are skipped. */
export type Drawing = string | false | undefined | readonly Drawing[];
export type Style = Record<string, string | number | undefined>;

const kebab = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
/** SVG writes these in camel case, unlike other attributes. */
const capital = new Set(['clipPathUnits', 'gradientUnits', 'gradientTransform', 'maskUnits', 'textLength', 'viewBox']);
const written = ([key, value]: [string, unknown]) =>
  value === undefined ? '' : ` ${capital.has(key) ? key : kebab(key)}="${value}"`;

export const joined = (drawing: Drawing): string =>
  typeof drawing === 'string' ? drawing : drawing ? drawing.map(joined).join('') : '';

export const tag = (name: string, attributes: Style, ...children: Drawing[]): string =>
  `<${name}${Object.entries(attributes).map(written).join('')}>${joined(children)}</${name}>`;

export const group = (attributes: Style, ...children: Drawing[]) => tag('g', attributes, ...children);
/** The first layer is at the bottom. */
export const stack = (...layers: Drawing[]) => group({}, ...layers);
export const at = (x: number, y: number, ...children: Drawing[]) =>
  group({ transform: `translate(${x} ${y})` }, ...children);
export const zoom = (factor: number, ...children: Drawing[]) => group({ transform: `scale(${factor})` }, ...children);
export const turned = (degrees: number, ...children: Drawing[]) =>
  group({ transform: `rotate(${degrees})` }, ...children);
export const mirrored = (x: number, y: number, side: number, ...children: Drawing[]) =>
  group({ transform: `translate(${x} ${y}) scale(${side} 1)` }, ...children);
export const path = (d: string, style?: Style) => tag('path', { d, ...style });
export const circle = (cx: number, cy: number, r: number, style?: Style) => tag('circle', { cx, cy, r, ...style });
export const ellipse = (cx: number, cy: number, rx: number, ry: number, style?: Style) =>
  tag('ellipse', { cx, cy, rx, ry, ...style });
export const rect = (x: number, y: number, width: number, height: number, r = 0, style?: Style) =>
  tag('rect', { x, y, width, height, rx: Math.min(r, width / 2, height / 2), ...style });

/** A drawing of side `px`, positioned by its centre. */
export const centred = (x: number, y: number, px: number, ...children: Drawing[]) =>
  at(x - px / 2, y - px / 2, ...children);

/** Shows the children only inside the shape. */
export function clipped(shape: string, ...children: Drawing[]): string {
  const id = `clip-${createHash('sha1').update(shape).digest('hex').slice(0, 10)}`;
  return tag('clipPath', { id }, shape) + group({ clipPath: `url(#${id})` }, ...children);
}

/** One picture, with the shared fills and filters that it uses. */
export function document(width: number, height: number, ...children: Drawing[]): string {
  const content = joined(children);
  const root = { xmlns: 'http://www.w3.org/2000/svg', width, height };
  return tag('svg', root, tag('defs', {}, definitionsFor(content)), content);
}

/**
 * A picture cut out of a larger painting. `bleed` is how far things extend past its edges. Without it the renderer
 * fails on objects outside the picture that are translucent, blurred or clipped.
 */
export const scene = (width: number, height: number, bleed: number, ...children: Drawing[]) =>
  document(width, height, ...children).replace('<svg ', `<svg data-bleed="${bleed}" `);

/** Marks a picture as a grid of equal cells, with their overlap. `cellsOf` reads it. */
const celled = (columns: number, rows: number, picture: string, overlap = 0) =>
  picture.replace('<svg ', `<svg data-cells="${columns},${rows},${overlap}" `);

/** A row of equal cells, as clips and digits need them. Drawings must stay inside their cell. */
export const strip = (width: number, height: number, ...cells: Drawing[]) =>
  celled(cells.length, 1, document(width * cells.length, height, ...cells.map((cell, i) => at(i * width, 0, cell))));

/** A column of equal cells. */
export const column = (width: number, height: number, ...cells: Drawing[]) =>
  celled(1, cells.length, document(width, height * cells.length, ...cells.map((cell, i) => at(0, i * height, cell))));

/** A row of characters that are closer than their cells: each extends by half of `overlap` on both sides. */
export const signStrip = (width: number, overlap: number, height: number, ...cells: Drawing[]) => {
  const field = width + overlap;
  const places = cells.map((cell, i) => at(i * field + overlap / 2, 0, cell));
  return celled(cells.length, 1, document(field * cells.length, height, ...places), overlap);
};
