import { integerOf } from '../lists';

/** Common columns of world and clan bosses: the rewards by rank. */
export abstract class BossAwards {
  sid = 0;
  /** Reward ids by rank if the boss was killed. */
  winAwardId = '';
  /** Reward ids by rank if it survived. */
  loseAwardId = '';

  // Used only by the server.
  propId = 0;
  propNum = 0;
  gold = 0;

  arr_WinAwardId: number[] = [];
  arr_LoseAwardId: number[] = [];

  /** Parses both columns into their arrays. */
  parseString(): void {
    if (this.winAwardId) this.arr_WinAwardId = this.winAwardId.split(',').map(integerOf);
    if (this.loseAwardId) this.arr_LoseAwardId = this.loseAwardId.split(',').map(integerOf);
  }
}
