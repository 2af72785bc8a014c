import type { Renderer } from 'pixi.js';
import type { Size } from '../placed';
import { Quads } from '../quads';
import { fitText } from './fitText';
import { fontChanges } from './fonts';
import { Ink } from './linePicture';
import { type Line, type Run, type TextLook, type Typeset, typeset } from './typeset';

export interface TextStyle extends TextLook {
  readonly align: 'left' | 'center' | 'right';
  readonly valign: 'top' | 'middle' | 'bottom';
  readonly leading: number;
  /** Room between the box and the text: "top,right,bottom,left". */
  readonly padding: string;
  readonly wordWrap: boolean;
  /** What reaches out of the box is left out. */
  readonly cut: boolean;
  /** What would reach out of the box is written smaller, then cut with "…". */
  readonly fit: boolean;
}

const plain: TextStyle = {
  font: 'chat',
  fontSize: 12,
  color: '#000000',
  bold: false,
  underline: false,
  stroke: 0,
  strokeColor: '#000000',
  align: 'left',
  valign: 'top',
  leading: 0,
  padding: '0,0,0,0',
  wordWrap: false,
  cut: false,
  fit: false,
};

/** Texts that are painted now. */
const shown = new Set<TextBox>();
fontChanges.tell = () => {
  for (const text of shown) text.reset();
};

const shares = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/**
 * Draws text in a box. It is typeset when its size is asked for, and painted once it can be seen: each line is a picture
 * made for the real size of the screen's pixels.
 */
export class TextBox extends Quads {
  readonly style: TextStyle;
  private source: () => readonly Run[] = () => [];
  private box: Partial<Size> = {};
  private set: Typeset | undefined;
  /** The state of the fonts that it was set with. */
  private fonts = 0;
  private inks: Ink[] = [];
  /** The scale that the pictures were painted for. */
  private painted = 0;

  constructor(style?: Partial<TextStyle>) {
    super();
    this.roundPixels = true;
    this.style = { ...plain, ...style };
  }

  write(text: string): void {
    this.compose(() => (text ? [{ text, look: this.style }] : []));
  }

  /** Shows runs of several looks; they are asked for when they are needed. */
  compose(source: () => readonly Run[]): void {
    this.source = source;
    this.reset();
  }

  restyle(style: Partial<TextStyle>): void {
    Object.assign(this.style, style);
    this.reset();
  }

  /** The size that was set, if any; text wraps and aligns in it. */
  resize(width: number | undefined, height: number | undefined): void {
    if (width === this.box.width && height === this.box.height) return;
    this.box = { width, height };
    this.reset();
  }

  /** The text as it is set now, without the box around it. */
  get text(): Typeset {
    if (this.fonts !== fontChanges.count) this.set = undefined;
    this.fonts = fontChanges.count;
    this.set ??= this.typeset();
    return this.set;
  }

  private typeset(): Typeset {
    const { wordWrap, leading } = this.style;
    const [top, right, bottom, left] = this.edges;
    const width = this.box.width && this.box.width - left - right;
    const height = this.box.height && this.box.height - top - bottom;
    const runs = this.source();
    const [run] = runs;
    if (this.style.fit && run && width !== undefined) return fitText(run, { width, height, wordWrap, leading });
    return typeset(runs, { leading, wrap: wordWrap ? width : undefined });
  }

  /** The size of the text with the room around it; nothing takes no room. */
  get natural(): Size {
    const { width, height } = this.text;
    const [top, right, bottom, left] = this.edges;
    return height ? { width: width + left + right, height: height + top + bottom } : { width, height };
  }

  private get edges(): [top: number, right: number, bottom: number, left: number] {
    const [top = 0, right = 0, bottom = 0, left = 0] = this.style.padding.split(',').map(Number);
    return [top, right, bottom, left];
  }

  /** The lines that show something, each with its place in the box. */
  get placed(): { line: Line; x: number; y: number }[] {
    const { text, natural, box, style } = this;
    const [top, , , left] = this.edges;
    const spare = (box.width ?? natural.width) - natural.width;
    // of a text that is cut the beginning shows
    const spareWidth = style.cut ? Math.max(0, spare) : spare;
    const spareHeight = (box.height ?? natural.height) - natural.height;
    const down = top + spareHeight * shares[style.valign];
    return text.lines
      .filter((line) => line.pieces.length > 0)
      .map((line) => ({
        line,
        x: left + (spareWidth + text.width - line.width) * shares[style.align],
        y: down + line.y,
      }));
  }

  reset(): void {
    this.set = undefined;
    this.painted = 0;
    this.onViewUpdate();
  }

  override prepare(renderer: Renderer): boolean {
    const scale = renderer.resolution;
    if (scale === this.painted) return false;
    this.painted = scale;
    shown.add(this);
    const window = this.style.cut ? this.box : {};
    const { placed } = this;
    for (const ink of this.inks.splice(placed.length)) ink.release();
    this.inks = placed.map((place, i) => Ink.take({ ...place, scale, window }, this.inks[i]));
    this.quads = this.inks.map(({ quad }) => quad);
    for (const { texture } of this.quads) renderer.texture.initSource(texture.source);
    return true;
  }

  /** Known before anything is painted. */
  protected override updateBounds(): void {
    this._bounds.clear();
    for (const { line, x, y } of this.placed) this._bounds.addFrame(x, y, x + line.width, y + line.height);
  }

  /** Gives the pictures back; the text asks for them again when it is seen again. */
  forget(): void {
    for (const ink of this.inks) ink.release();
    this.inks = [];
    this.quads = [];
    this.painted = 0;
    shown.delete(this);
  }

  override destroy(): void {
    this.forget();
    super.destroy();
  }
}
