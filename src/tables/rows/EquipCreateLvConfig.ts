/** A crafting mastery level, from `equip_create_level.xml`. */
export class EquipCreateLvConfig {
  sid = 0;
  /** Experience for the next level. */
  exp = 0;
  /** Factor applied to the mutation chance. */
  fix = 0;
}
