/** A reward for time spent online, of `online_reward.xml`. */
export class OnlineRewardConfig {
  sid = 0;
  /** A `treasure.xml` box. */
  rewardId = 0;

  // The server's own.
  nextId = 0;
  time = 0;
}
