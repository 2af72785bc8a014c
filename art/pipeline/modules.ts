import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, extname, join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Recipe } from './recipe.ts';

export const projectFolder = resolve(import.meta.dirname, '../..');

export const sha = (text: string) => createHash('sha1').update(text).digest('hex').slice(0, 16);

/** A file of the project, or all files in a folder, recursively. */
export function filesIn(path: string): string[] {
  const place = join(projectFolder, path);
  if (statSync(place).isFile()) return [place];
  return readdirSync(place, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
}

/** All recipe modules, by their path in the project. */
export const recipeModules = () =>
  filesIn('art')
    .filter((path) => path.endsWith('recipes.ts'))
    .map((path) => relative(projectFolder, path).replaceAll('\\', '/'))
    .sort();

export async function recipesOf(module: string): Promise<Recipe[]> {
  const { default: recipes } = await import(pathToFileURL(join(projectFolder, module)).href);
  return recipes;
}

interface Source {
  text: string;
  /** Files of the project, and names of packages. */
  imports: string[];
}

const sources = new Map<string, Source>();

function sourceOf(file: string): Source {
  let source = sources.get(file);
  if (!source) {
    const text = readFileSync(file, 'utf8');
    const names = [...text.matchAll(/^(?:import|export)\b(?:[^'"=]*\bfrom)?\s*['"]([^'"\n]+)['"]/gm)].map(
      (match) => match[1] ?? '',
    );
    source = { text, imports: names.map((name) => (name.startsWith('.') ? localFile(file, name) : name)) };
    sources.set(file, source);
  }
  return source;
}

function localFile(from: string, name: string): string {
  const path = resolve(dirname(from), name);
  return extname(path) ? path : ([`${path}.ts`, join(path, 'index.ts')].find(existsSync) ?? path);
}

const packageVersion = (name: string) => {
  const folder = name.split('/', name.startsWith('@') ? 2 : 1).join('/');
  const file = join(projectFolder, 'node_modules', folder, 'package.json');
  return existsSync(file) ? `${folder} ${JSON.parse(readFileSync(file, 'utf8')).version}` : name;
};

/**
 * Files that a module reads besides its imports. It declares files and folders in a line "// @reads src res/config".
 */
const readBy = (text: string) =>
  (/^\/\/ @reads (.+)$/m.exec(text)?.[1]?.split(' ') ?? []).flatMap(filesIn).map((file) => readFileSync(file, 'utf8'));

/** The text without lines of comments, so that rewording them doesn't rebuild anything. */
export const codeOf = (text: string): string => text.replace(/^[ \t]*(?:\/\/.*|\/\*[\s\S]*?\*\/)[ \t]*\n/gm, '');

/** Changes whenever the code of one of these modules, or anything that they import or read, changes. */
export function hashOf(...modules: string[]): string {
  const seen = new Set<string>();
  const parts: string[] = [];
  const visit = (name: string) => {
    if (seen.has(name)) return;
    seen.add(name);
    if (!name.startsWith(projectFolder)) parts.push(packageVersion(name));
    else if (existsSync(name)) {
      const { text, imports } = sourceOf(name);
      parts.push(relative(projectFolder, name) + codeOf(text), ...readBy(text));
      imports.forEach(visit);
    }
  };
  for (const module of modules) visit(join(projectFolder, module));
  return sha(parts.sort().join('\n'));
}
