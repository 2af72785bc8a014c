/*
 * Starts a playable game on this machine: brings the art up to date, starts the game server, then
 * serves the page through Vite and opens it in a browser. The order matters, because `localGate`
 * must tell the page which port the game server really got. Both servers run in this process until
 * a signal closes them.
 */
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { type RunningServer, startServer } from '../server/startServer.ts';
import { drawArt } from './run.ts';
import { localGate } from './settings.ts';

/** Default ports of the gate and the page. */
const GATE_PORT = 9111;
const PAGE_PORT = 5173;

/** With `--game-master`, chat messages such as "#add 999 100" give items to the player. */
const { values } = parseArgs({ options: { 'game-master': { type: 'boolean', default: false } } });
const hasGameMaster = values['game-master'];

function open(address: string): void {
  const desktop = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!desktop || process.env.CI) return;
  // The empty string stands for the window title that `start` expects as its first quoted
  // argument.
  const [command, ...args] = { darwin: ['open'], win32: ['cmd', '/c', 'start', ''] }[process.platform as string] ?? [
    'xdg-open',
  ];
  const child = spawn(command ?? '', [...args, address], { stdio: 'ignore', detached: true });
  // Without a listener, a missing `xdg-open` would raise an unhandled error event and end both
  // servers.
  child.on('error', () => {});
  child.unref();
}

/** Starts the game server on the first free port. Each port has its own player data. */
async function startGame(port: number): Promise<RunningServer> {
  try {
    const folder = port === GATE_PORT ? 'server/data' : `server/data-${port}`;
    return await startServer({ port, folder, hasGameMaster });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    // If 9111 is in use, this tries 9112 with the folder `server/data-9112`, and so on.
    return startGame(port + 1);
  }
}

await drawArt();

const game = await startGame(GATE_PORT);
const page = await createServer({
  plugins: [localGate(game.port)],
  server: { port: PAGE_PORT },
  clearScreen: false,
  logLevel: 'warn',
});
await page.listen();

const address = page.resolvedUrls?.local[0] ?? '';
console.log(`\n  The game is at ${address}\n  Ctrl-C ends it.\n`);
open(address);

async function end(): Promise<void> {
  // With `allSettled`, the process also exits if one of the two fails to close.
  await Promise.allSettled([page.close(), game.stop()]);
  process.exit(0);
}
process.once('SIGINT', end);
process.once('SIGTERM', end);
