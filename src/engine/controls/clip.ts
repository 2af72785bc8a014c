import { Sprite } from '../sprite';

/** One frame of a picture cut into `clipX` columns and `clipY` rows; an index outside shows nothing. */
export declare class Clip extends Sprite {
  get skin(): string;
  set skin(path: string | undefined);
  sizeGrid: string | undefined;
  clipX: number;
  clipY: number;
  index: number;
}
