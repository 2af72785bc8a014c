import { ConfigManager, type HeroTypeConfig } from '../../tables';

/** A kind to choose, or all of them. */
export type Kind = Pick<HeroTypeConfig, 'sid' | 'name'>;

export const ALL_KINDS: Kind = { sid: 0, name: '全部种类' };

/** What can be chosen among the kinds of a class; 0 for all classes. */
export const kindsOf = (professionType = 0): readonly Kind[] => [
  ALL_KINDS,
  ...ConfigManager.ins.heroTypeDic.values.filter(
    ({ professionTypeKey }) => professionType === 0 || professionTypeKey === professionType,
  ),
];

export const namesOf = (kinds: readonly Kind[]): string => kinds.map(({ name }) => name).join();
