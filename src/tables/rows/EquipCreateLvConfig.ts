/** A level of crafting mastery, of `equip_create_level.xml`. */
export class EquipCreateLvConfig {
  sid = 0;
  /** What leads to the next level. */
  exp = 0;
  /** The level's factor on the chance of a mutation. */
  fix = 0;
}
