/** A day of the monthly sign-in, from `signup.xml`. */
export class SignInConfig {
  sid = 0;
  day = 0;
  normalReward = '';
  /** "0" for none. */
  specialReward = '';
  /** VIP level from which the reward is doubled; 0 for never. */
  vipRequest = 0;

  // Used only by the server.
  month = 0;

  /** Each entry is an item id and its count. */
  getspecialRewards(): string[] {
    return this.specialReward.split(';');
  }
}
