import type { Image, Sprite } from '../../engine';
import { cloud } from '../mist';

/** Position of a cloud between the middle of its land (0) and the coast (1). */
const TOWARDS_COAST = 0.62;
/** One cloud for so many points of the coast. More would hide the land. */
const COAST_STEP = 4;
const WIDTHS = [324, 270, 216];

/** Clouds along the coast of a closed land. */
export function cloudsOver(land: Sprite): Image[] {
  const shape = land.hitArea?.hit;
  const coast = shape?.kind === 'polygon' ? shape.points : [];
  const middle = (axis: 'x' | 'y') => coast.reduce((sum, point) => sum + point[axis], 0) / coast.length;
  const [x, y] = [middle('x'), middle('y')];
  return coast
    .filter((_, i) => i % COAST_STEP === 0)
    .map((cape, i) => {
      const place = [land.x + x + (cape.x - x) * TOWARDS_COAST, land.y + y + (cape.y - y) * TOWARDS_COAST] as const;
      return cloud(...place, WIDTHS[i] ?? 216, i % 2 ? 2 : 1);
    });
}
