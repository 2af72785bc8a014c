import { ConfigManager, type EquipConfig, type EquipSuitConfig } from '../tables';

/** The set to which a piece belongs; the first digits of its id name it. */
export const setOf = (piece: EquipConfig | undefined): EquipSuitConfig | undefined =>
  piece?.set ? ConfigManager.ins.getEquipSuitConfig(Math.floor(piece.sid / 100)) : undefined;
