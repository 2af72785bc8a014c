/** A chest for the clan's donations, from `clan_donate_reward.xml`. */
export class ClanDonateRewardConfig {
  sid = 0;
  /** Required donation progress. */
  count = 0;
  reward = '';
}
