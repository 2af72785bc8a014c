import type { Goods } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { PropConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** An entry of a reward, a cost or a preview. */
export class GoodsVo extends BaseVo {
  /** Row id of an item, or attribute type of a currency. */
  id = 0;
  num = 0n;
  /** Whether it is a reward for the first clearance of a gate. */
  isFirst = false;

  constructor(goods?: Goods) {
    super();
    this.parseBaseData(goods);
  }

  /** Undefined for currencies and equipment. */
  getPropConfig(): PropConfig | undefined {
    return ConfigManager.ins.getPropConfig(this.id);
  }
}
