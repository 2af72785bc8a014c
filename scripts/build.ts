import { createHash } from 'node:crypto';
import { copyFileSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, extname, join, relative, sep } from 'node:path';
import { build } from 'vite';
import { artFolder } from './assets.ts';
import { root, tool } from './run.ts';

/** `npm run build`: a static release in `dist/` that runs under any folder of any web server. */
const target = join(root, 'dist');

function* files(folder: string): Generator<string> {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* files(path);
    else yield path;
  }
}

const address = (folder: string, file: string): string => relative(folder, file).split(sep).join('/');

/** Copies a resource under a name that changes with its content; answers that name. */
function copy(plain: string, file: string): string {
  const hash = createHash('sha256').update(readFileSync(file)).digest('hex').slice(0, 8);
  const ending = extname(plain);
  const name = `${plain.slice(0, plain.length - ending.length)}.${hash}${ending}`;
  const place = join(target, name);
  mkdirSync(dirname(place), { recursive: true });
  copyFileSync(file, place);
  return name;
}

const art = await tool('tsx/dist/cli.mjs', ['art/build.ts']);
if (!art.ok) process.exit(1);
await build({ logLevel: 'warn' });

const versions: Record<string, string> = {};
for (const file of files(join(root, 'res'))) versions[address(root, file)] = copy(address(root, file), file);
for (const file of files(artFolder)) versions[address(artFolder, file)] = copy(address(artFolder, file), file);
writeFileSync(join(target, 'version.json'), JSON.stringify(versions));
copyFileSync(join(root, 'settings.json'), join(target, 'settings.json'));
console.log(`the release stands in dist/: ${Object.keys(versions).length} resources`);
