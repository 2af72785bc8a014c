/** Chat channels. The values of world and clan chat are also sent to the server. */
export enum ChatChannelType {
  WORLD = 1,
  /** Clan chat. */
  TRIBE = 2,
  NOTICE = 3,
  BATTLE_REPORT = 4,
}
