/*
 * Builds the dragons and talents that a regular player could have at a given level, for simulated
 * fights. `typicalTeam` picks a lineup, and `dragon` fills in grades, growth, equipment and skills
 * for each species before the server's fight code computes the attributes. The tables are read
 * through the shared `ConfigManager.ins`, so they must be loaded before the first call. Nothing is
 * drawn at random here.
 */
import { type Combatant, dragonAttributes, dragonCombatant, talents } from '../../../server/fight';
import type { EquipInfo, PetInfo } from '../../../src/net/messages';
import { ConfigManager } from '../../../src/tables/ConfigManager';

/** Progress of a typical regular player who does not spend money. */
export interface Progress {
  readonly level: number;
  /** Development of the dragons relative to the typical value 1. */
  readonly care: number;
}

/**
 * Levels at which the five slots open: three dragons fight at level 3, five from level 20.
 */
const SLOT_LEVELS = [1, 1, 3, 6, 20];

/** Species in the lineup, by the level from which they are used. */
const TEAMS: readonly (readonly [from: number, species: readonly number[]])[] = [
  [1, [1, 10, 4, 9, 2]],
  [15, [2, 10, 4, 5, 11]],
  [22, [15, 5, 14, 19, 22]],
  [42, [3, 19, 25, 28, 26]],
];

/**
 * Linear, with `from` at level 1 and `to` at level 60. Levels outside this range are not clamped.
 */
const along = (level: number, from: number, to: number): number => from + ((to - from) * (level - 1)) / 59;

function equipment(level: number, care: number): EquipInfo[] {
  if (level < 3) return [];
  // At level 60 with care 1, 4.6 is rounded down to set 4. Set 5 needs a care of about 1.09, and
  // it also raises the limit of `addLv` from 10 to 20.
  const set = Math.min(5, Math.floor(along(level, 0, 4.6) * care));
  const addLv = Math.min(set === 5 ? 20 : 10, Math.floor(along(level, 0, 8.5) * care));
  const places = level < 8 ? [1] : [1, 2, 3, 4];
  return places.map((place) => {
    // Set 4 at place 2 gives 414100421.
    const configId = (4141000 + set) * 100 + place * 10 + 1;
    const [type = 14, value = 0] = (ConfigManager.ins.getEquipConfig(configId)?.baseProperty ?? '')
      .split(',')
      .map(Number);
    return {
      equipId: BigInt(configId),
      configId,
      binding: 0,
      lock: 0,
      addLv,
      AddValue: 0,
      att: { type, value },
      attList: [],
    };
  });
}

/** The innate skill and the learned ones, at the level expected from regular use. */
function skills(kind: { skillKey: number; recommendSkill: string }, level: number) {
  const step = Math.min(15, Math.floor(level / 4));
  // Five steps move the id by 10, single steps by 1: level 28 gives step 7, so the id grows by 10
  // + 2 = 12.
  const grown = (first: number) => first + Math.floor(step / 5) * 10 + (step % 5);
  const learnt = kind.recommendSkill
    .split(',')
    .map(Number)
    .slice(0, Math.floor(level / 12));
  return [kind.skillKey, ...learnt].map((skillId) => ({ skillId: grown(skillId), exp: 0, type: 1, upCount: 0 }));
}

function dragon(species: number, place: number, { level, care }: Progress): PetInfo {
  const configId = 110000000 + species;
  const kind = ConfigManager.ins.getHeroTypeConfig(configId);
  if (!kind) throw new Error(`No kind ${configId}`);
  // With care 1, the grade rises from 1 at level 1 to 5 at level 60. The limit 7 is the last index
  // in `quality`.
  const grade = Math.min(7, Math.round(along(level, 1, 4.5) * care));
  const property = ConfigManager.ins.getHeroPropertyConfig(kind.quality.split(',')[grade]);
  const grown = (most = 0) => Math.round(most * 0.88);
  // Care below 1 also lowers the dragon's level, but care above 1 doesn't raise it beyond 95 % of
  // the player's.
  const pet = {
    petId: BigInt(1000 + place),
    configId,
    lv: Math.max(1, Math.round(level * Math.min(1, care) * 0.95)),
    atkQuality: grade,
    defQuality: grade,
    hpQuality: grade,
    spdQuality: grade,
    atkGrow: grown(property?.atkMax),
    defGrow: grown(property?.defMax),
    hpGrow: grown(property?.hpMax),
    spdGrow: grown(property?.spdMax),
    featureList: [100001 + 10 * place],
    equipList: equipment(level, care),
    image: 11,
    skillList: skills(kind, level),
  };
  const altar = Math.min(ConfigManager.ins.altarDic.length - 1, Math.floor(along(level, -8, 38) * care));
  return { ...pet, attInfo: dragonAttributes(pet, altar) } as unknown as PetInfo;
}

export function typicalTeam(progress: Progress): { fighters: Combatant[]; power: number } {
  // Searched from the highest starting level down, so level 30 finds the lineup from 22. `reverse`
  // works in place, hence the copy.
  const [, species = []] = [...TEAMS].reverse().find(([from]) => progress.level >= from) ?? [];
  const count = SLOT_LEVELS.filter((level) => level <= progress.level).length;
  const pets = species.slice(0, count).map((one, place) => dragon(one, place, progress));
  const power = pets.reduce((sum, { attInfo }) => sum + (attInfo?.force ?? 0), 0);
  return { fighters: pets.map((pet) => dragonCombatant(pet)), power };
}

/** Talents are available after the tenth gate. Points go into fire first. */
export const typicalTalents = (level: number) =>
  level < 10
    ? []
    : talents([150010911 + Math.min(3, Math.floor(level / 12)), 150010111 + Math.min(4, Math.floor(level / 12))]);
