/*
 * Checks that the protocol's schemas, generated types and message names fit together, and how
 * connecting copes with schemas that don't load. The loader is replaced by one that reads the real
 * files and can be told to fail through `disk`; sockets are fakes and time is simulated, so the
 * test decides when a load ends.
 */
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { declareMessages, typesFile } from '../../scripts/proto/types';
import { messageNames } from './messages';
import { provideNotices } from './notices';
import { Protocol } from './Protocol';
import { TestSocket } from './testSocket';
import { WebSocketManager } from './WebSocketManager';

/**
 * `vi.mock` is moved above the imports, so its factory can only use variables that are hoisted
 * too.
 */
const disk = vi.hoisted(() => ({ isBroken: false, loads: 0 }));

vi.mock('../engine/loader', () => ({
  loader: {
    load: (_files: unknown, { done }: { done: () => void }) => {
      disk.loads++;
      setTimeout(done, 5);
    },
    // `done` is called even when broken, so only the missing text reveals the failure.
    cached: (url: string) => (disk.isBroken ? undefined : readFileSync(url, 'utf8')),
    drop: () => {},
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', TestSocket);
  TestSocket.opened = [];
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('schemas that fail to load count as a lost connection; later attempts load them once and open one socket', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const connectionLost = vi.fn();
  provideNotices({ connectionLost });
  disk.isBroken = true;
  WebSocketManager.ins.connect('gate', 1);
  await vi.advanceTimersByTimeAsync(5);
  expect([TestSocket.opened.length, connectionLost.mock.calls.length]).toEqual([0, 1]);

  disk.isBroken = false;
  WebSocketManager.ins.connect('gate', 1);
  WebSocketManager.ins.connect('game', 2);
  await vi.advanceTimersByTimeAsync(5);
  // Both calls share one load, and the later address wins. With the failed load before, that makes
  // 2.
  expect([TestSocket.opened.map(({ url }) => url), disk.loads]).toEqual([['ws://game:2'], 2]);
});

test('the generated types match the schemas', () => {
  expect(readFileSync(typesFile, 'utf8'), 'run scripts/proto/types.ts').toBe(declareMessages());
});

test('every message id has a message, except those of the removed breeding hall', () => {
  const ids = Object.fromEntries(Object.entries(Protocol)) as Record<string, number>;
  const without = Object.values(ids).filter((id) => !(id in messageNames));
  expect(without).toEqual([105113, 105114, 105115, 105116, 105117, 105118, 105213, 105214, 105215, 105216, 105217]);
});
