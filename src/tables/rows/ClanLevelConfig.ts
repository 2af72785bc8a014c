/** A clan level of `clan_level.xml`. */
export class ClanLevelConfig {
  sid = 0;
  /** What leads to the next level; 0 at the top. */
  exp = 0;
  maxNum = 0;
  /** Donations a day. */
  donateLimitMoney = 0;

  // The server's own.
  subLeaderNum = 0;
  elderNum = 0;
}
