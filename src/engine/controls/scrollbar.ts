import { Sprite } from '../sprite';

/** The place of a scrolling panel or list, with a thumb while the content is longer. */
export declare class ScrollBar extends Sprite {
  skin: string | undefined;
  hide: boolean;
  /** Clamped to the range. */
  scrollValue: number;
  readonly max: number;
  setScroll(max: number, value: number): void;
  elastic: boolean;
}
export declare class VScrollBar extends ScrollBar {}
export declare class HScrollBar extends ScrollBar {}
