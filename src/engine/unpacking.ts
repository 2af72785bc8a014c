type Take = (bitmap: ImageBitmap | undefined) => void;

/** More would take more memory than time. */
const WORKERS = 2;

const workers: Worker[] = [];
const waiting = new Map<number, Take>();
let asked = 0;

function newWorker(): Worker {
  const worker = new Worker(new URL('./unpacking.worker.ts', import.meta.url), { type: 'module' });
  worker.onmessage = ({ data: [id, bitmap] }: MessageEvent<[number, ImageBitmap | undefined]>) => hand(id, bitmap);
  worker.onerror = () => {
    for (const id of [...waiting.keys()]) hand(id, undefined);
  };
  return worker;
}

function hand(id: number, bitmap: ImageBitmap | undefined): void {
  waiting.get(id)?.(bitmap);
  waiting.delete(id);
}

/**
 * The pixels of a picture file. What no worker can unpack the page tries itself, and tells why it cannot. Safari's graphics
 * side refuses a bitmap that comes from a worker, but takes the page's copy of it; the two share their pixels.
 */
export async function unpack(file: ArrayBuffer): Promise<ImageBitmap> {
  const id = asked++;
  const place = id % WORKERS;
  workers[place] ??= newWorker();
  const bitmap = new Promise<ImageBitmap | undefined>((take) => waiting.set(id, take));
  workers[place].postMessage([id, file]);
  const sent = await bitmap;
  const own = await createImageBitmap(sent ?? new Blob([file]));
  sent?.close();
  return own;
}
