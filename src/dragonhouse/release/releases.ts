import { ClientComData } from '../../tables/ClientComData';

/** Fields of a dragon that the release needs. */
export interface ReleasableDragon {
  readonly configId: number;
  readonly lv: number;
  readonly qualityInd: number;
  readonly mating: number;
  readonly matingLimit: number;
  getHeroTypeConfig(): { readonly professionTypeKey: number } | undefined;
}

/** Filters of the release screen; 0 for all. */
export interface ReleaseFilter {
  /** Class of the kind. */
  type: number;
  kind: number;
  /** 1 for dragons that can still breed, 2 for those that cannot. */
  breeding: number;
}

const CAN_BREED = 1;

function matchesFilter(dragon: ReleasableDragon, { type, kind, breeding }: ReleaseFilter): boolean {
  const canBreed = dragon.matingLimit > dragon.mating;
  return (
    (type === 0 || dragon.getHeroTypeConfig()?.professionTypeKey === type) &&
    (kind === 0 || dragon.configId === kind) &&
    (breeding === 0 || canBreed === (breeding === CAN_BREED))
  );
}

/** Dragons that match the filter come before the others. Both groups are sorted by quality. */
export function sortByFilter<T extends ReleasableDragon>(dragons: readonly T[], filter: ReleaseFilter): T[] {
  const best = [...dragons].sort((a, b) => b.qualityInd - a.qualityInd);
  return [
    ...best.filter((dragon) => matchesFilter(dragon, filter)),
    ...best.filter((dragon) => !matchesFilter(dragon, filter)),
  ];
}

/** Friendship coins for the released dragons. Only the sum is rounded down. */
export function friendshipOf(dragons: readonly Pick<ReleasableDragon, 'lv' | 'qualityInd'>[]): number {
  const { petreleaseMoney, petreleaseByLv } = ClientComData;
  const worth = dragons.map(
    ({ lv, qualityInd }) => (petreleaseMoney[qualityInd] ?? 0) * ((lv * petreleaseByLv) / 10_000 + 1),
  );
  return Math.floor(worth.reduce((sum, one) => sum + one, 0));
}
