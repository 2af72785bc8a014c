import { Lettered, type Shown, shownText } from './lettered';

/** Plain text without a box; nothing is replaced in it. */
export class Text extends Lettered {
  #text = '';

  get text(): string {
    return this.#text;
  }
  set text(value: Shown) {
    const text = shownText(value);
    if (this.destroyed || text === this.#text) return;
    this.#text = text;
    this.box.write(text);
    this.sizeChanged();
  }
}
