import { CanvasSource, Texture } from 'pixi.js';
import type { Size } from '../placed';
import type { Quad } from '../quads';
import { fontChanges, newTextContext, setFont } from './fonts';
import type { Line, Piece, TextLook } from './typeset';

/** The letters' foot stands here in a line, as a share of the font size: Chinese letters then lie in its middle. */
const FOOT = 0.98;
/** Pictures grow in steps, so that a countdown keeps its own. */
const STEP = 16;
/** The longest picture that every device takes; longer lines are painted a little coarser. */
const LONGEST = 4096 - STEP;
/** Most pixels kept for lines that are off the stage, 8 MB: a screen shows mostly the same texts when it opens again. */
const KEPT = 2 ** 21;

interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A line at its place in a text box, and how it is painted. */
export interface Placed {
  readonly line: Line;
  readonly x: number;
  readonly y: number;
  /** Pixels of the screen for each design pixel. */
  readonly scale: number;
  /** What reaches out of it is left out. */
  readonly window: Partial<Size>;
}

/** All painted lines, by text, look and place. */
const painted = new Map<string, Ink>();
/** Lines that are off the stage, least recently used first. */
const unused = new Set<Ink>();
let unusedPixels = 0;

/** The picture of one line, shared by all text boxes with the same text and look. */
export class Ink {
  /**
   * Returns the picture of a line and gives back the one it replaces. If no other text box uses that one, the new text is
   * painted over it: a countdown keeps its picture.
   */
  static take(placed: Placed, before?: Ink): Ink {
    const key = keyOf(placed);
    const known = painted.get(key);
    if (known !== undefined && known === before) return known;
    const ink = known ?? (before?.users === 1 ? before : new Ink());
    if (ink === before) painted.delete(ink.key);
    else {
      ink.#use();
      before?.release();
    }
    if (!known) {
      ink.#paint(placed);
      ink.key = key;
      painted.set(key, ink);
    }
    return ink;
  }

  quad!: Quad;
  private key = '';
  private users = 0;
  private readonly pen = newTextContext();
  private readonly texture = new Texture({ source: new CanvasSource({ resource: this.pen.canvas }) });

  /** Ends one use. */
  release(): void {
    if (--this.users > 0) return;
    unused.add(this);
    unusedPixels += this.#pixels;
    for (const oldest of unused) {
      if (unusedPixels <= KEPT) break;
      oldest.#destroy();
    }
  }

  #use(): void {
    if (unused.delete(this)) unusedPixels -= this.#pixels;
    this.users++;
  }

  get #pixels(): number {
    return this.pen.canvas.width * this.pen.canvas.height;
  }

  #paint({ line, x, y, scale: screenScale, window }: Placed): void {
    const { pen, texture } = this;
    const foot = y + FOOT * Math.max(...line.pieces.map(({ run }) => run.look.fontSize));
    const ink = cut(frameOf(pen, line, x, foot), window);
    const scale = Math.min(screenScale, LONGEST / (ink.right - ink.left));
    const left = Math.floor(ink.left * scale);
    const top = Math.floor(ink.top * scale);
    const size = { width: Math.ceil(ink.right * scale) - left, height: Math.ceil(ink.bottom * scale) - top };
    clean(pen, size);
    if (window.width !== undefined || window.height !== undefined) clipTo(pen, size);
    pen.setTransform(scale, 0, 0, scale, -left, -top);
    for (const piece of line.pieces) outline(pen, piece, x + piece.x, foot);
    for (const piece of line.pieces) fill(pen, piece, x + piece.x, foot);
    texture.source.update();
    const { width, height } = pen.canvas;
    this.quad = { texture, x: left / scale, y: top / scale, width: width / scale, height: height / scale };
  }

  #destroy(): void {
    unused.delete(this);
    unusedPixels -= this.#pixels;
    painted.delete(this.key);
    this.texture.destroy(true);
  }
}

/** Everything that the pixels depend on. */
function keyOf({ line, x, y, scale, window }: Placed): string {
  const pieces = line.pieces.map(({ text, x, run: { look } }) => {
    const { font, fontSize, bold, color, underline, stroke, strokeColor } = look;
    return [text, x, font, fontSize, bold, color, underline, stroke, stroke && strokeColor];
  });
  return JSON.stringify([fontChanges.count, scale, x, y, window.width, window.height, pieces]);
}

/** Where the letters really reach: some leave their line. */
function frameOf(pen: CanvasRenderingContext2D, line: Line, x: number, foot: number): Frame {
  const frame = { left: x, top: foot, right: x + line.width, bottom: foot };
  for (const { run, text, x: offset } of line.pieces) {
    const { stroke, fontSize, underline } = run.look;
    useFont(pen, run.look);
    const ink = pen.measureText(text);
    const below = Math.max(ink.actualBoundingBoxDescent, underline ? fontSize / 5 : 0);
    frame.left = Math.min(frame.left, x + offset - ink.actualBoundingBoxLeft - stroke);
    frame.top = Math.min(frame.top, foot - ink.actualBoundingBoxAscent - stroke);
    frame.right = Math.max(frame.right, x + offset + ink.actualBoundingBoxRight + stroke);
    frame.bottom = Math.max(frame.bottom, foot + below + stroke);
  }
  return frame;
}

function cut({ left, top, right, bottom }: Frame, { width, height }: Partial<Size>): Frame {
  if (width !== undefined) [left, right] = [Math.max(0, left), Math.min(width, right)];
  if (height !== undefined) [top, bottom] = [Math.max(0, top), Math.min(height, bottom)];
  return { left, top, right: Math.max(left, right), bottom: Math.max(top, bottom) };
}

function clean(pen: CanvasRenderingContext2D, { width, height }: Size): void {
  // a canvas that gets a size is wiped, also when it had that size before
  pen.canvas.width = Math.max(1, Math.ceil(width / STEP)) * STEP;
  pen.canvas.height = Math.max(1, Math.ceil(height / STEP)) * STEP;
}

function clipTo(pen: CanvasRenderingContext2D, { width, height }: Size): void {
  pen.rect(0, 0, width, height);
  pen.clip();
}

const useFont = (pen: CanvasRenderingContext2D, { font, fontSize, bold }: TextLook): void =>
  setFont(pen, font, fontSize, bold);

function outline(pen: CanvasRenderingContext2D, { run, text }: Piece, x: number, foot: number): void {
  if (!run.look.stroke) return;
  useFont(pen, run.look);
  pen.lineJoin = 'round';
  pen.lineWidth = run.look.stroke * 2;
  pen.strokeStyle = run.look.strokeColor;
  pen.strokeText(text, x, foot);
}

function fill(pen: CanvasRenderingContext2D, { run, text, width }: Piece, x: number, foot: number): void {
  const { color, fontSize, underline } = run.look;
  useFont(pen, run.look);
  pen.fillStyle = color;
  pen.fillText(text, x, foot);
  if (underline) pen.fillRect(x, foot + fontSize / 10, width, Math.max(1, fontSize / 16));
}
