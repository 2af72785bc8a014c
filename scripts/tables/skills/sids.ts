import { ACTIVE_SKILLS, PASSIVE_SKILLS } from '../names.ts';

/**
 * The id of a dragon's skill is its family followed by the rank digit (1 to 4) and the level digit (1 to 5).
 * 13101 are born skills, 13111 and 13121 the active and passive ones that any dragon can learn.
 */
export const skillSid = (family: number, rank: number, level: number): number => family * 100 + rank * 10 + level;

/** The families of the elders of the opening fight, whose rows have the rank digit 0. */
export const ELDER_FAMILY = 1310000;

/** The first row of a kind's born skill. */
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
