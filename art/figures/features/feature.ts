import type { Brush } from '../brush.ts';
import type { Color } from '../color.ts';
import type { Line, Placing } from '../outline.ts';

/** The colours of a dragon. `accent` belongs to wings, crest and ears, `mark` to the pattern on its skin. */
export interface Palette {
  skin: Color;
  belly: Color;
  accent: Color;
  mark: Color;
  horn: Color;
  iris: Color;
  blush: Color;
}

export type Tone = keyof Palette;

/** Draws a feature whose root is (0, 0); `at` puts it in place. */
export type Feature = (b: Brush, at: Placing, colors: Palette) => string;

export const none: Feature = () => '';

/** A solid shape with inner lines, all of one width. */
export const shape =
  (
    tone: Tone,
    outline: Line,
    { depth = 5, lines = [], width = 2.6 }: { depth?: number; lines?: Line[]; width?: number } = {},
  ): Feature =>
  (b, at, colors) =>
    b.solid(at(outline), colors[tone], { depth }) + lines.map((line) => b.ink(at(line), width)).join('');

/** A shape with a lighter or darker field inside. */
export const lined =
  (tone: Tone, outline: Line, inner: Tone | Color, field: Line, depth = 6): Feature =>
  (b, at, colors) =>
    b.solid(at(outline), colors[tone], {
      depth,
      inside: b.fill(at(field), inner.startsWith('#') ? inner : colors[inner as Tone], 0.92),
    });

/** Several drawings on one root, the lowest first. */
export const layers =
  (...parts: Feature[]): Feature =>
  (b, at, colors) =>
    parts.map((draw) => draw(b, at, colors)).join('');
