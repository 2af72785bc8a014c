/** Where the view of another player was opened from: its buttons and its challenge differ. */
export enum LookPlayerType {
  CHAT = 1,
  FRIEND = 2,
  ARENA = 3,
}
