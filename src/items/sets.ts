import { ConfigManager, type EquipConfig, type EquipSuitConfig } from '../tables';

/** The set of a piece, found by the first digits of its id. */
export const setOf = (piece: EquipConfig | undefined): EquipSuitConfig | undefined =>
  piece?.set ? ConfigManager.ins.getEquipSuitConfig(Math.floor(piece.sid / 100)) : undefined;
