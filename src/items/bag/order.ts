import type { EquipVo, PropVo } from '../../state';

interface Entry {
  isNew: boolean;
}

/** Moves new entries to the front. The order is otherwise kept. */
const newFirst = <T extends Entry>(entries: readonly T[]): T[] => [
  ...entries.filter(({ isNew }) => isNew),
  ...entries.filter(({ isNew }) => !isNew),
];

const qualityOf = (entry: PropVo | EquipVo): number =>
  ('getEquipConfig' in entry ? entry.getEquipConfig() : entry.getPropConfig())?.quality ?? 0;

/** New entries first, both groups sorted by quality. */
export const SortByQuality = <T extends PropVo | EquipVo>(entries: readonly T[]): T[] =>
  newFirst([...entries].sort((a, b) => qualityOf(b) - qualityOf(a)));

/** Whether there are enough fragments for a dragon. */
export const isComplete = (debris: PropVo): boolean =>
  debris.num >= (debris.getPropConfig()?.number2 ?? Number.POSITIVE_INFINITY);

export const DebrisSort = (entries: readonly PropVo[]): PropVo[] =>
  newFirst([...entries].sort((a, b) => Number(isComplete(b)) - Number(isComplete(a))));
