import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Recipe } from './recipe.ts';

export const projectFolder = resolve(import.meta.dirname, '../..');

export const sha = (text: string) => createHash('sha1').update(text).digest('hex').slice(0, 16);

/** All recipe modules, by their path in the project. */
export const recipeModules = () =>
  readdirSync(join(projectFolder, 'art'), { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('recipes.ts'))
    .map((path) => `art/${path.replaceAll('\\', '/')}`)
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
    const names = [...text.matchAll(/^(?:import|export)\b[^'"]*?['"]([^'"\n]+)['"]/gm)].map((match) => match[1] ?? '');
    source = { text, imports: names.map((name) => (name.startsWith('.') ? localFile(file, name) : name)) };
    sources.set(file, source);
  }
  return source;
}

function localFile(from: string, name: string): string {
  const path = resolve(dirname(from), name);
  return [path, `${path}.ts`, join(path, 'index.ts')].find((file) => /\.\w+$/.test(file) && existsSync(file)) ?? path;
}

const packageVersion = (name: string) => {
  const folder = name.split('/', name.startsWith('@') ? 2 : 1).join('/');
  const file = join(projectFolder, 'node_modules', folder, 'package.json');
  return existsSync(file) ? `${folder} ${JSON.parse(readFileSync(file, 'utf8')).version}` : name;
};

/** Changes whenever one of these files, or anything that they import, does. */
export function hashOf(...modules: string[]): string {
  const seen = new Set<string>();
  const visit = (name: string) => {
    if (seen.has(name)) return;
    seen.add(name);
    if (name.startsWith(projectFolder) && existsSync(name)) sourceOf(name).imports.forEach(visit);
  };
  for (const module of modules) visit(join(projectFolder, module));
  const parts = [...seen].map((name) =>
    name.startsWith(projectFolder)
      ? `${relative(projectFolder, name)}\n${sources.get(name)?.text ?? 'missing'}`
      : packageVersion(name),
  );
  return sha(parts.sort().join('\n'));
}
