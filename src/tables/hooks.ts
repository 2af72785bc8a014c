import { consoleLog } from '../core/log';
import { isTable } from './reader';
import type { EquipConfig } from './rows/EquipConfig';
import type { GateSceneConfig } from './rows/GateSceneConfig';

/** Functions that the tables call and upper layers provide. */
export interface TableHooks {
  /** Returns the text of a loaded file and removes it from the cache. */
  takeText(path: string): string | undefined;
  playerLevel(): number;
  /** The highest gate the player has reached. */
  highestGate(): number;
  /** The id of the open module. */
  currentModule(): number;
  /** Shows the player why a module is locked. */
  showReason(reason: string): void;
  gate(sid: number): GateSceneConfig | undefined;
  equip(sid: string): EquipConfig | undefined;
}

/** Defaults: no files, and a player at level 0. */
export const hooks: TableHooks = {
  takeText: () => undefined,
  playerLevel: () => 0,
  highestGate: () => 0,
  currentModule: () => 0,
  showReason: () => {},
  gate: () => undefined,
  equip: () => undefined,
};

/** Overrides some of the hooks. */
export function provideTableHooks(answers: Partial<TableHooks>): void {
  Object.assign(hooks, answers);
}

/** Takes the text of a table from the cache. A missing or invalid table is logged and counts as empty. */
export function takeTable(file: string): string {
  const text = hooks.takeText(`res/config/${file}`);
  if (text && isTable(text)) return text;
  consoleLog('table missing or broken', file, true);
  return '';
}
