import type { EquipVo } from '../../state';

/** The pieces of some qualities on which the player has spent nothing yet. */
export const splittable = (pieces: readonly EquipVo[], qualities: ReadonlySet<number>): EquipVo[] =>
  pieces.filter(
    (piece) => piece.lock === 0 && piece.addLv === 0 && qualities.has(piece.getEquipConfig()?.quality ?? -1),
  );
