// Colours and measures of all pictures.

/** The outline colour, also for text. */
export const ink = '#4a2a1a';
/** Text colours: headings, notes, on dark backgrounds. */
export const inks = { head: '#7a4420', quiet: '#8a6238', light: '#fffaea' };
/** Cast shadows. */
export const dusk = '#2b1420';
export const line = { fine: 2, object: 3, frame: 4 };
export const radius = { s: 10, m: 18, l: 28 };
export const fonts = { title: 'ZCOOL KuaiLe', body: 'Noto Sans SC', number: 'Baloo 2' };
export const size = { title: 44, button: 32, head: 28, body: 24, note: 20 };

/** Colours of item names by quality from 0 to 6, the same as in the game. */
export const qualityColors = ['#c3bfbd', '#6dbe26', '#2e9ef0', '#cd1dff', '#f6aa26', '#ff661f', '#f6100a'];

/** A material: highlight, base, shade and darkest colour. */
export interface Tone {
  light: string;
  base: string;
  deep: string;
  edge: string;
}

const tone = (light: string, base: string, deep: string, edge: string): Tone => ({ light, base, deep, edge });

export const tones = {
  // controls
  parchment: tone('#fffaea', '#fbeccb', '#edd3a0', '#b98a52'),
  cream: tone('#fffdf5', '#fff4da', '#f6e2b8', '#c9a169'),
  gold: tone('#fff3b4', '#fbc84c', '#e08e22', '#96530f'),
  jade: tone('#b4f0c4', '#4cc08d', '#1f8d77', '#0d5850'),
  teal: tone('#5fb0ad', '#2a7580', '#164c5b', '#0b2f3d'),
  coral: tone('#ffc2a3', '#f2694f', '#c43a3c', '#7a1f2c'),
  wood: tone('#dca46a', '#b0713d', '#804a27', '#512b18'),
  stone: tone('#f0e8da', '#cdc0ab', '#a39480', '#6f6152'),
  // land and buildings
  sand: tone('#fff0cc', '#ecc98c', '#bd8a52', '#7c5230'),
  slate: tone('#a9b8e8', '#6a77b8', '#434a86', '#282a55'),
  ginkgo: tone('#fff7ae', '#fbd04e', '#dd8a2c', '#8f4c1b'),
  meadow: tone('#eef7a0', '#a3d45f', '#5aa85a', '#2c7150'),
  moss: tone('#d8f0a0', '#7cc26a', '#3c9068', '#1f6354'),
  leaf: tone('#e9f59a', '#8ccb4e', '#3b8f4d', '#1d5c42'),
  lake: tone('#d3fbf0', '#6fd0cf', '#3795a8', '#1c5f74'),
  lamp: tone('#ffe58c', '#ffd050', '#ff9d2e', '#a8551c'),
  // elements
  fire: tone('#ffe08a', '#ff7a3c', '#d2352f', '#7d1a24'),
  earth: tone('#f3dc9a', '#c8924a', '#8d5a2c', '#54321a'),
  wind: tone('#e2ffd0', '#7fd8a4', '#36a08c', '#175c5c'),
  water: tone('#c4f3ff', '#46b3ec', '#2467bd', '#163a78'),
  dark: tone('#dcb8ff', '#8a55c9', '#4f2c8c', '#2b1655'),
  light: tone('#ffffff', '#ffeb9c', '#f3b94a', '#a86a1c'),
  // Item frames by quality, softer than the name colours to fit on parchment.
  q0: tone('#f6efe4', '#c9beb2', '#91857b', '#564a41'),
  q1: tone('#e6f9ac', '#84c74a', '#43913f', '#1f5532'),
  q2: tone('#c8f2ff', '#4cb0ee', '#2a6cbe', '#173a75'),
  q3: tone('#f2d2ff', '#b96aec', '#7638b2', '#41196c'),
  q4: tone('#fff3b4', '#fbc040', '#d4811f', '#7f4510'),
  q5: tone('#ffdcaa', '#ff8440', '#d04a24', '#7a2415'),
  q6: tone('#ffd0b8', '#f4483f', '#b81f38', '#650e25'),
} satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;

const qualityTones = ['q0', 'q1', 'q2', 'q3', 'q4', 'q5', 'q6'] as const satisfies ToneName[];
export const qualityTone = (quality: number): ToneName => qualityTones[quality] ?? 'q0';

/** Blends two colours "#rrggbb". A share of 0 gives the first. */
export function mix(a: string, b: string, share: number): string {
  const channel = (hex: string, i: number) => Number.parseInt(hex.slice(1 + 2 * i, 3 + 2 * i), 16);
  const blend = (i: number) => Math.round(channel(a, i) * (1 - share) + channel(b, i) * share);
  return `#${[0, 1, 2].map((i) => blend(i).toString(16).padStart(2, '0')).join('')}`;
}

/** Colour of a tone under light: 0 = full light, 0.5 = plain, 1 = deep shade. */
export function lit(name: ToneName, shade: number): string {
  const { light, base, deep } = tones[name];
  const t = Math.min(1, Math.max(0, shade));
  return t < 0.5 ? mix(light, base, t * 2) : mix(base, deep, t * 2 - 1);
}
