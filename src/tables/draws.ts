import { random } from '../engine/clock';

export interface Weighted {
  key: string;
  weight: number;
}

/** The entries of a column such as "11,3333;21,3333;31,3334". An entry without a weight makes all draws fail from it on. */
export function weightedOf(column: string): Weighted[] {
  return column.split(';').map((entry) => {
    const [key = '', weight] = entry.split(',');
    return { key, weight: Number(weight) };
  });
}

/** Draws an entry by its weight out of a total; -1 when the draw falls past all of them. */
export function drawIndex(entries: readonly Weighted[], total: number): number {
  const draw = random() * total;
  let sum = 0;
  return entries.findIndex(({ weight }) => {
    sum += weight;
    return draw < sum;
  });
}
