/*
 * Reads the metadata of an encoded picture to check that one pixel just short of opaque is enough
 * to keep the alpha channel.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { encode } from './raster.ts';

test.each([
  { alpha: 255, hasAlpha: false },
  { alpha: 254, hasAlpha: true },
])('only pictures that are transparent somewhere store transparency: $alpha', async ({ alpha, hasAlpha }) => {
  const data = new Uint8Array(16 * 16 * 4).fill(255);
  data[3] = alpha;
  const file = await encode({ width: 16, height: 16, data });
  expect((await sharp(file).metadata()).hasAlpha).toBe(hasAlpha);
});
