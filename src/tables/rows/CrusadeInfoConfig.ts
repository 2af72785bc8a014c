import { entriesOf } from '../lists';

/** A stage of the crusade, from `crusade_info.xml`. */
export class CrusadeInfoConfig {
  sid = 0;
  name = '';
  /** Enemy ids. */
  idGroup = '';
  /** Number of the background picture. */
  map = 0;
  /** Difficulty in stars. */
  desc = 0;
  reward = '';

  /** Item ids of the reward, and their counts. */
  goodsArr: number[] = [];
  goodsCountArr: number[] = [];
  EnemyIdArr: number[] = [];

  praseReward(): void {
    const entries = entriesOf(this.reward);
    this.goodsArr = entries.map(([id]) => Number(id));
    this.goodsCountArr = entries.map(([, count]) => Number(count));
  }

  praseEnemyGroup(): number[] {
    if (this.EnemyIdArr.length === 0) this.EnemyIdArr = this.idGroup.split(',').map(Number);
    return this.EnemyIdArr;
  }
}
