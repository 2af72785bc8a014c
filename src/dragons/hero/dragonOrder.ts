import type { HeroVo } from '../../state';

const FIRST_KIND = 110000000;

/** Sorts new dragons first, then by quality. */
function weightOf(hero: HeroVo): number {
  hero.calQualityData();
  return (hero.isNew ? 20_000 : 0) + 1000 * hero.qualityInd + hero.configId - FIRST_KIND;
}

function byWeight(heroes: readonly HeroVo[]): HeroVo[] {
  const weights = new Map(heroes.map((hero) => [hero, weightOf(hero)]));
  return [...heroes].sort((a, b) => (weights.get(b) ?? 0) - (weights.get(a) ?? 0));
}

const forceOf = ({ attInfo }: HeroVo): number => attInfo?.force ?? 0;

/** Dragons of the lineup by power, then all others. */
export function standardOrder(all: readonly HeroVo[], lineup: readonly HeroVo[]): HeroVo[] {
  const lineupIds = new Set(lineup.map(({ heroId }) => heroId));
  const others = all.filter(({ heroId }) => !lineupIds.has(heroId));
  return [...lineup].sort((a, b) => forceOf(b) - forceOf(a)).concat(byWeight(others));
}

/** Filters of the list; 0 for all. */
export interface Filter {
  /** 1 male, 2 female. */
  gender: number;
  /** The main attribute of the kind. */
  profession: number;
  species: number;
}

export function filtered(all: readonly HeroVo[], { gender, profession, species }: Filter): HeroVo[] {
  const fits = (hero: HeroVo) =>
    (!gender || hero.gender === 2 - gender) &&
    (!profession || hero.getHeroTypeConfig()?.professionTypeKey === profession) &&
    (!species || hero.configId === species);
  return byWeight(all.filter(fits));
}
