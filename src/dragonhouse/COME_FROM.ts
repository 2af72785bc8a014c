/** Entry points of the offspring preview. They decide what its button does. */
export enum COME_FROM {
  /** Registers one of the player's dragons on the market. */
  MARKET_HOOK = 1,
  /** Applies to another player's dragon, found by search or on the market. */
  MANUAL_SEARCH = 2,
  SELF_BREED = 3,
  /** Shows an application of the player. */
  MY_APPLY = 4,
  /** Accepts another player's application. */
  OTHER_APPLY = 5,
}
