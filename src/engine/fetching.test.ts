/*
 * Checks which failures of a download are repeated, how often, and which error the caller gets in
 * the end. Each test replaces `fetch` or the download itself with a function that fails in a
 * chosen way, then counts its calls. Pauses are skipped through the host's timer, and the number
 * of attempts is reset after each test because it is shared by the whole module.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideHost } from './clock';
import { fetchFile, provideVersions, repeated, setFileAttempts } from './fetching';

// Runs the next attempt as a microtask, so the pauses of seconds take no time.
beforeEach(() => provideHost({ setTimeout: (next) => queueMicrotask(next) }));

afterEach(() => {
  provideHost();
  setFileAttempts();
  vi.unstubAllGlobals();
});

const lost = (): Response => {
  throw new TypeError('network error');
};
/**
 * The status is a success, and the error appears only when the body is read. This passes only if
 * reading is part of the repeated step.
 */
const cut = (): Response =>
  new Response(new ReadableStream({ pull: (stream) => stream.error(new TypeError('network error')) }));
const status = (code: number) => (): Response => new Response(null, { status: code });
const found = (): Response => new Response('text');

test.each([
  ['a lost request is repeated', [lost, found], 'text'],
  ['a response cut off halfway is repeated', [cut, found], 'text'],
  ['a server error is repeated', [status(503), status(500), found], 'text'],
  ['a third failure is final', [lost, status(502), cut, found], 'network error'],
  ['a missing file is not repeated', [status(404), found], '404 '],
])('%s', async (_what, responses, result) => {
  const server = vi.fn<() => Promise<Response>>();
  for (const respond of responses) server.mockImplementationOnce(async () => respond());
  vi.stubGlobal('fetch', server);
  const text = fetchFile('res/a.txt', (response) => response.text());
  expect(await text.catch(({ message }) => message)).toBe(result);
  // In the failing cases the last response must stay unused: four responses mean three calls, and
  // 404 means one.
  expect(server).toHaveBeenCalledTimes(result === 'text' ? responses.length : responses.length - 1);
});

test('files can be requested more often, until the number of attempts is reset', async () => {
  const server = vi.fn(async () => {
    // The sixth failure already sees the limit of three and is final, although the ninth call
    // would have succeeded.
    if (server.mock.calls.length === 6) setFileAttempts();
    return server.mock.calls.length < 9 ? lost() : found();
  });
  vi.stubGlobal('fetch', server);
  setFileAttempts(20);
  await expect(fetchFile('res/a.txt', (response) => response.text())).rejects.toThrow('network error');
  expect(server).toHaveBeenCalledTimes(6);
});

test('a file is requested without end while the connection is lost, but not while the server fails', async () => {
  const server = vi.fn(async () => (server.mock.calls.length <= 100 ? lost() : status(500)()));
  vi.stubGlobal('fetch', server);
  setFileAttempts(Infinity);
  await expect(fetchFile('res/a.txt', (response) => response.text())).rejects.toThrow('500');
  // 100 lost connections don't count towards the limit of 20 server errors, so the 20th error 500
  // ends it at call 120.
  expect(server).toHaveBeenCalledTimes(120);
});

test('more attempts for files do not apply to scripts, which some browsers never request again', async () => {
  const script = vi.fn(async () => (script.mock.calls.length < 9 ? lost() : found()));
  setFileAttempts(20);
  await expect(repeated(script)).rejects.toThrow('network error');
  expect(script).toHaveBeenCalledTimes(3);
});

test('the browser asks the server for the current version map, instead of reusing an old copy', async () => {
  const server = vi.fn(async () => Response.json({}));
  vi.stubGlobal('fetch', server);
  await provideVersions('version.json');
  expect(server).toHaveBeenCalledWith('version.json', { cache: 'no-cache' });
});
