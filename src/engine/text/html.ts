import type { Point } from '../geometry';
import { stage } from '../stage';
import { parseMarkup } from './markup';
import { TextControl } from './textControl';

export { escapeHtml } from './markup';

/**
 * Text with simple markup: `<font style='font:20px chat;color:#ffffff' href='…'>…</font>` and `<br>`. It wraps if a
 * width is set. Event `link` is sent with the `href` of a tapped run.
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

  /** Takes taps only if links have a listener. */
  override get catches(): boolean {
    return this.hasListener('link');
  }

  /** Sends `link` if there is a link at the point. */
  openLinkAt({ x, y }: Point): void {
    for (const { line, x: left, y: top } of this.box.placedLines) {
      if (y < top || y >= top + line.height) continue;
      const piece = line.pieces.find((one) => x >= left + one.x && x < left + one.x + one.width);
      if (piece?.run.href !== undefined) this.emit('link', piece.run.href);
    }
  }
}

stage.on('click', HtmlText, ({ target }) => {
  if (target instanceof HtmlText) target.openLinkAt(target.pointer());
});
