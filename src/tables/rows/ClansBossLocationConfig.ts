import { BossAwards } from './BossAwards';

/** Location and rewards of a clan boss, from `boss_clan_location.xml`. `sid` is the enemy's id. */
export class ClansBossLocationConfig extends BossAwards {
  /** Required level of the clan building. */
  buildLv = 0;
}
