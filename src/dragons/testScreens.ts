import { HeroSkillVo, HeroVo } from '../state';
import { ModuleManager, ModuleRegister } from '../ui';
import { HeroFeedMediator } from './care/HeroFeedMediator';
import { HeroTabFeatureHelpDialog } from './features/HeroTabFeatureHelpDialog';
import type { HeroMediator } from './hero/HeroMediator';
import { TeamRecommendMediator } from './lineup/TeamRecommendMediator';
import { openSkillDialog } from './skillTab/skillDialogs';

function openLineup(): HeroMediator {
  const screen = ModuleManager.ins.showModuleMediator(ModuleRegister.heroMediator) as HeroMediator;
  screen.showLineupMediator();
  return screen;
}

const heroVo = Object.assign(new HeroVo(), { configId: 110000001 });
const skillVo = Object.assign(new HeroSkillVo(), { skillId: 131010111 });

export default {
  HeroFeedMediator: () => new HeroFeedMediator(heroVo).open(),
  HeroTabFeatureHelpDialog: () => new HeroTabFeatureHelpDialog().open(),
  LineupMediator: openLineup,
  SkillAdvancedMediator: () => openSkillDialog('SkillAdvancedMediator', { heroVo, skillVo }),
  SkillAdvancedNoticeMediator: () => openSkillDialog('SkillAdvancedNoticeMediator', skillVo),
  SkillResetMediator: () => openSkillDialog('SkillResetMediator', { heroVo, skills: [skillVo] }),
  SkillStudyMediator: () => openSkillDialog('SkillStudyMediator', heroVo),
  TeamRecommendMediator: () => new TeamRecommendMediator().open(),
};
