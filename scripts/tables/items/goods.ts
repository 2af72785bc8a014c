/*
 * Names the item and currency ids that fill the reward boxes, and turns a list of contents into a
 * record numbered from a given first id, ready for spreading.
 */
import type { Amount } from '../format.ts';

export const GOLD = 102;
export const GEMS = 999;
export const STONES = 401031001;
export const PRAY = 401041001;
export const FRUIT = 409991003;
export const LUCK = 409991201;
export const GENE = 409993001;
export const GOLD_TICKET = 401091001;
export const GEM_TICKET = 401091003;

export type Boxes = Record<number, readonly Amount[]>;

/** Assigns consecutive ids to boxes. */
export const boxes = (first: number, ...contents: readonly (readonly Amount[])[]): Boxes =>
  Object.fromEntries(contents.map((content, index) => [first + index, content]));
