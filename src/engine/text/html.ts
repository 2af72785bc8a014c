import type { Point } from '../sprite';
import { stage } from '../stage';
import { parseMarkup } from './markup';
import { TextControl } from './textControl';

export { escapeHtml } from './markup';

/**
 * Runs of styled text from a small markup: `<font style='font:20px chat;color:#ffffff' href='…'>…</font>` and `<br>`.
 * With a width it wraps. Event `link` tells the href of the run that was tapped; only who listens for it makes the
 * control take taps.
 */
export class HtmlText extends TextControl {
  constructor() {
    super();
    this.box.restyle({ wordWrap: true });
  }

  get innerHTML(): string {
    return this.words;
  }
  set innerHTML(markup: string) {
    if (this.destroyed || markup === this.words) return;
    this.words = markup;
    this.box.compose(() => parseMarkup(markup, this.box.style));
    this.sizeChanged();
  }

  get contentWidth(): number {
    return this.textWidth;
  }

  get contentHeight(): number {
    return this.textHeight;
  }

  /** Without anybody who wants to hear of links the text takes no taps. */
  override get catches(): boolean {
    return this.hasListener('link');
  }

  /** Tells the target of the link at a point of the text, if there is one. */
  follow({ x, y }: Point): void {
    for (const { line, x: left, y: top } of this.box.placed) {
      if (y < top || y >= top + line.height) continue;
      const piece = line.pieces.find((one) => x >= left + one.x && x < left + one.x + one.width);
      if (piece?.run.href !== undefined) this.emit('link', piece.run.href);
    }
  }
}

stage.on('click', HtmlText, ({ target }) => {
  if (target instanceof HtmlText) target.follow(target.pointer());
});
