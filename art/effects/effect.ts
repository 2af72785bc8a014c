import type { Drawing } from '../kit/svg.ts';
import { FLAT } from './timing.ts';

/** A frame animation: what it shows at a time from 0 to 1, around (0, 0). */
export type Play = (t: number) => Drawing;

export interface Effect {
  seconds: number;
  /** Loops end as they begin. */
  loop?: boolean;
  draw: Play;
}

/** The ground under a body whose middle is (0, 0). */
export const FLOOR = 62;
/** A ring that lies on it. */
export const lying = { flat: FLAT, y: FLOOR };

/** What every element can do: strike one body, burst out of the ground, and surround who is full of it. */
export interface ElementPlays {
  strike: Play;
  burst: Play;
  aura: Play;
}
