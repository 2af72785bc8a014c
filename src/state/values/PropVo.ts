import { PropType } from '../../core/enums';
import type { PropInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { PropConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** A stack of one item in the bag. */
export class PropVo extends BaseVo {
  propId = 0n;
  configId = 0;
  num = 0;
  isNew = false;

  constructor(prop?: PropInfo) {
    super();
    this.parseBaseData(prop);
    this.isNew = false;
  }

  getPropConfig(): PropConfig | undefined {
    return ConfigManager.ins.getPropConfig(this.configId);
  }

  /** Whether dragons can be fed with it. */
  get isFood(): boolean {
    return this.getPropConfig()?.effect === PropType.ADD_EXP;
  }
}
