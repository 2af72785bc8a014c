import { entriesOf } from '../lists';

/** The last rank of each bracket. The brackets' rows start at `sid` 1. */
export const arenaBrackets = [1, 2, 3, 5, 10, 20, 50, 100, 200, 500, 1000, 2000, 5000, Infinity] as const;

export const arenaBracketOf = (rank: number): number => arenaBrackets.findIndex((last) => rank <= last);

/** Rewards of a rank bracket in the arena, from `pvp_reward.xml`. */
export class ArenaRankRewardConfig {
  sid = 0;
  goldNum = 0;
  /** Arena coins. */
  pvpNum = 0;
  extraItem = '';

  /** Id and count of the first extra item; count 0 for none. */
  extraItemId = 0;
  extraItemCount = 0;

  praseExtraItem(): void {
    const [[id, count = 0] = []] = entriesOf(this.extraItem);
    this.extraItemId = Number(id);
    this.extraItemCount = Number(count);
  }
}
