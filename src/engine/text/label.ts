/*
 * Shows text whose style lives in the inherited text box: most setters only pass a changed style
 * on through `restyle`. Overflow is the part with state of its own. Clipping and fitting are left
 * to the box as style flags, while scrolling uses a scroller, a `scrollRect` that follows it, and
 * drag handling that is on only while the label is staged.
 */
import { disableDrag, enableDrag } from '../controls/drags';
import { Scroller } from '../controls/scroller';
import { finite } from '../numbers';
import type { TextStyle } from './textbox';
import { TextControl, type TextValue, textOf } from './textControl';

export type { TextValue } from './textControl';

/** How to handle text that exceeds the set size: clip, scroll, or shrink and truncate. Undefined lets it overflow. */
export type Overflow = 'hidden' | 'scroll' | 'fit';

/** Text in a box with alignment, wrapping, outline and overflow handling. */
export class Label extends TextControl {
  #overflow: Overflow | undefined;
  #scroller: Scroller | undefined;

  get text(): string {
    return this.words;
  }
  set text(value: TextValue) {
    const text = textOf(value);
    if (this.destroyed || text === this.words) return;
    this.words = text;
    this.box.write(text);
    // New text starts at its top, not at the offset reached in the old one.
    if (this.#scroller) this.#scroller.value = 0;
    this.sizeChanged();
  }

  get align(): TextStyle['align'] {
    return this.box.style.align;
  }
  set align(align: TextStyle['align']) {
    this.restyle({ align });
  }

  get valign(): TextStyle['valign'] {
    return this.box.style.valign;
  }
  set valign(valign: TextStyle['valign']) {
    this.restyle({ valign });
  }

  get wordWrap(): boolean {
    return this.box.style.wordWrap;
  }
  set wordWrap(wordWrap: boolean) {
    this.restyle({ wordWrap });
  }

  /** Extra space between lines. */
  get leading(): number {
    return this.box.style.leading;
  }
  set leading(value: number) {
    this.restyle({ leading: finite(value) });
  }

  /** Padding: "top,right,bottom,left". */
  get padding(): string {
    return this.box.style.padding;
  }
  set padding(padding: string) {
    this.restyle({ padding });
  }

  get overflow(): Overflow | undefined {
    return this.#overflow;
  }
  set overflow(overflow: Overflow | undefined) {
    if (this.destroyed) return;
    this.#overflow = overflow;
    // Setting 'scroll' again also makes a new scroller, so the old position is dropped.
    this.#scroller = overflow === 'scroll' ? this.#newScroller() : undefined;
    // `onResize` sets the rectangle only while there is a scroller, so without this the last one
    // would keep clipping after a change to another mode.
    this.scrollRect = undefined;
    this.restyle({ cut: overflow === 'hidden', fit: overflow === 'fit' });
    this.#enrol();
  }

  override get catches(): boolean {
    return !!this.#scroller;
  }

  #newScroller(): Scroller {
    return new Scroller({
      // Both lengths are read when asked for, so the scroller outlives changes of text or height.
      length: () => this.naturalSize().height,
      window: () => this.height,
      onMove: () => this.onResize(),
    });
  }

  #enrol(): void {
    // Needs both conditions, so it is run again whenever either may have changed.
    if (this.#scroller && this.isStaged) enableDrag(this, new Map([['y', this.#scroller]]));
    else disableDrag(this);
  }

  protected override onResize(): void {
    super.onResize();
    // With a height of 100 and an offset of 30, the rows 30 to 130 of the text show.
    if (this.#scroller) this.scrollRect = { x: 0, y: this.#scroller.offset, width: this.width, height: this.height };
  }

  protected override onEnter(): void {
    this.#enrol();
  }

  protected override onLeave(): void {
    super.onLeave();
    this.#enrol();
  }
}
