import type { Size } from '../geometry';
import { finite } from '../numbers';
import { Sprite } from '../sprite';
import { TextBox, type TextStyle } from './textbox';

export type TextValue = string | number | bigint | undefined | null;

/** Numbers are shown as plain digits, undefined and null as nothing. */
export const textOf = (value: TextValue): string => (value === undefined || value === null ? '' : String(value));

/** Base of all text controls. Sizes are up to date immediately after a change. */
export abstract class TextControl extends Sprite {
  /** The text or markup that was last set. */
  protected words = '';

  constructor(protected readonly box = new TextBox()) {
    super(box);
  }

  /** The size of the text without padding; 0 × 0 if it is empty. */
  get textWidth(): number {
    return this.box.text.width;
  }

  get textHeight(): number {
    return this.box.text.height;
  }

  get font(): string {
    return this.box.style.font;
  }
  set font(font: string) {
    this.restyle({ font });
  }

  get fontSize(): number {
    return this.box.style.fontSize;
  }
  set fontSize(value: number) {
    this.restyle({ fontSize: finite(value) });
  }

  get color(): string {
    return this.box.style.color;
  }
  set color(color: string) {
    this.restyle({ color });
  }

  get bold(): boolean {
    return this.box.style.bold;
  }
  set bold(bold: boolean) {
    this.restyle({ bold });
  }

  get underline(): boolean {
    return this.box.style.underline;
  }
  set underline(underline: boolean) {
    this.restyle({ underline });
  }

  /** Width of the outline around the letters. */
  get stroke(): number {
    return this.box.style.stroke;
  }
  set stroke(value: number) {
    this.restyle({ stroke: finite(value) });
  }

  get strokeColor(): string {
    return this.box.style.strokeColor;
  }
  set strokeColor(strokeColor: string) {
    this.restyle({ strokeColor });
  }

  override naturalSize(): Size {
    return this.box.natural;
  }

  protected restyle(style: Partial<TextStyle>): void {
    if (this.destroyed) return;
    this.box.restyle(style);
    this.sizeChanged();
  }

  protected override onResize(): void {
    this.box.resize(this.ownWidth, this.ownHeight);
  }

  protected override onLeave(): void {
    this.box.releasePictures();
  }

  protected override onDestroy(): void {
    this.words = '';
    this.box.write('');
  }
}
