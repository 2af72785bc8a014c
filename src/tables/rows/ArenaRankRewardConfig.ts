import { entriesOf } from '../lists';

/** The reward of a rank in the arena, of `pvp_reward.xml`. */
export class ArenaRankRewardConfig {
  sid = 0;
  goldNum = 0;
  /** Arena coins. */
  pvpNum = 0;
  extraItem = '';

  /** The first extra item and its count; 0 without one. */
  extraItemId = 0;
  extraItemCount = 0;

  praseExtraItem(): void {
    const [[id, count = 0] = []] = entriesOf(this.extraItem);
    this.extraItemId = Number(id);
    this.extraItemCount = Number(count);
  }
}
