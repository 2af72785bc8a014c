/** A day of the monthly sign-in, of `signup.xml`. */
export class SignInConfig {
  sid = 0;
  day = 0;
  normalReward = '';
  /** "0" for none. */
  specialReward = '';
  /** From this VIP grade on the reward is doubled; 0 for never. */
  vipRequest = 0;

  // The server's own.
  month = 0;

  /** Each an item and its count. */
  getspecialRewards(): string[] {
    return this.specialReward.split(';');
  }
}
