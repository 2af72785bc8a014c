import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fromText, toText } from './json.ts';
import type { Account, Store } from './Store.ts';

/**
 * Imports the JSON files of earlier versions into a new database. The files are not changed, so an interrupted import
 * can be repeated.
 */
export function importJson(folder: string, store: Store): void {
  const accounts = read<[string, Account][]>(join(folder, 'accounts.json')) ?? [];
  for (const [name, account] of accounts) store.addAccount(name, account);
  const common = read<Record<string, object>>(join(folder, 'common.json')) ?? {};
  for (const [name, state] of Object.entries(common)) store.saveCommon(name, toText(state));
  const players = join(folder, 'players');
  const files = existsSync(players) ? readdirSync(players).filter((file) => file.endsWith('.json')) : [];
  for (const file of files) addPlayer(store, join(players, file));
  if (files.length > 0) console.log(`${files.length} players were copied from ${players} into the database.`);
}

function read<T>(file: string): T | undefined {
  if (!existsSync(file)) return undefined;
  try {
    return fromText(readFileSync(file, 'utf8'));
  } catch (cause) {
    throw new Error(`${file} is damaged. Repair or remove it, and start again.`, { cause });
  }
}

/** A damaged file becomes a damaged row, which is reported and skipped like any other. */
function addPlayer(store: Store, file: string): void {
  const state = readFileSync(file, 'utf8');
  const [, userId = 0] = state.match(/"userId":\{"\$":"(\d+)"\}/) ?? [];
  const [, serverId = 0] = state.match(/"serverId":(\d+)/) ?? [];
  store.addPlayer(BigInt(userId), Number(serverId), state, BigInt(basename(file, '.json')));
}
