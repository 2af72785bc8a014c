/** Changes to a list of `FriendListType`. */
export enum FriendOperation {
  ADD = 1,
  DEL = 2,
  C = 3,
}
