import { consoleLog } from '../core/log';
import { isTable } from './reader';
import type { EquipConfig } from './rows/EquipConfig';
import type { GateSceneConfig } from './rows/GateSceneConfig';

/** What the tables need from the loader, from each other and from the floors above. */
export interface Outside {
  /** The text of a loaded file, which is given up with it. */
  takeText(path: string): string | undefined;
  playerLevel(): number;
  /** The highest gate that the player has reached. */
  highestGate(): number;
  /** The module that the player is in. */
  currentModule(): number;
  /** Tells the player why a module is closed. */
  showReason(reason: string): void;
  gate(sid: number): GateSceneConfig | undefined;
  equip(sid: string): EquipConfig | undefined;
}

/** Until the floors above answer, there are no texts and the player stands at the very start. */
export const outside: Outside = {
  takeText: () => undefined,
  playerLevel: () => 0,
  highestGate: () => 0,
  currentModule: () => 0,
  showReason: () => {},
  gate: () => undefined,
  equip: () => undefined,
};

/** Answers some of it. */
export function tellTables(answers: Partial<Outside>): void {
  Object.assign(outside, answers);
}

/** Takes over the text of a table; one that is missing or broken is logged and counts as empty. */
export function takeTable(file: string): string {
  const text = outside.takeText(`res/config/${file}`);
  if (text && isTable(text)) return text;
  consoleLog('table missing or broken', file, true);
  return '';
}
