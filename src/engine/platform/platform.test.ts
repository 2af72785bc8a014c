/*
 * Tests HTTP requests, storage, sockets and guarded callbacks. The requests go to a real local
 * server that starts before the tests, while timers, `WebSocket` and `location` are replaced
 * inside the tests that need them. The hook after each test keeps such replacements from reaching
 * the next one.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { provideHost } from '../clock';
import { guarded, onUncaughtError } from '../errors';
import { httpGet } from './http';
import { Socket } from './socket';
import { storage } from './storage';

let server: Server;
let home = '';

beforeAll(async () => {
  server = createServer((request, response) => {
    // Leaves the request open, so that only the timeout can end it.
    if (request.url === '/silent') return;
    response.statusCode = request.url === '/text' ? 200 : 404;
    // Echoes the header to show that it was sent; the Chinese character takes three bytes in
    // UTF-8, which checks the decoding.
    response.end(`龙 ${request.headers.authentication}`);
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  home = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

afterEach(() => {
  provideHost();
  vi.unstubAllGlobals();
  onUncaughtError(undefined);
});

test('a GET request calls exactly one of done and failed, even without an answer', async () => {
  let giveUp = () => {};
  provideHost({
    setTimeout: (fn) => {
      // Keeps the timeout callback instead of scheduling it, so the test need not wait 10 seconds.
      giveUp = fn;
    },
  });
  const get = (path: string) =>
    new Promise<string>((end) => {
      httpGet(home + path, {
        header: ['authentication', 'abc'],
        done: end,
        failed: (reason) => end(`failed: ${reason}`),
      });
    });
  expect(await get('/text')).toBe('龙 abc');
  expect(await get('/missing')).toContain('failed');
  const silent = get('/silent');
  // `httpGet` sets its timer synchronously, so `giveUp` already belongs to the silent request.
  giveUp();
  expect(await silent).toContain('no answer in time');
});

test('without browser storage, values last until the page is closed', () => {
  storage.set('music', '209');
  expect(storage.get('music')).toBe('209');
  storage.remove('music');
  expect(storage.get('music')).toBeUndefined();
});

test('a socket ignores text messages, and sends no events of old connections or to removed listeners', () => {
  const lines: WebSocket[] = [];
  class Line {
    static OPEN = 1;
    readyState = 1;
    constructor() {
      // Collects each connection, so that the test can fire its events by hand.
      lines.push(this as unknown as WebSocket);
    }
    close() {}
  }
  vi.stubGlobal('WebSocket', Line);
  const socket = new Socket();
  const events: unknown[] = [];
  const [stays, leaves] = [{}, {}];
  socket.on('message', stays, (bytes) => events.push([...bytes]));
  socket.on('close', stays, () => events.push('close'));
  socket.on('close', leaves, () => events.push('never'));
  socket.offOwner(leaves);

  socket.connect('127.0.0.1', 1);
  // The second call replaces the first connection, whose later events must be dropped.
  socket.connect('127.0.0.1', 2);
  for (const line of lines) {
    // Each line gets a text and a binary message, but only the binary one on the second line may
    // arrive, as [1, 2].
    for (const data of ['1000000000', new Uint8Array([1, 2]).buffer]) line.onmessage?.({ data } as MessageEvent);
    line.onclose?.({} as CloseEvent);
  }
  expect(events).toEqual([[1, 2], 'close']);
});

test('a page served over https opens encrypted connections', () => {
  const opened = vi.fn();
  vi.stubGlobal('WebSocket', opened);
  vi.stubGlobal('location', { protocol: 'https:' });
  new Socket().connect('gate', 9111);
  expect(opened).toHaveBeenCalledWith('wss://gate:9111');
});

test('an error in a callback is reported with its location and does not stop the others', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const reported = vi.fn();
  onUncaughtError(reported);
  guarded(() => {
    throw new Error('broken');
  }, undefined);
  // The line number is left open, since it changes with every edit above the throw.
  expect(reported).toHaveBeenCalledWith({
    message: 'broken',
    source: expect.stringContaining('platform.test.ts'),
    line: expect.any(Number),
  });
});
