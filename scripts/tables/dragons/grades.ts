import type { HeroEvoConfig, HeroQualityConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';

/** Aptitude grades 0 to 7. */
export const GRADES = ['d', 'c', 'b', 'a', 's', 'ss', 'sss', 'ex'] as const;

const LOCK_PRICES = [100, 100, 120, 140, 160, 180, 200, 220];
const RELEASE_GOLD = [50, 150, 385, 1110, 5000, 35000, 350000, 7000000];

/** A dragon's quality depends on the sum of its four aptitude grades, 0 to 28. */
export const qualityOf = (gradeSum: number): number => 10001 + gradeSum;

function qualityRow(gradeSum: number) {
  const grade = Math.ceil(gradeSum / 4);
  const shade = ['+', '-', '', ''][gradeSum % 4];
  return {
    sid: qualityOf(gradeSum),
    name: `${GRADES[grade]}${grade ? shade : ''}`,
    property: grade,
    qualityType: grade,
    lockSkillPrice: LOCK_PRICES[grade],
    propertyNum: gradeSum,
    releaseMoney: RELEASE_GOLD[grade],
  };
}

export const petQuality = table<HeroQualityConfig>(
  'pet_quality',
  Array.from({ length: 29 }, (_, gradeSum) => qualityRow(gradeSum)),
);

/** Evolution at levels 0 to 5 for each grade. It consumes awakening fruits. */
export const petEvo = table<HeroEvoConfig>(
  'pet_evo',
  GRADES.flatMap((_, quality) =>
    Array.from({ length: 6 }, (_, level) => ({
      sid: quality * 6 + level + 1,
      level,
      quality,
      num: (level + 1) * (quality + 1),
      goldRatio: 5000 * (quality + 1),
      reqQuality: quality,
      item: 409991003,
    })),
  ),
);
