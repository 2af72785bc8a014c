import { integerOf } from '../lists';

/** The reward of one rank in a boss fight, of `boss_rank_reward.xml`. */
export class BossAwardConfig {
  sid = 0;
  gold = 0;
  gems = 0;
  /** One item and its count. */
  propItem = '';
  /** How the ids of the bosses' fragments begin; 0 for no fragments. */
  groupId = 0;
  groupNum = 0;

  /** The fragment of the boss last asked for; 0 for none. */
  BossProp = 0;

  /** The item of `propItem` for type 1, else its count. */
  parsePropTtem(type: number): number {
    const [id, count] = this.propItem.split(',');
    return integerOf(type === 1 ? id : count);
  }

  getProp(bossId: number): void {
    this.BossProp = this.groupId === 0 ? 0 : this.groupId * 10000 + (bossId % 10000);
  }
}
