/** An icon drawn from a glyph: file name, glyph of the icon set, and color. */
export interface Icon {
  readonly icon: string;
  readonly glyph: string;
  readonly tone: Tone;
}

export type Tone =
  | 'fire'
  | 'earth'
  | 'wind'
  | 'water'
  | 'dark'
  | 'light'
  | 'gold'
  | 'jade'
  | 'coral'
  | 'teal'
  | 'slate'
  | 'wood'
  | 'parchment'
  | 'cream'
  | 'leaf';

export interface Named extends Icon {
  readonly name: string;
}

export const named = (name: string, icon: string, glyph: string, tone: Tone): Named => ({ name, icon, glyph, tone });
