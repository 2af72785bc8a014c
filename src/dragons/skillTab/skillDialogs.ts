import type { HeroSkillVo, HeroVo } from '../../state';
import { ModuleManager } from '../../ui';

/** Arguments of the dialogs, by the names under which they open. The dialogs handle the server's answers themselves. */
export interface SkillDialogs {
  /** The dragon that learns a skill. */
  SkillStudyMediator: HeroVo;
  SkillAdvancedMediator: { heroVo: HeroVo; skillVo: HeroSkillVo };
  /** The result; the skill's id is 0 after a failure. */
  SkillAdvancedNoticeMediator: HeroSkillVo;
  /** The skills that can be reset. */
  SkillResetMediator: { heroVo: HeroVo; skills: readonly HeroSkillVo[] };
}

export const openSkillDialog = <K extends keyof SkillDialogs>(name: K, datas: SkillDialogs[K]) =>
  ModuleManager.ins.showScreen(name, datas);
