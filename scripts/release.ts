import { createHash } from 'node:crypto';
import { copyFileSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';
import { build, type Plugin } from 'vite';
import { artFolder } from '../art/pipeline/state.ts';
import { markedName, type Versions } from '../src/engine/fetching.ts';
import { root } from './run.ts';

/** A six-character hash of the file's content. */
const hashOf = (file: string): string =>
  BigInt(`0x${createHash('sha256').update(readFileSync(file)).digest('hex')}`)
    .toString(36)
    .slice(-6);

/** All files in a folder, with their URLs relative to the page. */
function resources(folder: string, base: string): [address: string, file: string][] {
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .map((file) => [relative(base, file).split(sep).join('/'), file]);
}

/** Writes the client and all its resources, with a content hash in each file name. Returns the number of resources. */
export async function release(folder: string, plugins: Plugin[] = []): Promise<number> {
  const target = resolve(root, folder);
  process.env.NODE_ENV = 'production';
  await build({ root, logLevel: 'warn', plugins, build: { outDir: target, emptyOutDir: true } });
  const versions: Record<string, Record<string, string>> = {};
  const all = [...resources(join(root, 'res'), root), ...resources(artFolder, artFolder)];
  for (const [address, file] of all) {
    const start = address.lastIndexOf('/') + 1;
    const [path, name, hash] = [address.slice(0, start), address.slice(start), hashOf(file)];
    versions[path] = { ...versions[path], [name]: hash };
    const place = join(target, path, markedName(name, hash));
    mkdirSync(dirname(place), { recursive: true });
    copyFileSync(file, place);
  }
  writeFileSync(join(target, 'version.json'), JSON.stringify(versions satisfies Versions));
  copyFileSync(join(root, 'settings.json'), join(target, 'settings.json'));
  return all.length;
}
