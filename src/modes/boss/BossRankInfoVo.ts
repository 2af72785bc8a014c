import type { BossRankInfo } from '../../net';
import { tidy } from '../../ui/tidy';

/** A player on the damage ranking of a boss. */
export class BossRankInfoVo {
  readonly playerName: string;
  readonly force: number;
  readonly damage: number;

  constructor({ playerName, force, damage }: BossRankInfo) {
    this.playerName = tidy(playerName);
    this.force = force;
    this.damage = damage;
  }
}
