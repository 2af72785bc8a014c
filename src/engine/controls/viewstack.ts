import { Sprite } from '../sprite';

/** Shows one of its children "item0", "item1" … alone. */
export declare class ViewStack extends Sprite {
  selectedIndex: number;
}
