import type { PetSkillInfo } from '../../net/messages';
import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';
import { HeroSkillVo } from '../../state/values/HeroSkillVo';

const dragon = (petId: bigint) => GameDataManager.ins.getHeroVoByHeroId(petId);

const skillOf = (info: PetSkillInfo | undefined): HeroSkillVo => new HeroSkillVo().parseBaseData(info);

/** The last two digits of a skill's id are its rank and level. */
export const familyOf = (skillId: number): number => Math.floor(skillId / 100);

/** A dragon has learned a skill. Its id is 0 if it has learned none. Listeners get dragon and skill. */
export class ResPetStudySkillHandler extends on(Protocol.RES_PET_STUDY_SKILL, ({ petId, skillCount, skill: info }) => {
  const hero = dragon(petId);
  if (!hero) return undefined;
  hero.skillCount = skillCount;
  const skill = skillOf(info);
  const isKnown = hero.skillList.some(({ skillId }) => skillId === skill.skillId);
  if (skill.skillId > 0 && !isKnown) hero.skillList.push(skill);
  return [hero, skill] as const;
}) {}

/** All skills of a dragon after a reset. */
export class ResPetResetSkillHandler extends on(Protocol.RES_PET_RESET_SKILL, ({ petId, skillCount, skillList }) => {
  const hero = dragon(petId);
  if (!hero) return undefined;
  hero.skillCount = skillCount;
  hero.skillList = skillList.map(skillOf);
  return hero;
}) {}

/** Result of an advance. The new skill's id is 0 after a failure. Listeners get dragon and skill. */
export class ResPetAdvancedHandler extends on(Protocol.RES_PET_SKILL_UP, ({ petId, skillId, skill: info }) => {
  const hero = dragon(petId);
  if (!hero) return undefined;
  const skill = skillOf(info);
  const held = hero.skillList.find((other) => familyOf(other.skillId) === familyOf(skillId));
  if (skill.skillId > 0) held?.parseBaseData(skill);
  return [hero, skill] as const;
}) {}

/** Skills gain experience in fights. A new level changes the skill's id. */
export class ResPetSkillLvExpInfoHandler extends on(Protocol.RES_PET_SKILL_LV_EXP_INFO, ({ infoList }) => {
  for (const { petId, skillId, exp } of infoList) {
    const grown = dragon(petId)?.skillList.filter((skill) => familyOf(skill.skillId) === familyOf(skillId)) ?? [];
    for (const skill of grown) Object.assign(skill, { skillId, exp });
  }
}) {}

export const alwaysOn: AlwaysOn = [
  ResPetStudySkillHandler,
  ResPetResetSkillHandler,
  ResPetAdvancedHandler,
  ResPetSkillLvExpInfoHandler,
];
