/** Attributes of dragons. 1 to 13 are percentages in ten-thousandths, 14 to 17 are fixed amounts. */
export enum HeroAttributeType {
  ATT_BFB = 1,
  CRIT_BFB = 2,
  CRIT_DAMAGE_BFB = 3,
  HP_BFB = 4,
  /** Healing bonus. */
  HP_ADD_BFB = 5,
  /** Resistance against the enemy's buffs. */
  DODGEBUFF_BFB = 6,
  DEFENSE_BFB = 7,
  REDUCEDAMAGE_BFB = 8,
  TENACITY_BFB = 9,
  SPEED_BFB = 10,
  /** Chance to apply buffs to the enemy. */
  HITBUFF_BFB = 11,
  DODGE_BFB = 12,
  /** Bonus damage against the element that the dragon's own restrains. */
  SOURCE_DAMAGE_BFB = 13,
  ATT = 14,
  DEFENSE = 15,
  SPEED = 16,
  HP = 17,
  /** The dragon's element, an `OrignAttrType`. */
  SOURCE_TYPE = 18,
  SOURCE_LV = 19,
  /** Dragon experience; also an item id. */
  EXP_PET = 103,
  /** Dragon skill experience; also an item id. */
  SKILL_PET = 104,
}
