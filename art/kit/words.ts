import { letter } from './fills.ts';
import { at, group, type Style, stack, tag } from './svg.ts';
import { fonts, ink, inks, size, type ToneName } from './tones.ts';

interface WordStyle extends Style {
  x?: number;
  /** The vertical centre of the line. */
  y?: number;
  px?: number;
  fill?: string;
  font?: string;
  anchor?: 'start' | 'middle' | 'end';
}

const weights: Record<string, number> = { [fonts.title]: 400, [fonts.body]: 700, [fonts.number]: 800 };

/** Plain words. */
export function text(words: string | number, style: WordStyle = {}): string {
  const { x = 0, y = 0, px = size.body, fill = ink, font = fonts.body, anchor = 'middle', ...rest } = style;
  const face = { fontFamily: font, fontSize: px, fontWeight: weights[font], textAnchor: anchor, fill };
  const safe = String(words).replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  return tag('text', { x, y: y + px * 0.36, ...face, ...rest }, safe);
}

/** Digits and punctuation. This font has no Chinese, so write units with `text`. */
export const number = (value: string | number, style?: WordStyle) => text(value, { font: fonts.number, ...style });

/** Light digits with an outline, for use on pictures. */
export const count = (value: string | number, { px = size.body, ...style }: WordStyle = {}) =>
  number(value, {
    px,
    fill: inks.light,
    stroke: ink,
    strokeWidth: px * 0.2,
    strokeLinejoin: 'round',
    paintOrder: 'stroke',
    ...style,
  });

export interface CaptionStyle extends WordStyle {
  tone?: ToneName;
  edge?: string;
}

/** Text as a picture, with outline, gradient and shadow; from 60 px on also with a light edge. */
export function caption(words: string | number, style: CaptionStyle = {}): string {
  const { px = size.title, tone = 'gold', edge = ink, font = fonts.title, ...place } = style;
  const layer = (fill: string, strokeWidth: number, extra?: Style) =>
    text(words, { px, font, fill, stroke: fill, strokeWidth, strokeLinejoin: 'round', ...place, ...extra });
  return stack(
    at(0, px * 0.07, layer(edge, px * 0.22, { opacity: 0.55 })),
    layer(edge, px * 0.22),
    px < 60 ? layer(letter(tone), px * 0.02) : group({ filter: 'url(#relief)' }, layer(letter(tone), px * 0.01)),
  );
}
