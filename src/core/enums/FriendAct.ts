/** Operations on other players, as sent in `REQ_FRIEND_OPERATION`. */
export enum FriendAct {
  AGREE = 1,
  /** Without an id, all applications are refused. */
  REFUSE = 2,
  BLOCK = 3,
  UNBLOCK = 4,
  /** Ends a friendship. */
  PART = 5,
}
