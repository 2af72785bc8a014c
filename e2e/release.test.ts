/*
 * Builds a release into a temporary folder, serves it with Vite's preview server and weighs what
 * the browser asks for up to the login. Requests are collected in order and cut off where
 * preloading begins. The files before that point are read from the folder and compressed, so the
 * sizes don't depend on how the server sends them.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium, type Request } from 'playwright';
import { preview } from 'vite';
import { afterAll, expect, test } from 'vitest';
import { browserFlags, ensureBrowser } from '../scripts/browser.ts';
import { release } from '../scripts/release.ts';

const KB = 1024;
const folder = mkdtempSync(join(tmpdir(), 'release-'));
await release(folder);
/**
 * Port 0 lets the system pick a free port, so the address is read from `resolvedUrls` later.
 */
const server = await preview({ build: { outDir: folder }, preview: { port: 0 }, logLevel: 'error' });
const browser = await chromium.launch({ executablePath: ensureBrowser(), args: browserFlags });

afterAll(async () => {
  await browser.close();
  await server.close();
  rmSync(folder, { recursive: true });
});

test('a release loads the login with at most 300 KB of scripts and 2 MB in total, and no missing files', async () => {
  const page = await browser.newPage();
  const asked: Request[] = [];
  const missing: string[] = [];
  page.on('request', (request) => asked.push(request));
  page.on('response', (response) => response.ok() || missing.push(new URL(response.url()).pathname));
  // After the login window has loaded, the page preloads the rest of the game, beginning with the list of scenes.
  const next = page.waitForRequest(/scenes\.\w+\.json$/);
  await Promise.all([page.waitForEvent('websocket'), page.goto(server.resolvedUrls?.local[0] ?? '')]);
  // Playwright hands the same request object to the listener and to the wait, so its index marks
  // the cut.
  const behind = asked.indexOf(await next);
  const files = asked
    .slice(0, behind)
    .map((request) => new URL(request.url()).pathname.replace(/\/$/, '/index.html'))
    .map((path) => [path, gzipSync(readFileSync(join(folder, path))).length] as const);
  const sum = (ending: string) => files.reduce((all, [name, size]) => all + (name.endsWith(ending) ? size : 0), 0);
  expect(missing).toEqual([]);
  // The lower limit keeps an almost empty list of files from passing.
  expect(sum('.js')).toBeGreaterThan(100 * KB);
  expect(sum('.js')).toBeLessThan(300 * KB);
  expect(sum('')).toBeLessThan(2000 * KB);
});
