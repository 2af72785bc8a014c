import { Sprite } from '../sprite';
import type { Shown } from '../text/label';

/** Text from a picture of equally wide glyphs that `sheet` names in order. */
export declare class FontClip extends Sprite {
  get skin(): string;
  set skin(path: string | undefined);
  sheet: string;
  get value(): string;
  set value(text: Shown);
  align: 'left' | 'center' | 'right';
  spaceX: number;
}
