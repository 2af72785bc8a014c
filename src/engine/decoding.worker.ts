/** Pixels per strip. Uploading a large image at once would block the page. */
const STRIP_PIXELS = 2 ** 18;

/** The types describe a window here, not a worker. */
const page = self as unknown as Worker;

/** Shared by all pictures: the memory of unused canvases would be freed late. */
const pen =
  typeof OffscreenCanvas === 'undefined'
    ? null
    : new OffscreenCanvas(16, 16).getContext('2d', { willReadFrequently: true });

/** Whether pixels can be read back. Older browsers have no canvas in workers, and some add noise against tracking. */
function canRead(): boolean {
  if (!pen) return false;
  pen.fillStyle = '#123456';
  pen.fillRect(0, 0, 16, 16);
  const [colour, ...others] = new Uint32Array(pen.getImageData(0, 0, 16, 16).data.buffer);
  return colour === 0xff563412 && others.every((other) => other === colour);
}

/** Multiplies the lowest byte of `value` by `alpha / 255`, rounded. */
function scaled(value: number, alpha: number): number {
  const product = (value & 255) * alpha + 128;
  return (product + (product >> 8)) >> 8;
}

/** Canvas pixels have straight alpha, textures have premultiplied alpha. */
function premultiply(pixels: Uint32Array): void {
  for (let i = 0; i < pixels.length; i++) {
    const pixel = pixels[i] as number;
    const alpha = pixel >>> 24;
    if (alpha === 255) continue;
    const blue = scaled(pixel >>> 16, alpha);
    const green = scaled(pixel >>> 8, alpha);
    pixels[i] = (alpha << 24) | (blue << 16) | (green << 8) | scaled(pixel, alpha);
  }
}

/** Uploading bytes is nearly free. For a bitmap, the main thread converts all pixels first: 10 ms per megapixel. */
function sendBytes(id: number, bitmap: ImageBitmap, rows: number): void {
  const { width, height } = bitmap;
  if (!pen) throw new Error('no canvas');
  Object.assign(pen.canvas, { width, height: rows });
  pen.globalCompositeOperation = 'copy';
  for (let y = 0; y < height; y += rows) {
    pen.drawImage(bitmap, 0, -y);
    const { buffer } = pen.getImageData(0, 0, width, Math.min(rows, height - y)).data;
    premultiply(new Uint32Array(buffer));
    page.postMessage([id, new Uint8Array(buffer), y], [buffer]);
  }
}

async function sendBitmaps(id: number, bitmap: ImageBitmap, rows: number): Promise<void> {
  const { width, height } = bitmap;
  for (let y = 0; y < height; y += rows) {
    const strip = await createImageBitmap(bitmap, 0, y, width, Math.min(rows, height - y));
    page.postMessage([id, strip, y], [strip]);
  }
}

const sendStrips = canRead() ? sendBytes : sendBitmaps;

async function send(id: number, file: ArrayBuffer, inStrips: boolean): Promise<void> {
  const bitmap = await createImageBitmap(new Blob([file]));
  if (!inStrips) return page.postMessage([id, bitmap, 0], [bitmap]);
  await sendStrips(id, bitmap, Math.min(bitmap.height, Math.ceil(STRIP_PIXELS / bitmap.width)));
  bitmap.close();
}

/** Decodes in a worker, because some browsers would block the page for it. */
page.onmessage = async ({ data: [id, file, inStrips] }: MessageEvent<[number, ArrayBuffer, boolean]>) => {
  const isComplete = await send(id, file, inStrips).then(
    () => true,
    () => false,
  );
  page.postMessage([id, isComplete]);
};
