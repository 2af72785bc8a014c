/*
 * Turns the pieces that flow() has laid out into images and labels in a box. Positions and sizes
 * come from the pieces, so nothing is measured or wrapped here; `left` and `top` are added to each
 * position. A run that was split over several rows gets a label, a background and a click handler
 * for each piece.
 */
import { Image, Label, type Sprite } from '../../../engine';
import { ChatDataManager } from '../ChatDataManager';
import type { Flowed, Piece, Words } from './flow';

const { MSG_FONT, MSG_FONT_SIZE } = ChatDataManager;
/** Padding of the background behind a link. */
const LINK_PADDING = { x: 3, y: 2 };

/** Adds the pieces of a line to `box`; the first row starts at `left` and `top`. */
export function drawPieces(box: Sprite, { pieces }: Flowed, left: number, top: number): void {
  for (const piece of pieces) {
    const position = { x: left + piece.x, y: top + piece.y };
    if ('face' in piece.run) drawFace(box, piece, piece.run.face, position);
    else drawWords(box, piece, piece.run, position);
  }
}

interface Place {
  readonly x: number;
  readonly y: number;
}

function drawFace(box: Sprite, { width, height }: Piece, skin: string, position: Place): void {
  // Without a skin nothing is added, but the gap stays, because flow() has already counted the
  // width of the face.
  if (skin) box.addChild(Object.assign(new Image(), { ...position, width, height, skin }));
}

function drawWords(box: Sprite, { text, width, height }: Piece, run: Words, { x, y }: Place): void {
  const { color, bold = false, isLink = false, tap } = run;
  if (isLink) {
    // The background sticks out on all sides: for words of 60 by 24 it is 66 by 28 and starts 3
    // further left and 2 higher. It is added before the label, so it lies behind the text.
    const size = { width: width + 2 * LINK_PADDING.x, height: height + 2 * LINK_PADDING.y };
    const background = {
      x: x - LINK_PADDING.x,
      y: y - LINK_PADDING.y,
      ...size,
      skin: 'chat/link.png',
      sizeGrid: '10,10,10,10',
    };
    box.addChild(Object.assign(new Image(), background));
  }
  const look = { font: MSG_FONT, fontSize: MSG_FONT_SIZE, color, bold, underline: isLink };
  const words = box.addChild(Object.assign(new Label(), { ...look, x, y, text }));
  if (tap) words.on('click', words, () => tap());
}
