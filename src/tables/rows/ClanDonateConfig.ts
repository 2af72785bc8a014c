/** A donation to the clan, from `clan_donate.xml`. */
export class ClanDonateConfig {
  sid = 0;
  name = '';
  costType = 0;
  costNum = 0;
  /** Contribution points gained. */
  clanGx = 0;
  progress = 0;
  /** Maximum per day. */
  count = 0;
  vipLv = 0;

  // Used only by the server.
  clanMoney = 0;
}
