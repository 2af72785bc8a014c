import { GameDataManager, type HeroVo } from '../../state';

/** Filters of the list; 0 for all, except `quality`, where -1 stands for all. */
export interface DragonFilter {
  /** Attack, defence, speed, hit points. */
  type: number;
  configId: number;
  /** From D to EX. */
  quality: number;
  /** Female, male. */
  sex: number;
}

export const emptyFilter = (): DragonFilter => ({ type: 0, configId: 0, quality: -1, sex: 0 });

/** Dragons that can start a training. */
export function freeDragons(): HeroVo[] {
  const { selfPlayerData: player } = GameDataManager.ins;
  return player.heroVoDic.values.filter(
    (hero) => !hero.isTraining && !hero.isMatingTimeLock() && !player.isUp(hero.heroId),
  );
}

/** Dragons that pass the filters, best quality first. */
export function filterDragons(dragons: readonly HeroVo[], { type, configId, quality, sex }: DragonFilter): HeroVo[] {
  for (const hero of dragons) hero.calQualityData();
  return dragons
    .filter(
      (hero) =>
        (!type || hero.getHeroTypeConfig()?.professionTypeKey === type) &&
        (!configId || hero.configId === configId) &&
        (quality < 0 || hero.qualityInd === quality) &&
        (!sex || hero.gender === sex - 1),
    )
    .sort((a, b) => b.qualityInd - a.qualityInd);
}
