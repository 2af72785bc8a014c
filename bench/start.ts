/*
 * Measures how the game starts in two browsers, one after the other, and pairs each value with its
 * limit. Both runs share one house and go through `visit`: it gets a function that opens the page
 * and one that measures at the stages of the visit, and the results come back by stage name. What
 * cannot be measured yields a reason in place of numbers.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright';
import { browserFlags, ensureBrowser, findProgram } from '../scripts/browser.ts';
import { type House, openHouse, visit } from './house.ts';
import type { Times } from './measurements.ts';
import { largestBelow, tellsMemory } from './processes.ts';
import { longestWork } from './trace.ts';

/** A measured value and its limit, or the reason why it was not measured. */
export interface Row {
  name: string;
  times: Times | string;
}

/** 1.6 Mbit/s, a phone with weak reception. */
const LINE = { offline: false, latency: 100, downloadThroughput: 200_000, uploadThroughput: 100_000 };
const AT_LOGIN = 12_000;
/**
 * Passes on the ids of the processes that are not renderers along with the root, since the GPU
 * process, for example, can be larger than the page's.
 */
async function pageMemory(browser: Browser): Promise<number> {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  const root = processInfo.find(({ type }) => type === 'browser')?.id ?? 0;
  return largestBelow(
    root,
    processInfo.flatMap(({ type, id }) => (type === 'renderer' ? [] : id)),
  );
}

async function inChromium(house: House): Promise<Row[]> {
  const browser = await chromium.launch({ executablePath: ensureBrowser(), args: browserFlags });
  try {
    const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
    const session = await page.context().newCDPSession(page);
    // Must precede `goto`, or the page would start loading at full speed. The throughput is in
    // bytes: 200,000 a second are 1.6 Mbit.
    await session.send('Network.emulateNetworkConditions', LINE);
    let longest = 0;
    const seen = await visit(
      house,
      () => page.goto(house.address(AT_LOGIN), { waitUntil: 'commit' }),
      async ({ place, at }) => {
        // Tracing runs from `rest` to `end`, while the tabs are opened, so work done during
        // loading does not count as the longest.
        if (place === 'rest') await browser.startTracing(page, { categories: ['toplevel'] });
        if (place === 'end') longest = longestWork(await browser.stopTracing());
        return { at, memory: tellsMemory ? await pageMemory(browser) : undefined };
      },
    );
    // Both times are milliseconds since the page was opened: a start at 14,000 and the main screen
    // at 20,500 give 6.5.
    const way = ((seen.main?.at ?? 0) - (seen.start?.at ?? 0)) / 1000;
    const memory = seen.rest?.memory;
    return [
      {
        name: 'seconds from “start” to the main screen, at 1.6 Mbit/s, after 12 at the login',
        times: { ours: way, plain: 10 },
      },
      { name: 'the longest work in one go when a tab opens', times: { ours: longest, plain: 50 } },
      { name: 'MB of the page at the main screen', times: memory ? { ours: memory, plain: 150 } : 'needs Linux' },
    ];
  } finally {
    await browser.close();
  }
}

/** Starts a virtual display, and returns its name. */
function startScreen(): Promise<[ChildProcess, string]> {
  // Xvfb picks a free display itself and writes its number to descriptor 3, the fourth entry of
  // `stdio`: “99” and a newline become `:99`.
  const screen = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '750x1334x24'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  return new Promise((done, fail) => {
    screen.once('error', fail);
    screen.stdio[3]?.once('data', (name) => done([screen, `:${String(name).trim()}`]));
  });
}

/** WebKit renders in software here, so the page's process also holds what would be graphics memory. */
async function inWebKit(house: House): Promise<Row> {
  const name = 'MB of the page at the main screen in WebKit, graphics included';
  const missing = ['surf', 'Xvfb'].filter((tool) => !findProgram(tool));
  // If both tools exist but memory cannot be told, the joined list is empty and the reason falls
  // back to `surf`.
  if (missing.length > 0 || !tellsMemory) return { name, times: `needs Linux with ${missing.join(' and ') || 'surf'}` };
  const home = mkdtempSync(join(tmpdir(), 'surf-'));
  const [screen, display] = await startScreen();
  // Set when `visit` calls `open`; until then the measuring callback and the cleanup find
  // `undefined`.
  let surf: ChildProcess | undefined;
  try {
    const open = () => {
      const env = { ...process.env, HOME: home, DISPLAY: display };
      surf = spawn('surf', ['-F', '-t', house.address(0)], { env, stdio: 'ignore' });
    };
    const seen = await visit(house, open, () => largestBelow(surf?.pid ?? 0));
    return { name, times: { ours: seen.rest ?? 0, plain: 600 } };
  } finally {
    surf?.kill();
    screen.kill();
    rmSync(home, { recursive: true, force: true });
  }
}

/** Entering the game from the login, in two browsers. */
export async function wayIn(): Promise<Row[]> {
  const house = await openHouse();
  try {
    return [...(await inChromium(house)), await inWebKit(house)];
  } finally {
    await house.close();
  }
}
