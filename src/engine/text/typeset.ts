import { characters, lineHeight, measureText } from './fonts';

/** Text style. */
export interface TextLook {
  readonly font: string;
  readonly fontSize: number;
  readonly color: string;
  readonly bold: boolean;
  readonly underline: boolean;
  /** Width of the outline around the letters. */
  readonly stroke: number;
  readonly strokeColor: string;
}

/** A piece of text with one style. */
export interface Run {
  readonly text: string;
  readonly look: TextLook;
  readonly href?: string | undefined;
}

/** The part of a run in one line. `x` is relative to the start of the line. */
export interface Piece {
  readonly run: Run;
  readonly x: number;
  text: string;
  width: number;
}

export interface Line {
  readonly pieces: Piece[];
  y: number;
  width: number;
  height: number;
}

export interface Typeset {
  readonly lines: readonly Line[];
  readonly width: number;
  readonly height: number;
}

interface Room {
  /** The maximum line width. Undefined: only explicit line breaks. */
  wrap?: number | undefined;
  /** Extra space between lines. */
  leading?: number;
}

/** Matches white space, a word, or one Chinese character, with adjacent punctuation that must stay on the same line. */
const words =
  /\s+|[（《“‘「【]*(?:[\u2e80-\u9fff\uac00-\uffef]|[^\s\u2e80-\u9fff\uac00-\uffef]+)[，。！？、；：）》”’」】…～,.!?;:)]*/gu;
/** Tolerance for rounding errors in summed widths. */
const tolerance = 0.01;

/** Lays out runs in lines. Empty text is 0 × 0. */
export function typeset(runs: readonly Run[], { wrap, leading = 0 }: Room = {}): Typeset {
  const breaker = new LineBreaker(wrap);
  for (const run of runs) if (run.text) breaker.add(run);
  let bottom = -leading;
  let width = 0;
  for (const line of breaker.lines) {
    line.y = bottom + leading;
    bottom = line.y + line.height;
    width = Math.max(width, line.width);
  }
  return { lines: breaker.lines, width, height: Math.max(0, bottom) };
}

class LineBreaker {
  readonly lines: Line[] = [];
  private line: Line = { pieces: [], y: 0, width: 0, height: 0 };

  constructor(private readonly wrap: number | undefined) {}

  add(run: Run): void {
    const [first = '', ...more] = run.text.split('\n');
    if (this.lines.length === 0) this.breakLine(run);
    this.fill(first, run);
    for (const text of more) {
      this.breakLine(run);
      this.fill(text, run);
    }
  }

  private fill(text: string, run: Run): void {
    this.line.height = Math.max(this.line.height, lineHeight(run.look.fontSize));
    if (this.wrap === undefined) this.append(text, run, widthOf(text, run));
    else for (const [word] of text.matchAll(words)) this.place(word, run);
  }

  private place(word: string, run: Run): void {
    const width = widthOf(word, run);
    const isBlank = !word.trim();
    if (!this.fits(width) && this.line.width > 0) {
      this.breakLine(run);
      if (isBlank) return;
    }
    if (this.fits(width)) this.append(word, run, width);
    else this.breakWord(word, run);
  }

  /** Breaks a word that is longer than a line. */
  private breakWord(word: string, run: Run): void {
    for (const character of characters(word)) {
      const width = widthOf(character, run);
      if (!this.fits(width) && this.line.width > 0) this.breakLine(run);
      this.append(character, run, width);
    }
  }

  private fits(width: number): boolean {
    return this.wrap === undefined || this.line.width + width <= this.wrap + tolerance;
  }

  private append(text: string, run: Run, width: number): void {
    if (!text) return;
    const last = this.line.pieces.at(-1);
    if (last?.run === run) {
      last.text += text;
      last.width += width;
    } else this.line.pieces.push({ text, run, x: this.line.width, width });
    this.line.width += width;
  }

  private breakLine({ look }: Run): void {
    this.line = { pieces: [], y: 0, width: 0, height: lineHeight(look.fontSize) };
    this.lines.push(this.line);
  }
}

const widthOf = (text: string, { look }: Run): number => measureText(text, look.font, look.fontSize, look.bold).width;
