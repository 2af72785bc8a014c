import { loader } from '../loader';

export interface TextSize {
  width: number;
  height: number;
}

type Measure = (text: string, font: string, fontSize: number, bold: boolean) => TextSize;

const fallbackFonts = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", sans-serif';
/** Font families by setting name, each ending with a generic family. */
const settings = new Map(['chat', 'title', 'tips', 'log', 'digits'].map((name) => [name, fallbackFonts]));
/** The width of each character at 1 px, by font. Text is measured and wrapped character by character. */
const advances = new Map<string, Map<string, number>>();
/** Large enough to make rounding errors negligible. */
const measuringSize = 100;

/** Notifies existing text when fonts change. */
export const fontChanges = {
  /** Incremented with every change. */
  count: 0,
  notify: () => {},
};

let measurer: Measure | undefined;

/**
 * Defines the families of a setting name. A font file, if given, is loaded first and gets priority; characters that it
 * lacks use the next family.
 */
export async function defineFont(name: string, families: string, file?: string): Promise<void> {
  settings.set(name, families);
  if (file && (await loadFace(name, file))) settings.set(name, `"shipped ${name}", ${families}`);
  advances.clear();
  fontChanges.count++;
  fontChanges.notify();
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

/** The CSS font for a setting name or a family name. */
export function cssFont(font: string, fontSize: number, bold: boolean): string {
  const families = settings.get(font) ?? `"${font.replaceAll('"', '')}", ${fallbackFonts}`;
  return `${bold ? 'bold ' : ''}${fontSize}px ${families}`;
}

/** The same for all fonts. */
export const lineHeight = (fontSize: number): number => Math.round(fontSize * 1.2);

/** The size of plain text. */
export function measureText(text: string, font = 'chat', fontSize = 12, bold = false): TextSize {
  if (measurer) return measurer(text, font, fontSize, bold);
  if (!text) return { width: 0, height: 0 };
  const lines = text.split('\n');
  const width = Math.max(...lines.map((line) => advance(line, font, bold) * fontSize));
  return { width, height: lines.length * lineHeight(fontSize) };
}

/** Replaces the measuring function in tests. Undefined restores the real one. */
export function provideMeasurer(measure?: Measure): void {
  measurer = measure;
}

const joined = /\p{M}|\u200d|[\u{1f3fb}-\u{1f3ff}\u{1f1e6}-\u{1f1ff}]/u;
/** Firefox has had it only since 2024. */
const graphemes = Intl.Segmenter && new Intl.Segmenter('zh');

/** Splits text into graphemes. Some consist of several code points. */
export const characters = (text: string): string[] =>
  graphemes && joined.test(text) ? Array.from(graphemes.segment(text), ({ segment }) => segment) : Array.from(text);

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

let measuringContext: CanvasRenderingContext2D | undefined;

function measuring(font: string, bold: boolean): CanvasRenderingContext2D {
  measuringContext ??= newTextContext();
  setFont(measuringContext, font, measuringSize, bold);
  return measuringContext;
}

export function newTextContext(): CanvasRenderingContext2D {
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The page cannot draw text.');
  return context;
}

/** Disables kerning, so that text is exactly as wide as the sum of its characters. */
export function setFont(context: CanvasRenderingContext2D, font: string, fontSize: number, bold: boolean): void {
  context.font = cssFont(font, fontSize, bold);
  context.fontKerning = 'none';
  context.textRendering = 'geometricPrecision';
}
