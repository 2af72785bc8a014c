/** The player's lists of other players. */
export enum FriendListType {
  FRIEND = 1,
  /** Applications received. */
  APPLY = 2,
  BLACK_LIST = 3,
}
