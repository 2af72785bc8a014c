/** The shops by their row in the shop table. */
export enum ShopType {
  SHOP_ARENA = 1,
  SHOP_SMELT = 2,
  SHOP_CLAN = 3,
  /** The black market: each item priced in gold or gems. */
  SHOP_BLACK = 4,
  /** The expedition shop. */
  SHOP_FAR_AWAY = 5,
  /** The mystery shop: each item with a price of its own. */
  SHOP_SHADOM = 6,
  /** The dragon shop, paid in friendship. */
  SHOP_DRAGON = 7,
  /** Not a shop: the player attribute that tells when the mystery shop closes. */
  SHOP_SHADOM_TIMETUMP = 222,
}
