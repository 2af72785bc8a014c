import { existsSync, readFileSync } from 'node:fs';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';
import { provideTableHooks } from './hooks';

/**
 * Reads the tables from disk exactly as the client does. For the test server, tools and tests, which run in the
 * project's root folder.
 */
export function tablesFromDisk(): ConfigManager {
  provideTableHooks({ takeText: (path) => (existsSync(path) ? readFileSync(path, 'utf8') : undefined) });
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  return ConfigManager.ins;
}
