/** A piece of equipment, of `equip.xml`; the first seven digits of its `sid` name its set. */
export class EquipConfig {
  sid = 0;
  name = '';
  icon = '';
  desc = '';
  /** An `EquipPosition`. */
  position = 0;
  quality = 0;
  /** 0 outside all sets. */
  set = 0;
  /** The chance that crafting mutates the piece, in ten-thousandths. */
  evoProb = 0;

  // The server's own.
  skin = '';
  baseProperty = '';
  refineNum = 0;
  refineItem = '';
  evoLink = 0;
  canPunch = 0;
  canBinding = 0;
}
