const MYRIAD = 10_000;

/** Shortens counts on icons: 万 from a million on, 亿 from 100 million on, rounded down. */
export function shortCount(count: number | bigint): string {
  const value = Number(count);
  if (value >= MYRIAD ** 2) return `${Math.floor(value / (MYRIAD ** 2 / 10)) / 10}亿`;
  return value >= 100 * MYRIAD ? `${Math.floor(value / MYRIAD)}万` : String(count);
}
