/*
 * Imports the table modules when it loads and gathers their exports into two lists: `files` holds
 * everything that has text, `tables` the subset that also has rows.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Table, TextFile } from './format.ts';

/** Every table that a file in these folders exports is written to `res/config`. */
const folders = ['dragons', 'items', 'quests', 'skills', 'social', 'texts', 'world'];
const sources = folders.flatMap((folder) =>
  readdirSync(join(import.meta.dirname, folder)).map((file) => join(folder, file)),
);

const modules = await Promise.all(
  ['constants.ts', 'modules.ts', ...sources].map(
    (file) => import(/* @vite-ignore */ pathToFileURL(join(import.meta.dirname, file)).href),
  ),
);

/**
 * The object and null checks must come before `in`, which throws on null and on primitives.
 */
const isFile = (value: unknown): value is TextFile => typeof value === 'object' && value !== null && 'text' in value;

export const files: readonly TextFile[] = modules.flatMap((module) => Object.values(module)).filter(isFile);
export const tables = files.filter((file): file is Table => 'rows' in file);
