import type { Drawing } from '../kit/svg.ts';
import { FLAT } from './timing.ts';

/** A frame animation: draws its state at a time from 0 to 1, around (0, 0). */
export type Play = (t: number) => Drawing;

export interface Effect {
  seconds: number;
  /** The last frame leads into the first. */
  loop?: boolean;
  draw: Play;
}

/** Ground level below a body centred at (0, 0). */
export const FLOOR = 62;
/** Options for a ring on the ground. */
export const lying = { flat: FLAT, y: FLOOR };

/** The three effects of each element: hitting one target, erupting from the ground, and surrounding a fighter. */
export interface ElementPlays {
  strike: Play;
  burst: Play;
  aura: Play;
}
