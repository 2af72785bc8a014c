/** The type of an item. Also the index of the bag's new-item marks. */
export enum BagItemType {
  GOODS = 0,
  EQUIP = 1,
  /** War patterns. */
  WAR_INFO = 2,
  /** Dragon fragments. */
  DEBRIS = 3,
  EGG = 4,
  /** Never in the bag; used for icons of dragons in rewards. */
  DRAGON = 5,
}
