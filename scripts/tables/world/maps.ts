import type { MapConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { MAPS } from '../names.ts';

export interface Gate {
  readonly sid: number;
  readonly map: number;
  /** From 1 within its map. */
  readonly place: number;
  /** From 1 over all maps. */
  readonly order: number;
  readonly name: string;
  /** The keeper's level that suits it. */
  readonly level: number;
  /** How far equipment and aptitudes must have come beyond what is usual at that level: 0 nowhere, 1 at the last gate. */
  readonly mastery: number;
}

/** Gates of a land. */
const GATES = 10;
const LAST = GATES * MAPS.length;
/** Here keepers have reached the highest level. From then on they grow by what they own. */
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
