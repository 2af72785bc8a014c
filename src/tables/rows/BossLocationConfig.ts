import { BossAwards } from './BossAwards';

/** The place and the rewards of a world boss, of `boss_location.xml`; its `sid` is the boss's enemy. */
export class BossLocationConfig extends BossAwards {
  /** The chapter on whose map it stands. */
  mapId = 0;
  /** The server's own. */
  level = 0;
}
