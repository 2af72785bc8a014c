import type { EquipVo, PropVo } from '../../state';

interface Entry {
  isNew: boolean;
}

/** What is new comes first; both parts keep their order. */
const newFirst = <T extends Entry>(entries: readonly T[]): T[] => [
  ...entries.filter(({ isNew }) => isNew),
  ...entries.filter(({ isNew }) => !isNew),
];

const qualityOf = (entry: PropVo | EquipVo): number =>
  ('getEquipConfig' in entry ? entry.getEquipConfig() : entry.getPropConfig())?.quality ?? 0;

/** The best first, and what is new before all others. */
export const SortByQuality = <T extends PropVo | EquipVo>(entries: readonly T[]): T[] =>
  newFirst([...entries].sort((a, b) => qualityOf(b) - qualityOf(a)));

/** Enough of them make a dragon. */
export const isComplete = (debris: PropVo): boolean =>
  debris.num >= (debris.getPropConfig()?.number2 ?? Number.POSITIVE_INFINITY);

export const DebrisSort = (entries: readonly PropVo[]): PropVo[] =>
  newFirst([...entries].sort((a, b) => Number(isComplete(b)) - Number(isComplete(a))));
