import type { Renderer } from 'pixi.js';
import type { Size } from '../geometry';
import { Quads } from '../quads';
import { fitText } from './fitText';
import { fontChanges } from './fonts';
import { LinePicture } from './linePicture';
import { type Line, type Run, type TextLook, type Typeset, typeset } from './typeset';

export interface TextStyle extends TextLook {
  readonly align: 'left' | 'center' | 'right';
  readonly valign: 'top' | 'middle' | 'bottom';
  readonly leading: number;
  /** Padding: "top,right,bottom,left". */
  readonly padding: string;
  readonly wordWrap: boolean;
  /** Clips text at the edge of the box. */
  readonly cut: boolean;
  /** Shrinks text that is too long, then truncates it with "…". */
  readonly fit: boolean;
}

const defaultStyle: TextStyle = {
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

/** Text boxes with rendered text. */
const renderedBoxes = new Set<TextBox>();
fontChanges.notify = () => {
  for (const text of renderedBoxes) text.reset();
};

const shares = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/**
 * Draws text in a box. The layout is calculated when the size is read. Text is rendered when it becomes visible: one
 * texture per line, at the resolution of the screen.
 */
export class TextBox extends Quads {
  readonly style: TextStyle;
  private source: () => readonly Run[] = () => [];
  private box: Partial<Size> = {};
  private set: Typeset | undefined;
  /** `fontChanges.count` at the last layout. */
  private fonts = 0;
  private pictures: LinePicture[] = [];
  /** The resolution that the lines were rendered at. */
  private renderedScale = 0;

  constructor(style?: Partial<TextStyle>) {
    super();
    this.roundPixels = true;
    this.style = { ...defaultStyle, ...style };
  }

  write(text: string): void {
    this.compose(() => (text ? [{ text, look: this.style }] : []));
  }

  /** Sets runs of different styles. The function is called at each layout. */
  compose(source: () => readonly Run[]): void {
    this.source = source;
    this.reset();
  }

  restyle(style: Partial<TextStyle>): void {
    Object.assign(this.style, style);
    this.reset();
  }

  /** The set size of the box, used for wrapping and alignment. */
  resize(width: number | undefined, height: number | undefined): void {
    if (width === this.box.width && height === this.box.height) return;
    this.box = { width, height };
    this.reset();
  }

  /** The text layout without padding. */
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

  /** The size of the text with padding; 0 × 0 if it is empty. */
  get natural(): Size {
    const { width, height } = this.text;
    const [top, right, bottom, left] = this.edges;
    return height ? { width: width + left + right, height: height + top + bottom } : { width, height };
  }

  private get edges(): [top: number, right: number, bottom: number, left: number] {
    const [top = 0, right = 0, bottom = 0, left = 0] = this.style.padding.split(',').map(Number);
    return [top, right, bottom, left];
  }

  /** The non-empty lines with their positions in the box. */
  get placedLines(): { line: Line; x: number; y: number }[] {
    const { text, natural, box, style } = this;
    const [top, , , left] = this.edges;
    const spare = (box.width ?? natural.width) - natural.width;
    // Clipped text always shows its beginning.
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
    this.renderedScale = 0;
    this.onViewUpdate();
  }

  override prepare(renderer: Renderer): boolean {
    const scale = renderer.resolution;
    if (scale === this.renderedScale) return false;
    this.renderedScale = scale;
    renderedBoxes.add(this);
    const window = this.style.cut ? this.box : {};
    const { placedLines } = this;
    for (const picture of this.pictures.splice(placedLines.length)) picture.release();
    this.pictures = placedLines.map((place, i) => LinePicture.take({ ...place, scale, window }, this.pictures[i]));
    this.quads = this.pictures.map(({ quad }) => quad);
    for (const { texture } of this.quads) renderer.texture.initSource(texture.source);
    return true;
  }

  /** Calculated from the layout, since the text may not be rendered yet. */
  protected override updateBounds(): void {
    this._bounds.clear();
    for (const { line, x, y } of this.placedLines) this._bounds.addFrame(x, y, x + line.width, y + line.height);
  }

  /** Releases the textures. They are requested again when the text becomes visible. */
  releasePictures(): void {
    for (const picture of this.pictures) picture.release();
    this.pictures = [];
    this.quads = [];
    this.renderedScale = 0;
    this.onViewUpdate();
    renderedBoxes.delete(this);
  }

  override destroy(): void {
    this.releasePictures();
    super.destroy();
  }
}
