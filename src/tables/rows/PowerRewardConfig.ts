/** A reward for power, of `power_reward.xml`. */
export class PowerRewardConfig {
  sid = 0;
  power = 0;

  // The server's own.
  nextId = 0;
  rewardId = 0;
}
