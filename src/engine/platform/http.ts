/*
 * Fetches text over HTTP and reports the outcome through callbacks instead of a promise. `httpGet`
 * starts the timer and `readText` collects the body; an abort, a network error or a bad status
 * rejects its promise, which ends in `failed`.
 */
import { host } from '../clock';
import { guarded } from '../errors';

export interface HttpOptions {
  header?: readonly [name: string, value: string];
  progress?: (share: number) => unknown;
  /** Exactly one of `done` and `failed` is called. */
  done?: (text: string) => unknown;
  failed?: (reason: string) => unknown;
}

const GIVE_UP_MS = 10_000;

/** GET request for text, with a timeout of 10 seconds. */
export function httpGet(url: string, options: HttpOptions = {}): void {
  const abort = new AbortController();
  // Runs until the whole body is read, so a slow download is aborted too.
  const timeOut = host.setTimeout(() => abort.abort(new Error('no answer in time')), GIVE_UP_MS);
  readText(url, options, abort.signal)
    .finally(() => host.clearTimeout(timeOut))
    .then(
      (text) => options.done && guarded(options.done, undefined, text),
      (error) => options.failed && guarded(options.failed, undefined, String(error)),
    );
}

async function readText(url: string, { header, progress }: HttpOptions, signal: AbortSignal): Promise<string> {
  const response = await fetch(url, { signal, headers: header ? [[...header]] : [] });
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  // A missing header gives `Number(null)`, which is 0, so no progress is reported.
  const size = Number(response.headers.get('content-length'));
  const decoder = new TextDecoder();
  const reader = response.body?.getReader();
  let text = '';
  let read = 0;
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    // `stream` holds back a character split between two parts until its remaining bytes arrive.
    text += decoder.decode(part.value, { stream: true });
    read += part.value.length;
    if (progress && size > 0) guarded(progress, undefined, Math.min(1, read / size));
  }
  // The last call flushes an incomplete character at the end.
  return text + decoder.decode();
}
