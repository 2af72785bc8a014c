import type { LayoutProps } from '../../engine';

/** Text colours. */
export const inks = {
  /** Body text and outlines. */
  ink: '#4a2a1a',
  head: '#7a4420',
  quiet: '#8a6238',
  /** Gains and values on parchment. */
  value: '#0d5850',
  /** Text on dark backgrounds and buttons. */
  light: '#fffaea',
} as const;

/** Dark outline that keeps names in quality colours readable on any background. */
export const nameStyle = { bold: true, stroke: 3, strokeColor: '#2b1420' } as const;

/** Title font, light with a dark outline: captions, titles, amounts on icons. */
export const titleStyle = (fontSize: number, color: string = inks.light) =>
  ({ font: 'title', fontSize, color, stroke: Math.round(fontSize / 6), strokeColor: inks.ink }) as const;

/** Text that is set by code. With a fixed width, longer texts are scaled down, then cut with "…". */
export const label = <const V extends string>(name: V, props: LayoutProps) =>
  ({ type: 'Label', var: name, props: { fontSize: 24, color: inks.ink, overflow: 'fit', ...props } }) as const;

/** Fixed text. */
export const words = (text: string, props: LayoutProps) =>
  ({ type: 'Label', props: { fontSize: 24, color: inks.ink, text, ...props } }) as const;

/** Characters that fit between the ornaments of a heading. The ornaments move apart for longer texts. */
const MAX_CHARACTERS = 4;
const FONT_SIZE = 28;

/** Heading between two ornaments, centred on `centerX` of its page. */
export const heading = (text: string, y: number, centerX = 0, width = 560) => {
  const half = (width - FONT_SIZE * Math.max(0, text.length - MAX_CHARACTERS)) / 2;
  const ornament = { y: 6, width: half, height: 22, skin: 'common/heading.png', clipX: 2 } as const;
  return {
    type: 'Box',
    props: { y, width, height: 34, centerX },
    child: [
      { type: 'Clip', props: { ...ornament, sizeGrid: '0,100,0,10' } },
      { type: 'Clip', props: { ...ornament, sizeGrid: '0,10,0,100', x: width - half, index: 1 } },
      words(text, { font: 'title', fontSize: FONT_SIZE, color: inks.head, centerX: 0 }),
    ],
  } as const;
};
