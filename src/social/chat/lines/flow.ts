import { characters, measureText } from '../../../engine';
import { ChatDataManager } from '../ChatDataManager';

const { MSG_FONT, MSG_FONT_SIZE, LINE_PADDING, FACE_WIDTH, FACE_HEIGHT } = ChatDataManager;
/** Widths are sums of fractions. Text that fits exactly must not wrap because of rounding. */
const TOLERANCE = 0.01;

/** Text in one style. */
export interface Words {
  readonly text: string;
  readonly color: string;
  readonly bold?: boolean;
  /** Has a background and an underline. */
  readonly isLink?: boolean;
  readonly tap?: (() => unknown) | undefined;
  /** Applied to each piece after wrapping. */
  readonly mask?: ((text: string) => string) | undefined;
}

/** An inline picture. Without one its place stays empty. */
interface Face {
  readonly face: string;
}

export type Run = Words | Face;

/** The part of a run in one row. */
export interface Piece {
  readonly run: Run;
  readonly text: string;
  readonly x: number;
  y: number;
  readonly width: number;
  readonly height: number;
}

export interface Flowed {
  readonly pieces: readonly Piece[];
  readonly width: number;
  readonly height: number;
}

/** Lays out runs in rows of width `wrap`. Text may wrap after any character. */
export function flow(runs: readonly Run[], wrap: number): Flowed {
  const rows = new RowLayout(wrap);
  for (const run of runs) {
    if ('face' in run) rows.addFace(run);
    else rows.addWords(run);
  }
  rows.endRow();
  const { pieces, width, bottom } = rows;
  return { pieces, width, height: Math.max(0, bottom - LINE_PADDING) };
}

class RowLayout {
  readonly pieces: Piece[] = [];
  width = 0;
  /** y of the next row. */
  bottom = 0;
  private row: Piece[] = [];
  private x = 0;

  constructor(private readonly wrap: number) {}

  addFace(run: Face): void {
    if (this.x + FACE_WIDTH > this.wrap + TOLERANCE) this.endRow();
    this.place(run, '', FACE_WIDTH, FACE_HEIGHT);
  }

  addWords(run: Words): void {
    let text = '';
    let end = this.x;
    for (const character of characters(run.text)) {
      const { width } = measureText(character, MSG_FONT, MSG_FONT_SIZE, run.bold);
      if (end + width > this.wrap + TOLERANCE && end > 0) {
        this.placeWords(run, text);
        this.endRow();
        text = '';
        end = 0;
      }
      text += character;
      end += width;
    }
    this.placeWords(run, text);
  }

  /** Centres smaller pieces vertically in their row. */
  endRow(): void {
    if (this.row.length === 0) return;
    const height = Math.max(...this.row.map((piece) => piece.height));
    for (const piece of this.row) piece.y = this.bottom + Math.floor((height - piece.height) / 2);
    this.bottom += height + LINE_PADDING;
    this.row = [];
    this.x = 0;
  }

  private placeWords(run: Words, text: string): void {
    if (!text) return;
    const shown = run.mask?.(text) ?? text;
    const { width, height } = measureText(shown, MSG_FONT, MSG_FONT_SIZE, run.bold);
    this.place(run, shown, width, height);
  }

  private place(run: Run, text: string, width: number, height: number): void {
    const piece = { run, text, x: this.x, y: 0, width, height };
    this.row.push(piece);
    this.pieces.push(piece);
    this.x += width;
    this.width = Math.max(this.width, this.x);
  }
}
