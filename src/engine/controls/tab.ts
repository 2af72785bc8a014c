import { Sprite } from '../sprite';

/** Event `change` tells the index, on a tap and when code changes it. */
export declare class Tab extends Sprite {
  labels: string;
  skin: string | undefined;
  selectedIndex: number;
  setIndexSilently(index: number): void;
}
