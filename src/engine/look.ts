import { ColorMatrixFilter, type Container, Graphics } from 'pixi.js';
import type { Area } from './placed';

/** A 4 × 5 colour matrix, row by row. */
export type ColorMatrix = readonly number[];

const grey: ColorMatrix = [
  ...[0.3086, 0.6094, 0.082, 0, 0],
  ...[0.3086, 0.6094, 0.082, 0, 0],
  ...[0.3086, 0.6094, 0.082, 0, 0],
  ...[0, 0, 0, 1, 0],
];

/** One renderer's filter for each matrix, shared by all nodes. */
const filters = new WeakMap<ColorMatrix, ColorMatrixFilter>();

function filterOf(matrix: ColorMatrix): ColorMatrixFilter {
  let filter = filters.get(matrix);
  if (!filter) {
    filter = new ColorMatrixFilter();
    filter.matrix = [...matrix] as ColorMatrixFilter['matrix'];
    filters.set(matrix, filter);
  }
  return filter;
}

/** Colours everything a node shows, its children included. */
export function colour(container: Container, matrices: readonly ColorMatrix[] | undefined, isGrey: boolean): void {
  const all = isGrey ? [...(matrices ?? []), grey] : matrices;
  if (all?.length || container.filters?.length) container.filters = (all ?? []).map(filterOf);
}

/** Shows no more than the area; moving it draws nothing anew. */
export function clip(container: Container, area: Area | undefined): void {
  const mask = (container.mask as Graphics | undefined) ?? (area && new Graphics().rect(0, 0, 1, 1).fill());
  if (!mask) return;
  if (!area) {
    container.mask = null;
    mask.destroy();
    return;
  }
  mask.position.set(area.x, area.y);
  mask.scale.set(area.width, area.height);
  if (container.mask) return;
  container.addChildAt(mask, 0);
  container.mask = mask;
}
