import { Sprite } from '../sprite';

export declare class Box extends Sprite {}

/** The root of a layout. */
export declare class View extends Box {}

/** Children one under the other, `space` apart. */
export declare class VBox extends Box {
  space: number;
}
