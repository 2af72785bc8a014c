import { BossAwards } from './BossAwards';

/** The place and the rewards of a clan boss, of `boss_clan_location.xml`; its `sid` is the boss's enemy. */
export class ClansBossLocationConfig extends BossAwards {
  /** The level of the clan building that it belongs to. */
  buildLv = 0;
}
