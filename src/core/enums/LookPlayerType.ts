/** Where the view of another player was opened. It determines the buttons. */
export enum LookPlayerType {
  CHAT = 1,
  FRIEND = 2,
  ARENA = 3,
}
