import type { HeroLevelConfig, RoleLevelConfig } from '../../../src/tables/rows';
import { table, tidy } from '../format.ts';
import { experiencePerHour } from '../world/income.ts';

export const TOP_LEVEL = 60;
const levels = Array.from({ length: TOP_LEVEL }, (_, index) => index + 1);

/** Hours of idle fighting that a level takes: minutes at first, a day near the top. */
const hours = (level: number): number => 0.06 + 0.011 * (level - 1) ** 1.9;

const experience = (level: number): number => hours(level) * experiencePerHour(level);

/** The keeper's levels; `gold` is what one exchange of gems brings. */
export const heroLevel = table<RoleLevelConfig>(
  'hero_level',
  levels.map((level) => ({
    sid: level,
    exp: level < TOP_LEVEL ? tidy(Math.max(100, experience(level))) : 0,
    gold: level === 1 ? 10000 : (10 + level) * 1000,
  })),
);

/** Dragons in the lineup learn from the same fights and keep up with the keeper; food takes them further. */
export const petLevel = table<HeroLevelConfig>(
  'pet_level',
  levels.map((level) => ({ sid: level, exp: level < TOP_LEVEL ? tidy(Math.max(100, 0.8 * experience(level))) : 0 })),
);
