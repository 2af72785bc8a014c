/*
 * Joins five groups of dragons into one table; on a duplicate name the later group wins.
 */
import { FIRE } from './species/fire.ts';
import { LAND } from './species/land.ts';
import { SKY } from './species/sky.ts';
import { WATER } from './species/water.ts';
import { WIND } from './species/wind.ts';
import type { Kind } from './species.ts';

/** All dragons by name. */
export const KINDS: Record<string, Kind> = { ...FIRE, ...LAND, ...WIND, ...WATER, ...SKY };

export function kindOf(name: string): Kind {
  const kind = KINDS[name];
  // Stops at an unknown name, so callers need not handle undefined.
  if (!kind) throw new Error(`No dragon is called ${name}`);
  return kind;
}
