import type { HeroSkillVo, HeroVo } from '../../state';
import { ModuleManager } from '../../ui';

/** What the dialogs get, by the names under which they are opened. They hear the server's answers themselves. */
export interface SkillDialogs {
  /** The dragon that learns a skill. */
  SkillStudyMediator: HeroVo;
  SkillAdvancedMediator: { heroVo: HeroVo; skillVo: HeroSkillVo };
  /** What came of it; the skill's id is 0 when it has not risen. */
  SkillAdvancedNoticeMediator: HeroSkillVo;
  /** The skills that can be forgotten. */
  SkillResetMediator: { heroVo: HeroVo; skills: readonly HeroSkillVo[] };
}

export const openSkillDialog = <K extends keyof SkillDialogs>(name: K, datas: SkillDialogs[K]) =>
  ModuleManager.ins.showScreen(name, datas);
