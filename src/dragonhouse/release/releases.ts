import { ClientComData } from '../../tables/ClientComData';

/** What the release asks of a dragon. */
export interface Leaving {
  readonly configId: number;
  readonly lv: number;
  readonly qualityInd: number;
  readonly mating: number;
  readonly matingLimit: number;
  getHeroTypeConfig(): { readonly professionTypeKey: number } | undefined;
}

/** What the player looks for; 0 for all. */
export interface Wanted {
  /** The class of the kind. */
  type: number;
  kind: number;
  /** 1 for those that can still breed, 2 for those that cannot. */
  breeding: number;
}

const CAN_BREED = 1;

function isWanted(dragon: Leaving, { type, kind, breeding }: Wanted): boolean {
  const canBreed = dragon.matingLimit > dragon.mating;
  return (
    (type === 0 || dragon.getHeroTypeConfig()?.professionTypeKey === type) &&
    (kind === 0 || dragon.configId === kind) &&
    (breeding === 0 || canBreed === (breeding === CAN_BREED))
  );
}

/** Puts those that are looked for before the others, and the best of both first. */
export function inOrder<T extends Leaving>(dragons: readonly T[], wanted: Wanted): T[] {
  const best = [...dragons].sort((a, b) => b.qualityInd - a.qualityInd);
  return [...best.filter((dragon) => isWanted(dragon, wanted)), ...best.filter((dragon) => !isWanted(dragon, wanted))];
}

/** The friendship that dragons leave behind, rounded down once for all of them. */
export function friendshipOf(dragons: readonly Pick<Leaving, 'lv' | 'qualityInd'>[]): number {
  const { petreleaseMoney, petreleaseByLv } = ClientComData;
  const worth = dragons.map(
    ({ lv, qualityInd }) => (petreleaseMoney[qualityInd] ?? 0) * ((lv * petreleaseByLv) / 10_000 + 1),
  );
  return Math.floor(worth.reduce((sum, one) => sum + one, 0));
}
