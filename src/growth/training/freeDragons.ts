import { GameDataManager, type HeroVo } from '../../state';

/** Which dragons the player looks for; 0 stands for all, and `quality` for that is -1. */
export interface Wish {
  /** Attack, defence, speed, hit points. */
  type: number;
  configId: number;
  /** From D to EX. */
  quality: number;
  /** Female, male. */
  sex: number;
}

export const anyDragon = (): Wish => ({ type: 0, configId: 0, quality: -1, sex: 0 });

/** Dragons that can begin a training. */
export function freeDragons(): HeroVo[] {
  const { selfPlayerData: player } = GameDataManager.ins;
  return player.heroVoDic.values.filter(
    (hero) => !hero.isTraining && !hero.isMatingTimeLock() && !player.isUp(hero.heroId),
  );
}

/** Those that the player looks for, the best grades first. */
export function wishedDragons(dragons: readonly HeroVo[], { type, configId, quality, sex }: Wish): HeroVo[] {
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
