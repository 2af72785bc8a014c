import { Sprite } from '../sprite';

/** Event `change` tells the index. */
export declare class ComboBox extends Sprite {
  labels: string;
  skin: string | undefined;
  selectedIndex: number;
  visibleNum: number;
  itemSize: number;
  itemColors: string;
  labelSize: number;
  labelColors: string;
}
