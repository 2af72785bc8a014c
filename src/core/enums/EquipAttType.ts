/**
 * Attributes of equipment, equipment sets and dragon features. 1 to 13 are in ten-thousandths, 14 to 17 are fixed
 * amounts.
 */
export enum EquipAttType {
  ATT_BFB = 1,
  CRIT_BFB = 2,
  CRIT_DAMAGE_BFB = 3,
  HP_BFB = 4,
  HP_ADD_BFB = 5,
  DODGEBUFF_BFB = 6,
  DEFENSE_BFB = 7,
  REDUCEDAMAGE_BFB = 8,
  TENACITY_BFB = 9,
  SPEED_BFB = 10,
  HITBUFF_BFB = 11,
  DODGE_BFB = 12,
  SOURCE_DAMAGE_BFB = 13,
  ATT = 14,
  DEFENSE = 15,
  SPEED = 16,
  HP = 17,
}
