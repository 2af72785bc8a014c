import { loader } from '../engine';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';

/** Paths of all tables. */
export const tableFiles = Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1));

/** Loads and parses all tables. */
export async function readTables(): Promise<void> {
  await new Promise<void>((done) => loader.load(tableFiles, { done }));
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
}
