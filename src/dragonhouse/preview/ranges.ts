import { HeroAttributeType } from '../../core/enums';
import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroPropertyConfig, HeroTypeConfig } from '../../tables/rows';

const { HP, ATT, DEFENSE, SPEED } = HeroAttributeType;

/** Inherited attributes in the order of the screen, with the fields of their grade and base value. */
export const ATTRIBUTES = [
  { code: HP, grade: 'hpQuality', base: 'baseHp' },
  { code: ATT, grade: 'atkQuality', base: 'baseAtk' },
  { code: DEFENSE, grade: 'defQuality', base: 'baseDef' },
  { code: SPEED, grade: 'spdQuality', base: 'baseSpd' },
] as const;

export type Attribute = (typeof ATTRIBUTES)[number];
export type Grades = Readonly<Record<Attribute['grade'], number>>;

const TOP_GRADE = 7;
/** Maximum difference between the grades of parent and offspring. */
const STEPS = 2;

export interface Range {
  now: number;
  fall: number;
  rise: number;
}

/** How far the offspring's value can lie below and above the parent's. */
export function rangeOf(kind: HeroTypeConfig | undefined, grades: Grades, { grade, base }: Attribute): Range {
  const rows = (kind?.quality ?? '').split(',');
  const valueAt = (step: number): number => {
    const row: HeroPropertyConfig | undefined = ConfigManager.ins.getHeroPropertyConfig(rows[step]);
    return row?.[base] ?? 0;
  };
  const own = grades[grade];
  const now = valueAt(own);
  return {
    now,
    fall: now - valueAt(Math.max(0, own - STEPS)),
    rise: valueAt(Math.min(TOP_GRADE, own + STEPS)) - now,
  };
}
