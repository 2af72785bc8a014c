import type { LayoutProps } from '../../engine';

/** The colours of words; all else that has a colour is a picture. */
export const inks = {
  /** Reading text and outlines. */
  ink: '#4a2a1a',
  head: '#7a4420',
  quiet: '#8a6238',
  /** Gains and values on parchment. */
  value: '#0d5850',
  /** Words on dark ground and on buttons. */
  light: '#fffaea',
} as const;

/** Names in the colours of quality read on any ground by their dark rim. */
export const nameStyle = { bold: true, stroke: 3, strokeColor: '#2b1420' } as const;

/** Words in the title face, light with a dark rim: captions, names of screens, amounts on pictures. */
export const titleStyle = (fontSize: number, color: string = inks.light) =>
  ({ font: 'title', fontSize, color, stroke: Math.round(fontSize / 6), strokeColor: inks.ink }) as const;

/** Words set by code. In a set width they always fit: written smaller, then cut with "…". */
export const label = <const V extends string>(name: V, props: LayoutProps) =>
  ({ type: 'Label', var: name, props: { fontSize: 24, color: inks.ink, overflow: 'fit', ...props } }) as const;

/** Fixed words. */
export const words = (text: string, props: LayoutProps) =>
  ({ type: 'Label', props: { fontSize: 24, color: inks.ink, text, ...props } }) as const;

/** Between the ornaments of a heading there is room for so many signs; for each one more they give way. */
const SIGNS = 4;
const SIGN = 28;

/** A heading between two ornaments, centred on `centerX` of its page. */
export const heading = (text: string, y: number, centerX = 0, width = 560) => {
  const half = (width - SIGN * Math.max(0, text.length - SIGNS)) / 2;
  const ornament = { y: 6, width: half, height: 22, skin: 'common/heading.png', clipX: 2 } as const;
  return {
    type: 'Box',
    props: { y, width, height: 34, centerX },
    child: [
      { type: 'Clip', props: { ...ornament, sizeGrid: '0,100,0,10' } },
      { type: 'Clip', props: { ...ornament, sizeGrid: '0,10,0,100', x: width - half, index: 1 } },
      words(text, { font: 'title', fontSize: SIGN, color: inks.head, centerX: 0 }),
    ],
  } as const;
};
