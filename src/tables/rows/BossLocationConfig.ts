import { BossAwards } from './BossAwards';

/** Location and rewards of a world boss, from `boss_location.xml`. `sid` is the enemy's id. */
export class BossLocationConfig extends BossAwards {
  /** The chapter whose map shows the boss. */
  mapId = 0;
  /** Used only by the server. */
  level = 0;
}
