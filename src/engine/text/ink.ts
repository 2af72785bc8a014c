import { CanvasSource, Texture } from 'pixi.js';
import type { Size } from '../placed';
import type { Quad } from '../quads';
import { newPen, setFont } from './fonts';
import type { Line, Piece, TextLook } from './typeset';

/** The letters' foot stands here in a line, as a share of the font size: Chinese letters then lie in its middle. */
const FOOT = 0.98;
/** Pictures grow in steps, so that a countdown keeps its own. */
const STEP = 16;
/** The longest picture that every device takes; longer lines are painted a little coarser. */
const LONGEST = 4096 - STEP;

interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** The picture of one line; a new text of about the same length is painted over the old one. */
export class Ink {
  private readonly pen = newPen();
  private readonly texture = new Texture({ source: new CanvasSource({ resource: this.pen.canvas }) });

  /** Paints a line that stands at a place of its box; what reaches out of the window is left out. */
  paint(line: Line, x: number, y: number, screenScale: number, window: Partial<Size>): Quad {
    const { pen, texture } = this;
    const foot = y + FOOT * Math.max(...line.pieces.map(({ run }) => run.look.fontSize));
    const ink = cut(frameOf(pen, line, x, foot), window);
    const scale = Math.min(screenScale, LONGEST / (ink.right - ink.left));
    const left = Math.floor(ink.left * scale);
    const top = Math.floor(ink.top * scale);
    clean(pen, Math.ceil(ink.right * scale) - left, Math.ceil(ink.bottom * scale) - top);
    pen.setTransform(scale, 0, 0, scale, -left, -top);
    for (const piece of line.pieces) outline(pen, piece, x + piece.x, foot);
    for (const piece of line.pieces) fill(pen, piece, x + piece.x, foot);
    texture.source.update();
    const { width, height } = pen.canvas;
    return { texture, x: left / scale, y: top / scale, width: width / scale, height: height / scale };
  }

  destroy(): void {
    this.texture.destroy(true);
  }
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

function clean(pen: CanvasRenderingContext2D, width: number, height: number): void {
  // a canvas that gets a size is wiped, also when it had that size before
  pen.canvas.width = Math.max(1, Math.ceil(width / STEP)) * STEP;
  pen.canvas.height = Math.max(1, Math.ceil(height / STEP)) * STEP;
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
