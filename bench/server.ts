/*
 * Measures the longest time one player waits for an answer while a crowd from another process
 * keeps the server busy. Server and crowd are separate processes, so their work doesn't block the
 * event loop that takes the times. The probe enters only after the crowd's first line of output.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { enterGame } from '../server/testClient.ts';
import { loadSchemas } from '../server/wire.ts';
import { Protocol } from '../src/net/Protocol.ts';
import type { Times } from './measurements.ts';
import { startScript, startServerProcess } from './serverProcess.ts';

const PLAYERS = '1000';
const REQUESTS = 1000;
/** Maximum response time in milliseconds. */
const PATIENCE = 50;

/** Longest response time for one player while a thousand others play. */
export async function longestWait(): Promise<Times> {
  loadSchemas();
  const folder = mkdtempSync(join(tmpdir(), 'crowd-'));
  const [server, port] = await startServerProcess(folder);
  const [crowd] = await startScript('bench/crowd.ts', ['--port', String(port), '--count', PLAYERS]);
  const client = await enterGame(port, 'probe');
  let longest = 0;
  for (let made = 0; made < REQUESTS; made++) {
    const began = performance.now();
    // The setting alternates between 0 and 1, so a request differs from the one before. The pause
    // below lies outside the measured time.
    await client.ask(Protocol.REQ_SET_GAME_SETTING, { isRejectPk: made % 2 }, Protocol.RES_SET_GAME_SETTING);
    longest = Math.max(longest, performance.now() - began);
    await pause(10);
  }
  for (const child of [crowd, server]) child.kill('SIGKILL');
  rmSync(folder, { recursive: true });
  return { ours: longest, plain: PATIENCE };
}
