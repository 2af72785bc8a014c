import type { Sprite } from '../engine';

/** Size of the area in which a section is shown. */
export const PAGE = { width: 642, height: 1080 } as const;

/** One page of the gallery: the default export of a file in `sections/`. */
export interface Section {
  readonly title: string;
  /** Sort key of the page. */
  readonly order: number;
  /** Files that are loaded before the page is created. */
  readonly files?: readonly string[];
  readonly page: new () => Sprite;
}
