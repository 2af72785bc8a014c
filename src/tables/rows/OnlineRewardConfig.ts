/** A reward for time spent online, from `online_reward.xml`. */
export class OnlineRewardConfig {
  sid = 0;
  /** Row id in `treasure.xml`. */
  rewardId = 0;

  // Used only by the server.
  nextId = 0;
  time = 0;
}
