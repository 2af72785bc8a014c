import type { EquipVo } from '../../state';

/** Pieces of the given qualities that are neither locked nor intensified. */
export const splittable = (pieces: readonly EquipVo[], qualities: ReadonlySet<number>): EquipVo[] =>
  pieces.filter(
    (piece) => piece.lock === 0 && piece.addLv === 0 && qualities.has(piece.getEquipConfig()?.quality ?? -1),
  );
