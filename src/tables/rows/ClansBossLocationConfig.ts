import { wholeOf } from '../lists';

/** The place and the rewards of a clan boss, of `boss_clan_location.xml`; its `sid` is the boss's enemy. */
export class ClansBossLocationConfig {
  sid = 0;
  /** The level of the clan building that it belongs to. */
  buildLv = 0;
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
    if (this.winAwardId) this.arr_WinAwardId = this.winAwardId.split(',').map(wholeOf);
    if (this.loseAwardId) this.arr_LoseAwardId = this.loseAwardId.split(',').map(wholeOf);
  }
}
