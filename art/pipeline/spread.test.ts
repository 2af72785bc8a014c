/*
 * Runs `spread` on a single row with colour only at its two ends.
 */
import { expect, test } from 'vitest';
import { spread } from './spread.ts';

test('unseen pixels take the colours beside them and stay unseen; the seen keep theirs', () => {
  const red = [200, 0, 0, 255];
  // Alpha 40 is above the threshold of 8, so this pixel counts as seen.
  const blue = [0, 0, 200, 40];
  const clear = [0, 0, 0, 0];
  const data = new Uint8Array([red, clear, clear, clear, clear, clear, blue].flat());
  const result = spread({ width: 7, height: 1, data });
  const pixels = Array.from({ length: 7 }, (_, i) => [...result.data.subarray(4 * i, 4 * i + 4)]);
  expect(pixels[0]).toEqual(red);
  expect(pixels[1]).toEqual([200, 0, 0, 0]);
  // Filled pixels may be red, blue or a mix; untouched black would give 0.
  expect(pixels.slice(1, 6).every(([r = 0, , b = 0, alpha]) => r + b > 150 && alpha === 0)).toBe(true);
  expect(pixels[6]).toEqual(blue);
});
