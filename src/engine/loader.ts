import { cache } from './cache';
import { guarded } from './errors';
import { fetchFile, provideVersions } from './fetching';
import type { Texture } from './textures';

export type ResourceKind = 'image' | 'atlas' | 'skeleton' | 'text' | 'json' | 'buffer' | 'sound';

export interface Resource {
  url: string;
  /** By default derived from the file extension. */
  kind?: ResourceKind;
  /** The weight in the total progress. Default: 1. */
  weight?: number;
  /** Lower numbers load first. Default: 1. From 2 on, files load in the background with fewer connections. */
  priority?: number;
}

export interface LoadOptions {
  /** Called exactly once, even if files fail, and never synchronously. */
  done?: () => unknown;
  /** The weighted progress, from 0 to 1. Never decreases. */
  progress?: (share: number) => unknown;
}

/** A file being loaded, with the callbacks of all its requests. */
interface Job {
  readonly url: string;
  readonly kind: ResourceKind;
  readonly callbacks: ((value: unknown) => void)[];
  priority: number;
}

/** Further files wait in our queue instead of the browser's, so that urgent files can overtake them. */
const MAX_PARALLEL = 12;
/** For background files. Browsers open six connections per server; one stays free for urgent files. */
const MAX_BACKGROUND = 5;
const BACKGROUND_PRIORITY = 2;

type Reader = (url: string) => Promise<unknown>;

const readText: Reader = (url) => fetchFile(url, (response) => response.text());
const readJson: Reader = (url) => fetchFile(url, (response) => response.json());
const readBytes: Reader = async (url) => new Uint8Array(await fetchFile(url, (response) => response.arrayBuffer()));

const readers: Partial<Record<ResourceKind, Reader>> = {
  text: readText,
  json: readJson,
  buffer: readBytes,
  sound: readBytes,
};

/** Registers readers for further file types, such as those that need the renderer. */
export function addReaders(more: typeof readers): void {
  Object.assign(readers, more);
}

const endings: Record<string, ResourceKind> = {
  png: 'image',
  jpg: 'image',
  webp: 'image',
  atlas: 'atlas',
  sk: 'skeleton',
  xml: 'text',
  txt: 'text',
  proto: 'text',
  json: 'json',
  ani: 'json',
  part: 'json',
};

const jobs = new Map<string, Job>();
const queue: Job[] = [];
let running = 0;

/** Loads and caches resources by their URL without version. */
export const loader = {
  load(entries: string | Resource | readonly (string | Resource)[], options: LoadOptions = {}): void {
    const list = [entries].flat().map((entry) => (typeof entry === 'string' ? { url: entry } : entry));
    const request = new Request(list, options);
    const cached = list.filter(({ url }) => cache.get(url) !== undefined);
    for (const entry of list) if (!cached.includes(entry)) enqueue(entry, () => request.settle(entry));
    queueMicrotask(() => request.begin(cached));
    startNext();
  },

  /**
   * Loads one file and passes it to the callback, or undefined if it failed. The file may be dropped from the cache
   * meanwhile.
   */
  fetch<T>(entry: string | Resource, done: (value: T | undefined) => unknown): void {
    const resource = typeof entry === 'string' ? { url: entry } : entry;
    const cached = cache.get(resource.url);
    const deliver = (value: unknown) => guarded(done, undefined, value as T | undefined);
    if (cached === undefined) enqueue(resource, deliver);
    else queueMicrotask(() => deliver(cached));
    startNext();
  },

  /** Moves matching files to the front of the queue. */
  prioritize(matches: (url: string) => boolean): void {
    for (const job of queue) if (matches(job.url)) job.priority = 0;
    startNext();
  },

  /** A cached resource: texture, text, parsed JSON or bytes. */
  cached<T = unknown>(url: string): T | undefined {
    return cache.get(url) as T | undefined;
  },

  texture(url: string): Texture | undefined {
    return cache.texture(url);
  },

  drop(url: string): void {
    cache.drop(url);
  },

  /** The paths of an atlas's frames, if the atlas is loaded. */
  atlasFrames(url: string): readonly string[] | undefined {
    return cache.atlasFrames(url);
  },

  /** Drops an atlas but not its frames, which have their own cache entries. */
  dropAtlas(url: string): void {
    cache.dropAtlas(url);
  },

  /** Loads the version map, which applies to all later requests. Never rejects. */
  provideVersions,
};

/** One call of `load`. */
class Request {
  private readonly isEmpty: boolean;
  private readonly total: number;
  private loaded = 0;
  private pending: number;

  constructor(
    entries: readonly Resource[],
    private readonly options: LoadOptions,
  ) {
    this.isEmpty = entries.length === 0;
    this.pending = entries.length;
    this.total = entries.reduce((sum, { weight = 1 }) => sum + weight, 0);
  }

  /** Counts cached files as loaded. An empty list is complete at once. */
  begin(cached: readonly Resource[]): void {
    if (this.isEmpty) this.finish();
    for (const entry of cached) this.settle(entry);
  }

  settle({ weight = 1 }: Resource): void {
    this.pending--;
    this.loaded += weight;
    if (this.pending === 0) this.finish();
    else this.report(this.loaded / (this.total || 1));
  }

  private finish(): void {
    this.report(1);
    if (this.options.done) guarded(this.options.done, undefined);
  }

  private report(share: number): void {
    if (this.options.progress) guarded(this.options.progress, undefined, share);
  }
}

/** Adds a callback to the job that is loading the file, or queues a new job. */
function enqueue({ url, kind, priority = 1 }: Resource, callback: (value: unknown) => void): void {
  const job = jobs.get(url) ?? { url, kind: kindOf(url, kind), priority, callbacks: [] };
  if (!jobs.has(url)) queue.push(job);
  jobs.set(url, job);
  job.priority = Math.min(job.priority, priority);
  job.callbacks.push(callback);
}

/** ".sk" files always include their image, so they are never read as plain bytes. */
function kindOf(url: string, requested?: ResourceKind): ResourceKind {
  const byEnding = endings[url.slice(url.lastIndexOf('.') + 1)];
  return byEnding === 'skeleton' ? byEnding : (requested ?? byEnding ?? 'buffer');
}

function startNext(): void {
  while (queue.length > 0) {
    const next = queue.reduce((first, job) => (job.priority < first.priority ? job : first));
    if (running >= (next.priority < BACKGROUND_PRIORITY ? MAX_PARALLEL : MAX_BACKGROUND)) return;
    queue.splice(queue.indexOf(next), 1);
    void run(next);
  }
}

async function run({ url, kind, callbacks }: Job): Promise<void> {
  let value: unknown;
  running++;
  try {
    value = await readers[kind]?.(url);
    cache.put(url, value);
  } catch (error) {
    console.warn(`${url} did not load: ${error instanceof Error ? error.message : error}`);
  }
  running--;
  jobs.delete(url);
  startNext();
  for (const callback of callbacks) callback(value);
}
