import { Image, type Sprite, Text } from '../../../engine';
import { ChatDataManager } from '../ChatDataManager';
import type { Flowed, Piece, Words } from './flow';

const { MSG_FONT, MSG_FONT_SIZE } = ChatDataManager;
/** The chip behind a link is so much larger than its words. */
const CHIP = { x: 3, y: 2 };

/** Puts the pieces of a line into a box, its first row at this place. */
export function drawPieces(box: Sprite, { pieces }: Flowed, left: number, top: number): void {
  for (const piece of pieces) {
    const place = { x: left + piece.x, y: top + piece.y };
    if ('face' in piece.run) drawFace(box, piece, piece.run.face, place);
    else drawWords(box, piece, piece.run, place);
  }
}

interface Place {
  readonly x: number;
  readonly y: number;
}

function drawFace(box: Sprite, { width, height }: Piece, skin: string, place: Place): void {
  if (skin) box.addChild(Object.assign(new Image(), { ...place, width, height, skin }));
}

function drawWords(box: Sprite, { text, width, height }: Piece, run: Words, { x, y }: Place): void {
  const { color, bold = false, isLink = false, tap } = run;
  if (isLink) {
    const size = { width: width + 2 * CHIP.x, height: height + 2 * CHIP.y };
    const chip = { x: x - CHIP.x, y: y - CHIP.y, ...size, skin: 'chat/link.png', sizeGrid: '10,10,10,10' };
    box.addChild(Object.assign(new Image(), chip));
  }
  const look = { font: MSG_FONT, fontSize: MSG_FONT_SIZE, color, bold, underline: isLink };
  const words = box.addChild(Object.assign(new Text(), { ...look, x, y, text }));
  if (tap) words.on('click', words, () => tap());
}
