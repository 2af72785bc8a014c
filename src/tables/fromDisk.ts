import { existsSync, readFileSync } from 'node:fs';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';
import { provideTableHooks } from './hooks';

/** The tables as the client sees them, for the stand-in server, tools and tests, which run at the project's root. */
export function tablesFromDisk(): ConfigManager {
  provideTableHooks({ takeText: (path) => (existsSync(path) ? readFileSync(path, 'utf8') : undefined) });
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  return ConfigManager.ins;
}
