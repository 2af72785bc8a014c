import type { MapConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { MAPS } from '../names.ts';

export interface Gate {
  readonly sid: number;
  readonly map: number;
  /** Number within its chapter, starting at 1. */
  readonly place: number;
  /** Number over all chapters, starting at 1. */
  readonly order: number;
  readonly name: string;
  /** Recommended player level. */
  readonly level: number;
  /** How much better equipment and aptitudes must be than usual at that level, from 0 (as usual) to 1 (last gate). */
  readonly mastery: number;
}

/** Gates per chapter. */
const GATES = 10;
const LAST = GATES * MAPS.length;
/** The gate from which players are at the highest level. Later gates require better equipment instead. */
const TOP = 62;

const levelOf = (order: number): number =>
  Math.min(60, Math.max(1, Math.round(60 * ((order - 1) / (TOP - 1)) ** 1.08)));

export const ALL_GATES: readonly Gate[] = MAPS.flatMap((map, index) => {
  return Array.from({ length: GATES }, (_, at) => {
    const order = index * GATES + at + 1;
    return {
      sid: 10000 + order,
      map: map.sid,
      place: at + 1,
      order,
      name: `${map.name}${at + 1}`,
      level: levelOf(order),
      mastery: Math.max(0, (order - TOP) / (LAST - TOP)),
    };
  });
});

export const map = table<MapConfig>(
  'map',
  MAPS.map(({ sid, name, music }, index) => ({
    sid,
    name,
    map_sound: music,
    nextId: MAPS[index + 1]?.sid ?? 0,
    sceneId: ALL_GATES.find((gate) => gate.map === sid)?.sid ?? 0,
  })),
);
