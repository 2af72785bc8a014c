import { existsSync, readFileSync } from 'node:fs';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';
import { tellTables } from './outside';

/** The tables as the client sees them, for the stand-in server, tools and tests, which run at the project's root. */
export function tablesFromDisk(): ConfigManager {
  tellTables({ takeText: (path) => (existsSync(path) ? readFileSync(path, 'utf8') : undefined) });
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
  return ConfigManager.ins;
}
