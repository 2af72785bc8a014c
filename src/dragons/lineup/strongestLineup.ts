import type { HeroVo } from '../../state';

/** Maximum number of dragons of this kind in a lineup. */
export const maxInLineup = (hero: HeroVo): number => hero.getHeroTypeConfig()?.restriction ?? 1;

export const countKind = (heroes: readonly HeroVo[], { configId }: HeroVo): number =>
  heroes.filter((other) => other.configId === configId).length;

/** The strongest dragons that can form a lineup of the given size. */
export function strongestLineup(all: readonly HeroVo[], places: number): HeroVo[] {
  const chosen: HeroVo[] = [];
  for (const hero of [...all].sort((a, b) => (b.attInfo?.force ?? 0) - (a.attInfo?.force ?? 0))) {
    if (chosen.length >= places) break;
    if (!hero.isTraining && countKind(chosen, hero) < maxInLineup(hero)) chosen.push(hero);
  }
  return chosen;
}
