/*
 * Compares the game's own table parser with `JSON.parse` on the same rows, all held in memory.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { Dictionary } from '../src/engine/platform/dictionary';
import { ConfigManager } from '../src/tables/ConfigManager';
import { provideTableHooks } from '../src/tables/hooks';
import { fastest, type Times } from './measurements.ts';

/** Parsing all tables at the end of the preload, against parsing the same rows from JSON. */
export function readingAllTables(): Times {
  const texts = new Map(
    readdirSync('res/config').map((file) => [`res/config/${file}`, readFileSync(`res/config/${file}`, 'utf8')]),
  );
  // Must come before the first parse. Serving texts from the map keeps disk access out of the
  // timing.
  provideTableHooks({ takeText: (path) => texts.get(path) });
  const tables = new ConfigManager();
  tables.parsePreLoadConfigs();
  // Empty tables and other fields are left out; serializing happens here, so that only parsing is
  // timed.
  const json = Object.values(tables)
    .filter((table) => table instanceof Dictionary && table.length > 0)
    .map((table) => JSON.stringify(table.values));
  return fastest(
    () => new ConfigManager().parsePreLoadConfigs(),
    () => {
      for (const rows of json) JSON.parse(rows);
    },
    12,
  );
}
