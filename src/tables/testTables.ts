import { loader } from '../engine';
import { ClientComData } from './ClientComData';
import { ConfigManager } from './ConfigManager';

/** Reads all tables of the game. */
export async function readTables(): Promise<void> {
  const files = Object.keys(import.meta.glob('/res/config/*.xml')).map((path) => path.slice(1));
  await new Promise<void>((done) => loader.load(files, { done }));
  ConfigManager.ins.parseAll();
  ClientComData.parseConfig();
}
