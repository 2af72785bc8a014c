/*
 * Opens each skill screen with sample data. The entries are functions, so nothing is built before
 * one is called, and the tables must be loaded by then for `skillVo` to find a skill.
 */
import { HeroSkillVo, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { SkillAdvancedMediator } from './SkillAdvancedMediator';
import { SkillAdvancedNoticeMediator } from './SkillAdvancedNoticeMediator';
import { SkillResetMediator } from './SkillResetMediator';
import { SkillStudyMediator } from './SkillStudyMediator';

const heroVo = Object.assign(new HeroVo(), { heroId: 1n, configId: 110000002, image: 11, qualityId: 10005 });

/** A skill that can advance to the next rank. */
function skillVo(): HeroSkillVo {
  // Picks the first skill with a next rank, because the advance screen fills its comparison only
  // if both configurations exist.
  const skillId = ConfigManager.ins.heroSkillDic.values.find(({ rankNextId }) => rankNextId)?.sid;
  return Object.assign(new HeroSkillVo(), { skillId });
}

export default {
  SkillStudyMediator: () => new SkillStudyMediator(heroVo).open(),
  SkillResetMediator: () => new SkillResetMediator(heroVo, [skillVo()]).open(),
  SkillAdvancedMediator: () => new SkillAdvancedMediator(heroVo, skillVo()).open(),
  SkillAdvancedNoticeMediator: () => new SkillAdvancedNoticeMediator(skillVo()).open(),
};
