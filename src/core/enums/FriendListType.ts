/** The lists of other players that the player keeps. */
export enum FriendListType {
  FRIEND = 1,
  /** Applications received. */
  APPLY = 2,
  BLACK_LIST = 3,
}
