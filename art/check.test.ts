import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { expect, test } from 'vitest';
import { artOfTables } from '../scripts/tables/artOfTables.ts';
import { filesIn, projectFolder, recipeModules, recipesOf } from './pipeline/modules.ts';

interface Request {
  /** As in the code. "*" replaces parts that are only known at run time. */
  path: string;
  /** File and line. */
  from: string;
}

const literal = /(['"`])((?:(?!\1)[^\n])*?[^./]\.(?:png|jpg|atlas|sk|ani|part|mp3|ogg))\1/g;
const comment = /\/\*.*?\*\/|(?:^|\s)\/\/.*$|^\s*\/?\*.*$/g;

/** Asset paths in string literals. Placeholders in templates become "*". */
function requestsIn(code: string, file: string): Request[] {
  return code.split('\n').flatMap((line, i) =>
    [...line.replace(comment, '').matchAll(literal)].map(([, , path = '']) => ({
      path: path.replace(/\$\{[^}]*\}/g, '*').replace(/^res\/atlas\/(?=.*\.png$)/, ''),
      from: `${file}:${i + 1}`,
    })),
  );
}

/** A name without a folder is combined with one at run time, so any folder matches. */
const pattern = (path: string) => {
  const parts = (path.includes('/') ? path : `*/${path}`).split('*');
  return new RegExp(`^${parts.map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&')).join('.*')}$`);
};

test('finds the paths in texts of the code, with open parts, but not those in remarks', () => {
  const code = [
    `skin: 'comp/a.png', source: \`res/ani/\${name}.ani\`,`,
    '/** Such as "comp/b.png". */',
    "load('res/atlas/comp/c.png'); // 'comp/d.png'",
  ].join('\n');
  expect(requestsIn(code, 'x.ts')).toEqual([
    { path: 'comp/a.png', from: 'x.ts:1' },
    { path: 'res/ani/*.ani', from: 'x.ts:1' },
    { path: 'comp/c.png', from: 'x.ts:3' },
  ]);
});

test('everything that code and tables ask for has a recipe', async () => {
  const recipes = (await Promise.all(recipeModules().map(recipesOf))).flat();
  const names = new Set(recipes.flatMap(({ files, frames = [] }) => [...files, ...frames]));
  // A path with "*" needs at least one match.
  const isMade = (path: string) => names.has(path) || [...names].some((name) => pattern(path).test(name));
  const inCode = filesIn('src')
    .filter((file) => file.endsWith('.ts') && !/test/i.test(relative(projectFolder, file)))
    .flatMap((file) => requestsIn(readFileSync(file, 'utf8'), relative(projectFolder, file)));
  const inTables = artOfTables.map((path): Request => ({ path, from: 'the tables' }));
  expect([...inCode, ...inTables].filter(({ path }) => !isMade(path))).toEqual([]);
});
