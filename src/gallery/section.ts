import type { Sprite } from '../engine';

/** The free part of the frame: every page is built for this size. */
export const PAGE = { width: 642, height: 1080 } as const;

/** One page of the gallery. A file in `sections/` that exports one by default shows up by itself. */
export interface Section {
  readonly title: string;
  /** Places the page among the others. */
  readonly order: number;
  /** What must be there before it is built. */
  readonly files?: readonly string[];
  readonly page: new () => Sprite;
}
