/** The chat channels; world and clan are also what a sent line carries. */
export enum ChatChannelType {
  WORLD = 1,
  /** Clan chat. */
  TRIBE = 2,
  NOTICE = 3,
  BATTLE_REPORT = 4,
}
