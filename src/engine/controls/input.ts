import { Sprite } from '../sprite';
import type { Shown } from '../text/label';

/** A page input laid over the canvas while it has the focus. Event `input` on every change by typing. */
export declare class TextInput extends Sprite {
  get text(): string;
  set text(value: Shown);
  skin: string | undefined;
  prompt: string;
  promptColor: string;
  type: 'text' | 'password';
  restrict: string | undefined;
  maxChars: number;
  multiline: boolean;
  align: 'left' | 'center' | 'right';
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  padding: string;
  readonly focused: boolean;
  focus(): void;
  blur(): void;
}
