import type { EquipConfig, EquipCreateLvConfig } from '../../tables';

/** Experience towards the next mastery level. The last level has none. */
export function masteryOf(gathered: number, row: EquipCreateLvConfig | undefined): { text: string; share: number } {
  if (!row) return { text: '', share: 0 };
  const shown = Math.min(gathered, row.exp);
  return { text: `${shown}/${row.exp}`, share: row.exp > 0 ? shown / row.exp : 1 };
}

/** Probability of a mutated piece, in per cent. Pieces without a mutated form have none. */
export const mutationOf = (piece: EquipConfig | undefined, level: EquipCreateLvConfig | undefined): string =>
  `${((((piece?.evoLink ? piece.evoProb : 0) / 10_000) * (level?.fix ?? 0)) / 100).toFixed(1)}%`;
