import { Sprite } from '../sprite';

export type Shown = string | number | bigint | undefined | null;

/** Text in a box: aligned, wrapped, outlined, cut or scrolled. Sizes are right in the call that sets the text. */
export declare class Label extends Sprite {
  get text(): string;
  set text(value: Shown);
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  underline: boolean;
  align: 'left' | 'center' | 'right';
  valign: 'top' | 'middle' | 'bottom';
  stroke: number;
  strokeColor: string;
  wordWrap: boolean;
  leading: number;
  padding: string;
  overflow: 'hidden' | 'scroll' | undefined;
  readonly textWidth: number;
  readonly textHeight: number;
}
