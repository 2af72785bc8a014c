/*
 * Starts the game server with the options of the command line, prints its address and keeps it
 * running until a signal stops it.
 */
import { parseArgs } from 'node:util';
import { startServer } from './startServer.ts';

/** Runs only the server. Usage, from the project's root folder: `npx tsx server/main.ts --port 9111`. */
const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '9111' },
    folder: { type: 'string', default: 'server/data' },
    host: { type: 'string', default: '127.0.0.1' },
    'game-master': { type: 'boolean', default: false },
    'no-residents': { type: 'boolean', default: false },
  },
});
const { port, folder, host, 'game-master': hasGameMaster, 'no-residents': isQuiet } = values;
const server = await startServer({ port: Number(port), folder, host, hasGameMaster, hasResidents: !isQuiet });
console.log(`The game server listens at ws://${host}:${server.port}`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  // Exits only after the server has stopped. The handler works once, so a second signal of the
  // same kind ends the process without waiting.
  process.once(signal, async () => {
    await server.stop();
    process.exit(0);
  });
}
