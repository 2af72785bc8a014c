import { ClientComData, ConfigManager } from '../tables';

let isRead = false;

/** Parses the loaded tables on the first call. */
export function readTables(): ConfigManager {
  if (!isRead) {
    ConfigManager.ins.parseAll();
    ClientComData.parseConfig();
  }
  isRead = true;
  return ConfigManager.ins;
}
