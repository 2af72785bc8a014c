/** The kind of a thing the player owns; also the index of the bag's new-item marks. */
export enum BagItemType {
  GOODS = 0,
  EQUIP = 1,
  /** War patterns. */
  WAR_INFO = 2,
  /** Dragon fragments. */
  DEBRIS = 3,
  EGG = 4,
  /** Never shown in the bag: for the icons of dragons among rewards. */
  DRAGON = 5,
}
