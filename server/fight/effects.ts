import { ConfigManager } from '../../src/tables/ConfigManager';

/** One effect of a skill, as its column in the tables tells it. */
export interface Effect {
  /** A `SkillEffect`. */
  readonly type: number;
  /** An amount, or a percentage of an attribute. */
  readonly value: number;
  /** A part of some attribute. */
  readonly share: number;
  readonly rounds: number;
  readonly chance: number;
  /** A `SkillTarget` and how many of them. */
  readonly target: number;
  readonly count: number;
  /** Energy for the keeper. */
  readonly extra: number;
}

export interface Skill {
  readonly id: number;
  /** Rounds between two uses; 0 for a lasting gift. */
  readonly wait: number;
  /** What a keeper pays for it. */
  readonly energy: number;
  readonly effects: readonly Effect[];
}

const TEN_THOUSAND = 10000;

/** Reads a column such as "14,60,13500,0,10000,41"; shares and chances become fractions. */
function effectOf(column: string): Effect[] {
  if (column === '0') return [];
  const [type = 0, value = 0, share = 0, rounds = 0, chance = TEN_THOUSAND, target = 11, extra = 0] = column
    .split(',')
    .map(Number);
  return [
    {
      type,
      value,
      share: share / TEN_THOUSAND,
      rounds,
      chance: chance / TEN_THOUSAND,
      target: Math.floor(target / 10),
      count: target % 10,
      extra,
    },
  ];
}

interface Columns {
  readonly cd: number;
  readonly mp?: number;
  readonly skillEffect1: string;
  readonly skillEffect2: string;
  readonly skillEffect3: string;
}

const skillOf = (id: number, row: Columns): Skill => ({
  id,
  wait: row.cd,
  energy: row.mp ?? 0,
  effects: [row.skillEffect1, row.skillEffect2, row.skillEffect3].flatMap(effectOf),
});

/** Skills of dragons and monsters; ids without a row are passed over. */
export const dragonSkills = (ids: readonly number[]): Skill[] =>
  ids.flatMap((id) => {
    const row = ConfigManager.ins.getHeroSkillConfig(id);
    return row ? [skillOf(id, row)] : [];
  });

/** Talents of a keeper. */
export const talents = (ids: readonly number[]): Skill[] =>
  ids.flatMap((id) => {
    const row = ConfigManager.ins.getRoleSkillConfig(id);
    return row ? [skillOf(id, row)] : [];
  });
