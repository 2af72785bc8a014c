import type { EggInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { EggConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** An egg. Fields that start with "to" describe the other parent. */
export class EggInfoVo extends BaseVo {
  eggId = 0n;
  configId = 0;
  /** The player's own parent dragon. */
  petId = 0n;
  /** Whether the other parent still exists. If not, its fields are empty. */
  isExist = false;
  toGender = 0;
  toMating = 0;
  toMatingLimit = 0;
  toAtk = 0;
  toDef = 0;
  toHp = 0;
  toSpd = 0;
  toImage = 0;
  toSourceType = 0;
  toQualityId = 0;
  toFeatureList: number[] = [];
  toSkillList: number[] = [];
  isNew = false;

  constructor(egg?: EggInfo) {
    super();
    this.parseBaseData(egg);
    this.isNew = false;
  }

  getEggConfig(): EggConfig | undefined {
    return ConfigManager.ins.getEggConfig(this.configId);
  }
}
