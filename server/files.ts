import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';

/** Replaces a file so that a crash at any moment leaves either the old content or the new one. */
export function saveFile(path: string, text: string): void {
  mkdirSync(dirname(path), { recursive: true });
  const draft = `${path}.draft`;
  const file = openSync(draft, 'w');
  try {
    writeFileSync(file, text);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
  renameSync(draft, path);
  syncFolder(dirname(path));
}

/** The new name is on disk only when its folder is. Some systems cannot open a folder and need no such step. */
function syncFolder(path: string): void {
  if (process.platform === 'win32') return;
  const folder = openSync(path, 'r');
  fsyncSync(folder);
  closeSync(folder);
}

export function loadFile(path: string): string | undefined {
  return existsSync(path) ? readFileSync(path, 'utf8') : undefined;
}

/** JSON has no 64-bit integers: they are written as `{"$": "123"}`. */
export const toText = (value: unknown): string =>
  JSON.stringify(value, (_, item) => (typeof item === 'bigint' ? { $: String(item) } : item));

export const fromText = <T>(text: string): T =>
  JSON.parse(text, (_, item) => (typeof item?.$ === 'string' ? BigInt(item.$) : item)) as T;
