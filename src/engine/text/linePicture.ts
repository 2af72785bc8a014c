import { CanvasSource, Texture } from 'pixi.js';
import type { Size } from '../geometry';
import type { Quad } from '../quads';
import { fontChanges, newTextContext, setFont } from './fonts';
import type { Line, Piece, TextLook } from './typeset';

/** The baseline in a line, as a share of the font size. It centres Chinese characters vertically. */
const BASELINE = 0.98;
/** Canvas sizes are rounded up to this step, so that changing text such as countdowns can reuse its canvas. */
const STEP = 16;
/** Maximum texture size that all devices support. Longer lines are rendered at a lower resolution. */
const MAX_WIDTH = 4096 - STEP;
/** Maximum pixels of unused lines to keep (8 MB), because a reopened screen usually shows the same text. */
const MAX_UNUSED_PIXELS = 2 ** 21;

interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A line with its position in a text box and how to render it. */
export interface LinePlacement {
  readonly line: Line;
  readonly x: number;
  readonly y: number;
  /** Screen pixels per design pixel. */
  readonly scale: number;
  /** The size to clip at. */
  readonly window: Partial<Size>;
}

/** All rendered lines, by text, style and position. */
const pictures = new Map<string, LinePicture>();
/** Least recently used first. */
const unused = new Set<LinePicture>();
let unusedPixels = 0;

/** The rendered texture of one line, shared by all text boxes with the same text and style. */
export class LinePicture {
  /**
   * Returns the texture of a line and releases the one it replaces. If no other text box uses that one, the new text is
   * rendered into it.
   */
  static take(placement: LinePlacement, before?: LinePicture): LinePicture {
    const key = keyOf(placement);
    const known = pictures.get(key);
    if (known !== undefined && known === before) return known;
    const picture = known ?? (before?.users === 1 ? before : new LinePicture());
    if (picture === before) pictures.delete(picture.key);
    else {
      picture.#use();
      before?.release();
    }
    if (!known) {
      picture.#paint(placement);
      picture.key = key;
      pictures.set(key, picture);
    }
    return picture;
  }

  quad!: Quad;
  private key = '';
  private users = 0;
  private readonly context = newTextContext();
  private readonly texture = new Texture({ source: new CanvasSource({ resource: this.context.canvas }) });

  /** Call it once per `take`. */
  release(): void {
    if (--this.users > 0) return;
    unused.add(this);
    unusedPixels += this.#pixels;
    for (const oldest of unused) {
      if (unusedPixels <= MAX_UNUSED_PIXELS) break;
      oldest.#unload();
    }
  }

  #use(): void {
    if (unused.delete(this)) unusedPixels -= this.#pixels;
    this.users++;
  }

  get #pixels(): number {
    return this.context.canvas.width * this.context.canvas.height;
  }

  #paint({ line, x, y, scale: screenScale, window }: LinePlacement): void {
    const { context, texture } = this;
    const baseline = y + BASELINE * Math.max(...line.pieces.map(({ run }) => run.look.fontSize));
    const bounds = cut(frameOf(context, line, x, baseline), window);
    const scale = Math.min(screenScale, MAX_WIDTH / (bounds.right - bounds.left));
    const left = Math.floor(bounds.left * scale);
    const top = Math.floor(bounds.top * scale);
    const size = { width: Math.ceil(bounds.right * scale) - left, height: Math.ceil(bounds.bottom * scale) - top };
    clean(context, size);
    if (window.width !== undefined || window.height !== undefined) clipTo(context, size);
    context.setTransform(scale, 0, 0, scale, -left, -top);
    for (const piece of line.pieces) outline(context, piece, x + piece.x, baseline);
    for (const piece of line.pieces) fill(context, piece, x + piece.x, baseline);
    texture.source.update();
    const { width, height } = context.canvas;
    this.quad = { texture, x: left / scale, y: top / scale, width: width / scale, height: height / scale };
  }

  #unload(): void {
    unused.delete(this);
    unusedPixels -= this.#pixels;
    pictures.delete(this.key);
    // Batches may still contain the texture. Unlike a destroyed one, an unloaded one can be drawn again.
    this.texture.source.unload();
  }
}

/** Contains everything that affects the pixels. */
function keyOf({ line, x, y, scale, window }: LinePlacement): string {
  const pieces = line.pieces.map(({ text, x, run: { look } }) => {
    const { font, fontSize, bold, color, underline, stroke, strokeColor } = look;
    return [text, x, font, fontSize, bold, color, underline, stroke, stroke && strokeColor];
  });
  return JSON.stringify([fontChanges.count, scale, x, y, window.width, window.height, pieces]);
}

/** The bounds of the rendered glyphs, which can extend beyond the line. */
function frameOf(context: CanvasRenderingContext2D, line: Line, x: number, baseline: number): Frame {
  const frame = { left: x, top: baseline, right: x + line.width, bottom: baseline };
  for (const { run, text, x: offset } of line.pieces) {
    const { stroke, fontSize, underline } = run.look;
    useFont(context, run.look);
    const metrics = context.measureText(text);
    const below = Math.max(metrics.actualBoundingBoxDescent, underline ? fontSize / 5 : 0);
    frame.left = Math.min(frame.left, x + offset - metrics.actualBoundingBoxLeft - stroke);
    frame.top = Math.min(frame.top, baseline - metrics.actualBoundingBoxAscent - stroke);
    frame.right = Math.max(frame.right, x + offset + metrics.actualBoundingBoxRight + stroke);
    frame.bottom = Math.max(frame.bottom, baseline + below + stroke);
  }
  return frame;
}

function cut({ left, top, right, bottom }: Frame, { width, height }: Partial<Size>): Frame {
  if (width !== undefined) [left, right] = [Math.max(0, left), Math.min(width, right)];
  if (height !== undefined) [top, bottom] = [Math.max(0, top), Math.min(height, bottom)];
  return { left, top, right: Math.max(left, right), bottom: Math.max(top, bottom) };
}

function clean(context: CanvasRenderingContext2D, { width, height }: Size): void {
  // Setting the size also clears the canvas.
  context.canvas.width = Math.max(1, Math.ceil(width / STEP)) * STEP;
  context.canvas.height = Math.max(1, Math.ceil(height / STEP)) * STEP;
}

function clipTo(context: CanvasRenderingContext2D, { width, height }: Size): void {
  context.rect(0, 0, width, height);
  context.clip();
}

const useFont = (context: CanvasRenderingContext2D, { font, fontSize, bold }: TextLook): void =>
  setFont(context, font, fontSize, bold);

function outline(context: CanvasRenderingContext2D, { run, text }: Piece, x: number, baseline: number): void {
  if (!run.look.stroke) return;
  useFont(context, run.look);
  context.lineJoin = 'round';
  context.lineWidth = run.look.stroke * 2;
  context.strokeStyle = run.look.strokeColor;
  context.strokeText(text, x, baseline);
}

function fill(context: CanvasRenderingContext2D, { run, text, width }: Piece, x: number, baseline: number): void {
  const { color, fontSize, underline } = run.look;
  useFont(context, run.look);
  context.fillStyle = color;
  context.fillText(text, x, baseline);
  if (underline) context.fillRect(x, baseline + fontSize / 10, width, Math.max(1, fontSize / 16));
}
