import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroSkillConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** A skill of a dragon. */
export class HeroSkillVo extends BaseVo {
  skillId = 0;
  exp = 0;
  /** 1 the kind's own, 2 inherited, 3 learned. */
  type = 0;
  /** How often it was advanced. */
  upCount = 0;

  getHeroSkillConfig(): HeroSkillConfig | undefined {
    return ConfigManager.ins.getHeroSkillConfig(this.skillId);
  }
}
