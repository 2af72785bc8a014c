import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroTypeConfig } from '../../tables/rows';

export enum Profession {
  ALL = 0,
  ATTACK = 1,
  DEFENCE = 2,
  SPEED = 3,
  HEALTH = 4,
}

const GROUPS = [Profession.ATTACK, Profession.DEFENCE, Profession.SPEED, Profession.HEALTH];

/** All collectible kinds, grouped by profession. */
export const kindsOf = (profession: Profession): { profession: Profession; kinds: HeroTypeConfig[] }[] =>
  GROUPS.filter((group) => profession === Profession.ALL || group === profession).map((group) => ({
    profession: group,
    kinds: ConfigManager.ins
      .getHeroTypeConfigs()
      .values.filter(({ isCollectible, professionTypeKey }) => isCollectible && professionTypeKey === group),
  }));

/** The number of kinds for the next award. After the last award it stays the same. */
export const getNextAwardCount = (targets: readonly number[], claimed: number): number =>
  targets.find((target) => target > claimed) ?? targets.at(-1) ?? 0;
