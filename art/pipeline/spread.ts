import type { Pixels } from './raster.ts';

/** Pixels with less alpha are invisible. */
const FAINT = 8;

/** Extends colours into invisible areas. Without edges there, files are smaller, and light shapes get no dark seam. */
export function spread(pixels: Pixels): Pixels {
  const { width, height } = pixels;
  const half = halve(pixels);
  const around = half.width > 1 || half.height > 1 ? spread(half) : half;
  const data = Uint8Array.from(pixels.data);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = 4 * (y * width + x);
      if ((data[at + 3] ?? 0) > FAINT) continue;
      const from = 4 * ((y >> 1) * around.width + (x >> 1));
      for (let i = 0; i < 3; i++) data[at + i] = around.data[from + i] ?? 0;
    }
  }
  return { width, height, data };
}

/** Halves the size. Each pixel gets the average colour of four, weighted by visibility, and their highest alpha. */
function halve({ width, height, data }: Pixels): Pixels {
  const half = { width: (width + 1) >> 1, height: (height + 1) >> 1 };
  const small = new Uint8Array(half.width * half.height * 4);
  for (let y = 0; y < half.height; y++) {
    for (let x = 0; x < half.width; x++) {
      let [red, green, blue, sum, most] = [0, 0, 0, 0, 0];
      for (let i = 0; i < 4; i++) {
        const column = Math.min(width - 1, 2 * x + (i & 1));
        const row = Math.min(height - 1, 2 * y + (i >> 1));
        const at = 4 * (row * width + column);
        const alpha = data[at + 3] ?? 0;
        red += (data[at] ?? 0) * alpha;
        green += (data[at + 1] ?? 0) * alpha;
        blue += (data[at + 2] ?? 0) * alpha;
        sum += alpha;
        most = Math.max(most, alpha);
      }
      if (sum > 0) small.set([red / sum, green / sum, blue / sum, most], 4 * (y * half.width + x));
    }
  }
  return { ...half, data: small };
}
