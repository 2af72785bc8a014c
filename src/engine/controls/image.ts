import { Sprite } from '../sprite';

/** A picture by path; events `loaded` and `failed` tell the path of the skin in force. */
export declare class Image extends Sprite {
  get skin(): string;
  set skin(path: string | undefined);
  sizeGrid: string | undefined;
}
