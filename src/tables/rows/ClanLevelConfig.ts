/** A clan level, from `clan_level.xml`. */
export class ClanLevelConfig {
  sid = 0;
  /** Experience for the next level; 0 at the highest level. */
  exp = 0;
  maxNum = 0;
  /** Maximum donations per day. */
  donateLimitMoney = 0;

  // Used only by the server.
  subLeaderNum = 0;
  elderNum = 0;
}
