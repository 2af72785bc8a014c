/*
 * Builds the `pet_skill` table from the innate, study and elder designs. Innate and study skills
 * get 20 rows each, four ranks of five levels, linked by `nextId` within a rank and by
 * `rankNextId` between ranks. Elder skills use rank 0, which has two levels and no links. All rows
 * pass through `skillRow`, where effects are scaled before the columns and the description are
 * made, so both show the same numbers.
 */
import type { HeroSkillConfig } from '../../../src/tables/rows';
import { type Columns, table } from '../format.ts';
import { ACTIVE_SKILLS, BORN_SKILLS, type Named, PASSIVE_SKILLS } from '../names.ts';
import { BORN_DESIGNS, type Design, ELDER_DESIGNS } from './born.ts';
import { describe, effectColumn, scaled } from './effects.ts';
import { ELDER_FAMILY, STUDY_FAMILIES, type StudySkill, skillSid } from './sids.ts';
import { STUDY_DESIGNS } from './study.ts';

const RANKS = ['初阶', '中阶', '高阶', '奥义'];
const LEVELS = [1, 2, 3, 4, 5];
/** Chance of advancing from each rank. The first advance always succeeds. */
const ADVANCES = [10000, 6000, 3000, 0];

interface Place {
  readonly family: number;
  readonly rank: number;
  readonly level: number;
}

function skillRow({ family, rank, level }: Place, { name, icon }: Pick<Named, 'name' | 'icon'>, design: Design) {
  // Counts levels across ranks: rank 2, level 3 is step 7, and rank 4, level 5 is step 19. Rank 0
  // is treated like rank 1, so its two levels are steps 0 and 1.
  const step = Math.max(0, rank - 1) * LEVELS.length + level - 1;
  const effects = design.effects.map((effect) => scaled(effect, step));
  const isTop = level === LEVELS.length;
  // A skill changes rank only from level 5, and continues at level 1 of the next rank.
  const hasNextRank = isTop && rank > 0 && rank < RANKS.length;
  const column = (index: number) => (effects[index] ? effectColumn(effects[index]) : '0');
  // The experience for a level doubles with each rank: rank 2, level 3 needs 865 * 3 * 2 = 5190.
  return {
    sid: skillSid(family, rank, level),
    name,
    icon,
    skillDesc: describe(effects),
    lv: level,
    cd: design.cd,
    exp: isTop || rank === 0 ? 0 : 865 * level * 2 ** (rank - 1),
    nextId: isTop || rank === 0 ? 0 : skillSid(family, rank, level + 1),
    rankLv: Math.max(1, rank),
    rankSkillName: RANKS[Math.max(0, rank - 1)] ?? '',
    upRankprobability: hasNextRank ? (ADVANCES[rank - 1] ?? 0) : 0,
    rankNextId: hasNextRank ? skillSid(family, rank + 1, 1) : 0,
    skillEffect1: column(0),
    skillEffect2: column(1),
    skillEffect3: column(2),
    ...design.cast,
  } satisfies Columns<HeroSkillConfig>;
}

const allSteps = (family: number, name: Named, design: Design) =>
  RANKS.flatMap((_, rank) => LEVELS.map((level) => skillRow({ family, rank: rank + 1, level }, name, design)));

const studyNames: Record<StudySkill, Named> = { ...ACTIVE_SKILLS, ...PASSIVE_SKILLS };

function designOf(index: number): Design {
  const design = BORN_DESIGNS[index];
  // Stops the build if BORN_SKILLS has more names than there are designs.
  if (!design) throw new Error(`Species ${index + 1} has no skill`);
  return design;
}

export const petSkill = table<HeroSkillConfig>('pet_skill', [
  ...BORN_SKILLS.flatMap((name, index) => allSteps(1310101 + index, name, designOf(index))),
  ...(Object.keys(STUDY_FAMILIES) as StudySkill[]).flatMap((key) =>
    allSteps(STUDY_FAMILIES[key], studyNames[key], STUDY_DESIGNS[key]),
  ),
  ...ELDER_DESIGNS.flatMap(({ name, icon, design }, index) =>
    [1, 2].map((level) => skillRow({ family: ELDER_FAMILY + index + 1, rank: 0, level }, { name, icon }, design)),
  ),
]);
