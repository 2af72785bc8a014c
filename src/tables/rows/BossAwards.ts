import { integerOf } from '../lists';

/** What the rows of world and clan bosses have in common: the rewards by rank. */
export abstract class BossAwards {
  sid = 0;
  /** The reward of each rank when the boss is killed. */
  winAwardId = '';
  /** The reward of each rank when it survives. */
  loseAwardId = '';

  // The server's own.
  propId = 0;
  propNum = 0;
  gold = 0;

  arr_WinAwardId: number[] = [];
  arr_LoseAwardId: number[] = [];

  /** Fills both lists from their columns. */
  parseString(): void {
    if (this.winAwardId) this.arr_WinAwardId = this.winAwardId.split(',').map(integerOf);
    if (this.loseAwardId) this.arr_LoseAwardId = this.loseAwardId.split(',').map(integerOf);
  }
}
