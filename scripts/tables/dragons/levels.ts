import type { HeroLevelConfig, RoleLevelConfig } from '../../../src/tables/rows';
import { roundSignificant, table } from '../format.ts';
import { experiencePerHour } from '../world/income.ts';

const TOP_LEVEL = 60;
const levels = Array.from({ length: TOP_LEVEL }, (_, index) => index + 1);

/** Hours of idle fighting per level: from minutes up to about a day. */
const hours = (level: number): number => 0.06 + 0.011 * (level - 1) ** 1.9;

const experience = (level: number): number => hours(level) * experiencePerHour(level);

/** Player levels. `gold` is the amount received for one exchange of gems. */
export const heroLevel = table<RoleLevelConfig>(
  'hero_level',
  levels.map((level) => ({
    sid: level,
    exp: level < TOP_LEVEL ? roundSignificant(Math.max(100, experience(level))) : 0,
    gold: level === 1 ? 10000 : (10 + level) * 1000,
  })),
);

/** Dragons in the lineup gain experience from the same fights and keep up with the player. Food speeds them up. */
export const petLevel = table<HeroLevelConfig>(
  'pet_level',
  levels.map((level) => ({
    sid: level,
    exp: level < TOP_LEVEL ? roundSignificant(Math.max(100, 0.8 * experience(level))) : 0,
  })),
);
