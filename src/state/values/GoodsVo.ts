import type { Goods } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { PropConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** A line of a reward, a cost or a preview. */
export class GoodsVo extends BaseVo {
  /** An item's row or a currency. */
  id = 0;
  num = 0n;
  /** Given for the first clearance of a gate. */
  isFirst = false;

  constructor(goods?: Goods) {
    super();
    this.parseBaseData(goods);
  }

  /** None for currencies and equipment. */
  getPropConfig(): PropConfig | undefined {
    return ConfigManager.ins.getPropConfig(this.id);
  }
}
