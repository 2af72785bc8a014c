/** What the dialog of purchases limited by VIP level buys. */
export enum VipBuyType {
  /** Arena challenges. */
  ARENA = 1,
}
