import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { startServer } from './startServer.ts';

export { type RunningServer, type ServerOptions, startServer } from './startServer.ts';

/** Runs only the server. Usage, from the project's root folder: `npx tsx server/main.ts --port 9111`. */
async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '9111' },
      folder: { type: 'string', default: 'server/data' },
      host: { type: 'string' },
      'game-master': { type: 'boolean', default: false },
    },
  });
  const { port, folder, host } = values;
  const server = await startServer({
    port: Number(port),
    folder,
    hasGameMaster: values['game-master'],
    ...(host && { host }),
  });
  console.log(`The game server listens at ws://${host ?? '127.0.0.1'}:${server.port}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, async () => {
      await server.stop();
      process.exit(0);
    });
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await main();
