import type { Image, Sprite } from '../../engine';
import { cloud } from '../mist';

/** How far from the middle of its land towards the coast a cloud lies. */
const OUT = 0.62;
/** More would hide the land. */
const EVERY = 4;
const WIDTHS = [324, 270, 216];

/** Clouds over a land that is still closed, along its coast. */
export function cloudsOver(land: Sprite): Image[] {
  const shape = land.hitArea?.hit;
  const coast = shape?.kind === 'polygon' ? shape.points : [];
  const middle = (axis: 'x' | 'y') => coast.reduce((sum, point) => sum + point[axis], 0) / coast.length;
  const [x, y] = [middle('x'), middle('y')];
  return coast
    .filter((_, i) => i % EVERY === 0)
    .map((cape, i) => {
      const place = [land.x + x + (cape.x - x) * OUT, land.y + y + (cape.y - y) * OUT] as const;
      return cloud(...place, WIDTHS[i] ?? 216, i % 2 ? 2 : 1);
    });
}
