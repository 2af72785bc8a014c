import { ClientComData, ConfigManager } from '../tables';

let isRead = false;

/** Reads the loaded tables, once. */
export function readTables(): ConfigManager {
  if (!isRead) {
    ConfigManager.ins.parseAll();
    ClientComData.parseConfig();
  }
  isRead = true;
  return ConfigManager.ins;
}
