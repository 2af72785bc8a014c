import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright';
import { root } from './run.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];

function runnable(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The first program on PATH with one of these names. */
export const findProgram = (...names: string[]): string | undefined =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(runnable);

/** Finds the browser for tests: the environment variable `CHROMIUM`, then PATH, then the driver's own download. */
export function findBrowser(): string | undefined {
  const set = process.env.CHROMIUM;
  if (set) return set;
  const kept = chromium.executablePath();
  return findProgram(...names) ?? (kept && existsSync(kept) ? kept : undefined);
}

/** Returns the browser. If there is none, installs Chromium. */
export function ensureBrowser(): string {
  const found = findBrowser();
  if (found) return found;
  console.log('installing chromium …');
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) installOnDebian();
  else
    spawnSync(process.execPath, [join(root, 'node_modules/playwright/cli.js'), 'install', 'chromium'], {
      stdio: 'inherit',
    });
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error('No Chromium found: install Chromium or Chrome, or set CHROMIUM to its path.');
}

/** Installs a Chinese font too, which servers don't have. */
function installOnDebian(): void {
  // On machines that have just started, another program often holds the locks. Only `install` can wait by itself.
  const update = 'apt-get update 2>&1 | grep -q "Could not get lock"';
  execFileSync('sh', ['-c', `export LC_ALL=C; for try in $(seq 60); do ${update} || break; sleep 5; done`]);
  execFileSync('apt-get', ['install', '-y', '-o', 'DPkg::Lock::Timeout=300', 'chromium', 'fonts-noto-cjk'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

/** Flags for a headless browser. */
export const browserFlags = [
  '--disable-quic',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--autoplay-policy=no-user-gesture-required',
];
