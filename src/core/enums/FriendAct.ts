/** What a player does to another one in the lists of friends, as `REQ_FRIEND_OPERATION` and its answer say it. */
export enum FriendAct {
  AGREE = 1,
  /** Without an id all applicants are refused. */
  REFUSE = 2,
  BLOCK = 3,
  UNBLOCK = 4,
  /** Ends a friendship. */
  PART = 5,
}
