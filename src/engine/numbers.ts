/** Replaces NaN and infinite values by 0, because some bars divide by a maximum that can be 0. */
export function finite(value: number): number {
  if (Number.isFinite(value)) return value;
  console.warn(`a value of ${value} counts as 0`);
  return 0;
}

export const finiteOrNone = (value: number | undefined): number | undefined =>
  value === undefined ? undefined : finite(value);
