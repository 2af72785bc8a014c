import type { EquipVo } from '../../state';

/** Pieces for an equipment slot, strongest first. */
export const fittingPieces = (pieces: readonly EquipVo[], position: number): EquipVo[] =>
  pieces
    .filter((piece) => piece.getEquipConfig()?.position === position)
    .map((piece) => ({ piece, power: piece.CalEquipFight() }))
    .sort((a, b) => b.power - a.power)
    .map(({ piece }) => piece);
