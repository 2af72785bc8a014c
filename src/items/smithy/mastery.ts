import type { EquipConfig, EquipCreateLvConfig } from '../../tables';

/** How far a smith is on the way to the next level; the last level leads nowhere. */
export function masteryOf(gathered: number, row: EquipCreateLvConfig | undefined): { text: string; share: number } {
  if (!row) return { text: '', share: 0 };
  const shown = Math.min(gathered, row.exp);
  return { text: `${shown}/${row.exp}`, share: row.exp > 0 ? shown / row.exp : 1 };
}

/** The chance in per cent that a piece comes out better than its blueprint. */
export const mutationOf = (piece: EquipConfig | undefined, level: EquipCreateLvConfig | undefined): string =>
  `${((((piece?.evoProb ?? 0) / 10_000) * (level?.fix ?? 0)) / 100).toFixed(1)}%`;
