/** What is done to one of those lists. */
export enum FriendOperation {
  ADD = 1,
  DEL = 2,
  C = 3,
}
