import { Sprite } from '../sprite';

/** A bar whose fill is the picture named like `skin` with "_bar" before the ending. */
export declare class ProgressBar extends Sprite {
  skin: string | undefined;
  sizeGrid: string | undefined;
  value: number;
}
