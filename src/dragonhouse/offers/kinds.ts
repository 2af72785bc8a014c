import { ConfigManager, type HeroTypeConfig } from '../../tables';

/** An entry of the filter by kind. */
export type Kind = Pick<HeroTypeConfig, 'sid' | 'name'>;

export const ALL_KINDS: Kind = { sid: 0, name: '全部种类' };

/** Entries of the filter for one class, or for all classes with 0. */
export const kindsOf = (professionType = 0): readonly Kind[] => [
  ALL_KINDS,
  ...ConfigManager.ins.heroTypeDic.values.filter(
    ({ professionTypeKey }) => professionType === 0 || professionTypeKey === professionType,
  ),
];

export const namesOf = (kinds: readonly Kind[]): string => kinds.map(({ name }) => name).join();
