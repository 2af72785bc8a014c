/** From where the player comes to the preview of the offspring, which decides what its button does. */
export enum COME_FROM {
  /** To put a dragon on the market. */
  MARKET_HOOK = 1,
  /** To ask for another player's dragon, found by search or on the market. */
  MANUAL_SEARCH = 2,
  SELF_BREED = 3,
  /** To look at an application. */
  MY_APPLY = 4,
  /** To take somebody who asks for the player's dragon. */
  OTHER_APPLY = 5,
}
