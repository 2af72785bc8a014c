import { areaOf } from './area.ts';
import { still } from './pose.ts';
import type { Figure } from './rig.ts';

/** Width of eyes and mouth in a portrait, as a share of the picture. */
const FACE = 0.58;

/** Head and shoulders of a figure that looks right, in a square with round corners. */
export function portrait(figure: Figure, px: number): string {
  const face = figure.parts.filter(({ name }) => name === 'eyesOpen' || name === 'mouthShut').map(({ svg }) => svg);
  const { left, top, width, height } = areaOf(face.join(''));
  const zoom = Math.min(0.0066, Math.max(0.0042, FACE / width)) * px;
  const [x, y] = [px * 0.53 - (left + width / 2) * zoom, px * 0.58 - (top + height / 2) * zoom];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${px}" height="${px}">` +
    `<clipPath id="frame"><rect width="${px}" height="${px}" rx="${px * 0.13}"/></clipPath><g clip-path="url(#frame)">` +
    `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${zoom.toFixed(3)})">${still(figure)}</g></g></svg>`
  );
}
