/*
 * Builds framed tiles that share one meadow and differ only in their subject, its scale and its
 * height; each entry is a function that draws its tile when called.
 */
import { at, framed, scene, zoom } from '../kit/index.ts';
import * as land from '../scenery/index.ts';
import type { Draw } from './parts.ts';

// Shortcuts to features that make the player stronger, as tiles with a small scene.

const advice =
  (building: () => string, size: number, y: number): Draw =>
  () =>
    scene(
      159,
      123,
      60,
      at(
        9,
        8,
        framed(
          141,
          104,
          16,
          land.sky(141, 70),
          land.hill(
            [
              [-20, 58],
              [60, 52],
              [170, 60],
            ],
            60,
            'meadow',
            3,
          ),
          at(70, y, zoom(size, building())),
        ),
      ),
    );

const team = () => at(0, 0, land.dragonling('coral'));

/**
 * The last number is y inside the frame of 104, so 96 puts the altar's origin 8 above the lower
 * edge.
 */
export const adviceTiles = {
  altar: advice(land.ancientTree, 0.3, 96),
  pet: advice(team, 0.8, 66),
  house: advice(land.dragonHouse, 0.34, 88),
  equip: advice(land.smithy, 0.36, 92),
};
