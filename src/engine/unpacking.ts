/** Takes a strip of a picture that lies so many pixels below its upper edge. */
export type TakeStrip = (strip: ImageBitmap, y: number) => void;

interface Order {
  readonly place: number;
  readonly bytes: number;
  readonly take: TakeStrip;
  readonly end: (isWhole: boolean) => void;
}

/** More would take more memory than time. */
const WORKERS = 2;

const workers: Worker[] = [];
const orders = new Map<number, Order>();
let asked = 0;

function newWorker(): Worker {
  const worker = new Worker(new URL('./unpacking.worker.ts', import.meta.url), { type: 'module' });
  worker.onmessage = ({ data: [id, part, y = 0] }: MessageEvent<[number, ImageBitmap | boolean, number?]>) => {
    const order = orders.get(id);
    if (typeof part === 'boolean') order?.end(part);
    else if (order) order.take(part, y);
    else part.close();
  };
  worker.onerror = () => {
    for (const { end } of [...orders.values()]) end(false);
  };
  return worker;
}

/** The worker with the least to do: a small picture never waits behind a large one while the other has nothing. */
function freestPlace(): number {
  const bytes = new Array<number>(WORKERS).fill(0);
  for (const order of orders.values()) bytes[order.place] = (bytes[order.place] ?? 0) + order.bytes;
  return bytes.indexOf(Math.min(...bytes));
}

/**
 * Unpacks a picture file, in strips or as a whole. What no worker can unpack the page tries itself, and tells why it
 * cannot. Safari's graphics side refuses a bitmap that comes from a worker, but takes the page's copy of it; the two share
 * their pixels.
 */
export async function unpack(file: ArrayBuffer, inStrips: boolean, take: TakeStrip): Promise<void> {
  const id = asked++;
  const place = freestPlace();
  workers[place] ??= newWorker();
  const copies: Promise<void>[] = [];
  const copy = async (strip: ImageBitmap, y: number) => {
    const own = await createImageBitmap(strip);
    strip.close();
    take(own, y);
  };
  const ended = new Promise<boolean>((end) => {
    orders.set(id, { place, bytes: file.byteLength, take: (strip, y) => copies.push(copy(strip, y)), end });
  });
  workers[place].postMessage([id, file, inStrips]);
  const isWhole = await ended;
  orders.delete(id);
  await Promise.all(copies);
  if (!isWhole) take(await createImageBitmap(new Blob([file])), 0);
}
