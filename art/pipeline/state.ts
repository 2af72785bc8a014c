import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { projectFolder } from './modules.ts';

const cacheFolder = join(projectFolder, '.cache');
export const artFolder = join(cacheFolder, 'art');
const stateFile = join(cacheFolder, 'art.json');
const lockFile = join(cacheFolder, 'art.lock');

/** Result of one recipe. */
export interface Made {
  /** Hash of its plan. */
  plan: string;
  /** Size of each file in bytes. */
  files: Record<string, number>;
  frames?: readonly string[];
}

export interface ModuleState {
  /** Hash of the module when all its recipes were last made. Undefined if any is missing. */
  hash?: string;
  /** By the recipe's first file. */
  recipes: Record<string, Made>;
}

export type State = Record<string, ModuleState>;

export function readState(): State {
  try {
    return JSON.parse(readFileSync(stateFile, 'utf8'));
  } catch {
    return {};
  }
}

export const writeState = (state: State) => writeFileSync(stateFile, JSON.stringify(state));

export const isComplete = (made: Made[]) =>
  made.every(({ files }) => Object.keys(files).every((address) => existsSync(join(artFolder, address))));

export function writeArt(address: string, data: Uint8Array | string): void {
  const file = join(artFolder, address);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

export const removeArt = (address: string) => rmSync(join(artFolder, address), { force: true });

const isRunning = (pid: number) => {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
};

/** Runs `work` with a lock, so that only one build runs at a time. */
export async function alone<T>(work: () => Promise<T>): Promise<T> {
  mkdirSync(cacheFolder, { recursive: true });
  for (let told = false; ; told = true) {
    try {
      writeFileSync(lockFile, String(process.pid), { flag: 'wx' });
      break;
    } catch {
      if (!existsSync(lockFile)) continue;
      const holder = Number(readFileSync(lockFile, 'utf8'));
      if (holder && !isRunning(holder)) rmSync(lockFile, { force: true });
      else {
        if (!told) console.log('Waiting for another art build…');
        await wait(200);
      }
    }
  }
  try {
    return await work();
  } finally {
    rmSync(lockFile, { force: true });
  }
}
