import { Sprite } from '../sprite';
import type { ScrollBar } from './scrollbar';

/** Clips what it holds; scrolls only when a scroll bar skin is set, also to "". */
export declare class Panel extends Sprite {
  vScrollBarSkin: string | undefined;
  hScrollBarSkin: string | undefined;
  readonly scrollBar: ScrollBar | undefined;
  elastic: boolean;
}
