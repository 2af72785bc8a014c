import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroTypeConfig } from '../../tables/rows';

/** The dragons of a new player's first fight lie above; nobody can own them. */
const LAST = 110001000;

export enum Profession {
  ALL = 0,
  ATTACK = 1,
  DEFENCE = 2,
  SPEED = 3,
  HEALTH = 4,
}

const GROUPS = [Profession.ATTACK, Profession.DEFENCE, Profession.SPEED, Profession.HEALTH];

/** All kinds that can be collected, in groups of a profession. */
export const kindsOf = (profession: Profession): { profession: Profession; kinds: HeroTypeConfig[] }[] =>
  GROUPS.filter((group) => profession === Profession.ALL || group === profession).map((group) => ({
    profession: group,
    kinds: ConfigManager.ins
      .getHeroTypeConfigs()
      .values.filter(({ sid, professionTypeKey }) => sid <= LAST && professionTypeKey === group),
  }));

/** The number of kinds that brings the next award; behind the last one it stays. */
export const getNextAwardCount = (targets: readonly number[], claimed: number): number =>
  targets.find((target) => target > claimed) ?? targets.at(-1) ?? 0;
