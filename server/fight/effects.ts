import { ConfigManager } from '../../src/tables/ConfigManager';

/** An effect of a skill, parsed from its table column. */
export interface Effect {
  /** A `SkillEffect`. */
  readonly type: number;
  /** An amount, or a percentage of an attribute. */
  readonly value: number;
  /** Share of another attribute, as a fraction. */
  readonly share: number;
  readonly rounds: number;
  readonly chance: number;
  /** A `SkillTarget`, and the number of targets. */
  readonly target: number;
  readonly count: number;
  /** Energy gained by the player. */
  readonly extra: number;
}

export interface Skill {
  readonly id: number;
  /** Cooldown in rounds; 0 for a passive skill. */
  readonly cooldown: number;
  /** Energy cost for the player. */
  readonly energy: number;
  readonly effects: readonly Effect[];
}

const TEN_THOUSAND = 10000;

/** Parses a column such as "14,60,13500,0,10000,41". Shares and chances are converted to fractions. */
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
  cooldown: row.cd,
  energy: row.mp ?? 0,
  effects: [row.skillEffect1, row.skillEffect2, row.skillEffect3].flatMap(effectOf),
});

/** Ids without a row are skipped. */
const skillsOf = (ids: readonly number[], rowOf: (id: number) => Columns | undefined): Skill[] =>
  ids.flatMap((id) => {
    const row = rowOf(id);
    return row ? [skillOf(id, row)] : [];
  });

/** Skills of dragons and monsters. */
export const dragonSkills = (ids: readonly number[]): Skill[] => skillsOf(ids, ConfigManager.ins.getHeroSkillConfig);

/** Talents of a player. */
export const talents = (ids: readonly number[]): Skill[] =>
  skillsOf(ids, (id) => ConfigManager.ins.getRoleSkillConfig(id));
