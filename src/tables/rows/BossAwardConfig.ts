import { integerOf } from '../lists';

/** Rewards of a rank in a boss fight, from `boss_rank_reward.xml`. */
export class BossAwardConfig {
  sid = 0;
  gold = 0;
  gems = 0;
  /** An item id and its count. */
  propItem = '';
  /** Prefix of the ids of the bosses' fragments; 0 for no fragments. */
  groupId = 0;
  groupNum = 0;

  /** Result of the last `getProp` call: the fragment's item id, or 0 for none. */
  BossProp = 0;

  /** Returns the item id for type 1, otherwise the count. */
  parsePropTtem(type: number): number {
    const [id, count] = this.propItem.split(',');
    return integerOf(type === 1 ? id : count);
  }

  getProp(bossId: number): void {
    this.BossProp = this.groupId === 0 ? 0 : this.groupId * 10000 + (bossId % 10000);
  }
}
