import { entriesOf } from '../lists';

/** A stage of the crusade, of `crusade_info.xml`. */
export class CrusadeInfoConfig {
  sid = 0;
  name = '';
  /** The stage's enemies. */
  idGroup = '';
  /** The background picture. */
  map = 0;
  /** The difficulty in stars. */
  desc = 0;
  reward = '';

  /** The items of the reward, and how many of each. */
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
