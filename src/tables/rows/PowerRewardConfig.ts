/** A reward for reaching a power value, from `power_reward.xml`. */
export class PowerRewardConfig {
  sid = 0;
  power = 0;

  // Used only by the server.
  nextId = 0;
  rewardId = 0;
}
