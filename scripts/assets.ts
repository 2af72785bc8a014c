import { createReadStream, existsSync, statSync } from 'node:fs';
import { extname, join, normalize, resolve, sep } from 'node:path';
import type { Plugin } from 'vite';

/** The folder that the art recipes write into; it mirrors the addresses that the client asks for. */
export const artFolder = resolve(import.meta.dirname, '../.cache/art');
const projectFolder = resolve(import.meta.dirname, '..');

const types: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.wav': 'audio/wav',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.json': 'application/json',
  '.atlas': 'application/json',
  '.sk': 'application/json',
  '.ani': 'application/json',
  '.part': 'application/json',
  '.xml': 'text/plain; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.proto': 'text/plain; charset=utf-8',
};

/** The file behind an address under "res/" or "unpack/", or one of the two lists at the top. */
export function assetFile(address: string): string | undefined {
  const path = normalize(address.replace(/^\/+/, ''));
  if (path.startsWith('..') || !/^(res|unpack)[\\/]|^(unpack|version)\.json$/.test(path)) return undefined;
  for (const folder of [projectFolder, artFolder]) {
    const file = join(folder, path);
    if (file.startsWith(folder + sep) && existsSync(file) && statSync(file).isFile()) return file;
  }
  return undefined;
}

/** Serves the game's tables, texts and generated art to the page while developing and testing. */
export function gameAssets(): Plugin {
  return {
    name: 'game-assets',
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const address = decodeURIComponent((request.url ?? '').split('?')[0] ?? '');
        const file = assetFile(address);
        if (file) {
          response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
          response.setHeader('Cache-Control', 'no-cache');
          createReadStream(file).pipe(response);
        } else if (/^\/(res|unpack)\//.test(address)) {
          response.statusCode = 404;
          response.end();
        } else next();
      });
    },
  };
}
