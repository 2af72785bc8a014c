/** A piece of equipment, from `equip.xml`. The first seven digits of `sid` identify the set. */
export class EquipConfig {
  sid = 0;
  name = '';
  icon = '';
  desc = '';
  /** An `EquipPosition`. */
  position = 0;
  quality = 0;
  /** 0 if it belongs to no set. */
  set = 0;
  /** Chance of a mutation during crafting, in ten-thousandths. */
  evoProb = 0;

  // Used only by the server.
  skin = '';
  baseProperty = '';
  refineNum = 0;
  refineItem = '';
  evoLink = 0;
  canPunch = 0;
  canBinding = 0;
}
