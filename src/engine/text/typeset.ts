import { characters, lineHeight, measureText } from './fonts';

/** How letters look. */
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

/** Letters of one look that follow what stands before them. */
export interface Run {
  readonly text: string;
  readonly look: TextLook;
  readonly href?: string | undefined;
}

/** The part of a run that stands on one line, `x` from the line's start. */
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
  /** Lines break before this width; without one only where the text does. */
  wrap?: number | undefined;
  /** Extra space between lines. */
  leading?: number;
}

/** Blanks, or a word or one Chinese character with the marks that may not be torn from it. */
const words =
  /\s+|[（《“‘「【]*(?:[\u2e80-\u9fff\uac00-\uffef]|[^\s\u2e80-\u9fff\uac00-\uffef]+)[，。！？、；：）》”’」】…～]*/gu;
/** Widths are sums of fractions: what fits exactly must not break. */
const tolerance = 0.01;

/** Sets runs one after the other into lines; no text at all is 0 × 0. */
export function typeset(runs: readonly Run[], { wrap, leading = 0 }: Room = {}): Typeset {
  const setter = new Setter(wrap);
  for (const run of runs) if (run.text) setter.add(run);
  let bottom = -leading;
  let width = 0;
  for (const line of setter.lines) {
    line.y = bottom + leading;
    bottom = line.y + line.height;
    width = Math.max(width, line.width);
  }
  return { lines: setter.lines, width, height: Math.max(0, bottom) };
}

class Setter {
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
    else this.tear(word, run);
  }

  /** Breaks a word that is longer than a whole line. */
  private tear(word: string, run: Run): void {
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
