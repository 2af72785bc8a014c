/** A kind of donation to the clan, of `clan_donate.xml`. */
export class ClanDonateConfig {
  sid = 0;
  name = '';
  costType = 0;
  costNum = 0;
  /** The contribution that it brings. */
  clanGx = 0;
  progress = 0;
  /** How often a day. */
  count = 0;
  vipLv = 0;

  // The server's own.
  clanMoney = 0;
}
