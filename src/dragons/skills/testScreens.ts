import { HeroSkillVo, HeroVo } from '../../state';
import { ConfigManager } from '../../tables';
import { ModuleManager } from '../../ui';

const heroVo = Object.assign(new HeroVo(), { heroId: 1n, configId: 110000002, image: 11, qualityId: 10005 });

/** A skill that can advance to the next rank. */
function skillVo(): HeroSkillVo {
  const skillId = ConfigManager.ins.heroSkillDic.values.find(({ rankNextId }) => rankNextId)?.sid;
  return Object.assign(new HeroSkillVo(), { skillId });
}

const show = (name: string, datas: unknown) => ModuleManager.ins.showScreen(name, datas);

export default {
  SkillStudyMediator: () => show('SkillStudyMediator', heroVo),
  SkillResetMediator: () => show('SkillResetMediator', { heroVo, skills: [skillVo()] }),
  SkillAdvancedMediator: () => show('SkillAdvancedMediator', { heroVo, skillVo: skillVo() }),
  SkillAdvancedNoticeMediator: () => show('SkillAdvancedNoticeMediator', skillVo()),
};
