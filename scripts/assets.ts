import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';
import type { Plugin } from 'vite';

/** Output folder of the art recipes. Its structure matches the URLs that the client requests. */
export const artFolder = resolve(import.meta.dirname, '../.cache/art');
const projectFolder = resolve(import.meta.dirname, '..');

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.ts': 'text/javascript; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.json': 'application/json',
  '.atlas': 'application/json',
  '.sk': 'application/json',
  '.ani': 'application/json',
  '.part': 'application/json',
};

/** Returns the file for a resource URL: a table or schema of the project, or generated art. */
export function assetFile(address: string): string | undefined {
  const path = normalize(address.replace(/^\/+/, ''));
  const places = [join(artFolder, path)];
  if (path.startsWith(`res${sep}`)) places.unshift(join(projectFolder, path));
  return places.find((file) => {
    const inside = file.startsWith(artFolder + sep) || file.startsWith(join(projectFolder, 'res') + sep);
    return inside && existsSync(file) && statSync(file).isFile();
  });
}

/** The settings of the release, with the port of the gate started beside this page. */
function settings(): string {
  const set = JSON.parse(readFileSync(join(projectFolder, 'settings.json'), 'utf8'));
  if (process.env.GATE_PORT) set.gate = { host: '', port: Number(process.env.GATE_PORT) };
  return JSON.stringify(set);
}

function sendText(response: ServerResponse, text: string): void {
  response.setHeader('Content-Type', 'application/json');
  response.setHeader('Cache-Control', 'no-cache');
  response.end(text);
}

/** `Cache-Control` for tests: files don't change during a run, so browsers don't have to ask again. */
export const CACHED = 'max-age=3600';

/** Sends a file with an ETag, so that browsers download it again only after a change. */
function sendFile(request: IncomingMessage, response: ServerResponse, file: string, caching: string): void {
  const { size, mtimeMs } = statSync(file);
  const tag = `"${size}-${mtimeMs}"`;
  response.setHeader('Cache-Control', caching);
  response.setHeader('ETag', tag);
  if (request.headers['if-none-match'] === tag) {
    response.statusCode = 304;
    response.end();
    return;
  }
  response.setHeader('Content-Type', types[extname(file)] ?? 'text/plain; charset=utf-8');
  createReadStream(file).pipe(response);
}

const addressOf = ({ url = '' }: IncomingMessage): string => decodeURIComponent(url.split('?')[0] ?? '');

/** Handles requests for settings, tables, texts and generated art. All others are passed to `next`. */
function serveAssets(
  request: IncomingMessage,
  response: ServerResponse,
  next: () => void,
  caching: string,
  set = settings(),
): void {
  const address = addressOf(request);
  const file = assetFile(address);
  if (address === '/settings.json') sendText(response, set);
  // Only releases have file versions.
  else if (address === '/version.json') sendText(response, '{}');
  else if (file) sendFile(request, response, file, caching);
  else if (/^\/(res|unpack)\//.test(address)) response.writeHead(404).end();
  else next();
}

/** Serves the game's tables, texts and generated art during development and tests. */
export function gameAssets(caching = 'no-cache'): Plugin {
  return {
    name: 'game-assets',
    configureServer(server) {
      server.middlewares.use((request, response, next) => serveAssets(request, response, next, caching));
    },
  };
}

/** Serves built pages and their assets to tests. The gate's port is read once, when this function is called. */
export function serveBuilt(folder: string): Server {
  const set = settings();
  return createServer((request, response) => {
    const servePage = () => {
      const file = join(folder, addressOf(request).replace(/\/$/, '/index.html'));
      if (existsSync(file)) sendFile(request, response, file, CACHED);
      else response.writeHead(404).end();
    };
    serveAssets(request, response, servePage, CACHED, set);
  });
}
