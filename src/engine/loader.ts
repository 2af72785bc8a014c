import { cache } from './cache';
import { guarded } from './errors';
import { fetchFile, useVersions } from './fetching';
import type { Owner } from './sprite';
import type { Texture } from './textures';

export type ResourceKind = 'image' | 'atlas' | 'skeleton' | 'text' | 'json' | 'buffer' | 'sound';

export interface Resource {
  url: string;
  /** By default told by the ending. */
  kind?: ResourceKind;
  /** Share in the progress, 1 by default. */
  weight?: number;
  /** Lower numbers load first, 1 by default; from 2 on they leave room for others. */
  priority?: number;
}

export interface LoadOptions {
  /** Comes exactly once, whatever failed, never inside `load`. */
  done?: () => unknown;
  /** One weighted share from 0 to 1 that never falls. */
  progress?: (share: number) => unknown;
}

/** One file on its way, for everybody who asked for it. */
interface Job {
  readonly url: string;
  readonly kind: ResourceKind;
  readonly arrived: ((value: unknown) => void)[];
  priority: number;
}

/** The rest waits here and not in the browser, so that urgent files can pass. */
const SIDE_BY_SIDE = 12;
/** Of files that nobody waits for yet: browsers open six lines to a server, and one of them stays free. */
const IN_PASSING = 5;
const PASSING = 2;

type Reader = (url: string) => Promise<unknown>;

const readText: Reader = async (url) => (await fetchFile(url)).text();
const readJson: Reader = async (url) => (await fetchFile(url)).json();
const readBytes: Reader = async (url) => new Uint8Array(await (await fetchFile(url)).arrayBuffer());

const readers: Partial<Record<ResourceKind, Reader>> = {
  text: readText,
  json: readJson,
  buffer: readBytes,
  sound: readBytes,
};

/** Tells how more kinds of files are read; those that need the renderer come from its side. */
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
const errorListeners = new Map<Owner, Set<(url: string) => unknown>>();
let running = 0;

/** Loads and keeps resources by their plain address; the version map acts only on the way to the server. */
export const loader = {
  load(entries: string | Resource | readonly (string | Resource)[], options: LoadOptions = {}): void {
    const list = [entries].flat().map((entry) => (typeof entry === 'string' ? { url: entry } : entry));
    const request = new Request(list, options);
    const here = list.filter(({ url }) => cache.get(url) !== undefined);
    for (const entry of list) if (!here.includes(entry)) fetchFor(entry, () => request.settle(entry));
    queueMicrotask(() => request.begin(here));
    startNext();
  },

  /** Loads one file and hands it over, none if it failed, whatever leaves the cache meanwhile. */
  fetch<T>(entry: string | Resource, done: (value: T | undefined) => unknown): void {
    const resource = typeof entry === 'string' ? { url: entry } : entry;
    const present = cache.get(resource.url);
    const hand = (value: unknown) => guarded(done, undefined, value as T | undefined);
    if (present === undefined) fetchFor(resource, hand);
    else queueMicrotask(() => hand(present));
    startNext();
  },

  /** Lets files that wait for their turn pass all others: somebody looks for what is in them. */
  hurry(isWanted: (url: string) => boolean): void {
    for (const job of queue) if (isWanted(job.url)) job.priority = 0;
    startNext();
  },

  /** What is in the cache: a texture, text, parsed JSON or bytes. */
  cached<T = unknown>(url: string): T | undefined {
    return cache.get(url) as T | undefined;
  },

  texture(url: string): Texture | undefined {
    return cache.texture(url);
  },

  drop(url: string): void {
    cache.drop(url);
  },

  /** The frames' paths of an atlas that stands in the atlas table. */
  atlasFrames(url: string): readonly string[] | undefined {
    return cache.atlasFrames(url);
  },

  /** Takes an atlas out of the table and the cache; its frames stay until they are dropped by their own paths. */
  dropAtlas(url: string): void {
    cache.dropAtlas(url);
  },

  /** Switches versions on: every address leads through this map from now on. Ends in any case, and never fails. */
  useVersions,

  /** Hears the plain address of every file that fails, before the `done` of its request. */
  onError(owner: Owner, fn: (url: string) => unknown): void {
    errorListeners.set(owner, (errorListeners.get(owner) ?? new Set()).add(fn));
  },

  offError(owner: Owner): void {
    errorListeners.delete(owner);
  },
};

/** What one call of `load` waits for. */
class Request {
  private readonly isEmpty: boolean;
  private readonly total: number;
  private loaded = 0;
  private open: number;

  constructor(
    entries: readonly Resource[],
    private readonly options: LoadOptions,
  ) {
    this.isEmpty = entries.length === 0;
    this.open = entries.length;
    this.total = entries.reduce((sum, { weight = 1 }) => sum + weight, 0);
  }

  /** Counts what was in the cache; an empty list is done with that. */
  begin(here: readonly Resource[]): void {
    if (this.isEmpty) this.finish();
    for (const entry of here) this.settle(entry);
  }

  settle({ weight = 1 }: Resource): void {
    this.open--;
    this.loaded += weight;
    if (this.open === 0) this.finish();
    else this.tell(this.loaded / (this.total || 1));
  }

  private finish(): void {
    this.tell(1);
    if (this.options.done) guarded(this.options.done, undefined);
  }

  private tell(share: number): void {
    if (this.options.progress) guarded(this.options.progress, undefined, share);
  }
}

/** Joins the job that already fetches the file, or queues one. */
function fetchFor({ url, kind, priority = 1 }: Resource, arrived: (value: unknown) => void): void {
  const job = jobs.get(url) ?? { url, kind: kindOf(url, kind), priority, arrived: [] };
  if (!jobs.has(url)) queue.push(job);
  jobs.set(url, job);
  job.priority = Math.min(job.priority, priority);
  job.arrived.push(arrived);
}

/** A figure is of no use without its picture, so its file is never just bytes. */
function kindOf(url: string, asked?: ResourceKind): ResourceKind {
  const told = endings[url.slice(url.lastIndexOf('.') + 1)];
  return told === 'skeleton' ? told : (asked ?? told ?? 'buffer');
}

function startNext(): void {
  while (queue.length > 0) {
    const next = queue.reduce((first, job) => (job.priority < first.priority ? job : first));
    if (running >= (next.priority < PASSING ? SIDE_BY_SIDE : IN_PASSING)) return;
    queue.splice(queue.indexOf(next), 1);
    void run(next);
  }
}

async function run({ url, kind, arrived }: Job): Promise<void> {
  let value: unknown;
  running++;
  try {
    value = await readers[kind]?.(url);
    cache.put(url, value);
  } catch (error) {
    fail(url, error);
  }
  running--;
  jobs.delete(url);
  startNext();
  for (const tell of arrived) tell(value);
}

function fail(url: string, error: unknown): void {
  console.warn(`${url} did not load: ${error instanceof Error ? error.message : error}`);
  for (const [owner, listeners] of [...errorListeners]) for (const fn of [...listeners]) guarded(fn, owner, url);
}
