/** Colours are "#rrggbb". */
export type Color = string;

type Rgb = [red: number, green: number, blue: number];

const channels = (hex: Color): Rgb => {
  const value = Number.parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};
const toHex = (rgb: readonly number[]): Color =>
  `#${rgb
    .map((v) =>
      Math.round(Math.max(0, Math.min(255, v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** Blends two colours; t = 0 gives the first. */
export function mix(a: Color, b: Color, t: number): Color {
  const [from, to] = [channels(a), channels(b)];
  return toHex(from.map((v, i) => Math.sqrt(v * v * (1 - t) + (to[i] ?? 0) ** 2 * t)));
}

/** The tone of limbs on the far side. */
export const distant = (color: Color): Color => mix(color, '#7a2f5c', 0.22);

/**
 * The shading colour of a surface: dark and saturated. Warm colours shift to red, greens to teal, cool ones to violet.
 */
export function shadow(color: Color): Color {
  const [r, g, b] = channels(color);
  const max = Math.max(r, g, b);
  const spread = max - Math.min(r, g, b) || 1;
  const sector = max === r ? ((g - b) / spread + 6) % 6 : max === g ? (b - r) / spread + 2 : (r - g) / spread + 4;
  const hue = 60 * sector;
  const goal = hue < 80 || hue > 330 ? 8 : hue < 160 ? 170 : 262;
  const turned = hue + 0.42 * (((goal - hue + 540) % 360) - 180);
  const strength = Math.min(0.75, 0.45 + (0.4 * spread) / max);
  const channel = (n: number) => {
    const k = (n + turned / 30 + 12) % 12;
    return 92 * (1 - strength * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return toHex([channel(0), channel(8), channel(4)]);
}
