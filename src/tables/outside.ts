import type { EquipConfig } from './rows/EquipConfig';
import type { GateSceneConfig } from './rows/GateSceneConfig';

/** What rules in the rows ask for that stands in other tables or on the floors above. */
export interface Outside {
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

/** Until the floors above have answered, a player stands at the very start. */
export const outside: Outside = {
  playerLevel: () => 0,
  highestGate: () => 0,
  currentModule: () => 0,
  showReason: () => {},
  gate: () => undefined,
  equip: () => undefined,
};

/** Answers some of what the rows ask. */
export function tellTables(answers: Partial<Outside>): void {
  Object.assign(outside, answers);
}
