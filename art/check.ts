// Lists all pictures, figures, effects and sounds that code or tables refer to but no recipe makes: npx tsx
// art/check.ts
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { artOfTables } from '../scripts/tables/artOfTables.ts';
import { projectFolder, recipeModules, recipesOf } from './pipeline/modules.ts';

export interface Request {
  /** As in the code. "*" replaces parts that are only known at run time. */
  path: string;
  /** File and line. */
  from: string;
}

const literal = /(['"`])((?:(?!\1)[^\n])*?[^./]\.(?:png|jpg|atlas|sk|ani|part|mp3|ogg))\1/g;
const comment = /\/\*.*?\*\/|(?:^|\s)\/\/.*$|^\s*\/?\*.*$/g;

/** Asset paths in string literals. Placeholders in templates become "*". */
export function requestsIn(code: string, file: string): Request[] {
  return code.split('\n').flatMap((line, i) =>
    [...line.replace(comment, '').matchAll(literal)].map(([, , path = '']) => ({
      path: path.replace(/\$\{[^}]*\}/g, '*').replace(/^res\/atlas\/(?=.*\.png$)/, ''),
      from: `${file}:${i + 1}`,
    })),
  );
}

const codeFiles = () =>
  readdirSync(join(projectFolder, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.ts') && !/test/i.test(path))
    .map((path) => `src/${path}`);

/** Paths of all assets, including the pictures inside atlases. */
async function made(): Promise<Set<string>> {
  const recipes = (await Promise.all(recipeModules().map(recipesOf))).flat();
  return new Set(recipes.flatMap(({ files, frames = [] }) => [...files, ...frames]));
}

/** A name without a folder is combined with one at run time, so any folder matches. */
const pattern = (path: string) => {
  const parts = (path.includes('/') ? path : `*/${path}`).split('*');
  return new RegExp(`^${parts.map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&')).join('.*')}$`);
};

/** Paths without an asset. A path with "*" needs at least one match. */
export async function missingArt(): Promise<Request[]> {
  const names = await made();
  const isMade = (path: string) => names.has(path) || [...names].some((name) => pattern(path).test(name));
  const inCode = codeFiles().flatMap((file) => requestsIn(readFileSync(join(projectFolder, file), 'utf8'), file));
  const inTables = artOfTables.map((path): Request => ({ path, from: 'the tables' }));
  const requests = [...inCode, ...inTables];
  return requests.filter(({ path }) => !isMade(path));
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const missing = await missingArt();
  for (const path of new Set(missing.map((request) => request.path))) {
    const askers = missing.filter((request) => request.path === path).map(({ from }) => from);
    console.error(`${path} has no recipe; asked for by ${askers.join(', ')}`);
  }
  process.exitCode = missing.length ? 1 : 0;
}
