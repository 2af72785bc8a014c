import { loader } from '../loader';

export interface TextSize {
  width: number;
  height: number;
}

type Measure = (text: string, font: string, fontSize: number, bold: boolean) => TextSize;

const plain = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", sans-serif';
/** Fonts go by setting names; each stands for a list of families that ends in a generic one. */
const settings = new Map(['chat', 'title', 'tips', 'log', 'digits'].map((name) => [name, plain]));
/** Advance of each character at 1 px, by face: text is broken by these, one character after the other. */
const advances = new Map<string, Map<string, number>>();
/** Widths are taken at this size, where rounding no longer shows. */
const measuringSize = 100;

/** What text that was set before has to know of the fonts that come after it. */
export const fontChanges = {
  /** How often a setting has changed. */
  count: 0,
  tell: () => {},
};

let measurer: Measure | undefined;

/**
 * Gives a setting name its families and, where one is shipped, its file, which becomes the family "shipped" and the name.
 * A letter missing there comes from the next family.
 */
export async function defineFont(name: string, families: string, file?: string): Promise<void> {
  settings.set(name, families);
  if (file && (await loadFace(name, file))) settings.set(name, `"shipped ${name}", ${families}`);
  advances.clear();
  fontChanges.count++;
  fontChanges.tell();
}

async function loadFace(name: string, file: string): Promise<boolean> {
  await new Promise<void>((done) => loader.load({ url: file, kind: 'buffer' }, { done }));
  const bytes = loader.cached<Uint8Array<ArrayBuffer>>(file);
  loader.drop(file);
  if (!bytes) return false;
  try {
    document.fonts.add(await new FontFace(`shipped ${name}`, bytes).load());
    return true;
  } catch {
    console.warn(`not a font: ${file}`);
    return false;
  }
}

/** The font as a page writes it. A name that is no setting is a family of its own, with the plain ones behind it. */
export function cssFont(font: string, fontSize: number, bold: boolean): string {
  const families = settings.get(font) ?? `"${font.replaceAll('"', '')}", ${plain}`;
  return `${bold ? 'bold ' : ''}${fontSize}px ${families}`;
}

/** One line is as high whatever the font. */
export const lineHeight = (fontSize: number): number => Math.round(fontSize * 1.2);

/** The size of plain text, the same at every call; nothing is shown. */
export function measureText(text: string, font = 'chat', fontSize = 12, bold = false): TextSize {
  if (measurer) return measurer(text, font, fontSize, bold);
  if (!text) return { width: 0, height: 0 };
  const lines = text.split('\n');
  const width = Math.max(...lines.map((line) => advance(line, font, bold) * fontSize));
  return { width, height: lines.length * lineHeight(fontSize) };
}

/** Replaces the measurer in tests; none restores the real one. */
export function useMeasurer(measure?: Measure): void {
  measurer = measure;
}

const joined = /\p{M}|\u200d|[\u{1f3fb}-\u{1f3ff}\u{1f1e6}-\u{1f1ff}]/u;
const graphemes = new Intl.Segmenter('zh');

/** What a reader takes for one character, also where it is written with several. */
export const characters = (text: string): string[] =>
  joined.test(text) ? Array.from(graphemes.segment(text), ({ segment }) => segment) : Array.from(text);

function advance(text: string, font: string, bold: boolean): number {
  const face = `${bold}${font}`;
  let known = advances.get(face);
  if (!known) {
    known = new Map();
    advances.set(face, known);
  }
  let width = 0;
  for (const character of characters(text)) {
    let one = known.get(character);
    if (one === undefined) {
      one = Math.round(measuring(font, bold).measureText(character).width * 100) / (100 * measuringSize);
      known.set(character, one);
    }
    width += one;
  }
  return width;
}

let ruler: CanvasRenderingContext2D | undefined;

function measuring(font: string, bold: boolean): CanvasRenderingContext2D {
  ruler ??= newTextContext();
  setFont(ruler, font, measuringSize, bold);
  return ruler;
}

export function newTextContext(): CanvasRenderingContext2D {
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('The page cannot draw text.');
  return pen;
}

/** Letters then stand exactly as far apart as they were measured one by one. */
export function setFont(pen: CanvasRenderingContext2D, font: string, fontSize: number, bold: boolean): void {
  pen.font = cssFont(font, fontSize, bold);
  pen.fontKerning = 'none';
  pen.textRendering = 'geometricPrecision';
}
