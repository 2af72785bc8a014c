import { ACTIVE_SKILLS, PASSIVE_SKILLS } from '../names.ts';

/**
 * A skill id consists of the family, the rank digit (1 to 4) and the level digit (1 to 5). Families that start with
 * 13101 are innate skills; 13111 and 13121 are active and passive skills that any dragon can learn.
 */
export const skillSid = (family: number, rank: number, level: number): number => family * 100 + rank * 10 + level;

/** First family of the adult dragons in the opening fight. Their rows have rank digit 0. */
export const ELDER_FAMILY = 1310000;

/** Row id of a species' innate skill at level 1. */
export function bornSkill(kindSid: number): number {
  const number = kindSid % 1000;
  return kindSid > 110001000 ? skillSid(ELDER_FAMILY + number, 0, 1) : skillSid(1310100 + number, 1, 1);
}

const families = (first: number, keys: readonly string[]): Record<string, number> =>
  Object.fromEntries(keys.map((key, index) => [key, first + index + 1]));

export type StudySkill = keyof typeof ACTIVE_SKILLS | keyof typeof PASSIVE_SKILLS;

export const STUDY_FAMILIES = {
  ...families(1311100, Object.keys(ACTIVE_SKILLS)),
  ...families(1312100, Object.keys(PASSIVE_SKILLS)),
} as Record<StudySkill, number>;
