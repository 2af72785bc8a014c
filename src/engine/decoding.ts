/** A bitmap, or RGBA bytes with premultiplied alpha. */
export type Strip = ImageBitmap | Uint8Array;

/** Receives a horizontal strip of an image. `y` is its offset from the top. */
export type OnStrip = (strip: Strip, y: number) => void;

interface Job {
  readonly worker: number;
  readonly bytes: number;
  readonly onStrip: OnStrip;
  readonly finish: (isComplete: boolean) => void;
}

/** More workers would cost more memory than they save time. */
const WORKERS = 2;

const workers: (Worker | undefined)[] = [];
const jobs = new Map<number, Job>();
let nextId = 0;

function newWorker(place: number): Worker {
  const worker = new Worker(new URL('./decoding.worker.ts', import.meta.url), { type: 'module' });
  worker.onmessage = ({ data: [id, part, y = 0] }: MessageEvent<[number, Strip | boolean, number?]>) => {
    const job = jobs.get(id);
    if (typeof part === 'boolean') job?.finish(part);
    else if (job) job.onStrip(part, y);
    else if (part instanceof ImageBitmap) part.close();
  };
  // If the worker's script was lost, it will never answer. The next picture starts a new one.
  worker.onerror = () => {
    workers[place] = undefined;
    worker.terminate();
    for (const job of [...jobs.values()]) if (job.worker === place) job.finish(false);
  };
  return worker;
}

/** Balances by file size, so that a small image doesn't wait behind a large one while the other worker is idle. */
function leastBusyWorker(): number {
  const bytes = new Array<number>(WORKERS).fill(0);
  for (const job of jobs.values()) bytes[job.worker] = (bytes[job.worker] ?? 0) + job.bytes;
  return bytes.indexOf(Math.min(...bytes));
}

/**
 * Decodes an image file in a worker, in strips or as a whole. If the worker fails, the page decodes it and reports the
 * error. Safari can't upload bitmaps from workers as textures, so each is copied on the page first; both share their
 * pixels.
 */
export async function decode(file: ArrayBuffer, inStrips: boolean, onStrip: OnStrip): Promise<void> {
  const id = nextId++;
  const worker = leastBusyWorker();
  workers[worker] ??= newWorker(worker);
  const copies: Promise<void>[] = [];
  const copy = async (strip: ImageBitmap, y: number) => {
    const own = await createImageBitmap(strip);
    strip.close();
    onStrip(own, y);
  };
  const finished = new Promise<boolean>((finish) => {
    const receive: OnStrip = (strip, y) => {
      if (strip instanceof ImageBitmap) copies.push(copy(strip, y));
      else onStrip(strip, y);
    };
    jobs.set(id, { worker, bytes: file.byteLength, onStrip: receive, finish });
  });
  workers[worker].postMessage([id, file, inStrips]);
  const isComplete = await finished;
  jobs.delete(id);
  await Promise.all(copies);
  if (!isComplete) onStrip(await createImageBitmap(new Blob([file])), 0);
}
