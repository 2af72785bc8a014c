import type { EquipVo } from '../../state';

/** The pieces for a place, strongest first. */
export const fittingPieces = (pieces: readonly EquipVo[], position: number): EquipVo[] =>
  pieces
    .filter((piece) => piece.getEquipConfig()?.position === position)
    .map((piece) => ({ piece, power: piece.CalEquipFight() }))
    .sort((a, b) => b.power - a.power)
    .map(({ piece }) => piece);
