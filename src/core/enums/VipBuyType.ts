/** Purchases whose number is limited by the VIP level. */
export enum VipBuyType {
  /** Arena challenges. */
  ARENA = 1,
}
