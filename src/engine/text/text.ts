/*
 * Passes changed text on to the text box and then reports the new size; equal text costs no new
 * layout.
 */
import { TextControl, type TextValue, textOf } from './textControl';

/** Plain text without alignment, wrapping or replacements. */
export class Text extends TextControl {
  get text(): string {
    return this.words;
  }
  set text(value: TextValue) {
    const text = textOf(value);
    if (this.destroyed || text === this.words) return;
    this.words = text;
    this.box.write(text);
    this.sizeChanged();
  }
}
