import type { Frames } from './skillIcon';

/** Positions of an element's talents in the order of the table: column digit, then row digit. */
export const POSITIONS = [22, 12, 24, 14, 26, 16, 28, 18, 31, 33, 35, 37, 42, 52, 44, 54, 46, 56, 48, 58] as const;
/** Index of the talent at the top of the middle column. */
export const ROOT = 8;

const COLUMNS = [100, 232, 375, 518, 650] as const;

export const placeOf = (position: number): readonly [x: number, y: number] => [
  COLUMNS[Math.floor(position / 10) - 1] ?? 0,
  344 + ((position % 10) - 1) * 84,
];

/** Lines between a talent and those that it unlocks, as "from_to" positions. */
export const LINES = [
  ...['31_22', '31_42', '22_12', '22_33', '42_33', '42_52', '33_24', '33_44', '24_14', '24_35', '44_35'],
  ...['44_54', '35_26', '35_46', '26_16', '26_37', '46_37', '46_56', '37_28', '37_48', '28_18', '48_58'],
];

/** Frames of learned fighting talents by element: fire, earth, wind, water. */
const ELEMENTS = ['brGrid_hl', 'img_tu', 'img_feng', 'img_shui'];
const MIDDLE = 3;

/**
 * Talents of the middle column raise attributes, those of the outer columns strengthen the fighting talents beside
 * them.
 */
export function framesOf(position: number, element: number): Frames {
  const column = Math.floor(position / 10);
  if (column === 1 || column === 5) return frames('sgGrid_ll', 'sgGrid_hl', 1);
  if (column === MIDDLE) return frames('bgGrid_ll', 'bgGrid_hl', 2);
  return frames('brGrid_ll', ELEMENTS[element] ?? 'brGrid_hl', 2);
}

const frames = (plain: string, learned: string, size: 1 | 2): Frames => ({
  plain: `roleskill/${plain}.png`,
  learned: `roleskill/${learned}.png`,
  ring: `roleskill/img_bg_tfktxz${size}.png`,
  ...(size === 1 ? { icon: 38, level: 32 } : { icon: 50, level: 42 }),
});
