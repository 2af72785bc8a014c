import { host } from './clock';

/** Folder to file name to version, which is part of the stored file's name. */
export type Versions = Readonly<Record<string, Readonly<Record<string, string>>>>;

/** Pauses before further attempts, in milliseconds. Phones lose requests while they change between networks. */
const RETRY_PAUSES = [500, 2000];
/** Pause before each attempt after those. */
const LONG_PAUSE = 3000;
const ATTEMPTS = 3;
/** A file that the server answers with so many errors is given up, even if there may be more attempts. */
const MAX_SERVER_ERRORS = 20;

type Read<T> = (response: Response) => Promise<T>;

let versions: Promise<Versions | undefined> = Promise.resolve(undefined);
let fileAttempts = ATTEMPTS;

/** Sets how often each file is requested while the network or the server fails. Without an argument, three times. */
export function setFileAttempts(count = ATTEMPTS): void {
  fileAttempts = count;
}

/** JSON files with extensions of our own. They are stored with ".json", because servers compress only known types. */
const ownJson = /\.(atlas|sk|ani|part)$/;

/** "bg.png" with version "k3x9" is stored as "bg.k3x9.png", "comp.atlas" as "comp.k3x9.atlas.json". */
export const markedName = (file: string, mark: string): string =>
  file.replace(/(\.\w+)?$/, `.${mark}$1`).replace(ownJson, '$&.json');

/** The URL of a file's current version. Files that the map doesn't list keep their URL. */
function fileOf(url: string, map: Versions | undefined): string {
  const start = url.lastIndexOf('/') + 1;
  const [folder, file] = [url.slice(0, start), url.slice(start)];
  const mark = map?.[folder]?.[file];
  return mark === undefined ? url : folder + markedName(file, mark);
}

/** Loads the version map. All later requests wait for it; if it fails to load, URLs stay unversioned. */
export async function provideVersions(url: string): Promise<void> {
  versions = fetchCurrent(url).catch((error) => console.warn(`no version map at ${url}: ${error}`));
  await versions;
}

/**
 * Fetches a JSON file that keeps its URL in new releases. Browsers may otherwise reuse an old copy for days without asking
 * the server.
 */
export const fetchCurrent = (url: string) => fetchUrl(url, (response) => response.json(), 'no-cache');

/** Fetches a file by its URL without version, like `fetchUrl`. */
export const fetchFile = async <T>(url: string, read: Read<T>): Promise<T> =>
  fetchUrl(fileOf(url, await versions), read);

/** Fetches a URL and reads the response. Rejects for any status other than success. */
const fetchUrl = <T>(url: string, read: Read<T>, cache: RequestCache = 'default'): Promise<T> =>
  repeated(
    () => fetchOnce(url, read, cache),
    () => fileAttempts,
  );

/**
 * Repeats a download after errors of the network or the server. They are only reported if further attempts fail too. The
 * number of attempts may change meanwhile.
 */
export async function repeated<T>(download: () => Promise<T>, attempts = () => ATTEMPTS): Promise<T> {
  let serverErrors = 0;
  for (let failures = 0; ; failures++) {
    try {
      return await download();
    } catch (error) {
      if (isServerError(error)) serverErrors++;
      else if (!(error instanceof TypeError)) throw error;
      if (failures + 1 >= attempts() || serverErrors >= MAX_SERVER_ERRORS) throw error;
    }
    await new Promise<void>((next) => host.setTimeout(next, RETRY_PAUSES[failures] ?? LONG_PAUSE));
  }
}

async function fetchOnce<T>(url: string, read: Read<T>, cache: RequestCache): Promise<T> {
  const response = await fetch(url, { cache });
  const { ok, status, statusText } = response;
  if (!ok) throw new Error(`${status} ${statusText}`, { cause: status });
  return read(response);
}

/** A lost connection is a `TypeError` instead, also if it is lost during the response. */
const isServerError = (error: unknown): boolean => error instanceof Error && Number(error.cause) >= 500;

/** Resolves a file name relative to another file's URL. */
export function siblingUrl(url: string, file: string): string {
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}
