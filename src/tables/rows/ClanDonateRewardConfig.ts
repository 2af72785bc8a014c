/** A chest for the clan's donations, of `clan_donate_reward.xml`. */
export class ClanDonateRewardConfig {
  sid = 0;
  /** The progress that opens it. */
  count = 0;
  reward = '';
}
