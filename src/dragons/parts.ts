import { inks, nameStyle, words } from '../ui/parts';

export const digits = { font: 'digits', bold: true } as const;

/** Light text with a dark outline, for scenes and bars. */
export const light = { ...nameStyle, color: inks.light } as const;

/** Heading of a column. */
export const columnHead = (text: string, x: number, y: number, width: number) =>
  words(text, { x, y, width, align: 'center', font: 'title', fontSize: 24, color: inks.head });
