import { Lettered, type Shown, shownText } from './lettered';

/** Plain text without a box; nothing is replaced in it. */
export class Text extends Lettered {
  get text(): string {
    return this.words;
  }
  set text(value: Shown) {
    const text = shownText(value);
    if (this.destroyed || text === this.words) return;
    this.words = text;
    this.box.write(text);
    this.sizeChanged();
  }
}
