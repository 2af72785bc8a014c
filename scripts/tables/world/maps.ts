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
}

/** How many gates each land has so far; the lands beyond the canyon are drawn but not yet open. */
const GATES = [10, 10, 10, 10, 10, 10, 2, 0, 0, 0, 0, 0, 0];

const LAST = GATES.reduce((sum, count) => sum + count, 0);

/** The first gates suit newcomers, the last the highest level. */
const levelOf = (order: number): number => Math.max(1, Math.round(60 * ((order - 1) / (LAST - 1)) ** 1.08));

export const ALL_GATES: readonly Gate[] = MAPS.flatMap((map, index) => {
  const before = GATES.slice(0, index).reduce((sum, count) => sum + count, 0);
  return Array.from({ length: GATES[index] ?? 0 }, (_, at) => {
    const order = before + at + 1;
    return {
      sid: 10000 + order,
      map: map.sid,
      place: at + 1,
      order,
      name: `${map.name}${at + 1}`,
      level: levelOf(order),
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
