// Builds all pictures, figures, effects and sounds that are missing or whose recipe has changed:
//   npx tsx art/build.ts [part of an asset path or of a module's path]
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { doJobs } from './pipeline/crew.ts';
import { hashOf, recipeModules, recipesOf } from './pipeline/modules.ts';
import {
  alone,
  artFolder,
  isComplete,
  type ModuleState,
  readState,
  removeArt,
  type State,
  writeArt,
  writeState,
} from './pipeline/state.ts';
import type { Job } from './pipeline/worker.ts';

const filter = process.argv[2] ?? '';
const faults: string[] = [];

const modules = recipeModules().map((path) => ({ path, hash: hashOf(path) }));
type Module = (typeof modules)[number];

const isCurrent = (state: State, { path, hash }: Module) => {
  const known = state[path];
  return known?.hash === hash && isComplete(Object.values(known.recipes));
};

const filesIn = (state: State) =>
  Object.values(state).flatMap(({ recipes }) => Object.values(recipes).flatMap(({ files }) => Object.keys(files)));

/** Creates a job for each recipe of the module, and removes entries of deleted recipes from its state. */
async function jobsOf({ path, hash }: Module, known: ModuleState, tools: string): Promise<Job[]> {
  const names = (await recipesOf(path)).map(({ files }) => files[0] ?? '');
  for (const name of Object.keys(known.recipes)) if (!names.includes(name)) delete known.recipes[name];
  return names.map((name, index) => {
    const made = known.recipes[name];
    return { module: path, index, name, hash, tools, known: made && isComplete([made]) ? made.plan : undefined };
  });
}

/** Updates the module's state and returns its jobs. */
async function prepare(module: Module, state: State, tools: string): Promise<Job[]> {
  const known: ModuleState = { recipes: { ...state[module.path]?.recipes } };
  state[module.path] = known;
  try {
    const jobs = await jobsOf(module, known, tools);
    const chosen = jobs.filter(({ name }) => name.includes(filter) || module.path.includes(filter));
    if (chosen.length === jobs.length) known.hash = module.hash;
    return chosen;
  } catch (error) {
    faults.push(`${module.path}: ${error instanceof Error ? error.stack : error}`);
    return [];
  }
}

/** Shows the progress, on a single line if the terminal supports it. */
function progress(total: number) {
  let done = 0;
  return (name: string) => {
    done++;
    if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${done}/${total} ${name}${done === total ? '\n' : ''}`);
    else if (Math.floor((done / total) * 5) > Math.floor(((done - 1) / total) * 5))
      console.log(`Art: ${done}/${total}`);
  };
}

async function build(): Promise<void> {
  const state = readState();
  const oldFiles = filesIn(state);
  for (const path of Object.keys(state)) if (!modules.some((module) => module.path === path)) delete state[path];
  const tools = hashOf('art/pipeline/pictures.ts');
  const stale = modules.filter((module) => !isCurrent(state, module));
  const jobs = (await Promise.all(stale.map((module) => prepare(module, state, tools)))).flat();
  const tick = progress(jobs.length);
  await doJobs(jobs, (job, outcome) => {
    tick(job.name);
    const module = state[job.module];
    if (!module) return;
    if ('error' in outcome) {
      faults.push(`${job.name} (${job.module}): ${outcome.error}`);
      module.hash = undefined;
    } else if (outcome.made) module.recipes[job.name] = outcome.made;
  });
  faults.push(...madeTwice(state));
  for (const [name, kind] of Object.entries(lists))
    writeArt(name, JSON.stringify(addresses(state, kind, name === 'scenes.json')));
  writeState(state);
  const files = new Set(filesIn(state));
  for (const address of oldFiles) if (!files.has(address)) removeArt(address);
}

/** Files made by more than one recipe. Which of them is kept would change from build to build. */
function madeTwice(state: State): string[] {
  const makers = new Map<string, string>();
  return Object.entries(state).flatMap(([module, { recipes }]) =>
    Object.values(recipes).flatMap(({ files }) =>
      Object.keys(files).flatMap((address) => {
        const other = makers.get(address);
        makers.set(address, module);
        return other === undefined ? [] : `${address} is made twice: by ${other} and ${module}`;
      }),
    ),
  );
}

/**
 * Preload lists. The game starts once the first list has loaded. Scenes with their atlases follow, then pictures of
 * items and dragons.
 */
const lists = {
  'unpack.json': /^unpack\//,
  'scenes.json': /^(unpack|res\/atlas)\//,
  'icons.json': /^res\/outside\/icons\/(props|equip|egg|features|heroSkills|skills)\//,
};

const addresses = (state: State, kind: RegExp, ofScenes: boolean) =>
  Object.entries(state)
    .filter(([module]) => module.startsWith('art/scenes/') === ofScenes)
    .flatMap(([, { recipes }]) => Object.keys(recipes))
    .filter((address) => kind.test(address))
    .sort();

const state = readState();
const isDone =
  Object.keys(state).length === modules.length &&
  modules.every((module) => isCurrent(state, module)) &&
  Object.keys(lists).every((name) => existsSync(join(artFolder, name)));
if (!isDone) await alone(build);
for (const fault of faults) console.error(`\n${fault}`);
process.exitCode = faults.length ? 1 : 0;
