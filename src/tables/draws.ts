import { random } from '../engine/clock';

export interface Weighted {
  key: string;
  weight: number;
}

/** Parses a column such as "11,3333;21,3333;31,3334". After an entry without a weight, all draws fail. */
export function weightedOf(column: string): Weighted[] {
  return column.split(';').map((entry) => {
    const [key = '', weight] = entry.split(',');
    return { key, weight: Number(weight) };
  });
}

/** Draws an entry by weight. Returns -1 if the weights add up to less than `total` and the draw exceeds them. */
export function drawIndex(entries: readonly Weighted[], total: number): number {
  const draw = random() * total;
  let sum = 0;
  return entries.findIndex(({ weight }) => {
    sum += weight;
    return draw < sum;
  });
}
