/*
 * Holds one dragon skill, filled through the inherited `parseBaseData`, and finds its table row by
 * `skillId` at each call.
 */
import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroSkillConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

export class HeroSkillVo extends BaseVo {
  skillId = 0;
  exp = 0;
  /** 1 innate, 2 inherited, 3 learned. */
  type = 0;
  /** Number of rank advances. */
  upCount = 0;

  getHeroSkillConfig(): HeroSkillConfig | undefined {
    return ConfigManager.ins.getHeroSkillConfig(this.skillId);
  }
}
