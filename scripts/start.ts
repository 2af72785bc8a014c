import { spawn } from 'node:child_process';
import { createServer } from 'vite';
import { startServer } from '../server/main.ts';
import { tool } from './run.ts';

/** The gate's usual port, and that of the page. */
const GATE_PORT = 9111;
const PAGE_PORT = 5173;

function open(address: string): void {
  const desktop = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!desktop || process.env.CI) return;
  const [command, ...args] = { darwin: ['open'], win32: ['cmd', '/c', 'start', ''] }[process.platform as string] ?? [
    'xdg-open',
  ];
  const child = spawn(command ?? '', [...args, address], { stdio: 'ignore', detached: true });
  child.on('error', () => {});
  child.unref();
}

const art = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
if (!art.ok) process.exit(1);

const game = await startServer({ port: GATE_PORT, folder: 'server/data' });
process.env.GATE_PORT = String(game.port);
const page = await createServer({ server: { port: PAGE_PORT }, clearScreen: false, logLevel: 'warn' });
await page.listen();

const address = page.resolvedUrls?.local[0] ?? '';
console.log(`\n  The game is at ${address}\n  Ctrl-C ends it.\n`);
open(address);

async function end(): Promise<void> {
  await Promise.allSettled([page.close(), game.stop()]);
  process.exit(0);
}
process.once('SIGINT', end);
process.once('SIGTERM', end);
