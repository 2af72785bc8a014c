import { wholeOf } from '../lists';

/** The place and the rewards of a world boss, of `boss_location.xml`; its `sid` is the boss's enemy. */
export class BossLocationConfig {
  sid = 0;
  /** The chapter on whose map it stands. */
  mapId = 0;
  /** The reward of each rank when the boss is killed. */
  winAwardId = '';
  /** The reward of each rank when it survives. */
  loseAwardId = '';

  // The server's own.
  level = 0;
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
