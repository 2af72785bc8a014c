import { Sprite } from '../sprite';
import type { Shown } from './label';

/** Plain text without a box; nothing is replaced in it. */
export declare class Text extends Sprite {
  get text(): string;
  set text(value: Shown);
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  underline: boolean;
}
