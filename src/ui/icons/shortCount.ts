const MYRIAD = 10_000;

/** A count as icons show it: from a million on in myriads, from 100 million on in units of that, both rounded down. */
export function shortCount(count: number | bigint): string {
  const value = Number(count);
  if (value >= MYRIAD ** 2) return `${Math.floor(value / (MYRIAD ** 2 / 10)) / 10}亿`;
  return value >= 100 * MYRIAD ? `${Math.floor(value / MYRIAD)}万` : String(count);
}
