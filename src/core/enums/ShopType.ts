/** Shops, by row of the shop table. */
export enum ShopType {
  SHOP_ARENA = 1,
  SHOP_SMELT = 2,
  SHOP_CLAN = 3,
  /** The black market. Prices are in gold or gems. */
  SHOP_BLACK = 4,
  /** The expedition shop. */
  SHOP_FAR_AWAY = 5,
  /** The mystery shop. Each item has its own price. */
  SHOP_SHADOM = 6,
  /** The dragon shop, paid in friendship. */
  SHOP_DRAGON = 7,
  /** Not a shop: the player attribute with the end time of the mystery shop. */
  SHOP_SHADOM_TIMETUMP = 222,
}
