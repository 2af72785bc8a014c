import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Connect, Plugin } from 'vite';
import { root } from './run.ts';

/** Serves the settings with the port of a game server on the same machine. Only releases have file versions. */
export function localGate(port: number): Plugin {
  const settings = JSON.parse(readFileSync(join(root, 'settings.json'), 'utf8'));
  const files = { '/settings.json': { ...settings, gate: { host: '', port } }, '/version.json': {} };
  const serve = ({ middlewares }: { middlewares: Connect.Server }) => {
    for (const [address, content] of Object.entries(files))
      middlewares.use(address, (_, response) => response.end(JSON.stringify(content)));
  };
  return { name: 'local-gate', configureServer: serve, configurePreviewServer: serve };
}
