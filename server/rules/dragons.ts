/*
 * Creates dragons, raises their levels and skills, and keeps the values derived from them up to
 * date. A new dragon gets its grades first, since its growth rates and quality id follow from
 * them, and its attributes last. Experience changes the level, then the attributes, then the
 * player's force, and each step reads the result of the one before. Dragons are changed in place,
 * so code that alters one elsewhere has to call `refreshDragon` afterwards.
 */
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { MessageFields } from '../../src/net/MessageType.ts';
import type { PetInfo, PetLvExpInfo, PetSkillLvExpInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { weightedOf } from '../../src/tables/draws.ts';
import type { Chance } from '../Chance.ts';
import { dragonAttributes } from '../fight/index.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason } from '../Refusal.ts';
import { climb } from './levels.ts';

export const GRADES = ['atkQuality', 'defQuality', 'hpQuality', 'spdQuality'] as const;
export type Grades = Pick<PetInfo, (typeof GRADES)[number]>;
export const TOP_GRADE = 7;

/** Maximum number of skills per dragon. Each of the following levels gives a skill point. */
export const MAX_SKILLS = 6;
/**
 * The count of levels reached is the total of points: level 1 gives 1, level 30 gives 3, and from
 * level 60 on it stays at 5.
 */
const SKILL_LEVELS = [1, 15, 30, 45, 60];
const skillPointsAt = (lv: number): number => SKILL_LEVELS.filter((level) => level <= lv).length;

/** Removes the rank and level digits of a skill id. */
export const familyOf = (skillId: number): number => Math.floor(skillId / 100);

export const dragonOf = (player: Player, petId: bigint): PetInfo =>
  needOne(player.state.pets, (pet) => pet.petId === petId, Reason.NO_DRAGON);

/**
 * Row id in the quality table, which `classOf` looks up. Grades of 1, 2, 3 and 4 add up to 10,
 * which gives 10011.
 */
const qualityOf = (pet: Grades): number => 10001 + GRADES.reduce((sum, grade) => sum + pet[grade], 0);

/** The quality class (0 to 7), which determines limits and prices. */
export const classOf = (player: Player, pet: PetInfo): number =>
  player.world.tables.getHeroQualityConfig(pet.qualityId)?.property ?? 0;

/** The lowest grades of a species. */
export function leastGrades({ world }: Player, configId: number): Grades {
  const row = need(world.tables.heroOriDic.get(configId), Reason.NO_DRAGON);
  const { atkQuality, defQuality, hpQuality, spdQuality } = row;
  return { atkQuality, defQuality, hpQuality, spdQuality };
}

/** Grades of a dragon without parents: the minimum of its species plus 0 to 2, by chance, but at least `floor`. */
export function wildGrades(player: Player, configId: number, floor = 0): Grades {
  const least = leastGrades(player, configId);
  // The cap applies before the floor: a minimum of 6 with a bonus of 2 gives 7, not 8. A `floor`
  // above `TOP_GRADE` would therefore exceed the cap.
  const luck = (grade: number) => Math.max(floor, Math.min(TOP_GRADE, grade + drawLuck(player.world.chance)));
  return {
    atkQuality: luck(least.atkQuality),
    defQuality: luck(least.defQuality),
    hpQuality: luck(least.hpQuality),
    spdQuality: luck(least.spdQuality),
  };
}

/**
 * The weights add up to 100, so a grade stays at its minimum in 60 of 100 draws, rises by 1 in 30
 * and by 2 in 10.
 */
const drawLuck = (chance: Chance): number => chance.weighted([0, 1, 2], (step) => [60, 30, 10][step] ?? 0) ?? 0;

/**
 * Fields given here replace the drawn or default ones. Leave a field out to keep the default,
 * because an explicit `undefined` would overwrite it.
 */
export interface Birth extends Partial<PetInfo> {
  configId: number;
}

/** Creates a dragon. Properties missing in `birth` are random. */
export function createDragon(player: Player, birth: Birth): PetInfo {
  const { tables, chance } = player.world;
  const kind = need(tables.getHeroTypeConfig(birth.configId), Reason.NO_DRAGON);
  // Contains all fields of `birth`, not just the grades. Spreading it last into `pet` is what lets
  // a caller set the level, skills or gender.
  const grades = { ...wildGrades(player, birth.configId), ...birth };
  // `quality` is a comma-separated list of row ids, indexed by grade, so grade 0 takes the first.
  // Without a matching row the growth is 0.
  const growth = (grade: number, name: 'atk' | 'def' | 'hp' | 'spd') => {
    const row = tables.getHeroPropertyConfig(kind.quality.split(',')[grade]);
    return row ? chance.between(row[`${name}Min`], row[`${name}Max`]) : 0;
  };
  const pet: PetInfo = {
    petId: player.newId(),
    lv: 1,
    exp: 0,
    gender: chance.between(0, 1),
    mating: 0,
    matingLimit: kind.matingLimit,
    atkGrow: growth(grades.atkQuality, 'atk'),
    defGrow: growth(grades.defQuality, 'def'),
    hpGrow: growth(grades.hpQuality, 'hp'),
    spdGrow: growth(grades.spdQuality, 'spd'),
    atkGrowNum: 0,
    defGrowNum: 0,
    hpGrowNum: 0,
    spdGrowNum: 0,
    skillCount: skillPointsAt(birth.lv ?? 1),
    image: Number(chance.weighted(weightedOf(String(kind.exterior)), ({ weight }) => weight)?.key ?? 11),
    nextRegisterTime: 0n,
    nextApplyTime: 0n,
    isLock: false,
    qualityId: qualityOf(grades),
    featureList: drawFeatures(player),
    skillList: [{ skillId: kind.skillKey, exp: 0, type: 1, upCount: 0 }],
    equipList: [],
    ...grades,
  };
  // Comes after the overrides, because it is calculated from the finished dragon, and it replaces
  // any `attInfo` in `birth`. The dragon is only returned: adding it to the player's pets is up to
  // the caller.
  pet.attInfo = dragonAttributes(pet, player.state.altarLevel);
  return pet;
}

/** Draws one or two features of level 1. */
function drawFeatures(player: Player): number[] {
  const { tables, chance } = player.world;
  const first = tables.heroFeatureDic.values.filter(({ lv }) => lv === 1);
  return chance.some(first, chance.happens(2500) ? 2 : 1).map(({ sid }) => sid);
}

/**
 * Needed after each change that affects a dragon's attributes. The order counts, since the force
 * is summed from `attInfo`.
 */
export function refreshDragon(player: Player, pet: PetInfo): void {
  pet.attInfo = dragonAttributes(pet, player.state.altarLevel);
  refreshForce(player);
}

/** A player's power is the sum of the dragons in the lineup. */
export function refreshForce(player: Player): void {
  const { lineup, pets } = player.state;
  const force = pets
    .filter(({ petId }) => lineup.some((cell) => cell.petId === petId))
    .reduce((sum, { attInfo }) => sum + (attInfo?.force ?? 0), 0);
  // Skipping equal values avoids needless updates when the changed dragon is not in the lineup.
  if (force !== player.attribute(RoleAttributeType.FORCE)) player.setAttribute(RoleAttributeType.FORCE, force);
}

/** Adds experience. The message contains attributes only if the level has changed. */
export function growDragons(player: Player, pets: readonly PetInfo[], exp: number): void {
  if (exp > 0 && pets.length > 0) {
    player.send(Protocol.RES_PET_LV_EXP_INFO, { infoList: pets.map((pet) => grow(player, pet, exp)) });
  }
}

function grow(player: Player, pet: PetInfo, gained: number): MessageFields<PetLvExpInfo> {
  const before = pet.lv;
  // `climb` gets the old remainder plus the gain, and returns the new level with the experience
  // left over.
  const [lv, exp] = climb(before, pet.exp + gained, (at) => player.world.tables.getHeroLvConfig(at)?.exp);
  Object.assign(pet, { lv, exp });
  const news = { petId: pet.petId, exp, lv };
  if (lv === before) return news;
  // Adds the difference instead of setting the total, so other changes to `skillCount` survive.
  // From level 14 to 31 this adds 3 - 1 = 2 points.
  pet.skillCount += skillPointsAt(lv) - skillPointsAt(before);
  refreshDragon(player, pet);
  const { atk, defense, speed, hp, force } = need(pet.attInfo, Reason.FAULT);
  return { ...news, atk, defense, speed, hp, force, skillCount: pet.skillCount };
}

/** Adds experience to all skills of the dragons. Each skill stops at the highest level of its rank. */
export function practise(player: Player, pets: readonly PetInfo[], exp: number): void {
  const infoList = pets.flatMap((pet) =>
    pet.skillList.flatMap((skill) => practiseSkill(player, pet.petId, skill, exp)),
  );
  if (infoList.length > 0) player.send(Protocol.RES_PET_SKILL_LV_EXP_INFO, { infoList });
}

function practiseSkill(
  { world }: Player,
  petId: bigint,
  skill: PetInfo['skillList'][number],
  exp: number,
): PetSkillLvExpInfo[] {
  let row = world.tables.getHeroSkillConfig(skill.skillId);
  // A skill that is unknown or has no next level yields an empty list, which `flatMap` drops from
  // the message.
  if (exp <= 0 || !row?.exp || !row.nextId) return [];
  skill.exp += exp;
  // One gain can cross several levels. With thresholds of 100 and 150, 270 experience passes both
  // and leaves 20.
  while (row?.nextId && row.exp && skill.exp >= row.exp) {
    skill.exp -= row.exp;
    skill.skillId = row.nextId;
    row = world.tables.getHeroSkillConfig(skill.skillId);
  }
  // Experience beyond the last level is discarded, so none is stored up for later.
  if (!row?.nextId) skill.exp = 0;
  return [{ petId, skillId: skill.skillId, exp: skill.exp }];
}

/** The dragons in the lineup, ordered by cell. */
export function lineupDragons({ state }: Player): PetInfo[] {
  const cells = new Map(state.lineup.map(({ gridId, petId }) => [petId, gridId]));
  // -1 marks dragons outside the lineup, which the filter below removes. Cell 0 counts as a valid
  // place.
  const cellOf = ({ petId }: PetInfo) => cells.get(petId) ?? -1;
  return state.pets.filter((pet) => cellOf(pet) >= 0).toSorted((a, b) => cellOf(a) - cellOf(b));
}
