import { at, type Drawing, zoom } from '../../kit/svg.ts';
import type { ToneName } from '../../kit/tones.ts';
import { dragonling } from '../../scenery/land.ts';
import type { Ground } from '../strips/ground.ts';
import { tuft } from '../strips/growth.ts';
import { around } from '../strips/joining.ts';

/** A region of the idle fight. Its strips are 1500 wide and tile horizontally. */
export interface Land {
  /** Haze and flat colours in the background. The horizon is at y = 480. */
  far: () => Drawing;
  ground: Ground;
  /**
   * Objects behind the fighters, on the horizon y. Above it only tree crowns and flying objects, since controls cover
   * that area.
   */
  back: (y: number) => Drawing;
  /** Plants in front of the fighters, on y = 300, below their knees. */
  near: () => Drawing;
}

export const flyer = (x: number, y: number, name: ToneName) => around(x, 60, at(0, y, zoom(0.5, dragonling(name))));

/** Grass of about this height. */
export const grass = (name: ToneName, size: number) => (random: () => number) =>
  tuft(name, size * (0.8 + 0.4 * random()), random);

export const sized = (from: number, to: number, drawing: Drawing) => (random: () => number) =>
  zoom(from + (to - from) * random(), drawing);
