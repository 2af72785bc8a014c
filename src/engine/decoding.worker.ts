/** Pixels per strip. Uploading a large image at once would block the page. */
const STRIP_PIXELS = 2 ** 18;

/** The types describe a window here, not a worker. */
const page = self as unknown as Worker;

async function send(id: number, file: ArrayBuffer, inStrips: boolean): Promise<void> {
  const bitmap = await createImageBitmap(new Blob([file]));
  const { width, height } = bitmap;
  const rows = inStrips ? Math.ceil(STRIP_PIXELS / width) : height;
  for (let y = 0; y < height; y += rows) {
    const strip = rows < height ? await createImageBitmap(bitmap, 0, y, width, Math.min(rows, height - y)) : bitmap;
    page.postMessage([id, strip, y], [strip]);
  }
  if (rows < height) bitmap.close();
}

/** Decodes in a worker, because some browsers would block the page for it. */
page.onmessage = async ({ data: [id, file, inStrips] }: MessageEvent<[number, ArrayBuffer, boolean]>) => {
  const isComplete = await send(id, file, inStrips).then(
    () => true,
    () => false,
  );
  page.postMessage([id, isComplete]);
};
