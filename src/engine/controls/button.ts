import { Sprite } from '../sprite';
import type { Shown } from '../text/label';

export declare class Button extends Sprite {
  get skin(): string;
  set skin(path: string | undefined);
  sizeGrid: string | undefined;
  stateNum: number;
  get label(): string;
  set label(value: Shown);
  labelSize: number;
  labelColors: string;
  labelBold: boolean;
  labelFont: string;
  labelStroke: number;
  labelStrokeColor: string;
  labelPadding: string;
  labelAlign: 'left' | 'center' | 'right';
}
