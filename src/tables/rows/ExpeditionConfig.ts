import { Dictionary } from '../../engine/platform/dictionary';
import { entriesOf } from '../lists';

/** An expedition chest, from `expedition_reward.xml`. */
export class ExpeditionConfig {
  sid = 0;
  /** Expedition coins. */
  money = 0;
  item = '';

  /** Counts by item id. Created on first use. */
  itemDic: Dictionary<number> | undefined;

  praseReward(): Dictionary<number> {
    if (this.itemDic?.length) return this.itemDic;
    this.itemDic = new Dictionary();
    for (const [id, count] of entriesOf(this.item)) this.itemDic.set(Number(id), Number(count));
    return this.itemDic;
  }
}
