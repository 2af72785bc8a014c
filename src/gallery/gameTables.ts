import { ClientComData, ConfigManager } from '../tables';

/** All tables of the game. */
export const tableFiles = Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1));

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
