import type { HeroVo } from '../../state';

/** How many dragons of its kind may stand in the lineup together. */
export const mostOf = (hero: HeroVo): number => hero.getHeroTypeConfig()?.restriction ?? 1;

export const countKind = (heroes: readonly HeroVo[], { configId }: HeroVo): number =>
  heroes.filter((other) => other.configId === configId).length;

/** The strongest dragons that can stand together, as many as there are places. */
export function strongest(all: readonly HeroVo[], places: number): HeroVo[] {
  const chosen: HeroVo[] = [];
  for (const hero of all.toSorted((a, b) => (b.attInfo?.force ?? 0) - (a.attInfo?.force ?? 0))) {
    if (chosen.length >= places) break;
    if (!hero.isTraining && countKind(chosen, hero) < mostOf(hero)) chosen.push(hero);
  }
  return chosen;
}
